/*
 * Builds the meshes of underground obstacles and breakables out of simple shapes, with lambdas
 * that receive a MeshBuilder. Outlines, plate positions and glowing paints are kept in static
 * fields that the lambdas read. Pool, Urn and Barrel come from the shared shapes, and Uneven gives
 * varied sizes that are the same on every run. The dragon is split into a coil, a head and a tail,
 * which share the Scales and Bone colours.
 */
using static Content.InfernoProps;
using static Content.ObstacleKind;
using static Content.PropShapes;

namespace Content;

/// <summary>What stands in the way underground, and what breaks there. Lava is amber and walled in: what is red there hurts.</summary>
public static class InfernoObstacles
{
    const uint Obsidian = 0x383048, Ash = 0x8A7C8C, Bone = 0xD8C8B8;
    const uint Scales = 0x9698AE, Belly = 0x6C7288;

    /// <summary>
    /// Paints come from calls, so they cannot be const like the colours. Static fields are set in
    /// textual order: keep these, and the tables below, above the kinds, or a builder run during
    /// initialisation would read unset values.
    /// </summary>
    static readonly Paint Lava = Paint.Glowing(0x9C6820, 0.25f), Core = Paint.Glowing(0xC08830, 0.3f);
    static readonly Paint Heat = Paint.Glowing(0xE8C068, 0.4f), Crust = Paint.Plain(0x443848);
    static readonly Paint Metal = Paint.Glowing(0x8C5C40, 0.2f), WhiteCore = Paint.Glowing(0xAC8058, 0.22f);

    /// <summary>A fin on the dragon's back, swept towards its tail.</summary>
    static readonly Vector2[] Fin = [new(-0.8f, 0), new(0.8f, 0), new(-0.6f, 1.35f)];

    /// <summary>Its head, from above.</summary>
    static readonly Vector2[] Muzzle =
    [
        new(-1.2f, -1.5f), new(1.2f, -1.5f), new(1.6f, -0.4f), new(0.95f, 0.95f), new(1.05f, 2.1f),
        new(0.6f, 2.6f), new(-0.6f, 2.6f), new(-1.05f, 2.1f), new(-0.95f, 0.95f), new(-1.6f, -0.4f),
    ];

    /// <summary>The crust on a pool: the middle, size and turn of each plate. They have drifted to one side.</summary>
    static readonly (float X, float Z, float Width, float Length, float Yaw)[] Plates =
    [
        (-1.1f, 1.35f, 2.2f, 1.5f, 35), (-0.45f, 0.75f, 1.3f, 0.8f, 60), (0.85f, 1.7f, 1.5f, 1.2f, 8), (-1.75f, -0.35f, 1.3f, 1.5f, 10),
        (-0.8f, -1.55f, 2, 1.4f, 20), (-0.45f, -0.55f, 1, 0.75f, 50), (1.85f, 0.5f, 1.2f, 1.2f, -15), (0.95f, -1.85f, 1.3f, 0.9f, -25),
    ];

    public static readonly ObstacleKind LavaPool = Round(3, m =>
    {
        // A radius of 3 gives a bank of 15 stones. The obsidian lump reaches from -0.01 to 0.13,
        // so it breaks through the surface.
        m.Pool(3, Lava, Core, Basalt, PaleBasalt)
            .Disc(Heat, Afloat, new(1.5f, 0.7f), new(0, 55, 0), segments: 7)
            .Cylinder(Obsidian, new(1.55f, 0.06f, -0.9f), new(0.9f, 0.14f, 0.7f), segments: 5, faceted: true);
        // Index pairs each plate with its position in the table, and the remainder gives plates of
        // 5, 6 and 7 sides in turn.
        foreach (var (index, (x, z, width, length, yaw)) in Plates.Index())
            m.Disc(Crust, Afloat + new Vector3(x, 0, z), new(width, length), new(0, yaw, 0), segments: 5 + index % 3);
    });

