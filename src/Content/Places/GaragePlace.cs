/*
 * Builds the garage as three static meshes, the hall, the stage and the clutter, which Build puts
 * under one root with its own atmosphere. Gate, Bay, Crate and Barrel each draw round a local
 * origin at floor level, and the callers place them with In. Positions are tied to FloorY and
 * WallZ, but many sizes are fitted to each other by hand, so a changed height or width usually
 * needs its neighbour changed too.
 */
using static Content.Rig;

namespace Content;

/// <summary>The hall between battles: a lit stage at the origin before a hangar gate, seen from -z.</summary>
public static class GaragePlace
{
    const uint Night = 0x1E2344, Floor = 0x353E70, Seam = 0x2F3765, Wall = 0x3F4A88, Panel = 0x4E5BA2, Steel = 0x6674B0, Yellow = 0xF2B63C;

    /// <summary>The floor lies below the stage, whose top is y = 0.</summary>
    const float FloorY = -0.5f;

    const float WallZ = 8;

    /// <summary>
    /// Set before Stage and Hall, whose lambdas read them, as static fields are initialised in
    /// textual order.
    /// </summary>
    static readonly Paint Cyan = Paint.Glowing(0x49D6FF), Amber = Paint.Glowing(0xFFB04A);
    static readonly Material Backdrop = new() { CastsShadow = false };

    /// <summary>
    /// The base stands on the floor at -0.5 and ends at -0.3, the steel top begins at -0.22, and
    /// the cyan cylinder glows through the gap between them. The discs and marks above y = 0 are
    /// stepped by 0.004 so that no two share a plane.
    /// </summary>
    static readonly Mesh Stage = Mesh(m =>
    {
        m.Cylinder(Wall, new(0, -0.4f, 0), new(5.3f, 0.2f, 5.3f), segments: 48, bevel: 0.06f)
            .Cylinder(Cyan, new(0, -0.27f, 0), new(4.62f, 0.1f, 4.62f), segments: 48)
            .Cylinder(Steel, new(0, -0.11f, 0), new(4.6f, 0.22f, 4.6f), segments: 48, bevel: 0.07f)
            .Disc(0x4C589A, new(0, 0.004f, 0), new(4), segments: 48)
            .Disc(0x5663A8, new(0, 0.008f, 0), new(2.9f), segments: 48);
        // Twelve marks, cyan at each quarter turn, on the ring between the inner disc's radius of
        // 1.45 and the outer one's of 2.
        for (int yaw = 0; yaw < 360; yaw += 30)
            m.In(Vector3.Zero, new(0, yaw, 0), () => m.Quad(yaw % 90 == 0 ? Cyan : Steel, new(0, 0.012f, 1.73f), new(0.3f, 0.1f)));
    });

    static readonly Mesh Hall = Mesh(m =>
    {
        // The tiles end at z = 8.5, exactly where the night sheet behind the wall stands.
        for (int x = -8; x <= 8; x++)
            for (int z = -4; z <= 2; z++) m.Quad((x + z) % 2 == 0 ? Floor : Seam, new(x * 3, FloorY, z * 3 + 1), new(3));
        Gate(m);
        m.Mirrored(() =>
        {
            // Bays start at x = 5.6, whose left edge of 3.7 just clears the gate's 3.6, and repeat
            // every 4 units.
            for (int bay = 0; bay < 5; bay++) m.In(new(5.6f + bay * 4, FloorY, WallZ), Vector3.Zero, () => Bay(m));
            for (int i = 0; i < 4; i++) m.Quad(Amber, new(2.5f, FloorY + 0.01f, 3.4f + i * 1.1f), new(0.12f, 0.55f));
        });

        // Last, so that it is lit only where it shows between the bays.
        m.Quad(Night, new(0, 7, WallZ + 0.5f), new(52, 16), new(-90, 0, 0));
    });

    static readonly Mesh Clutter = Mesh(m =>
    {
        m.In(new(-5.6f, FloorY, 4.6f), new(0, 14, 0), 1.25f, () => Crate(m, 0xC9783A));
        m.In(new(-7.5f, FloorY, 4.9f), new(0, -8, 0), 1.5f, () => Crate(m, 0x3F8F9A));
        // Stands on the crate before it, which is one unit high and scaled by 1.5; change that
        // scale and this height must follow.
        m.In(new(-7.3f, FloorY + 1.5f, 4.9f), new(0, 20, 0), 1, () => Crate(m, 0xC9783A));
        m.In(new(-6.4f, FloorY, 1.2f), Vector3.Zero, () => Barrel(m, 0x4A68C0));
        m.In(new(5.4f, FloorY, 4.8f), Vector3.Zero, () => Barrel(m, 0xC0504E));
        m.In(new(6.5f, FloorY, 4.1f), Vector3.Zero, () => Barrel(m, 0x4A68C0));
        m.In(new(8.2f, FloorY, 5), new(0, -18, 0), 1.5f, () => Crate(m, 0xC9783A));
        m.In(new(6.9f, FloorY, 0.8f), new(0, 24, 0), 1, () => Crate(m, 0x3F8F9A));
    });

