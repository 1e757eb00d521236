/*
 * Builds the figure Dred as a tree of named parts over meshes that are made once, in static
 * fields, and shared by each figure built. The chest hangs from the hips and carries the head and
 * both arms; each arm carries a rocket pod, and each pod its muzzle, so a turn is passed on down
 * that chain. Lamp stands above the meshes because their lambdas run during static initialisation
 * and read it.
 */
using static Content.Rig;
using static Content.RobotParts;

namespace Content;

/// <summary>
/// The heavy one: huge shoulders with rockets on them, and no neck. From above he is red and bone: in red and black he would be lost among
/// the forest's spiders.
/// </summary>
static class DredModel
{
    const uint Red = 0xC9353F, Bright = 0xF05A58, Gun = 0x3A4058, Night = 0x232842, Bone = 0xF2EEE4;

    static readonly Paint Lamp = Paint.Glowing(0xFF9A2E);

    /// <summary>
    /// The sole is at -0.72 - 0.07 = -0.79, so Build puts the legs at 0.79 to stand them on the
    /// ground.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Box(Gun, new(0, -0.2f, 0), new(0.42f, 0.5f, 0.44f))
        .Box(Red, new(0, -0.48f, 0.04f), new(0.66f, 0.42f, 0.78f), bevel: 0.11f, taper: 0.8f)
        .Box(Night, new(0, -0.72f, 0.06f), new(0.72f, 0.14f, 0.9f), bevel: 0.04f)
        .Mirrored(() => m.Box(Steel, new(0.17f, -0.62f, 0.45f), new(0.24f, 0.2f, 0.22f), bevel: 0.06f, taper: 0.75f)));

    static readonly Mesh Hips = Mesh(m => m
        .Box(Night, Vector3.Zero, new(1, 0.3f, 0.64f), bevel: 0.08f)
        .Box(Bright, new(0, -0.08f, 0.32f), new(0.26f, 0.34f, 0.1f), bevel: 0.04f, taper: 1.4f));

    static readonly Mesh Chest = Mesh(m =>
    {
        m.Box(Red, new(0, 0.58f, -0.04f), new(1.06f, 1.12f, 0.86f), bevel: 0.16f, taper: 1.36f)
            .Box(Bone, new(0, 1.12f, -0.28f), new(0.84f, 0.36f, 0.7f), bevel: 0.12f, taper: 0.8f)
            .Box(Night, new(0, 0.34f, 0.42f), new(0.62f, 0.38f, 0.14f), new(6, 0, 0), bevel: 0.04f)
            .Box(Bone, new(0, 0.62f, -0.6f), new(0.86f, 0.7f, 0.3f), bevel: 0.08f);
        // One loop draws two sets of lamps: upright slits side by side on the front, at x = -0.17,
        // 0 and 0.17, and level bars one above the other on the back, at y = 0.46, 0.62 and 0.78.
        for (int slit = -1; slit <= 1; slit++)
        {
            // Centred on the faces at z = 0.49 and -0.75, so half of each lamp stands out. The
            // front ones share the panel's tilt of 6 degrees.
            m.Block(Lamp, new(0.17f * slit, 0.34f, 0.49f), new(0.07f, 0.24f, 0.03f), new(6, 0, 0))
                .Block(Lamp, new(0, 0.62f + 0.16f * slit, -0.75f), new(0.56f, 0.06f, 0.03f));
        }
    });

    static readonly Mesh Head = Mesh(m => m
        .Box(Night, new(0, 0.14f, 0), new(0.68f, 0.5f, 0.56f), bevel: 0.12f)
        .Box(Steel, new(0, -0.07f, 0.12f), new(0.62f, 0.18f, 0.46f), bevel: 0.05f, taper: 1.15f)
        .Mirrored(() => m.Box(Bright, new(0.17f, 0.34f, 0.2f), new(0.38f, 0.11f, 0.26f), new(0, 0, 16), bevel: 0.03f)));

    /// <summary>
    /// Tilted by 16 degrees like the brows above them. Build centres them on the face, at z = 0.28.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m.Block(Lamp, new(0.15f, 0, 0), new(0.19f, 0.085f, 0.04f), new(0, 0, 16))));

    /// <summary>
    /// Holds the whole arm, and both sides use it without mirroring, so keep it symmetrical in x.
    /// The -16 degrees swing the lower arm forwards.
    /// </summary>
    static readonly Mesh Shoulder = Mesh(m => m
        .Box(Red, new(0, 0.06f, 0), new(0.92f, 0.7f, 1.02f), bevel: 0.2f, taper: 0.9f)
        .Box(Gun, new(0, -0.26f, 0), new(0.96f, 0.14f, 1.06f), bevel: 0.05f)
        .Block(Paint.Plain(Bone), new(0, 0.04f, 0.485f), new(0.4f, 0.08f, 0.03f))
        .Cylinder(Steel, new(0, -0.45f, 0), new(0.32f, 0.36f, 0.32f), segments: 8)
        .Box(Gun, new(0, -0.8f, 0.1f), new(0.56f, 0.52f, 0.6f), new(-16, 0, 0), bevel: 0.11f)
        .Box(Bright, new(0, -1.06f, 0.2f), new(0.5f, 0.2f, 0.52f), new(-16, 0, 0), bevel: 0.07f));

    /// <summary>
    /// The rocket tips reach z = 0.65 + 0.15 = 0.8 at y = 0.15, the numbers ArmOf gives to Muzzle.
    /// </summary>
    static readonly Mesh Pod = Mesh(m => m
        .Box(Bone, new(0, 0.14f, -0.1f), new(0.74f, 0.38f, 0.7f), bevel: 0.07f)
        .Block(Lamp, new(0, 0.33f, -0.2f), new(0.44f, 0.02f, 0.1f))
        .Mirrored(() => m
            .Barrel(Bone, new(0.18f, 0.15f, 0.34f), 0.27f, 0.34f)
            .Cone(Bright, new(0.18f, 0.15f, 0.65f), new(0.27f, 0.3f, 0.27f), Forwards)
            .Barrel(Lamp, new(0.18f, 0.15f, -0.45f), 0.18f, 0.03f)));

    public static SceneObject Build() => Figure("Dred", DredMoves.Graph,
        Part("LegL", Leg).At(-0.46f, 0.79f).Turned(0, -10, 0),
        Part("LegR", Leg).At(0.46f, 0.79f).Turned(0, 10, 0),
        Part("Hips", Hips).At(0, 0.84f).Holding(Top(0.1f, Part("Chest", Chest).Holding(
            Part("Head", Head).At(0, 0.86f, 0.38f).Holding(Part("Eyes", Eyes).At(0, 0.18f, 0.28f)),
            ArmOf("L", -1),
            ArmOf("R", 1)))));

    /// <summary>
    /// Expects a sign of -1 or 1, which mirrors both the position and the lean of 5 degrees. The
    /// pod's -18 degrees tip its rockets upwards, and the muzzle, held by the pod, tips with them.
    /// </summary>
    static SceneObject ArmOf(string side, float sign) => Part($"Arm{side}", Shoulder).At(0.98f * sign, 0.96f).Turned(0, 0, 5 * sign)
        .Holding(Part($"Pod{side}", Pod).At(0, 0.46f).Turned(-18, 0, 0).Holding(Muzzle(side, 0.8f, 0.15f)));
}
