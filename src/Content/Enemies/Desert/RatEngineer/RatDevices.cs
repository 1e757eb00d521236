/*
 * Provides templates for three devices: a turret, a mine and a magnet mine. Figure builds the
 * animated model, Device wraps it in a pooled body, and Alert gives it a brain that begins with
 * the Settling actions. Both mines pass through Explosive and differ in figure and waiting state.
 * States and clips are joined by name, such as Unfold, Fire0 and Blast0, and share the constants
 * for their times.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.RatEngineerModel;
using static Content.Rig;

namespace Content;

/// <summary>What the rat engineer sets down. Each can be shot, and has its health and damage from the boss's table.</summary>
static class RatDevices
{
    /// <summary>
    /// The reach goes both to the gun and to the aimed shot, so the turret's shots and its aim
    /// cover the same distance.
    /// </summary>
    const float TurretReach = 20, TurretLock = 0.85f;
    /// <summary>
    /// The radius sizes the damage zone, the blast move and the explosion together, so what is seen
    /// matches what hurts.
    /// </summary>
    const float BlastRadius = 2.4f, FuseSeconds = 0.85f;

    /// <summary>A mine lights its fuse when the robot is this near.</summary>
    const float TripDistance = 2.6f;

    /// <summary>Two magnets together still pull less than the slowest robot walks.</summary>
    const float PullSpeed = 1.6f, PullReach = 7;

    /// <summary>Seconds after which a magnet goes off by itself.</summary>
    const float PullSeconds = 8;

    /// <summary>
    /// Times both the clip and the mines' Unfold state. A mine can't be tripped until this has
    /// passed, since the distance is first checked in the waiting state.
    /// </summary>
    const float UnfoldSeconds = 0.6f;

    static readonly Template Cannon = Traps.Gun(speed: 26, TurretReach, "enemy-shot");

    static readonly Mesh Stand = Mesh(m => m
        .Cylinder(Iron, new(0, 0.4f, 0), new(1.1f, 0.6f, 1.1f), segments: 8, taper: 0.6f)
        .Round(4, () => m.Block(Iron, new(0.55f, 0.1f, 0.55f), new(0.34f, 0.2f, 0.8f), new(0, 45, 0))));

    /// <summary>A wedge of cheese with a barrel.</summary>
    static readonly Mesh Gun = Mesh(m => m
        .Extrude(Cheese, Vector3.Zero, [new(-0.75f, -0.65f), new(0.75f, -0.65f), new(0.22f, 0.7f), new(-0.22f, 0.7f)], 0.7f, Forwards)
        .Disc(Paint.Plain(0xC8801A), new(-0.25f, 0.36f, -0.3f), new(0.38f), segments: 8)
        .Disc(Paint.Plain(0xC8801A), new(0.14f, 0.36f, 0.15f), new(0.24f), segments: 6)
        .Cylinder(Iron, new(0, 0, 0.95f), new(0.36f, 0.9f, 0.36f), Forwards, segments: 6)
        .Cylinder(Rust, new(0, 0, 1.35f), new(0.5f, 0.22f, 0.5f), Forwards, segments: 6));

    static readonly Mesh Casing = Mesh(m => m
        .Cylinder(Iron, new(0, 0.18f, 0), new(1.2f, 0.36f, 1.2f), segments: 8, taper: 0.8f)
        .Round(6, () => m.Cone(Rust, new(0, 0.2f, 0.68f), new(0.28f, 0.36f, 0.28f), Forwards, segments: 4)));

    static readonly Mesh Lamp = Mesh(m => m.Ball(Paint.Glowing(Ember), Vector3.Zero, new(0.5f, 0.4f, 0.5f), segments: 6));
    static readonly Mesh Magnet = Mesh(m => m.In(Vector3.Up * 0.75f, new(50, 0, 180), 0.6f, () => Horseshoe(m)));

    /// <summary>Dashes round the rim of the pull.</summary>
    static readonly Mesh Dashes = Mesh(m => m.Round(18, () => m
        .Sheet(Paint.Glowing(0xFF7A2E, 0.5f), [new(0, PullReach - 0.6f), new(-0.3f, PullReach), new(0.3f, PullReach)])));

    /// <summary>
    /// The body starts 1.4 up, rises to 1.1 * 1.4 = 1.54, and lands at half time, 0.3 seconds in.
    /// The squash fills the second half, so it reads as the landing.
    /// </summary>
    static readonly AnimationClip Unfold = AnimationClip.Once("Unfold", UnfoldSeconds).BlendedIn(0.001f)
        .Move("Body", Beat.Keys((0, 1), (0.2f, 1.1f), (0.5f, 0), (1, 0)), y: 1.4f).Squash("Body", Beat.Kick.During(0.5f, 1), 0.4f);

    /// <summary>
    /// A tenth of a second longer than the fuse, so the mine is still growing when it goes off and
    /// never rests at full size.
    /// </summary>
    static readonly AnimationClip Fuse = AnimationClip.Once("Fuse", FuseSeconds + 0.1f)
        .Grow("Body", Beat.Roll, all: 0.5f).Grow("Top", Beat.Swell.Times(6), all: 0.5f);

    static readonly AnimationGraph TurretGraph = new AnimationGraph().On("Unfold", Unfold)
        .On("Attack", AnimationClip.Once("Attack", 0.35f).Move("Top", Beat.Kick, z: -0.4f));

    static readonly AnimationGraph MineGraph = Blinking();

    /// <summary>
    /// The rim shrinks to half, from 7 to 3.5 units. The core is scaled to half in its figure, so
    /// it starts at 3.5 and shrinks to 0.15 of that, about 0.5. One ring ends where the other
    /// begins, and the loop looks like an endless inward flow.
    /// </summary>
    static readonly AnimationGraph MagnetGraph = Blinking().Layer(AnimationClip.Loop("Pull", 1.1f)
        .Grow("Rim", t => new(-0.5f * t, 0, -0.5f * t)).Grow("Core", t => new(-0.85f * t, 0, -0.85f * t)));

    public static Template Turret { get; } = new(() =>
    {
        // The muzzle hangs from the figure and not from the gun, so the recoil of Top doesn't move
        // it.
        var figure = Figure("Turret", TurretGraph, Stand, Part("Top", Gun).At(0, 1.05f)).Holding(Objects.New("Muzzle").At(0, 1, 1.4f));
        var turret = Device(figure, Cheese, height: 1.5f, radius: 0.7f).Armed(Cannon);
        var aim = new Move(new TimeInStateDecision(1.1f, 1.9f), new FaceTargetAction());
        // Cycle numbers its states from the given name, so Fire0 is the aiming move, and Looking
        // below must name it exactly.
        var firing = Moves.Cycle("Fire", _ => { }, [aim, .. turret.LeadingShot(TurretReach, TurretLock)]);
        return turret.With(new ConfigureWeapon { UseMadness = false, TargetWeaponHandler = turret.Require<WeaponHandler>() })
            .Alert([Traps.Looking(then: "Fire0", Settling(turret)), .. firing]);
    });

    /// <summary>
    /// This waiting state does nothing by itself; Explosive adds the check that trips it.
    /// </summary>
    public static Template Mine { get; } = new(() =>
        Explosive(Figure("Mine", MineGraph, Casing, Part("Top", Lamp).At(0, 0.4f)), new BrainState("Wait")));

    public static Template MagnetMine { get; } = new(() =>
    {
        var flat = new Material { CastsShadow = false };
        var figure = Figure("MagnetMine", MagnetGraph, Casing, Part("Top", Magnet).At(0, 0.3f))
            .Holding(Part("Rim", Dashes, flat).At(0, 0.08f), Part("Core", Dashes, flat).At(0, 0.08f).Scaled(0.5f));
        // Two ways lead to the blast: 8 seconds gone, or the robot within the trip distance, which
        // Explosive adds. The pull reaches 7 units, so it draws the robot towards the 2.6 at which
        // the fuse lights.
        return Explosive(figure, new BrainState("Wait", new PullTargetAction { Reach = PullReach, Speed = PullSpeed })
            .When(new TimeInStateDecision(PullSeconds), "Blast0"));
    });

    /// <summary>
    /// Makes a new graph per call, so the pull layer has one of its own. Unfold and Fuse must be
    /// declared above the fields that call this, or they would still be null here.
    /// </summary>
    static AnimationGraph Blinking() =>
        new AnimationGraph(AnimationClip.Loop("Blink", 0.8f).Grow("Top", Beat.Swell, all: 0.25f)).On("Unfold", Unfold).On("Fuse", Fuse);

    /// <summary>
    /// The top hangs from the foot, so clips on Body carry it along, while those on Top move it
    /// alone.
    /// </summary>
    static SceneObject Figure(string name, AnimationGraph graph, Mesh foot, SceneObject top) =>
        Objects.New(name).With(new Animator { Graph = graph }).Holding(Part("Body", foot).Holding(top));

    static SceneObject Device(SceneObject figure, uint colour, float height, float radius)
    {
        var device = EnemyBody.Build(figure, Colour.Hex(colour), height, radius).With(new PooledObject()).With(new BossPart());
        var motor = device.Require<CharacterMotor>();
        motor.ImpactShare = 0;
        // Out of the crowd: the boss drives over its own devices, and they never wall the robot in.
        motor.KeepsApart = false;
        return device;
    }

    /// <summary>
    /// Gives a mine its course: settle, unfold, wait, blast, die. The waiting state comes from the
    /// caller and is entered by its own Name, so it may be called anything that doesn't clash with
    /// the other states. The fuse lights at 2.6 units, just outside the blast's 2.4.
    /// </summary>
    static SceneObject Explosive(SceneObject figure, BrainState waiting)
    {
        var mine = Device(figure, Iron, height: 1.3f, radius: 0.6f);
        var zone = mine.Zone("Blast", BlastRadius);
        // The last move kills the mine through its Health, so a spent mine goes the same way as
        // one that is shot down.
        var spend = new Move(new AlwaysDecision(), new InvokeAction(brain => brain.Require<Health>().Kill()));
        // The weapon settings get the very zone that the blast uses, so damage from the table
        // reaches it.
        return mine.With(new ConfigureWeapon { UseMadness = false, TargetDamageArea = zone }).Alert([
            Traps.Looking(then: "Unfold", Settling(mine)),
            new BrainState("Unfold").When(new TimeInStateDecision(UnfoldSeconds), waiting.Name),
            waiting.When(new DistanceDecision { AtMost = TripDistance }, "Blast0"),
            .. Moves.Cycle("Blast", _ => { }, [.. mine.Blast(zone, BlastRadius, FuseSeconds, Traps.Explosion(BlastRadius)), spend]),
        ]);
    }

    /// <summary>The boss's chute may hang over the fence.</summary>
    static BrainAction[] Settling(SceneObject device) =>
    [
        new InvokeAction(brain => brain.Transform.Position = Terrain.NearestOpen(brain.Transform.Position)),
        Moves.Pose("Unfold"), device.Plays(Sound("rat-clank"), Burst(BattleEffects.Dust, Warnings.Dust, scale: 1.6f)),
    ];
}
