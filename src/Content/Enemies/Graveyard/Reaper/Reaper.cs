/*
 * Puts the boss together and sets the order of its attacks. Build adds the weapon hand and the
 * reaping zone, then strings the moves from Hurl, Reap and OpenGraves into a calm and an angry
 * list. The moves drive the animation through pose and flag names such as "Charge" and "Sunk",
 * which must match those in ReaperMoves. The two weapons come from ReaperArms, and each ranged
 * attack selects its own before it shoots.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>
/// The boss of the graveyard. It throws its scythe and waits for it; it sinks away and comes up reaping. Both are aimed at where
/// the robot is going. At half health its cloak falls, and the graves open while the scythe flies.
/// </summary>
static class Reaper
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Reaper, "reaper", "graveyard", Build, Portrait)
    {
        IsBoss = true,
        Extras = AddSounds,
    };

    /// <summary>
    /// ReaperMoves takes the lengths of its clips from these, so the wind-up and the sinking keep
    /// step with the moves.
    /// </summary>
    public const float ThrowWarning = 0.9f, SinkSeconds = 0.45f;

    /// <summary>How far up the picture from the ground that it will reap it waits: on it, the robot would hide it.</summary>
    public const float StandsOff = 3;

    const float Radius = 1.3f, Height = 4.6f, ReapRadius = 3.3f, ReapWarning = 1.1f;

    /// <summary>Seconds by which each attack leads a robot that keeps its course.</summary>
    const float ThrowLead = 1.2f, ReapLead = 0.85f;

    /// <summary>
    /// Voice is both the key under which AddSounds registers the bell and the one by which it is
    /// played. ReapZone names the object that Loom looks up again.
    /// </summary>
    const string Voice = "reaper-bell", ReapZone = "Reap";

    /// <summary>
    /// The shaft reaches 1.8 below its grip, so a scythe planted at height 1.6 with a lean of 14
    /// degrees has its end about 0.15 under the ground.
    /// </summary>
    static readonly BossEnd End = new(Body: 0x7A4AA8, Heart: 0xC8B4FF, BossBlasts.Souls,
        Keepsake: () => Objects.New("Planted").Holding(ReaperModel.Scythe(ReaperModel.BladeTilt).At(0, 1.6f).Turned(0, 0, -14)));

    public static SceneObject Build()
    {
        var boss = BossBody.Build(ReaperModel.Build(), End, Height, Radius, Voice);
        var grip = Objects.New("Grip").At(0, 0.7f);
        boss.Require<Character>().Model!.Holding(grip);
        var hand = boss.Add(new WeaponHandler { Attachment = grip.Transform });
        boss.Tuned(new WeaponHandleMultibossProjectileApplier { Name = "Scythe", HandleWeapon = hand });

        // Called once each, because they add zones and marks to the boss. The lists below repeat
        // the same moves rather than building them again.
        var (hurl, reap) = (Hurl(boss, hand), Reap(boss));
        Move[] calm = [Moves.Stalk(0.8f), .. hurl, Moves.Stalk(0.9f), .. reap, Moves.Rest(1.3f)];
        // The graves come first, so that their warnings run on while it winds up and throws: a
        // grave 8 units away warns for 1.98 seconds, against 0.9 for the throw.
        Move[] angry =
        [
            .. OpenGraves(boss), .. hurl, Moves.Rest(0.3f), .. hurl, Moves.Rest(0.3f), .. reap, Moves.Rest(0.2f), .. reap, Moves.Rest(1),
        ];
        return boss.Fighting(calm, change: [boss.Plays(End.Change(Height, Voice))], angry)
            .AsBoss(ConcreteEnemyType.Reaper);
    }

    /// <summary>
    /// Four moves: aim and warn, shoot, wait with an empty hand, catch.
    /// </summary>
    static Move[] Hurl(SceneObject boss, WeaponHandler hand)
    {
        // The first strip starts hidden and is handed to the telegraph. The second is visible, but
        // sits on an inactive object that is switched on for the flight.
        var (filling, wayBack) = (Lane(visible: false), Lane(visible: true));
        var flightPath = Objects.New("WayBack").Inactive().With(wayBack);
        boss.Require<Character>().Model!.Holding(Objects.New("Lane").With(filling), flightPath);
        var warning = new TelegraphAction { Mark = filling, Seconds = ThrowWarning, Feedback = boss.Playing(Sound("scythe-whet")) };
        var marked = new ActivateAction { Target = flightPath };
        // Holds when no thrown scythe is left in the air. It is asked only after the shot is done,
        // since before it the count would be 0 as well.
        var caught = new AIDecisionSpawnedProjectile { WeaponHandler = hand, TargetProjectileCount = 0 };
        // The shot does not aim again: it flies where LeadTargetAction turned the boss during the
        // warning, along the lane that was shown. Shooting and waiting both carry the same marking
        // action, so the way back stays marked through both.
        return
        [
            Moves.For(ThrowWarning,
                new LeadTargetAction { Seconds = ThrowLead }, warning,
                new ChangeWeaponAction { Weapon = ReaperArms.ThrownScythe }, Moves.Pose("Charge")),
            new(new ShotsDoneDecision(), new ShootAction { Aims = false }, marked),
            new(caught, marked, new HoldPoseAction { Flag = "Unarmed" }),
            Moves.For(0.4f, Moves.Pose("Catch"), boss.Plays(Sound("scythe-whet", pitch: 1.4f))),
        ];

        // The scythe's middle travels 14 and its rim reaches 1.9 further, so the lane is 15.9 long
        // and 3.8 wide.
        static GroundMark Lane(bool visible) =>
            Warnings.Strip(2 * ReaperArms.ScytheRadius, ReaperArms.ScytheReach + ReaperArms.ScytheRadius, visible);
    }

    /// <summary>
    /// Three moves: sink, travel below ground under a warning, and strike. All three are
    /// intangible, but only the first two hold "Sunk", so it rises as the blow falls.
    /// </summary>
    static Move[] Reap(SceneObject boss)
    {
        var zone = boss.Zone(ReapZone, ReapRadius, push: 22);
        // IntangibleAction needs the DisableContact added here. That one is pointed at the boss's
        // bite and not at the reaping zone, so the reaping can hit while the body cannot.
        boss.Tuned(new DamageOnTouchApplier { Name = "Reap", Target = zone })
            .With(new PlaceAtPlayer())
            .With(new DisableContact { TargetArea = Moves.BiteOf(boss) });
        var (intangible, sunk) = (new IntangibleAction(), new HoldPoseAction { Flag = "Sunk" });
        // The mark belongs to the zone's object, so it goes along when Loom puts the zone in its
        // place.
        var warning = new TelegraphAction
        {
            Mark = zone.Object.Add(Warnings.Mark(MarkShape.Circle, ReapRadius, visible: false)), Seconds = ReapWarning,
            Feedback = boss.Playing(Sound("scythe-whet", pitch: 0.7f)),
        };
        var strike = Warnings.Blow(zone, boss.Playing(
            Sound("scythe-swing"), new CameraShakeFeedback(0.4f), Burst(BattleEffects.Shockwave, Shots.Flame, 0.6f, height: 0.6f),
            Burst(BattleEffects.Pop, Undead.Earth, scale: 1.4f)));
        // JumpAhead must come before Loom, which takes the boss's position as the middle of the
        // reaping.
        return
        [
            Moves.For(SinkSeconds, intangible, sunk, boss.Plays(Sound("reaper-sink"), Burst(BattleEffects.Puff, Undead.Mist, 2.2f))),
            Moves.For(ReapWarning, intangible, sunk, new InvokeAction(JumpAhead), warning, new InvokeAction(Loom)),
            Moves.For(0.6f, intangible, strike, Moves.Pose("Reap")),
        ];
    }

    static Move[] OpenGraves(SceneObject boss) =>
    [
        Moves.For(0.6f, new ChangeWeaponAction { Weapon = ReaperArms.Graves }, Moves.Pose("Summon"), boss.Plays(Sound(Voice, pitch: 1.5f))),
        new(new ShotsDoneDecision(), new ShootAction { Aims = false }),
    ];

    /// <summary>
    /// Goes to the robot and then on by the way it makes in 0.85 seconds. At a speed of 4 that is
    /// 3.4 units; when the warning of 1.1 seconds ends the robot has gone 4.4, which is 1 past the
    /// middle and well within the radius of 3.3.
    /// </summary>
    static void JumpAhead(Brain brain)
    {
        brain.Require<PlaceAtPlayer>().PlaceAtPlayer2D();
        brain.Transform.Position = Terrain.NearestOpen(brain.Transform.Position + RobotCourse.WayIn(ReapLead), Warnings.Inset * ReapRadius);
    }

    /// <summary>
    /// Moves the boss up the picture and turns it back towards the marked ground, which the clip
    /// "Reap" then crosses.
    /// </summary>
    static void Loom(Brain brain)
    {
        var ground = brain.Transform.Position;
        brain.Transform.Position = Terrain.NearestOpen(ground + Vector3.Forward * StandsOff, Radius);
        var orientation = brain.Require<OrientationAbility>();
        orientation.Face(-Vector3.Forward);
        orientation.AimDirection = -Vector3.Forward;
        // The zone hangs on the boss and has moved with it, so it is put back last. Near the fence
        // the boss may be shifted, but the zone keeps its place.
        brain.Object.Find(ReapZone)!.Transform.Position = ground;
    }

    static void AddSounds(Catalogue catalogue)
    {
        // The higher a tone, the sooner it dies away: 110 rings for 2 seconds, 587 for 0.7. That
        // makes the stroke bright and the rest deep.
        catalogue.AddSound(Voice, -17,
            Noise(0.04f, 0.6f).BandPass(1800), Sine(110, 2).Fm(2.76f, 2, 1.2f), Sine(220, 1.6f, 0.6f), Sine(262, 1.3f, 0.45f),
            Sine(587, 0.7f, 0.25f));
        catalogue.AddVaried("scythe-whet", -22,
            Noise(0.25f, 0.7f).Swell(0.2f).BandPass(2200, 5200, q: 6), Sine(1760, 0.45f, 0.35f).Fm(1.41f, 1, 0.3f).After(0.2f));
        // Noise and tone both fall, from 3200 to 450 and from 190 to 70, like something heavy
        // passing by.
        catalogue.AddVaried("scythe-swing", -19,
            Noise(0.3f).Swell(0.05f).BandPass(3200, 450), Saw(190, 0.3f, 0.4f).To(70, 0.3f).LowPass(900));
        catalogue.AddVaried("reaper-sink", -22,
            Noise(0.4f, 0.6f).Swell(0.1f).LowPass(1600, 200), Triangle(330, 0.45f).To(70, 0.45f).Vibrato(12, 0.05f));
    }

    static IconArt Portrait(IconArt art) => art
        .Rod("M41 45V6", 2.6f, Wine).Part("M6 45l4-15q-3-14 11-20 14 6 11 20l4 15z", Soot, 1.5f)
        .Patch(IconArt.Circle(21, 27, 9.5f), Ink).Skull(21, 26.5f, 7, burning: true)
        .Part("M43 3Q16-1 4 17 20 7 43 11z", Steel, 0.6f);
}