    public static readonly ObstacleKind Organ = Round(1.9f, m =>
    {
        // Keep this even: colours alternate around the ring, and an odd count would put two alike
        // side by side where it closes.
        const int Pipes = 6;
        m.Cylinder(Ash, new(0, 1.15f, 0), new(1.4f, 2.3f, 1.4f), segments: 6, faceted: true);
        for (int i = 0; i < Pipes; i++)
        {
            // Counts from 1 because Uneven(0) is 0, which would give the lowest possible pipe. The
            // first three heights are about 1.40, 0.91 and 1.71; none can reach the middle
            // column's 2.3.
            float height = 0.6f + 1.3f * Uneven(i + 1);
            // Raising the pipe by half its height puts its foot on the ground. Neighbours stand
            // 1.22 apart and are 1.4 wide, so they merge into one cluster.
            var at = Vector3.FromYaw(360f * i / Pipes) * 1.22f + Vector3.Up * (height / 2);
            m.Cylinder(i % 2 == 0 ? PaleBasalt : Ash, at, new(1.4f, height, 1.4f), segments: 6, faceted: true);
        }
    });

    public static readonly ObstacleKind Horns = Round(1.4f, m => m
        .Cylinder(PaleBasalt, new(0, 0.25f, 0), new(2.9f, 0.5f, 2.9f), segments: 7, taper: 0.8f, faceted: true)
        .Mirrored(() => m.Extrude(Bone, new(0, 0.4f, 0),
            [new(0.3f, 0), new(1, 0), new(1.4f, 1.1f), new(0.7f, 2.4f), new(0.85f, 1.1f)], depth: 0.55f))
        .Torus(Iron, new(0, 0.6f, -0.5f), new(0.9f, 0.2f, 0.9f), segments: 7, sides: 3));

    /// <summary>A loop of the petrified dragon that swims through cooled lava, with its head somewhere towards x.</summary>
    public static readonly ObstacleKind DragonCoil = Long(8, 3.2f, m =>
    {
        // The rising half of the loop. It starts below the ground, at y = -1, so the body seems to
        // come up out of it.
        Vector3[] rise = [new(-4.1f, -1, 0), new(-3, 0.2f, 0), new(-1.6f, 0.95f, 0), new(0, 1.2f, 0)];
        // Mirrors the rise in x to come down again. Skipping the first reversed point leaves the
        // top in once; twice would give a rod of no length. Four points become seven, joined by
        // six rods.
        Vector3[] spine = [.. rise, .. rise.Reverse().Skip(1).Select(point => point with { X = -point.X })];
        foreach (var (from, to) in spine.Zip(spine.Skip(1)))
        {
            // Starts 12% of the way back before the joint, so that the rods overlap where the body
            // bends.
            m.Rod(Scales, from - 0.12f * (to - from), to, 3.1f, taper: 0.86f, segments: 7);
            // None at its ends, where it would bar the way to the next loop.
            float slope = MathF.Atan2(to.Y - from.Y, to.X - from.X) * Maths.ToDegrees;
            // The slopes are about 48, 28 and 9 degrees, then the same falling, so the middle four
            // rods get a fin. It is drawn in a frame turned with the rod, and its base at 1.2 is
            // sunk into a body about 1.44 thick there.
            if (MathF.Abs(slope) < 45)
                m.In((from + to) / 2, new(0, 0, slope), () => m.Extrude(Bone, new(0, 1.2f, 0), Fin, depth: 0.34f));
        }
    });

