/*
 * Builds the figure Alfa as a tree of named parts over meshes that are made once, in static
 * fields, and shared by each figure built. Build hangs the chest from the hips, and the head,
 * halo, arms and cape from the chest, so these follow when it moves; the legs are separate from
 * the hips. Each mesh is drawn around the point its part turns about. Clips find parts by name, so
 * renaming one affects the moves.
 */
using static Content.Rig;
using static Content.RobotParts;

namespace Content;

/// <summary>The star: tall, white and gold, with a cape of plates and a halo.</summary>
static class AlfaModel
{
    /// <summary>
    /// Keep this odd. PlateAt takes Plates / 2 as the middle index: 5 gives -72 to 72 degrees, but
    /// 4 would give -72 to 36, a lopsided cape.
    /// </summary>
    public const int Plates = 5;

    const uint White = 0xF2F4FA, Gold = 0xE8B64A, Gilt = 0xFFD86A, Navy = 0x2E3A6A;

    /// <summary>Degrees between two plates of the cape.</summary>
    const float PlateAngle = 36;

    /// <summary>
    /// Must stay above the meshes: Rig.Mesh runs its lambda at once, and static fields are set in
    /// textual order, so a mesh made earlier would get an unset paint.
    /// </summary>
    static readonly Paint Lamp = Paint.Glowing(0x58B8FF);

