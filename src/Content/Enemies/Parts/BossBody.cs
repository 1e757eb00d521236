using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>What all bosses share: a heavy body, an arrival, a change at half health and a death.</summary>
public static class BossBody
{
    /// <summary>The camera stays on every boss for this long, so their clips have these lengths.</summary>
    public const float ArrivalSeconds = 2.4f, DeathSeconds = 3;

    /// <summary>The length of the clip "Roar", in which it changes.</summary>
    public const float RoarSeconds = 1.4f;

    /// <summary>The share of that clip at which its pose is struck.</summary>
    public const float PoseAt = 0.2f;

    /// <summary>The share of its arrival at which it meets the ground.</summary>
    public const float Touchdown = 0.3f;

    /// <summary>The share of its death at which it bursts.</summary>
    public const float BurstsAt = 0.77f;

    /// <summary>The share at which the blast covers it.</summary>
    const float GoneAt = BurstsAt + 0.003f;

    /// <summary>How white a hit makes it: its face and its wind-ups stay readable under full fire.</summary>
    const float MostFlash = 0.22f;

    /// <summary>For the same reason it shines through more than other enemies do.</summary>
    public static readonly Halo Rim = EnemyBody.Rim with { ThroughParticles = 0.82f };

    /// <summary>The height from which it drops in.</summary>
    const float Sky = 22;

    /// <summary>A pose that is quickly struck, kept for most of a clip, and let go.</summary>
    public static readonly Beat Held = Beat.Keys((0, 0), (PoseAt, 1), (0.8f, 1), (1, 0));

    static readonly Beat Swelling = Beat.Keys((0, 0), (BurstsAt - 0.08f, 0), (BurstsAt, 0.14f), (1, 0.14f));

    public static readonly int AngryFlag = StableHash.Of("Angry");

    /// <summary>A body that walks and bites by the table's abilities "Walk" and "Bite", and is not pushed.</summary>
    /// <param name="figure">Its animator's event "Arrived" shakes the ground and roars.</param>
    public static SceneObject Build(SceneObject figure, BossEnd end, float height, float radius, string roar = "boss-roar")
    {
        var boss = Element(figure, end.Colour, height, radius, roar);
        boss.Require<Health>().RemovalDelay = DeathSeconds;
        boss.Require<HealthFeedbacks>().Death!.Effects = [.. end.Death(height, radius, roar)];
        return boss.Holding(ArrivalFocus.Build());
    }

    /// <summary>
    /// The unseen whole of a boss of several bodies: its bar, its drops, and its death, shown where the last of them fell.
    /// It is not counted, so that nothing aims at it.
    /// </summary>
    /// <param name="height">Of that last body, as is the radius.</param>
    public static SceneObject Root(BossEnd end, float height, float radius, string roar = "boss-roar")
    {
        var root = Objects.New("Boss").OnLayer(GameLayers.Enemy).Holding(ArrivalFocus.Build())
            .With(new Character())
            .With(new Health { RemovalDelay = DeathSeconds, ShowsNumbers = false })
            .With(new IgnoreEntityCounter());
        return root.With(new HealthFeedbacks { Death = root.Playing(end.Death(height, radius, roar)) });
    }

    /// <summary>One of those bodies: as <see cref="Build"/>, but it pops like any enemy.</summary>
    /// <param name="colour">Of the pieces that fly off it.</param>
    public static SceneObject Element(SceneObject figure, Colour colour, float height, float radius, string roar = "boss-roar")
    {
        figure.StandingOut(Rim);
        var boss = EnemyBody.Build(figure, colour, height, radius).Biting();
        boss.Require<CharacterMotor>().ImpactShare = 0;
        boss.Require<OrientationAbility>().RotationSpeed = 240;
        var health = boss.Require<Health>();
        (health.NumbersRaised, health.FlashStrength) = (height + 0.6f, MathF.Min(health.FlashStrength, MostFlash));
        // Above its crown.
        boss.Require<HealthBarMarker>().Offset = Vector3.Up * (1.35f * height + 1.1f);
        return boss
            .Tuned(new MovementDataApplier { Name = "Walk", Target = boss.Require<MovementAbility>() })
            .Tuned(new DamageOnTouchApplier { Name = "Bite", Target = Moves.BiteOf(boss) })
            .Holding(Objects.New("Arrival").With(new FeedbackPlayer([.. Warnings.Quake(2 * radius), Sound(roar)])))
            .Wire(static self => self.InChildren<Animator>(inactiveToo: true)
                ?.On("Arrived", self.Find("Arrival")!.Require<FeedbackPlayer>().Play))
            .Wire(static self => self.Require<Health>().Died.AddFixed(FaceCamera));
    }