    /// <summary>Its head, looking along z, with its chin on the crust.</summary>
    public static readonly ObstacleKind DragonHead = Round(2.7f, m => m
        .Rod(Scales, new(0, -0.8f, -3.2f), new(0, 1, -1), 2.5f, taper: 0.9f, segments: 7)
        .Extrude(Belly, new(0, 0.35f, 0), Muzzle, depth: 0.7f, Rig.Forwards)
        .Extrude(Scales, new(0, 1, -0.1f), Muzzle, depth: 0.65f, Rig.Forwards)
        .Block(Scales, new(0, 1.7f, -0.5f), new(2.5f, 0.9f, 1.7f), taper: 0.7f)
        .Mirrored(() => m
            .Disc(Heat, new(0.68f, 1.34f, 0.78f), new(0.42f, 0.9f), new(0, 58, 0), segments: 5)
            .Block(Belly, new(0.8f, 1.6f, 0.4f), new(1.2f, 0.5f, 0.5f), new(0, 32, 0))
            .Disc(Core, new(0.35f, 1.34f, 2.1f), new(0.26f, 0.42f), segments: 5)
            .Cone(Bone, new(0.95f, 0.5f, 1.85f), new(0.4f, 0.8f, 0.4f), new(180, 0, 0), segments: 4, faceted: true)
            .Rod(Bone, new(0.95f, 1.7f, -0.8f), new(2, 2.5f, -1.7f), 0.85f, taper: 0.7f, segments: 6)
            .Rod(Bone, new(2, 2.5f, -1.7f), new(1.9f, 3.5f, -3.1f), 0.6f, taper: 0, segments: 6)));

    /// <summary>The tip of its tail.</summary>
    public static readonly ObstacleKind DragonTail = Round(1.2f, m => m
        .Rod(Scales, new(1, -0.4f, 0), new(0.5f, 0.8f, 0), 1.3f, taper: 0.75f, segments: 7)
        .Rod(Scales, new(0.5f, 0.7f, 0), new(-0.4f, 1.5f, 0), 1, taper: 0.6f, segments: 7)
        .In(new(-0.4f, 1.5f, 0), new(0, 0, 65), () => m
            .Extrude(Bone, default, [new(0, -0.2f), new(0.75f, 0.5f), new(0, 1.6f), new(-0.75f, 0.5f)], depth: 0.3f)));

    /// <summary>
    /// The glowing strips lie at 0.51 and 0.52, just above the stone's top at 0.5 and each other.
    /// The obsidian blocks rise to 0.7 and so cross over them.
    /// </summary>
    public static readonly ObstacleKind Channel = Long(7.5f, 2.2f, m => m
        .Block(PaleBasalt, new(0, 0.25f, 0), new(7.5f, 0.5f, 2.2f), taper: 0.95f)
        .Quad(Metal, new(0, 0.51f, 0), new(6.5f, 1.2f))
        .Quad(WhiteCore, new(0, 0.52f, 0), new(6, 0.55f))
        .Mirrored(() => m.Block(Obsidian, new(1.4f, 0.35f, 0), new(0.45f, 0.7f, 2.3f))));

    /// <summary>
    /// The profile ends at radius 1.45 rather than 0, so the pot is open at the top. The rim and
    /// the metal disc cover that opening.
    /// </summary>
    public static readonly ObstacleKind Crucible = Round(1.7f, m => m
        .Lathe(Obsidian, default, [new(1.2f, 0), new(1.7f, 0.8f), new(1.45f, 1.5f)], segments: 9)
        .Torus(Iron, new(0, 1.5f, 0), new(3.1f, 0.4f, 3.1f), segments: 9, sides: 4)
        .Disc(Metal, new(0, 1.52f, 0), new(2.5f), segments: 9)
        .Disc(WhiteCore, new(0, 1.53f, 0), new(1.5f), segments: 7));

    /// <summary>
    /// The outline is drawn from the base's top at 0.5. Its horn reaches x = -2, which is 0.2 past
    /// the stone.
    /// </summary>
    public static readonly ObstacleKind Anvil = Long(3.6f, 2, m => m
        .Block(PaleBasalt, new(0, 0.25f, 0), new(3.6f, 0.5f, 2), taper: 0.88f)
        .Extrude(Iron, new(0, 0.5f, 0),
            [new(-1, 0), new(1, 0), new(0.5f, 0.5f), new(1.5f, 0.8f), new(1.5f, 1.3f), new(-2, 1.3f), new(-0.5f, 0.5f)], depth: 1.1f));

    public static readonly BreakableKind Urn = new(0xA08878, m => m.Urn(0xA08878, inside: Obsidian));
    public static readonly BreakableKind OreBarrel = new(Iron, m => m.Barrel(Iron, lid: Obsidian));
}