    public static SceneObject Build() => Objects.New("Garage")
        .With(new Atmosphere
        {
            Sky = Colour.Hex(Night), ToSun = new(-0.5f, 1, -0.42f), Fog = Colour.Hex(Night, 0.45f), FogStart = 13, FogEnd = 26,
            Vignette = 0.4f, OutlineWidth = 3, ShadowDistance = 24, IsCalm = true,
        })
        .Holding(Part("Hall", Hall, Backdrop), Part("Stage", Stage, Backdrop), Part("Clutter", Clutter));

    static void Gate(MeshBuilder m) => m.In(new(0, FloorY, WallZ), Vector3.Zero, () =>
    {
        // Slats 0.8 high at steps of 0.82 leave thin seams. The lowest starts at 0.7, where the
        // dark box below ends, and the lintel hides the top edge of the highest.
        for (int slat = 0; slat < 6; slat++) m.Box(slat % 2 == 0 ? Panel : Wall, new(0, 1.1f + slat * 0.82f, 0.1f), new(6, 0.8f, 0.3f));
        m.Box(Night, new(0, 0.35f, 0.1f), new(6, 0.7f, 0.3f));
        // Each slanted stripe is 0.9 wide from foot to tip, so the six run from -2.9 to 3 and stay
        // within the door.
        for (int stripe = -3; stripe < 3; stripe++)
            m.Extrude(Paint.Plain(Yellow), new(stripe + 0.1f, 0.1f, -0.06f),
                [new(0, 0), new(0.5f, 0), new(0.9f, 0.5f), new(0.4f, 0.5f)], 0.02f);
        m.Box(Steel, new(0, 5.9f, -0.1f), new(7.2f, 0.8f, 0.9f), bevel: 0.14f)
            .Box(Wall, new(0, 9.4f, 0.1f), new(7.2f, 6, 0.4f))
            .Mirrored(() => m
                .Box(Steel, new(3.1f, 2.8f, -0.1f), new(0.8f, 5.6f, 0.8f), bevel: 0.14f)
                .Box(Cyan, new(2.6f, 3, -0.2f), new(0.1f, 4.4f, 0.1f), bevel: 0.03f)
                .Box(Amber, new(1.1f, 5.9f, -0.56f), new(1.3f, 0.18f, 0.08f), bevel: 0.03f));
    });

    /// <summary>
    /// The wall is 3.8 wide against a step of 4; the pillar at x = 2 covers the seam to the next
    /// bay. The pipe, laid on its side, is 4 long, so that those of neighbouring bays meet end to
    /// end.
    /// </summary>
    static void Bay(MeshBuilder m) => m
        .Box(Wall, new(0, 6, 0.2f), new(3.8f, 12, 0.4f), bevel: 0.1f)
        .Box(Panel, new(0, 0.7f, -0.05f), new(3.8f, 1.4f, 0.4f), bevel: 0.1f)
        .Box(Night, new(0, 3.6f, 0), new(2.2f, 1.5f, 0.2f))
        .Block(Paint.Plain(Panel), new(0, 3.95f, -0.1f), new(1.8f, 0.14f, 0.1f))
        .Block(Paint.Plain(Panel), new(0, 3.6f, -0.1f), new(1.8f, 0.14f, 0.1f))
        .Block(Paint.Plain(Panel), new(0, 3.25f, -0.1f), new(1.8f, 0.14f, 0.1f))
        .Box(Amber, new(0, 5.2f, -0.05f), new(1.3f, 0.16f, 0.1f), bevel: 0.03f)
        .Cylinder(Steel, new(0, 2, -0.15f), new(0.26f, 4, 0.26f), new(0, 0, 90), segments: 8)
        .Box(Panel, new(2, 6, -0.1f), new(0.5f, 12, 0.7f), bevel: 0.1f);

    /// <summary>
    /// One unit high from y = 0, so a scale is also the height at which another can be stacked. The
    /// label is on the -z side, which faces the viewer.
    /// </summary>
    static void Crate(MeshBuilder m, uint colour) => m
        .Box(colour, new(0, 0.5f, 0), new(1.2f, 1, 1))
        .Mirrored(() => m.Box(Wall, new(0.38f, 0.5f, 0), new(0.16f, 1.05f, 1.06f), bevel: 0.03f))
        .Block(Paint.Plain(0xE6E9F7), new(0, 0.6f, -0.5f), new(0.32f, 0.2f, 0.02f));

    /// <summary>
    /// The two hoops are 0.06 wider than the body, which keeps them visible outside it.
    /// </summary>
    static void Barrel(MeshBuilder m, uint colour) => m
        .Cylinder(colour, new(0, 0.7f, 0), new(1, 1.4f, 1), bevel: 0.06f)
        .Cylinder(Wall, new(0, 0.4f, 0), new(1.06f, 0.1f, 1.06f))
        .Cylinder(Wall, new(0, 1, 0), new(1.06f, 0.1f, 1.06f));
}