    /// <summary>
    /// Hangs from the hip at y = 0 down to the sole at -1.33, which is why Build puts both legs at
    /// 1.33.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Box(White, new(0, -0.26f, 0), new(0.25f, 0.54f, 0.28f), bevel: 0.07f, taper: 1.3f)
        .Ball(Navy, new(0, -0.56f, 0), new(0.25f), segments: 8)
        .Box(White, new(0, -0.9f, 0), new(0.36f, 0.58f, 0.38f), bevel: 0.08f, taper: 0.75f)
        .Extrude(Gold, new(0, -0.6f, 0.17f), Kite(0.14f, 0.2f, 0.22f), 0.1f)
        .Box(Gold, new(0, -1.23f, 0.1f), new(0.38f, 0.2f, 0.66f), bevel: 0.07f, taper: 0.72f));

    static readonly Mesh Hips = Mesh(m => m
        .Box(Navy, Vector3.Zero, new(0.62f, 0.24f, 0.42f), bevel: 0.07f)
        .Extrude(Gold, new(0, -0.02f, 0.24f), Kite(0.17f, 0.12f, 0.38f), 0.08f)
        .Mirrored(() => m.Box(White, new(0.4f, -0.12f, 0), new(0.1f, 0.42f, 0.4f), new(0, 0, 18), bevel: 0.04f)));

    static readonly Mesh Chest = Mesh(m => m
        .Cylinder(Navy, new(0, 0.08f, 0), new(0.4f, 0.26f, 0.32f))
        .Box(White, new(0, 0.5f, 0), new(0.56f, 0.68f, 0.42f), bevel: 0.11f, taper: 1.6f)
        .Extrude(Gold, new(0, 0.56f, 0.3f), Kite(0.25f, 0.2f, 0.32f), 0.1f, new(10, 0, 0))
        .Extrude(Lamp, new(0, 0.56f, 0.35f), Kite(0.13f, 0.11f, 0.18f), 0.06f, new(10, 0, 0))
        .Cylinder(Gold, new(0, 0.86f, 0), new(0.46f, 0.1f, 0.42f), taper: 1.15f)
        .Mirrored(() => m
            .Extrude(White, new(0.38f, 0.76f, 0), [new(0, -0.14f), new(0.38f, -0.1f), new(0.66f, 0.3f), new(0, 0.14f)], 0.5f)
            .Extrude(Gold, new(0.38f, 0.76f, 0), [new(0.04f, -0.2f), new(0.42f, -0.17f), new(0.72f, 0.32f), new(0.36f, -0.06f)], 0.56f)));

    static readonly Mesh Head = Mesh(m => m
        .Box(White, new(0, 0.27f, 0), new(0.48f, 0.54f, 0.5f), bevel: 0.13f, taper: 1.2f)
        .Extrude(Glass, new(0, 0.28f, 0.25f),
            [new(0, -0.15f), new(0.22f, -0.02f), new(0.23f, 0.11f), new(-0.23f, 0.11f), new(-0.22f, -0.02f)], 0.1f)
        .Extrude(Gold, new(0, 0.5f, 0.28f), Kite(0.09f, 0.28f, 0.12f), 0.08f)
        .Mirrored(() => m.Extrude(Gold, new(0.3f, 0.28f, 0),
            [new(0.1f, -0.1f), new(0.12f, 0.08f), new(-0.34f, 0.36f), new(-0.12f, -0.1f)], 0.06f, Profile)));

    /// <summary>
    /// Drawn apart from the head so that they can move on their own. Build sets them at z = 0.305,
    /// just proud of the visor's front at 0.3.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m.Block(Lamp, new(0.085f, 0, 0), new(0.19f, 0.055f, 0.03f), new(0, 0, 20))));

    static readonly Mesh Halo = Mesh(m =>
    {
        m.Torus(new Paint(Colour.Hex(Gilt), Glow: 0.4f), Vector3.Zero, new(1.3f, 0.1f, 1.3f), segments: 24, sides: 5);
        for (int jewel = 0; jewel < 4; jewel++)
            m.In(Vector3.Zero, new(0, 90 * jewel, 0), () => m
                .Ball(Lamp, new(0, 0, 0.61f), new(0.17f, 0.17f, 0.26f), segments: 4, faceted: true));
    });

    /// <summary>
    /// Drawn from the shoulder, with the forearm pointing forwards. The lamp's tip is at z = 0.97
    /// and y = -0.44, so the muzzle at 1 and -0.44 lies just ahead of it; move both together.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Rod(Navy, Vector3.Zero, new(0, -0.42f, -0.02f), 0.19f)
        .Box(White, new(0, -0.44f, 0.2f), new(0.28f, 0.28f, 0.6f), bevel: 0.08f)
        .Barrel(Gold, new(0, -0.44f, 0.5f), 0.35f, 0.1f)
        .Lathe(Lamp, new(0, -0.44f, 0.55f), [new(0.08f, 0), new(0.12f, 0.1f), new(0, 0.42f)], Forwards, segments: 4, faceted: true));

    /// <summary>
    /// Hangs down from its hinge at y = 0. The white inlay reaches z = -0.045, past the gold's
    /// -0.03, so it shows on the back only.
    /// </summary>
    static readonly Mesh Plate = Mesh(m => m
        .Extrude(Gold, Vector3.Zero, [new(-0.1f, 0), new(-0.27f, -1.45f), new(0, -1.8f), new(0.27f, -1.45f), new(0.1f, 0)], 0.06f)
        .Extrude(Paint.Plain(White), new(0, 0, -0.02f),
            [new(-0.04f, -0.1f), new(-0.14f, -1.1f), new(0, -1.26f), new(0.14f, -1.1f), new(0.04f, -0.1f)], 0.05f)
        .Extrude(Lamp, new(0, -1.46f, 0), Kite(0.08f, 0.1f, 0.14f), 0.09f));

    public static SceneObject Build() => Figure("Alfa", AlfaMoves.Graph,
        Part("LegL", Leg).At(-0.22f, 1.33f).Turned(0, -8, 0),
        Part("LegR", Leg).At(0.22f, 1.33f).Turned(0, 8, 0),
        Part("Hips", Hips).At(0, 1.38f).Holding(Top(0.08f, Part("Chest", Chest).Holding(
        [
            Part("Head", Head).At(0, 0.9f, 0.02f).Holding(Part("Eyes", Eyes).At(0, 0.29f, 0.305f)),
            Objects.New("Crown").At(0, 1.36f, -0.36f).Turned(-58, 0, 0).Holding(Part("Halo", Halo)),
            Part("ArmL", Arm).At(-0.64f, 0.62f).Holding(Muzzle("L", 1, -0.44f)),
            Part("ArmR", Arm).At(0.64f, 0.62f).Holding(Muzzle("R", 1, -0.44f)),
            .. Enumerable.Range(0, Plates).Select(PlateAt),
        ]))));

    /// <summary>
    /// Corners run from the bottom by way of the right, with the widest point at y = 0 rather than
    /// halfway up.
    /// </summary>
    static Vector2[] Kite(float halfWidth, float up, float down) => [new(0, -down), new(halfWidth, 0), new(0, up), new(-halfWidth, 0)];

    /// <summary>
    /// The hinge turns first, so the plate's offset of 0.24 fans out along an arc. The 24 degrees
    /// then swing its lower tip backwards, by about 0.73. Hinges share a name, but plates are
    /// numbered so that each can be found.
    /// </summary>
    static SceneObject PlateAt(int index) => Objects.New("Hinge").At(0, 0.76f, -0.24f).Turned(0, PlateAngle * (index - Plates / 2), 0)
        .Holding(Part($"Plate{index}", Plate).At(0, 0, -0.24f).Turned(24, 0, 0));
}
