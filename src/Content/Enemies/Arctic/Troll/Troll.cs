/*
 * Puts the troll together as a fighting boss: body, moves, rage, sounds and portrait. Build makes
 * the throw, the club blow and the rage first, then arranges them into a calm and an angry list of
 * moves, with a change played between the two and an outburst that rage sets off. The rage runs
 * through several hands: the outburst's decision asks it, the roar activates it, its own actions
 * alter damage and pace, and ShowRage passes its state on to the animator.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>
/// The boss of the arctic. It throws boulders into the robot's way and sweeps its club. Shots fill its rage, in which it is quicker,
/// takes half the damage and slides on its belly; at half health it sheds its fur, and slides three times in a row under its own boulders.
/// </summary>
static class Troll
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Troll, "troll", "arctic", Build, Portrait)
    {
        IsBoss = true,
        Extras = AddSounds,
    };

    public const float ClubReach = 5.6f;

    /// <summary>
    /// RagingPace is multiplied in when rage starts and divided out when it ends.
    /// </summary>
    const float Radius = 1.6f, Height = 4, ClubAngle = 170, RagingPace = 1.4f;

    /// <summary>Seconds by which a boulder and each of the three slides lead the robot.</summary>
    const float BoulderLead = 1, SlideLead = 1.4f;

    const string Roar = "troll-roar";

    static readonly BossEnd End = new(TrollModel.Fur, Heart: 0x8FD8F8, BossBlasts.Avalanche, TrollModel.Flag, Size: 1.2f);
    /// <summary>
    /// Has to be the name that the layer with the fuming clip in TrollMoves.Graph waits for.
    /// </summary>
    static readonly int RagingFlag = StableHash.Of("Raging");

    public static SceneObject Build()
    {
        var boss = BossBody.Build(TrollModel.Build(), End, Height, Radius, Roar);
        // These add components and parts to the boss, and the move lists below use what they
        // return. Club gives several moves, hence the spread, while the one boulder move is reused
        // wherever it stands.
        var (boulder, club, rage) = (Boulder(boss), Club(boss), AddRage(boss));
        Move[] calm = [Moves.Stalk(0.8f, pace: 0.6f), boulder, Moves.Rest(0.6f), .. club, Moves.Rest(1.1f)];
        Move[] angry =
        [
            boulder, .. Moves.Leading(boss.Dash("Toboggan"), SlideLead), Moves.Rest(1.1f),
            boulder, boulder, .. club, Moves.Rest(1),
        ];
        var fume = Moves.For(BossBody.RoarSeconds,
            new StopAction(), new AIActionActivateRage { Rage = rage }, Moves.Pose("Roar"),
            boss.Plays(Sound(Roar, pitch: 1.15f), Burst(BattleEffects.Shockwave, Shots.Flame, height: 0.5f),
                new CameraShakeFeedback(0.4f)));
        // When calm, the roar is followed by a belly slide and a rest. When angry the roar is
        // enough, as the angry list has slides of its own.
        var outburst = new Outburst(
            new AIDecisionCanRage { Rage = rage }, Calm: [fume, .. boss.Dash("BellySlide"), Moves.Rest(1.3f)], Angry: [fume]);
        return boss.Fighting(calm, change: [boss.Plays(End.Change(Height, Roar))], angry, outburst)
            .AsBoss(ConcreteEnemyType.Troll);
    }

    /// <summary>
    /// The hand is the model's part "Boulder", which must exist under that name. The target is led
    /// before the troll stops and faces it, so that it turns to where the boulder will go. The flag
    /// "Carrying" makes the model show the boulder in its hand.
    /// </summary>
    static Move Boulder(SceneObject boss)
    {
        var heave = boss.Add(new ThrowObjectAction
        {
            Pool = boss.Add(new SimplePool { Builder = TrollBoulder.Template, Size = 2 }), Hand = boss.Find("Boulder")!.Transform,
            Height = 4.5f,
        });
        boss.Tuned(new ThrowObjectApplier { Name = "Boulder", Target = heave }).MarkingThrows(TrollBoulder.Spot);
        return Moves.Do(
            new LeadTargetAction { Seconds = BoulderLead, Follows = true, Clearance = 0 },
            new StopAction(), new FaceTargetAction(), heave,
            Moves.Pose("Heave"), new HoldPoseAction { Flag = "Carrying" }, boss.Plays(Sound("troll-grunt")));
    }

    /// <summary>It runs up for a while, and swings whether it got there or not.</summary>
    static Move[] Club(SceneObject boss)
    {
        // This mark stays invisible because the ArcBlow below shows the same arc, filling up over
        // the wind-up. Both take ClubReach and ClubAngle, so what is shown is what gets hit.
        var blow = MarkedBlow.On(Objects.New("Sweep"), Warnings.Arc(ClubReach, ClubAngle, visible: false), push: 22);
        var marked = new ArcBlow(ClubReach, ClubAngle).FillingOn(boss, TrollMoves.WindUpSeconds);
        // Hung on the model, the blow turns with the troll, and Sweep finds it among the children.
        boss.Tuned(new DamageOnTouchApplier { Name = "Club", Target = blow.Damage })
            .Require<Character>().Model!.Holding(blow.Object);
        var warning = new TelegraphAction { Feedback = boss.Playing(Sound("telegraph")) };
        var whoosh = boss.Plays(Sound("club-whoosh"), new CameraShakeFeedback(0.35f));
        // The puff belongs to the blow's own object, as Sweep plays it from there at several
        // places.
        blow.Object.Playing(Burst(BattleEffects.Puff, Colour.White, scale: 1.5f, height: 0.3f));
        return
        [
            Moves.Stalk(1.6f),
            Moves.For(TrollMoves.WindUpSeconds, new StopAction(), warning, marked, Moves.Pose("WindUp")),
            Moves.For(0.3f, new InvokeAction(Sweep), Moves.Pose("Swing"), whoosh),
        ];
    }

    /// <summary>The blow lands, and snow flies along its arc.</summary>
    static void Sweep(Brain troll)
    {
        const int PuffsEachSide = 2;
        var blow = troll.InChildren<MarkedBlow>()!;
        blow.Strike();
        for (int puff = -PuffsEachSide; puff <= PuffsEachSide; puff++)
        {
            // Cuts the arc into five and takes the middle of each share: 170 / 5 = 34, so the
            // puffs fly at -68, -34, 0, 34 and 68 degrees, 4.2 units out.
            var way = Vector3.FromYaw(blow.Transform.Forward.Yaw + puff * ClubAngle / (2 * PuffsEachSide + 1));
            blow.Require<FeedbackPlayer>().PlayAt(blow.Transform.Position + way * (0.75f * ClubReach));
        }
    }

    /// <summary>
    /// The two lists of changes must cancel out. Damage is set outright, to 0.5 and back to 1, but
    /// speed is multiplied, so 1.4 needs 1 / 1.4 after it or the pace would drift with each rage.
    /// Both hold an InvokeEvent, for ShowRage to hook into.
    /// </summary>
    static Rage AddRage(SceneObject boss)
    {
        var rage = boss.Add(new Rage
        {
            RageHealthPercentage = 0.1f, RageValueMax = float.MaxValue, RagePercentageDecrease = 0.12f,
            RageActiveActions = Changes(damageTaken: 0.5f, RagingPace), RageDeactiveActions = Changes(damageTaken: 1, 1 / RagingPace),
        });
        boss.With(new RageBar { Height = Height + 3 }).Wire(ShowRage);
        return rage;

        static List<IRageAction> Changes(float damageTaken, float pace) =>
        [
            new ChangeDamageMultiplier { NewDamageMultiplier = damageTaken },
            new ChangeMovementSpeed { MovementSpeedMultiplier = pace },
            new InvokeEvent(),
        ];
    }

    /// <summary>
    /// The same handler serves start and end. It reads IsRageActive at that moment, so it relies on
    /// the rage having switched before it runs its actions.
    /// </summary>
    static void ShowRage(SceneObject boss)
    {
        var rage = boss.Require<Rage>();
        foreach (var change in rage.RageActiveActions.Concat(rage.RageDeactiveActions).OfType<InvokeEvent>())
            change.Event.Add(() => boss.Require<Character>().SetAnimatorFlag(RagingFlag, rage.IsRageActive));
    }

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddSound(Roar, -17,
            Saw(96, 0.6f, 0.6f).Swell(0.1f, 0.5f).To(62, 1.1f).Vibrato(23, 0.2f).Drive(4).LowPass(1300, 450),
            Saw(290, 0.5f, 1.3f).Swell(0.08f, 0.45f).To(175, 1).Vibrato(21, 0.12f).Drive(2).BandPass(900, 600, 1),
            Noise(0.6f, 0.8f).Swell(0.1f, 0.4f).BandPass(1100, 500));
        catalogue.AddVaried("troll-grunt", -21,
            Saw(105, 0.2f).Swell(0.3f).To(170, 0.45f).Vibrato(27, 0.14f).Drive(3).BandPass(600, 1000, 0.9f));
        catalogue.AddVaried("club-whoosh", -19, Noise(0.28f, 1.4f).Swell(0.05f).BandPass(1500, 300), Sine(150, 0.25f, 0.7f).To(55, 0.2f));
    }

    /// <summary>
    /// Drawn symmetrically about x = 24: paired points add up to 48, as in 19 and 29 for the eyes.
    /// Move one side and the other must follow.
    /// </summary>
    static IconArt Portrait(IconArt art) => art
        .Part(Spokes(24, 27, 22, 20, 16.5f), EnemyPalette.SwatchOf(TrollModel.Fur), 0.6f)
        .Part("M14 22l-9-3 7 9zM34 22l9-3-7 9z" + Block(12.5f, 16, 23, 24), EnemyPalette.SwatchOf(0xF09A90), 3)
        .Part(Circle(19, 24, 3) + Circle(29, 24, 3), Bone).Line("M19.6 24.5h.1M28.4 24.5h.1", 2.4f, Ink)
        .Line("M15.5 20l6.5 2M32.5 20l-6.5 2M17 37h14", 2, Ink)
        .Part("M14 37l-1.5-9 6 9zM34 37l1.5-9-6 9z", Bone, 0.5f).Part(Block(20, 25, 8, 10), Wine, 4).Crown(16.5f);
}
