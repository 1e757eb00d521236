/*
 * Shapes the Miner from static meshes and joins them in Build. Tracks take the place of legs and
 * carry the treads and three axles; the hips stand beside them and carry "Top" with the chest,
 * head and two unlike arms. Jolts of the hips thus shake the upper body and leave the tracks where
 * they are. MinerMoves turns "Axle0" to "Axle2" and "Drill" by name, while the treads are moved by
 * their own RollingTreads component.
 */
using Game;
using static Content.Rig;
using static Content.RobotParts;

namespace Content;

/// <summary>The digger: a drill for an arm, a lamp on the head, tracks.</summary>
static class MinerModel
{
    const uint Yellow = 0xF2C230, Lemon = 0xFFDE5C, Black = 0x262B42, Slate = 0x3C4564, Chrome = 0xDDE4F4;

    static readonly Paint Lamp = Paint.Glowing(0xFFB23E), Beam = Paint.Glowing(0xFFF2A6);

    /// <summary>
    /// Drawn for one side and mirrored to the other, so x = 0.62 stands for both belts. The belt
    /// reaches down to 0.31 - 0.3 = 0.01, just above the ground.
    /// </summary>
    static readonly Mesh Tracks = Mesh(m => m.Mirrored(() =>
    {
        m.Box(Black, new(0.62f, 0.31f, 0), new(0.46f, 0.6f, 1.7f), bevel: 0.2f)
            .Box(Yellow, new(0.64f, 0.7f, 0), new(0.56f, 0.13f, 0.44f), bevel: 0.05f)
            .Box(Beam, new(0.64f, 0.72f, 0.22f), new(0.22f, 0.08f, 0.05f), bevel: 0.02f);
        // Three cleats at either end of the belt, at heights 0.12, 0.31 and 0.5. The middle one
        // sits further out, at 0.86 against 0.79, because the bevel rounds the belt off above and
        // below it.
        foreach (float end in (float[])[-1, 1])
            for (int cleat = -1; cleat <= 1; cleat++)
                m.Block(Slate, new(0.62f, 0.31f + 0.19f * cleat, end * (cleat == 0 ? 0.86f : 0.79f)), new(0.42f, 0.08f, 0.08f));
    }));

    /// <summary>The top of both belts, in strips narrow enough to carry the bands that run along it.</summary>
    static readonly Mesh Treads = Mesh(m => m.Mirrored(() =>
    {
        const float Strip = 0.07f;
        // 21 strips, centred from -0.7 to 0.7 and laid edge to edge, since their spacing is their
        // own length. They lie at 0.62, a hair above the belt's top at 0.61, so the two surfaces
        // do not fight for the same depth.
        for (int i = -10; i <= 10; i++) m.Quad(Paint.Plain(0x9AA6C8), new(0.62f, 0.62f, Strip * i), new(0.36f, Strip));
    }));

    /// <summary>
    /// One part holds the wheels of both sides, centred on the axis it turns about. The yellow bar
    /// across the hub makes the turning visible; a plain round wheel would hardly show it.
    /// </summary>
    static readonly Mesh Axle = Mesh(m => m.Mirrored(() => m
        .Cylinder(Steel, new(0.84f, 0, 0), new(0.38f, 0.1f, 0.38f), Across, segments: 10)
        .Block(Paint.Plain(Yellow), new(0.89f, 0, 0), new(0.03f, 0.28f, 0.09f))));

    /// <summary>
    /// The steel ring ends at 0.2, and the chest begins there too: "Top" at 0.18 plus 0.42 - 0.4.
    /// The chest can turn on it without a gap.
    /// </summary>
    static readonly Mesh Hips = Mesh(m => m
        .Box(Slate, new(0, -0.16f, 0), new(0.9f, 0.42f, 1.2f), bevel: 0.1f)
        .Cylinder(Steel, new(0, 0.1f, 0), new(0.8f, 0.2f, 0.8f)));

    static readonly Mesh Chest = Mesh(m =>
    {
        m.Box(Yellow, new(0, 0.42f, 0), new(1.24f, 0.8f, 0.96f), bevel: 0.12f)
            .Box(Slate, new(0, 0.46f, -0.56f), new(0.84f, 0.58f, 0.26f))
            .Rod(Steel, new(-0.34f, 0.5f, -0.66f), new(-0.38f, 1.3f, -0.7f), 0.2f)
            .Cylinder(Black, new(-0.38f, 1.33f, -0.7f), new(0.28f, 0.16f, 0.28f), segments: 8)
            .Cylinder(Lamp, new(-0.38f, 1.41f, -0.7f), new(0.16f, 0.03f, 0.16f), segments: 8)
            .Mirrored(() => m
                .Cylinder(Slate, new(0.66f, 0.52f, 0), new(0.48f, 0.2f, 0.48f), Across)
                .Ball(Paint.Plain(Steel), new(0.42f, 0.62f, 0.48f), new(0.09f), segments: 6))
            .Box(Black, new(0, 0.6f, 0.48f), new(0.44f, 0.16f, 0.06f), bevel: 0.02f)
            .Block(Lamp, new(0, 0.6f, 0.5f), new(0.32f, 0.06f, 0.04f));
        // Slanted stripes that start at x = -0.5, -0.255, -0.01 and 0.235; the last ends at 0.505,
        // inside the chest's half width of 0.62. At 0.98 deep against the chest's 0.96, one
        // outline shows both in front and behind.
        for (int stripe = 0; stripe < 4; stripe++)
            m.Extrude(Paint.Plain(Black), new(-0.5f + 0.245f * stripe, 0.15f, 0),
                [new(0, 0), new(0.12f, 0), new(0.27f, 0.26f), new(0.15f, 0.26f)], 0.98f);
    });

