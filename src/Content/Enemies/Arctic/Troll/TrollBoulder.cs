/*
 * Builds the thrown boulder, its lumps and the marks on the ground as templates. When the boulder
 * lands, its spawner throws the lumps around it, and each lump strikes its own blow when its
 * Health reports death. A predictor shares that spawner to place the marks, so marks and lumps go
 * by the same settings.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>What the troll throws: a boulder that bursts into six lumps, each of which marks where it will come down.</summary>
static class TrollBoulder
{
    /// <summary>
    /// Reach of the blows, not size of the rock: the mesh is about 1.9 across, and half that for a
    /// lump. Marks, harm and crash effects share these numbers.
    /// </summary>
    public const float Radius = 2.1f, LumpRadius = 1.3f;
    public const int Lumps = 6;

    const uint Rock = 0x4C5688;

    /// <summary>With this force and slope a lump flies some 4.6 units in <see cref="LumpSeconds"/>.</summary>
    const float LumpForce = 6.9f, LumpSlope = 80, LumpSeconds = 1.23f;

    public static readonly Mesh Shape = Mesh(m => m
        .Ball(Rock, Vector3.Zero, new(1.9f, 1.75f, 1.8f), segments: 7, rings: 4, faceted: true)
        .Ball(0xFFFFFF, new(0.15f, 0.5f, 0), new(1.35f, 0.9f, 1.3f), segments: 6, rings: 3, faceted: true)
        .Round(3, () => m.Cone(0x8FD8F8, new(0, 0.1f, 0.95f), new(0.5f, 0.7f, 0.5f), new(75, 0, 0), segments: 4, faceted: true)));

    static readonly AnimationGraph Tumbling = new(AnimationClip.Loop("Tumble", 0.8f).Turn("Rock", Beat.Roll, x: 360));

    public static readonly Template Spot = Warnings.Spot(Radius);

    static readonly Template LumpSpot = new(() =>
        Objects.New("LumpSpot").With(new ProjectileOnGroundTarget()).WithFillingCircle(LumpRadius, LumpSeconds));

    /// <summary>
    /// The blow's mark is invisible, since LumpSpot already shows the circle. The handler captures
    /// nothing and finds the blow through the lump that fell.
    /// </summary>
    static readonly Template Lump = new(() =>
    {
        var lump = Tumbler("Lump", size: 0.5f).With(new Health()).With(new PooledObject());
        var blow = MarkedBlow.On(Objects.New("Blow"), Warnings.Mark(MarkShape.Circle, LumpRadius, visible: false), push: 8);
        return lump.Holding(blow.Object)
            .With(new BallisticProjectile { LaunchForce = LumpForce, ImpactFeedback = lump.Playing(Crash(LumpRadius)) })
            .Wire(static self => self.Require<Health>().Died.Add(static fallen => fallen.InChildren<MarkedBlow>()!.Strike()));
    });

    public static readonly Template Template = new(() =>
    {
        var boulder = Tumbler("Boulder", size: 1);
        // Kept in a local because the boulder and the predictor below must hold the same spawner.
        var spawner = new ProjectileAroundSpawner
        {
            ProjectilePooler = boulder.Add(new SimplePool { Builder = Lump, Size = 0, ShareWaiting = true }),
            Count = Lumps, VerticalAngle = LumpSlope, Offset = Vector3.Up * 0.5f,
            RecursiveProjectileDamageApplier = boulder.Add(
                new RecursiveProjectileDamageApplier
                {
                    DamageOnTouch = Warnings.Harm(boulder, Radius, push: 10),
                    DamageMultiplier = 0.6f
                }),
        };
        var spots = boulder.Add(new SimplePool { Builder = LumpSpot, Size = 0, ShareWaiting = true });
        return boulder.With(spawner)
            .With(new SpawnAroundProjectilePredictor { Spawner = spawner, TargetPooler = spots })
            .With(new ThrownObject { Lingers = 0.05f, LandingFeedback = boulder.Playing([Sound("slam"), .. Crash(Radius)]) })
            .Wire(static self => self.Require<ThrownObject>().Landed.Add(self.Require<ProjectileAroundSpawner>().SpawnAround));
    });

    /// <summary>
    /// The part has to be called "Rock" for the tumbling clip to turn it. A full 360 degrees per
    /// loop brings it round without a jump.
    /// </summary>
    static SceneObject Tumbler(string name, float size) =>
        Objects.New(name).Holding(Part("Rock", Shape).At(0, 0.5f * size).Scaled(size))
            .With(new Animator { Graph = Tumbling });

    /// <summary>
    /// Larger means deeper and harder. Radius 2.1 gives pitch 0.43 and shake 0.22, while a lump's
    /// 1.3 gives 0.69 and 0.08, as the shake grows with the square.
    /// </summary>
    static Feedback[] Crash(float radius) =>
    [
        Sound("ice-shatter", pitch: 0.9f / radius), new CameraShakeFeedback(0.05f * radius * radius),
        Burst(BattleEffects.Pop, Colour.Hex(Rock), scale: 0.6f * radius, height: 0.4f),
        Burst(BattleEffects.Puff, Colour.White, scale: radius, height: 0.2f),
    ];
}
