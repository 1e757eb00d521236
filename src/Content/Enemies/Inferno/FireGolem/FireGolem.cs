/*
 * Builds a boss whose root holds the health, the brain and the timing, while the furnaces it
 * commands come from a pool. The brain's states give orders to FurnaceCrew and ask it questions,
 * and the rhythms, components of the same root, time the attacks. Arrival leads to TakingTurns,
 * which goes round the attacks until health is below half; then Fury takes over and does not lead
 * back. States find one another by name, and some names are put together from FurnaceAttack
 * values, so renaming a state or a value means following it through all three methods.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>
/// The boss of the inferno: a furnace that sends out rings of flame with one gap, and throws coals that stay. At half health
/// its door flies off and it does both at once. Its second tier, the last boss, is three furnaces with one attack each, which
/// take turns; from half health on the survivors leap, land round the robot and fire one upon the other. The last goes up as a rocket.
/// </summary>
static class FireGolem
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.FireGolem, "fire-golem", "inferno", Build, Portrait, TrioPortrait)
    {
        IsBoss = true,
        Extras = catalogue =>
        {
            FurnaceWeapons.Register(catalogue);
            AddSounds(catalogue);
        },
    };

    /// <summary>Seconds between two attacks, before and after half health.</summary>
    const float CalmPause = 1.1f, AngryPause = 1.5f;

    /// <summary>Seconds between the last attack of three and their leap.</summary>
    const float LeapPause = 0.7f;

    /// <summary>
    /// After half health the three fire without a pause, but never at once, so that a way out can be seen. The coals, which stay,
    /// come last and are out before the next rings.
    /// </summary>
    static readonly FurnaceAttack[] Barrage = [FurnaceAttack.Rings, FurnaceAttack.Bolts, FurnaceAttack.Coals];

    public static readonly BossEnd End =
        new(FireGolemModel.Brass, Heart: 0xFF8A24, BossBlasts.Eruption, Keepsake: () => FireGolemModel.Chimneys(1), Pieces: null);

    /// <summary>
    /// The crew is given this death beside the lone one, which Root has made from End, because the
    /// same Build serves one furnace and three.
    /// </summary>
    static readonly BossEnd TriosEnd =
        new(FireGolemModel.Brass, Heart: 0xFFF2C8, BossBlasts.Wheel, Keepsake: () => FireGolemModel.Chimneys(3), Pieces: null);

    /// <summary>
    /// Builds one furnace for the root's pool, which starts empty.
    /// </summary>
    static readonly Template Element = new(Furnace.Build);

    public static SceneObject Build()
    {
        var boss = BossBody.Root(End, Furnace.Height, Furnace.Radius, Furnace.Roar);

        // TakingTurns picks from these by the number of the attack, so they must stand in the
        // order of the FurnaceAttack values. A new attack needs its entry at the matching place.
        EveryNSecondsBossElementAttack[] rhythms =
        [
            Rhythm(warning: FurnaceWeapons.RingWarning, blows: 3, between: 1.15f, after: 1),
            Rhythm(warning: 0.7f, blows: 2, between: 1.3f, after: 0.6f),
            Rhythm(warning: FurnaceWeapons.BoltWarning, blows: 3, between: 0.25f, after: 0.7f),
            Rhythm(warning: FireGolemModel.FallSeconds, blows: 1, between: 0, after: 0.15f),
        ];
        return boss
            .With(new SingleControlMultiBoss { ElementPooler = boss.Add(new SimplePool { Builder = Element, Size = 0 }) })
            .With(new SandSnakeBossElementsPlacer())
            .With(new FurnaceCrew
            {
                Rhythms = rhythms, LoneDeath = boss.Require<HealthFeedbacks>().Death!,
                TriosDeath = boss.Playing(TriosEnd.Death(Furnace.Height, Furnace.Radius, Furnace.Roar)),
            })
            .Alert([.. Arrival(), .. TakingTurns(rhythms), .. Fury()])
            .AsMultiBoss(ConcreteEnemyType.FireGolem);

        // The duration ends half an interval after the last blow, so that rounding can neither
        // lose that blow nor let in another. Three blows 1.15 apart fall at 0, 1.15 and 2.3; the
        // duration is 2.5 * 1.15 = 2.875, and a fourth would come at 3.45. A single blow with no
        // interval gives 0.
        EveryNSecondsBossElementAttack Rhythm(float warning, int blows, float between, float after) =>
            boss.Add(new EveryNSecondsBossElementAttack
            {
                TimeBeforeFirstAttack = warning, TimeBetweenAttack = between, TimeAfterLastAttack = after,
                Duration = (blows - 0.5f) * between,
            });
    }

    /// <summary>
    /// "Arrive" waits until the boss can be hurt, and "Look" releases the crew and waits until the
    /// robot is seen. "BeforeRings" is written out here but put together in TakingTurns, so Rings
    /// must remain among Furnace.Shooting.
    /// </summary>
    static BrainState[] Arrival() =>
    [
        new BrainState("Arrive", Order(crew => crew.Arrive())).When(new VulnerableDecision(), "Look"),
        new BrainState("Look", Order(crew => crew.Release()))
            .When(EnemyBrains.SeesRobot(), "BeforeRings"),
    ];

    /// <summary>An attack for which no furnace is left is passed over, so the others come sooner.</summary>
    static IEnumerable<BrainState> TakingTurns(EveryNSecondsBossElementAttack[] rhythms)
    {
        // Makes two states for each attack: a lull before it and the attack itself. The loop
        // variable is new in each round, so the orders and questions below keep their own attack.
        foreach (var (index, attack) in Furnace.Shooting.Index())
        {
            // The remainder closes the circle: of three attacks, the one at index 2 is followed by
            // (2 + 1) % 3 = 0, the first.
            string next = $"Before{Furnace.Shooting[(index + 1) % Furnace.Shooting.Length]}";
            // Half health is looked for in the lull and not during an attack, so a volley under
            // way is finished before "Change". While the robot is dead the lull leads back to
            // itself, and no attack starts.
            yield return new BrainState($"Before{attack}") { IsLull = true }
                .When(new HealthBelowDecision { Share = 0.5f }, "Change")
                .Unless(new TargetAliveDecision(), $"Before{attack}")
                .Unless(Ask(crew => crew.Can(attack)), next)
                .When(new TimeInStateDecision(CalmPause), $"{attack}");
            // The crew starts the attack, but its end is read from the rhythm of the same number.
            // With the wrong rhythm the next lull would come too early or too late.
            yield return new BrainState($"{attack}", Order(crew => crew.Start(attack)))
                .When(new AIDecisionBossElementAttackEnded { ElementAttack = rhythms[(int)attack] }, next);
        }
    }

    /// <summary>
    /// "Choose" parts two loops. A boss that came alone goes through "Together" and "Pause" and
    /// back to "Choose", with all of its attacks at once. Three go through "Leap", "Slam" and
    /// "Landed" into the Barrage, whose last attack leads to "Gather" and from there to "Leap"
    /// again. Most steps wait until the crew is idle, not for a set time, so a crew that never
    /// became idle would hold the brain there.
    /// </summary>
    static IEnumerable<BrainState> Fury() =>
    [
        new BrainState("Change", Order(crew => crew.LoseDoors())).When(new TimeInStateDecision(BossBody.RoarSeconds), "Choose"),
        new BrainState("Choose").When(Ask(crew => crew.CameAlone), "Together", otherwise: "Leap"),
        new BrainState("Leap", Order(crew => crew.TakeOff())).When(new TimeInStateDecision(FireGolemModel.RiseSeconds), "Slam"),
        new BrainState("Slam", Order(crew => crew.Regroup())).When(Ask(crew => crew.IsIdle), "Landed"),
        new BrainState("Landed", Order(crew => crew.Release())).When(new TimeInStateDecision(0.4f), $"Angry{Barrage[0]}"),
        .. Barrage.Select((attack, index) => new BrainState($"Angry{attack}", Order(crew => crew.Start(attack)))
            .When(Ask(crew => crew.IsIdle), index + 1 < Barrage.Length ? $"Angry{Barrage[index + 1]}" : "Gather")),
        new BrainState("Gather") { IsLull = true }.Unless(new TargetAliveDecision(), "Gather")
            .When(new TimeInStateDecision(LeapPause), "Leap"),
        new BrainState("Together", Order(crew => crew.Release()), Order(crew => crew.Start(Furnace.Shooting)))
            .When(Ask(crew => crew.IsIdle), "Pause"),
        new BrainState("Pause") { IsLull = true }.Unless(new TargetAliveDecision(), "Pause")
            .When(new TimeInStateDecision(AngryPause), "Choose"),
    ];

    /// <summary>
    /// The crew is looked up from the brain when the order is carried out, not captured when the
    /// states are built, so each copy of a brain commands its own crew.
    /// </summary>
    static InvokeAction Order(Action<FurnaceCrew> order) => new(brain => order(brain.Require<FurnaceCrew>()));

    /// <summary>
    /// The question is wrapped in a CrewQuestion, which copies of the brain may share. A lambda
    /// passed here should thus take all it needs from its crew argument and capture no scene
    /// object.
    /// </summary>
    static CrewDecision Ask(Func<FurnaceCrew, bool> question) => new() { Question = new(question) };

    static void AddSounds(Catalogue catalogue)
    {
        // Both saws sink by about a quarter, from 65 to 49 and from 147 to 110, so the interval
        // between them holds while the roar falls.
        catalogue.AddVaried(Furnace.Roar, -17,
            Saw(65, 1.1f, 0.7f).Swell(0.08f).To(49, 1).Vibrato(17, 0.06f).Drive(3).LowPass(900, 260),
            Saw(147, 1, 0.9f).Swell(0.08f, 0.2f).To(110, 1).Vibrato(17, 0.12f).Drive(4).BandPass(900, 500, 1),
            Noise(1.1f, 0.9f).Swell(0.2f).BandPass(1500, 300), Sine(196, 0.9f, 0.45f).Fm(2.76f, 3, 0.6f));
        catalogue.AddVaried("furnace-whistle", -24,
            Sine(880, 0.3f).Swell(0.08f, hold: 0.4f).To(988, 0.2f), Sine(1047, 0.3f, 0.7f).Swell(0.08f, hold: 0.4f).To(1175, 0.2f),
            Noise(0.3f, 0.5f).Swell(0.05f, hold: 0.4f).BandPass(3600));
        catalogue.AddVaried("furnace-stoke", -23,
            Noise(0.12f).Swell(0.8f).BandPass(240, 1500, 2), Saw(55, 0.12f, 0.4f).Swell(0.8f).To(130, 0.85f).LowPass(500));
        catalogue.AddVaried("furnace-whoomp", -19, Sine(130, 0.35f, 0.7f).To(42, 0.2f).Drive(3),
            Noise(0.6f, 1.6f).Swell(0.03f).BandPass(1100, 380, 0.8f));
        catalogue.AddVaried("furnace-cough", -21, Sine(240, 0.16f).To(70, 0.1f).Drive(2), Noise(0.14f, 2.5f).BandPass(900, 500));
        catalogue.AddVaried("furnace-bolt", -22, Sine(520, 0.2f).To(170, 0.15f).Fm(1.41f, 4, 0.12f), Noise(0.05f).BandPass(2400));
    }

    static IconArt Portrait(IconArt art)
    {
        var enamel = EnemyPalette.SwatchOf(0x58C0AC);
        return art
            .Part("M30 1.5q5 4 3 8h-6q-1-4 3-8z", Orange).Part(Block(26.5f, 8, 7, 8), Slate, 1)
            .Part(Block(13, 40, 9, 5) + Block(26, 40, 9, 5), Yellow, 1.5f).Part(Block(3, 27, 8, 11) + Block(37, 27, 8, 11), Slate, 2)
            .Part(Circle(24, 29, 14), enamel).Part(Block(15, 11, 18, 12), enamel, 5)
            .Patch(Block(17, 15, 14, 5.5f), Ink, 1).Line("M19.2 17.2l2.6 1M28.8 17.2l-2.6 1", 2.1f, Amber)
            .Part(Block(15.5f, 25.5f, 17, 13), Orange, 5).Line("M20 27.5v9M24 26.5v11M28 27.5v9", 1.8f, Ink);
    }

    /// <summary>
    /// The white furnace comes first, so that the red and the blue are drawn after it where they
    /// overlap: the circles have a radius of 10, and their centres are about 17 apart.
    /// </summary>
    static IconArt TrioPortrait(IconArt art)
    {
        (float X, float Y, Swatch Enamel)[] trio = [(24, 21, Paper), (12.5f, 34, Red), (35.5f, 34, Blue)];
        art.Crown(14);
        foreach (var (x, y, enamel) in trio)
        {
            // The numbers are written invariantly, because a culture with a decimal comma would
            // turn 7.5 into "7,5", which a path reads as two numbers. For the red furnace at
            // (12.5, 34) the brows become "M7.5 29l2.8 1.4M17.5 29l-2.8 1.4".
            art.Part(Circle(x, y, 10), enamel).Part(Block(x - 5.5f, y, 11, 7), Orange, 3)
                .Line(FormattableString.Invariant($"M{x - 5} {y - 5}l2.8 1.4M{x + 5} {y - 5}l-2.8 1.4"), 2.2f, Ink)
                .Line(FormattableString.Invariant($"M{x - 1.8f} {y + 1}v5M{x + 1.8f} {y + 1}v5"), 1.4f, Ink);
        }

        return art;
    }

    /// <summary>Holds no object, so the copies of a brain may share it.</summary>
    [Shared]
    sealed record CrewQuestion(Func<FurnaceCrew, bool> Holds);

    sealed class CrewDecision : BrainDecision
    {
        /// <summary>
        /// Must be set on creation, as Ask does, since Decide calls it without a check.
        /// </summary>
        public CrewQuestion Question = null!;

        public override bool Decide() => Question.Holds(Require<FurnaceCrew>());
    }
}