    static readonly Mesh Head = Mesh(m => m
        .Cylinder(Yellow, new(0, 0.2f, 0), new(0.9f, 0.4f, 0.84f), segments: 16)
        .Box(Glass, new(0, 0.19f, 0.32f), new(0.64f, 0.27f, 0.24f), bevel: 0.08f)
        .Cylinder(Lemon, new(0, 0.41f, 0.05f), new(1.1f, 0.08f, 1.12f), segments: 16, bevel: 0.025f)
        .Ball(Lemon, new(0, 0.44f, 0), new(0.9f, 0.74f, 0.86f), segments: 16)
        .Box(Black, new(0, 0.7f, -0.04f), new(0.16f, 0.26f, 0.62f), bevel: 0.07f)
        .Barrel(Steel, new(0, 0.68f, 0.38f), 0.42f, 0.3f)
        .Ball(Beam, new(0, 0.68f, 0.53f), new(0.31f, 0.31f, 0.12f)));

    /// <summary>
    /// Both eyes are one part, so they blink together. Build sets them at z = 0.44, level with the
    /// front of the glass, and half their depth stands out.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m.Box(Lamp, new(0.14f, 0, 0), new(0.15f, 0.13f, 0.05f), bevel: 0.024f)));

    static readonly Mesh DrillArm = Mesh(m => m
        .Box(Yellow, new(0.08f, -0.1f, 0.1f), new(0.5f, 0.52f, 0.74f), bevel: 0.12f)
        .Block(Paint.Plain(Black), new(0.08f, 0.16f, 0.1f), new(0.14f, 0.02f, 0.46f))
        .Barrel(Slate, new(0.08f, -0.1f, 0.52f), 0.74f, 0.18f));

    /// <summary>
    /// Apart from the arm so that it can spin about its own z axis. The rings narrow with the cone,
    /// 0.68, 0.52 and 0.36 wide at z = 0.18, 0.44 and 0.7, and stay a little wider than it so that
    /// they are not swallowed.
    /// </summary>
    static readonly Mesh Drill = Mesh(m =>
    {
        // Centred at half its length, the cone runs from 0 to its tip at 1.1, where Build puts the
        // muzzle.
        m.Cone(Chrome, new(0, 0, 0.55f), new(0.66f, 1.1f, 0.66f), Forwards, segments: 8, faceted: true);
        // Slanted rings pass for a thread, and show the turning.
        for (int ring = 0; ring < 3; ring++)
            m.Torus(Steel, new(0, 0, 0.18f + 0.26f * ring), new(0.68f - 0.16f * ring, 0.07f, 0.68f - 0.16f * ring), new(76, 0, 0), 12, 4);
    });

    /// <summary>
    /// In moves the origin to the claw, so Mirrored reflects the finger about the claw's middle and
    /// not the arm's: the two end up at x = -0.14 + 0.13 and -0.14 - 0.13.
    /// </summary>
    static readonly Mesh ClawArm = Mesh(m => m
        .Box(Yellow, new(-0.04f, 0.02f, 0), new(0.36f, 0.42f, 0.48f), bevel: 0.1f)
        .Rod(Steel, new(-0.06f, -0.1f, 0), new(-0.14f, -0.36f, 0.22f), 0.2f)
        .Box(Slate, new(-0.14f, -0.36f, 0.34f), new(0.34f, 0.28f, 0.36f))
        .In(new(-0.14f, -0.36f, 0.6f), Vector3.Zero, () => m.Mirrored(() => m
            .Box(Chrome, new(0.13f, 0, 0), new(0.09f, 0.18f, 0.3f), new(0, -12, 0), bevel: 0.03f))));

    /// <summary>
    /// The muzzle hangs on the drill but lies on its axis, so spinning does not shift the place it
    /// marks. The drill sits at z = 0.6, just inside the arm's collar, which ends at 0.61.
    /// </summary>
    public static SceneObject Build() => Figure("Miner", MinerMoves.Graph,
        Part("Tracks", Tracks).Holding(
            Part("Treads", Treads, new Material { Bands = 2.5f, CastsShadow = false }).With(new RollingTreads { ScrollSpeed = 2.5f }),
            Part("Axle0", Axle).At(0, 0.3f, -0.48f), Part("Axle1", Axle).At(0, 0.3f), Part("Axle2", Axle).At(0, 0.3f, 0.48f)),
        Part("Hips", Hips).At(0, 0.66f).Holding(Top(0.18f, Part("Chest", Chest).Holding(
            Part("Head", Head).At(0, 0.82f, 0.02f).Holding(Part("Eyes", Eyes).At(0, 0.19f, 0.44f)),
            Part("ArmL", ClawArm).At(-0.88f, 0.54f),
            Part("ArmR", DrillArm).At(0.88f, 0.54f).Holding(
                Part("Drill", Drill).At(0.08f, -0.1f, 0.6f).Holding(Muzzle("R", 1.1f)))))));
}
