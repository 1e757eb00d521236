/*
 * Puts the forest boss together from its model, its weapon and two lists of moves. Build makes the
 * body first, because Spit and Pounce hang marks, damage zones and components on it while they
 * make their steps. The calm list runs until the change, then the angry one takes over. Poses and
 * triggers are passed by name and must match those in the graph of SpiderLordMoves. Footsteps and
 * RaiseDustAtSteps join the walk's "Step" events to dust at the feet.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.EnemyPortraits;
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>
/// The boss of the forest. It spits a fan of venom and pounces; at half health its shell bursts, and it also charges twice in a row
/// and lets eggs rain. Every attack is marked on the ground first and leaves a pause after it.
/// </summary>
public static class SpiderLord
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.SpiderLord, "spider-lord", "forest", Build, Portrait)
    {
        IsBoss = true,
    };

    const float Radius = 1.5f, Height = 3;

    /// <summary>The share of its speed at which it walks before it is angry.</summary>
    const float CalmPace = 0.65f;

    /// <summary>
    /// The radius is shared by the landing mark, the damage zone and the quake, and the seconds by
    /// the flight and the mark. Change them here only, or the warning no longer tells the truth.
    /// </summary>
    const float PounceRadius = 3, PounceSeconds = 1.05f;

    /// <summary>The mark of the venom: as wide as the table's spread, and a little more for the size of a drop.</summary>
    const float FanAngle = 74, FanReach = 9;

    static readonly BossEnd End = new(SpiderLordModel.Royal, Heart: 0xFF9A2E, BossBlasts.Star,
        Keepsake: () => Rig.Part("Crown", SpiderLordModel.Crown).Turned(0, 0, 16).Scaled(2));

    static readonly Template Landing = Warnings.Spot(PounceRadius);

    public static SceneObject Build()
    {
        var boss = BossBody.Build(SpiderLordModel.Build(), End, Height, Radius).Armed(SpiderLordArms.Fangs);
        // Pounce and Spit each add children and components to the boss, so they are called once
        // and both lists reuse the steps they return.
        var pounce = Pounce(boss);
        var spit = Spit(boss);
        Move[] calm =
            [Moves.Stalk(1.4f, CalmPace), .. spit, Moves.Rest(0.8f), Moves.Stalk(1.2f, CalmPace), .. pounce, Moves.Rest(1.6f)];
        // Repeats the same spit and pounce with shorter rests, 0.4 and 1 second instead of 0.8 and
        // 1.6, and stalks without CalmPace.
        Move[] angry =
        [
            .. boss.Dash("Frenzy"), Moves.Rest(1.1f), .. Eggs(boss), Moves.Stalk(0.8f),
            .. spit, Moves.Rest(0.4f), .. pounce, Moves.Rest(1),
        ];
        return boss.Fighting(calm, change: [boss.Plays(End.Change(Height))], angry)
            .With(Footsteps(boss))
            .Wire(RaiseDustAtSteps)
            .AsBoss(ConcreteEnemyType.SpiderLord);
    }

    static Move[] Spit(SceneObject boss)
    {
        // Used both for the length of the step and for the telegraph, so the mark is complete just
        // when the shooting step begins.
        const float Warning = 0.85f;
        var fan = Warnings.Arc(FanReach, FanAngle, visible: false);
        // Hung on the model so that the mark turns with it, and moved forwards by Radius so that
        // it starts at the edge of the body.
        boss.Require<Character>().Model!.Holding(Objects.New("Fan").At(0, 0, Radius).With(fan));
        boss.Tuned(new WeaponHandleProjectileApplier { Name = "Venom", HandleWeapon = boss.Require<WeaponHandler>() });
        var warning = new TelegraphAction { Mark = fan, Seconds = Warning, Feedback = boss.Playing(Sound("spider-hiss")) };
        // The second step has no fixed time: it lasts until the shots are done, and the same fan
        // stays marked meanwhile.
        return
        [
            Moves.For(Warning, warning, Moves.Pose("Rear")),
            new(new ShotsDoneDecision(), new ShootAction { Aims = false }, new StaysMarkedAction { Mark = fan }),
        ];
    }

    static Move[] Pounce(SceneObject boss)
    {
        var zone = boss.Zone("Pounce", PounceRadius, push: 24);
        boss.Tuned(new DamageOnTouchApplier { Name = "Pounce", Target = zone })
            .Holding(Objects.New("Landings").With(new SimplePool { Builder = Landing, Size = 1 }))
            .Wire(MarkLandings);
        var leap = boss.Add(new LeapToTargetAction { Duration = PounceSeconds, Height = 5.5f, MaxDistance = 14 });
        return
        [
            Moves.For(0.5f, new FaceTargetAction(), Moves.Pose("Crouch"), boss.Plays(Sound("telegraph"))),
            Moves.Do(leap, Moves.Pose("Leap"), boss.Plays(Sound("rush", pitch: 0.7f))),
            Moves.Do(Warnings.Blow(zone, boss.Playing(Warnings.Quake(PounceRadius))), Moves.Pose("Land")),
        ];
    }

    static void MarkLandings(SceneObject boss)
    {
        // Looks up by name the pool that Pounce adds. The mark is shown when the leap starts, at
        // the point the leap reports, and lasts as long as the flight.
        var marks = boss.Find("Landings")!.Require<SimplePool>();
        boss.Require<LeapToTargetAction>().LeapStarted.Add(point => Warnings.ShowSpot(marks, point, PounceSeconds));
    }

    /// <summary>
    /// The 1.2 seconds equal the length of the "Lay" clip, so change both together.
    /// </summary>
    static Move[] Eggs(SceneObject boss) =>
    [
        Moves.For(1.2f, boss.Raining("Eggs", SpiderLordArms.Egg, SpiderLordArms.EggSpot), Moves.Pose("Lay"),
            boss.Plays(Sound("spider-hiss", pitch: 1.4f))),
    ];

    /// <summary>
    /// Feet come in the order of LegYaws, so effect number n sits on Foot n, the same number that
    /// the walk clips send with "Step".
    /// </summary>
    static SpiderLordFootStepParticles Footsteps(SceneObject boss) => new()
    {
        FootParticles = [.. SpiderLordModel.Feet(boss).Select(foot => foot.Add(new ParticleEffect
        {
            Look = ParticleLook.Smoke, Colour = Warnings.Dust, BurstCount = 2, StartSize = (0.3f, 0.5f), StartSpeed = (0.5f, 1.2f),
            Life = 0.3f, MostParticles = 4,
        }))],
    };

    /// <summary>
    /// The search includes inactive children, so the animator is found even while the model is
    /// switched off.
    /// </summary>
    static void RaiseDustAtSteps(SceneObject boss) => boss.InChildren<Animator>(inactiveToo: true)!
        .On("Step", boss.Require<SpiderLordFootStepParticles>().SpiderLordFootStepEvent);

    static IconArt Portrait(IconArt art) => art
        .Rod("M14 22L7.5 9 5 21M34 22l6.5-13L43 21M13 28l-6-2-2 10M35 28l6-2 2 10M14 33l-3 1-1 8.5M34 33l3 1 1 8.5", 3, Soot)
        .Part(Circle(24, 20, 13.5f), Soot).Part(Block(12, 18, 24, 19), Violet, 9)
        .Part("M17 35h5l-1 9.5zM31 35h-5l1 9.5z", Bone, 0.6f).Part(Circle(19.5f, 35, 2.8f) + Circle(28.5f, 35, 2.8f), Red)
        .Part("M15.5 24l7 3-1 3.5h-5zM32.5 24l-7 3 1 3.5h5z", Yellow, 1).Crown(20);
}
