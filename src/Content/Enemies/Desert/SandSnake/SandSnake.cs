/*
 * Directs two snake heads as one boss. An unseen root holds the brain, a controller that spawns
 * the heads, a placer that decides where they surface, and a timer for volleys. The brain goes
 * from arrival through a calm cycle to a change at half health and then an angry cycle. Each
 * attack starts with a dive, moves the heads while they are down, and then brings them up to spit
 * or bite. Nearly all steps are commands sent through the controller, and an attack runs in three
 * phases: start, perform, end.
 */
using ActionKit;
using Game;
using static Content.SandSnakeHead;
using static Engine.Tone;

namespace Content;

/// <summary>
/// The boss of the desert: two necks of one snake under the sand. They rise on both sides of the robot and spit across,
/// and then one bites from below. At half health their hoods open: two bites, at which the other head spits from one side, and five volleys
/// instead of three.
/// </summary>
static class SandSnake
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.SandSnake, "sand-snake", "desert", Build, Portrait)
    {
        IsBoss = true,
        Extras = AddSounds,
    };

    public const string Roar = "snake-hiss";

    /// <summary>How far from the robot the heads rise to spit, and to bite.</summary>
    const float SpitDistance = 6.5f, BiteDistance = 0.1f;

    /// <summary>Seconds from one volley to the next.</summary>
    const float VolleyInterval = 1.3f;

    /// <summary>
    /// The keepsake is built from the model's own head, so it keeps that shape.
    /// </summary>
    public static readonly BossEnd End = new(SandSnakeModel.Scales, Heart: Crowns.Gold, BossBlasts.Geysers,
        Keepsake: () => SandSnakeModel.Head().At(0, 0.9f).Turned(-22, 158, 0).Scaled(1.5f));

    static readonly Template Head = new(SandSnakeHead.Build);

    static SceneObject Build()
    {
        // The root comes first because the pool of heads and the other components are added to it.
        var snake = BossBody.Root(End, Height, Radius, Roar);
        snake.With(new SandSnakeBossElementsPlacer())
            .With(new EveryNSecondsBossElementAttack { TimeBetweenAttack = VolleyInterval, TimeAfterLastAttack = VolleyInterval })
            .With(new SingleControlMultiBoss
            {
                ElementPooler = snake.Add(new SimplePool { Builder = Head, Size = 2 }),
                InitialSpawnHorizontalOffset = 2.4f,
                SpecialInitializers = [new(), new()],
            });

        // One crossfire and one bite a round, with a rest before each.
        Move[] calm = [Moves.Rest(1.6f), .. Crossfire(snake, volleys: 3), Moves.Rest(1), .. Ambush()];
        // Two bites come back to back, each with the other head spitting from the side, and the
        // rests are shorter than in the calm round.
        Move[] angry =
            [.. Ambush(flanked: true), .. Ambush(flanked: true), Moves.Rest(0.7f), .. Crossfire(snake, volleys: 5), Moves.Rest(1)];

        var (alive, hurt) = (new TargetAliveDecision(), new HealthBelowDecision { Share = 0.5f });
        var sight = EnemyBrains.SeesRobot();
        // Half health is asked only in the lulls of the calm cycle, so an attack under way is
        // finished before the change. With no living target a lull leads back to itself and the
        // boss waits there. The angry cycle has no such test and no way back to calm.
        return snake
            .Alert([
                new BrainState("Arrive", Heads(ArriveInTurn), Hoods(open: false), Exposed(false)).When(new VulnerableDecision(), "Look"),
                new BrainState("Look", Exposed(true)).When(sight, "Calm0"),
                .. Moves.Cycle("Calm", lull => lull.When(hurt, "Change").Unless(alive, lull.Name), calm),
                new BrainState("Change", Heads(heads => BossBody.Turn(heads.SpawnedElements)), Pose("Roar"),
                    Hoods(open: true), Heads(BurstOpen))
                    .When(new TimeInStateDecision(BossBody.RoarSeconds), "Angry0"),
                .. Moves.Cycle("Angry", lull => lull.Unless(alive, lull.Name), angry),
            ])
            .Wire(WireVolleys)
            .AsMultiBoss(ConcreteEnemyType.SandSnake);
    }

    static Move[] Crossfire(SceneObject snake, int volleys)
    {
        // The timer runs for a duration, not a count. Half an interval is taken off so that it
        // stops between two volleys: for three, 2.5 × 1.3 = 3.25 seconds lets those at 0, 1.3 and
        // 2.6 through and ends before 3.9.
        var start = new InvokeAction(brain =>
        {
            var attack = brain.Require<EveryNSecondsBossElementAttack>();
            attack.Duration = (volleys - 0.5f) * VolleyInterval;
            attack.StartAttack();
        });
        // The heads are moved while under the sand, stir it as a warning and then rise. Volleys
        // start only after the rise, and the move lasts until the timer reports its end.
        return
        [
            .. Dive(),
            Moves.For(0.55f, Place(SpitDistance, placer => placer.PlaceBossElements()), Pose("Stir")),
            Moves.For(SandSnakeMoves.RiseSeconds, Pose("Rise"), Heads(heads => heads.EndPerformAttack(Burrow))),
            new(new AIDecisionBossElementAttackEnded { ElementAttack = snake.Require<EveryNSecondsBossElementAttack>() }, start),
        ];
    }

    /// <summary>
    /// Both heads are placed almost under the robot first; then, if flanked, the second is sent off
    /// to spitting distance. In the other order the placing would undo the flank. A missing second
    /// head gives null, and Flank then does nothing. The bite starts with the warning and strikes
    /// only in the next move.
    /// </summary>
    static Move[] Ambush(bool flanked = false) =>
    [
        .. Dive(),
        Moves.For(BiteWarning, Place(BiteDistance, placer => placer.PlaceInRandomPointsElements()),
            Heads(heads => Flank(flanked ? heads.SpawnedElements.ElementAtOrDefault(1) : null)), Pose("Stir"),
            Heads(heads => heads.StartPerformAttack(Bite))),

        // It turns solid only after the bite: a prick of its body would shield the robot from the fangs.
        Moves.For(0.1f, Heads(heads => heads.PerformAttack(Bite))),
        Moves.For(0.9f, Heads(heads => heads.EndPerformAttack(Bite)), Heads(heads => heads.EndPerformAttack(Burrow))),
    ];

    /// <summary>
    /// The heads become invulnerable only once the dive has been played, so they can still be hit
    /// on their way down.
    /// </summary>
    static Move[] Dive() =>
    [
        Moves.For(SandSnakeMoves.DiveSeconds, Pose("Dive")),
        new(new AlwaysDecision(), Exposed(false), Heads(heads => heads.StartPerformAttack(Burrow))),
    ];

    /// <summary>
    /// The controller is looked up when the action runs, so moves can be composed freely before the
    /// fight begins.
    /// </summary>
    static InvokeAction Heads(Action<SingleControlMultiBoss> command) =>
        new(brain => command(brain.Require<SingleControlMultiBoss>()));

    static InvokeAction Pose(string trigger) => Heads(heads => heads.SetElementsTrigger(trigger));

    /// <summary>
    /// The first head gets a different trigger from the rest, which sets their entrances apart.
    /// </summary>
    static void ArriveInTurn(SingleControlMultiBoss heads)
    {
        foreach (var (index, head) in heads.SpawnedElements.Index()) head.SetAnimatorTrigger(index == 0 ? "Arrive" : "Follow");
    }

    /// <summary>
    /// Invulnerability and health bars change together, so a visible bar means that hits count.
    /// </summary>
    static InvokeAction Exposed(bool exposed) => Heads(heads =>
    {
        heads.SetInvulnerable(!exposed);
        heads.SetElementsHealthBarVisible(exposed);
    });

    /// <summary>
    /// Opening or closing is a lasting flag on each head's animator, unlike the one-off triggers
    /// sent by Pose.
    /// </summary>
    static InvokeAction Hoods(bool open) => Heads(heads =>
    {
        foreach (var head in heads.SpawnedElements) head.Require<Character>().SetAnimatorFlag(BossBody.AngryFlag, open);
    });

    /// <summary>
    /// The placer is shared by spitting and biting, so the distance has to be set before each
    /// placing. The burrow attack is performed last, when the heads are at their new places.
    /// </summary>
    static InvokeAction Place(float distance, Action<SandSnakeBossElementsPlacer> place) => Heads(heads =>
    {
        var placer = heads.Require<SandSnakeBossElementsPlacer>();
        placer.DistanceFromPlayer = distance;
        place(placer);
        heads.PerformAttack(Burrow);
    });

    static void Flank(Component? head) => head?.Require<SandSnakeHead>().Flank(SpitDistance);

    static void BurstOpen(SingleControlMultiBoss heads)
    {
        foreach (var head in heads.SpawnedElements) head.Require<SandSnakeHead>().Flaring.Play();
    }

    /// <summary>
    /// Ties the timer to the spitting: one start and one end enclose as many performs as there are
    /// volleys. The timer itself knows nothing of the heads.
    /// </summary>
    static void WireVolleys(SceneObject snake)
    {
        var (attack, heads) = (snake.Require<EveryNSecondsBossElementAttack>(), snake.Require<SingleControlMultiBoss>());
        attack.StartAttackEvent.Add(() => heads.StartPerformAttack(Spit));
        attack.AttackEvent.Add(() => heads.PerformAttack(Spit));
        attack.EndAttackEvent.Add(() => heads.EndPerformAttack(Spit));
    }

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddVaried(Roar, -20,
            Noise(0.9f).Swell(0.12f, 0.2f).BandPass(5200, 2600),
            Saw(150, 0.9f, 0.5f).Swell(0.1f).To(75, 1).Vibrato(28, 0.12f).LowPass(900));
        // Twelve shakes, 0.06 seconds apart, grow stronger and brighter: the last starts at 0.66
        // seconds with strength 0.95 and a band at 4920.
        catalogue.AddVaried("snake-rattle", -27,
            [.. Enumerable.Range(0, 12)
                .Select(shake => Noise(0.04f, 0.4f + 0.05f * shake).BandPass(3600 + 120 * shake).After(0.06f * shake))]);
        catalogue.AddVaried("snake-spit", -22,
            Noise(0.25f).BandPass(3200, 700), Sine(480, 0.22f, 0.7f).To(130, 0.2f).Vibrato(13, 0.3f));
        catalogue.AddVaried("snake-burrow", -23,
            Noise(0.4f, 2).Swell(0.4f).BandPass(420, 900, 0.9f), Sine(52, 0.4f, 0.7f).Swell(0.4f).To(84, 0.8f).Drive(3));
        // The hiss swells first, and the click and the falling tone come together at 0.24 seconds
        // as the jaws shut.
        catalogue.AddVaried("snake-snap", -18,
            Noise(0.15f, 0.6f).Swell(0.1f).BandPass(600, 2400), Noise(0.04f, 1.2f).BandPass(2600).After(0.24f),
            Sine(420, 0.1f).To(140, 0.05f).Drive(3).After(0.24f));
    }

    /// <summary>
    /// The necks are drawn first, so that sand and heads cover their ends; the crowns go on last.
    /// </summary>
    static IconArt Portrait(IconArt art)
    {
        var scales = EnemyPalette.SwatchOf(SandSnakeModel.Scales);
        return art
            .Rod("M13 24q-4 9 3 12t2 6M35 24q4 9-3 12t-2 6", 7, scales).Part("M6 45q18-10 36 0z", EnemyPortraits.Sand, 1)
            .Part("M7.5 22h4l-1.5 8zM14.5 22h4L16 30zM29.5 22h4L32 30zM36.5 22h4L38 30z", EnemyPortraits.Bone, 0.3f)
            .Part("M3 13h20l-3 12H6zM25 13h20l-3 12H28z", scales, 4)
            .Line("M8 17l2.5 1.4M18 17l-2.5 1.4M30 17l2.5 1.4M40 17l-2.5 1.4", 2.8f, EnemyPortraits.Amber)
            .Part("M8.5 13L7 5l4 3 2-5 2 5 4-3-1.5 8zM30.5 13L29 5l4 3 2-5 2 5 4-3-1.5 8z", Theme.Yellow, 0.6f);
    }
}
