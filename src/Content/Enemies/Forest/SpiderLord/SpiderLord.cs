using ActionKit;
using Game;
using static Content.Answers;
using static Content.EnemyPortraits;
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>
/// The boss of every land. It spits a fan of venom and pounces; at half health its shell bursts, and it also charges twice in a row
/// and lets eggs rain. Every attack is marked on the ground first and leaves a pause after it.
/// </summary>
public static class SpiderLord
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.SpiderLord, "spider-lord", Build, Portrait) { IsBoss = true };

    public const float DeathSeconds = 3;

    const float Radius = 1.5f, Height = 3;
    /// <summary>The share of its speed at which it walks before it is angry.</summary>
    const float CalmPace = 0.65f;
    const float PounceRadius = 3, PounceSeconds = 1.05f;
    /// <summary>The mark of the venom: as wide as the table's spread, and a little more for the size of a drop.</summary>
    const float FanAngle = 74, FanReach = 9;

    static readonly Colour Ember = Colour.Hex(0xFF7A2E);
    static readonly Template Landing = Warnings.Spot(PounceRadius);

    static Colour Shell => Colour.Hex(Brood.Coat.Royal);

    public static SceneObject Build()
    {
        var boss = EnemyBody.Build(SpiderLordModel.Build(Brood.Coat), Shell, Height, Radius).Biting().Armed(SpiderLordArms.Fangs);
        boss.Require<Health>().RemovalDelay = DeathSeconds;
        boss.Require<HealthFeedbacks>().Death!.Effects = [.. Death()];
        boss.Require<CharacterMotor>().ImpactShare = 0;
        boss.Require<OrientationAbility>().RotationSpeed = 240;

        var (pounce, spit, eggs) = (Pounce(boss), Spit(boss), Eggs(boss));
        var alive = new TargetAliveDecision();
        var hurt = new HealthBelowDecision { Share = 0.5f };
        var sight = new TargetInRadiusDecision { Radius = EnemyBrains.Sight, TargetLayers = GameLayers.Players };
        var faceCamera = new InvokeAction(brain => brain.Require<OrientationAbility>().Face(-Vector3.Forward));
        boss.Alert([
            new BrainState("Arrive", Moves.Pose("Arrive"), Angry(false), faceCamera).When(new VulnerableDecision(), "Look"),
            new BrainState("Look").When(sight, "Calm0"),
            .. Moves.Cycle("Calm", lull => lull.When(hurt, "Moult").Unless(alive, lull.Name),
                [Moves.Stalk(1.4f, CalmPace), .. spit, Moves.Rest(0.8f), Moves.Stalk(1.2f, CalmPace), .. pounce, Moves.Rest(1.6f)]),
            new BrainState("Moult", Moves.Pose("Roar"), Angry(true), boss.Answering(Moult()))
                .When(new TimeInStateDecision(SpiderLordMoves.RoarSeconds), "Angry0"),
            .. Moves.Cycle("Angry", lull => lull.Unless(alive, lull.Name),
                [.. boss.Dash("Frenzy"), Moves.Rest(1.1f), .. eggs, Moves.Stalk(1.6f),
                    .. spit, Moves.Rest(0.4f), .. pounce, Moves.Rest(1)]),
        ]);

        return boss
            .Tuned(new MovementDataApplier { Name = "Walk", Target = boss.Require<MovementAbility>() })
            .Tuned(new DamageOnTouchApplier { Name = "Bite", Target = Moves.BiteOf(boss) })
            .Holding(Objects.New("Focus").At(0, 0.5f).With(new FocusPoint()))
            .Holding(Objects.New("Arrival").With(new FeedbackPlayer([.. Warnings.Quake(PounceRadius), Sound("boss-roar")])))
            .With(Footsteps(boss))
            .Wire(AnswerItsClips)
            .AsBoss(ConcreteEnemyType.SpiderLord);
    }

    static InvokeAction Angry(bool angry) => new(brain => brain.Character!.SetAnimatorFlag(StableHash.Of("Angry"), angry));

    static Move[] Spit(SceneObject boss)
    {
        const float Warning = 0.85f;
        var fan = Warnings.Mark(MarkShape.Arc, FanReach, visible: false);
        fan.Angle = FanAngle;
        boss.Require<Character>().Model!.Holding(Objects.New("Fan").At(0, 0, Radius).With(fan));
        boss.Tuned(new WeaponHandleProjectileApplier { Name = "Venom", HandleWeapon = boss.Require<WeaponHandler>() });
        var warning = new TelegraphAction { Mark = fan, Seconds = Warning, Feedback = boss.Playing(Sound("spider-hiss")) };
        return [Moves.For(Warning, warning, Moves.Pose("Rear")), new(new ShotsDoneDecision(), new ShootAction { Aims = false })];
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
            Moves.For(0.5f, new FaceTargetAction(), Moves.Pose("Crouch"), boss.Answering(Sound("telegraph"))),
            Moves.Do(leap, Moves.Pose("Leap"), boss.Answering(Sound("rush", pitch: 0.7f))),
            Moves.Do(new StrikeAction { Zone = zone, Feedback = boss.Playing(Warnings.Quake(PounceRadius)) }, Moves.Pose("Land")),
        ];
    }

    static void MarkLandings(SceneObject boss)
    {
        var marks = boss.Find("Landings")!.Require<SimplePool>();
        boss.Require<LeapToTargetAction>().LeapStarted.Add(point =>
        {
            var mark = marks.Take()!;
            mark.Transform.Position = point;
            mark.Require<IFillableIndicator>().SetTimeToFill(PounceSeconds - Warnings.SpotLingers);
            mark.Active = true;
        });
    }

    static Move[] Eggs(SceneObject boss)
    {
        var values = boss.Add(new ThrowObjectAction());
        boss.Tuned(new ThrowObjectApplier { Name = "Eggs", Target = values }).With(new ThrowObjectFromSky
        {
            ThrowObjectToTarget = values,
            ThrowObjectPooler = boss.Add(new SimplePool { Builder = SpiderLordArms.Egg, Size = 7 }),
            IndicatorPooler = boss.Add(new SimplePool { Builder = SpiderLordArms.EggSpot, Size = 7 }),
            ThrowObjectCount = 7, MaxDistanceFromTarget = 4.5f, SpawnHeight = 20,
            DelayBeforeFlight = 0.4f, DelayBetweenSpawns = 0.16f, FlightTime = 1.3f,
        });
        var lay = new InvokeAction(brain => brain.Require<ThrowObjectFromSky>().PerformThrow());
        return [Moves.For(1.2f, lay, Moves.Pose("Lay"), boss.Answering(Sound("spider-hiss", pitch: 1.4f)))];
    }

    static SpiderLordFootStepParticles Footsteps(SceneObject boss) => new()
    {
        FootParticles = [.. SpiderLordModel.Feet(boss).Select(foot => foot.Add(new ParticleEffect
        {
            Look = ParticleLook.Smoke, Colour = Warnings.Dust, BurstCount = 2, StartSize = (0.3f, 0.5f), StartSpeed = (0.5f, 1.2f),
            Life = 0.3f, MostParticles = 4,
        }))],
    };

    static void AnswerItsClips(SceneObject boss)
    {
        var animator = boss.InChildren<Animator>(inactiveToo: true)!;
        animator.On("Step", boss.Require<SpiderLordFootStepParticles>().SpiderLordFootStepEvent);
        animator.On("Arrived", boss.Find("Arrival")!.Require<FeedbackPlayer>().Play);
    }

    static Feedback[] Moult() =>
    [
        Sound("boss-roar", pitch: 1.2f), Sound("stone-crumble"),
        Burst(BattleEffects.Pop, Shell, scale: 2.2f, height: 2.5f), Burst(BattleEffects.Pop, Shell, scale: 1.5f, height: 2.5f),
        Burst(BattleEffects.Shockwave, Ember, height: 0.5f), Burst(BattleEffects.Bang, Ember, scale: 2.2f, height: 3),
        new CameraShakeFeedback(0.7f),
    ];

    /// <summary>Blasts run over the body, quicker and quicker, until it bursts.</summary>
    static IEnumerable<Feedback> Death()
    {
        float[] blasts = [0, 0.45f, 0.85f, 1.2f, 1.5f, 1.75f, 1.95f, 2.1f];
        Feedback[] end =
        [
            Sound("explosion", volume: 2, pitch: 0.7f), Sound("stone-crumble"), new CameraShakeFeedback(1),
            Burst(BattleEffects.Bang, Shots.Yellow, scale: 4, height: 1.5f),
            Burst(BattleEffects.Shockwave, Ember, scale: 1.6f, height: 1), Burst(BattleEffects.Puff, Warnings.Dust, scale: 3.6f, height: 1),
            Burst(BattleEffects.Pop, Shell, scale: 2.4f, height: 1.5f), Burst(BattleEffects.Pop, Ember, scale: 2, height: 1.5f),
            Burst(BattleEffects.Pop, Colour.Hex(Crowns.Gold), scale: 1.4f, height: 2),
        ];
        Feedback[] echo =
        [
            Burst(BattleEffects.Shockwave, Colour.White, scale: 1.1f, height: 1), Burst(BattleEffects.Bang, Ember, scale: 2.4f, height: 1),
            Burst(BattleEffects.Pop, Shell, scale: 1.6f, height: 1),
        ];
        const float Bursts = SpiderLordMoves.BurstsAt * DeathSeconds;
        return [Sound("boss-roar", pitch: 0.75f), .. blasts.SelectMany(Blast), .. After(Bursts, end), .. After(Bursts + 0.25f, echo)];

        static Feedback[] Blast(float delay, int index)
        {
            const float GoldenAngle = 137.5f;
            var place = Vector3.FromYaw(index * GoldenAngle) * Radius + Vector3.Up * 2.4f;
            return After(delay,
                Sound("explosion", pitch: 1.2f + index * 0.08f), new CameraShakeFeedback(0.3f),
                new BurstFeedback(BattleEffects.Bang) { Tint = Shots.Yellow, Scale = 1.2f, Offset = place },
                new BurstFeedback(BattleEffects.Puff) { Tint = Warnings.Dust, Scale = 1.2f, Offset = place },
                new BurstFeedback(BattleEffects.Pop) { Tint = Shell, Offset = place });
        }

        static Feedback[] After(float delay, params Feedback[] effects)
        {
            foreach (var effect in effects) effect.Delay = delay;
            return effects;
        }
    }

    static IconArt Portrait(IconArt art) => art
        .Rod("M14 22L7.5 9 5 21M34 22l6.5-13L43 21M13 28l-6-2-2 10M35 28l6-2 2 10M14 33l-3 1-1 8.5M34 33l3 1 1 8.5", 3, Soot)
        .Part(Circle(24, 20, 13.5f), Soot).Part(Block(12, 18, 24, 19), Violet, 9)
        .Part("M17 35h5l-1 9.5zM31 35h-5l1 9.5z", Bone, 0.6f).Part(Circle(19.5f, 35, 2.8f) + Circle(28.5f, 35, 2.8f), Red)
        .Part("M15.5 24l7 3-1 3.5h-5zM32.5 24l-7 3 1 3.5h5z", Yellow, 1).Crown(20);
}