    /// <summary>
    /// Gives it a brain that plays "Arrive", keeps to the calm pattern, and at the first lull below half health plays "Roar",
    /// raises the animator's flag "Angry" and keeps to the angry one.
    /// </summary>
    /// <param name="change">Done as it roars. What these alter must be put back for its next life.</param>
    public static SceneObject Fighting(this SceneObject boss, Move[] calm, BrainAction[] change, Move[] angry, Outburst? outburst = null)
    {
        var alive = new TargetAliveDecision();
        var hurt = new HealthBelowDecision { Share = 0.5f };
        var sight = EnemyBrains.SeesRobot();
        return boss.Alert([
            new BrainState("Arrive", Moves.Pose("Arrive"), Angry(false), new InvokeAction(FaceCamera))
                .When(new VulnerableDecision(), "Look"),
            new BrainState("Look").When(sight, "Calm0"),
            .. Moves.Cycle("Calm", lull => Waits(lull.When(hurt, "Change"), "Calm"), calm),
            .. outburst?.CalmStates() ?? [],
            new BrainState("Change", [new InvokeAction(BeginTurn), Moves.Pose("Roar"), Angry(true), .. change])
                .When(new TimeInStateDecision(RoarSeconds), "Angry0"),
            .. Moves.Cycle("Angry", lull => Waits(lull, "Angry"), angry),
            .. outburst?.AngryStates() ?? [],
        ]);

        void Waits(BrainState lull, string pattern)
        {
            lull.Unless(alive, lull.Name);
            if (outburst is not null) lull.When(outburst.Due, Outburst.StartOf(pattern));
        }
    }

    /// <summary>The start of a clip "Arrive": that part falls from the sky and is squashed as it lands.</summary>
    public static AnimationClip DropIn(string part) => ComeIn(part, way => Vector3.Up * (Sky * (1 - way * way)));

    /// <summary>The same by another way.</summary>
    /// <param name="path">How far it still is from its place, as the way goes from 0 to 1. It looks along z, at the player.</param>
    public static AnimationClip ComeIn(string part, Func<float, Vector3> path)
    {
        var coming = Beat.Roll.During(0, Touchdown);
        return AnimationClip.Once("Arrive", ArrivalSeconds).BlendedIn(0.001f)
            .Move(part, t => path(coming.At(t)))
            .Squash(part, Beat.Kick.During(Touchdown, 0.5f), 0.35f)
            .Event(Touchdown, "Arrived");
    }

    /// <summary>The start of a clip "Die": that part trembles, swells, and is gone at once behind the last blast.</summary>
    /// <param name="trembling">Degrees.</param>
    public static AnimationClip Dying(string part, float trembling = 5) => AnimationClip.Once("Die", DeathSeconds)
        .Turn(part, Beat.Sway.Times(26), z: trembling)
        .Grow(part, new Beat(static t => t < GoneAt ? Swelling.At(t) : -1), all: 1);

    /// <summary>Begins its change: it shows its face, and the stage makes a moment of it.</summary>
    /// <param name="bodies">At least one.</param>
    public static void Turn(params IReadOnlyCollection<Component> bodies) =>
        Turn(bodies, [.. bodies.Select(body => body.Transform.Position)]);

    /// <param name="places">To which the bodies move meanwhile.</param>
    public static void Turn(IEnumerable<Component> bodies, IReadOnlyList<Vector3> places)
    {
        foreach (var body in bodies) FaceCamera(body);
        LevelBus.Raise(new BossTurned(places));
    }

    // The robot is blown aside, maybe through it.
    static void BeginTurn(Brain boss)
    {
        Moves.BiteOf(boss.Object).Enabled = false;
        Turn(boss);
    }

    static void FaceCamera(Component boss) => boss.Require<OrientationAbility>().Face(-Vector3.Forward);

    static InvokeAction Angry(bool angry) => new(brain => brain.Character!.SetAnimatorFlag(AngryFlag, angry));
}
