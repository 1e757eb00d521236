/*
 * Shapes Jackie from meshes held in static fields and joins them in Build into a tree of named
 * parts. Meshes are drawn about the point where their part hangs or turns, so a joint is placed in
 * Build and not in the mesh. The hips carry "Top", and through it chest, head, rifle and scarf,
 * while the legs hang beside the hips; a dip of the hips therefore leaves the feet alone. The
 * clips in JackieMoves address parts by the names given here, such as "Rifle" and "CableL", so a
 * name has to change in both places.
 */
using static Content.Rig;
using static Content.RobotParts;

namespace Content;

/// <summary>The quick one: slim, one long rifle, a scarf of cables.</summary>
static class JackieModel
{
    const uint Orange = 0xF08A2C, Cream = 0xFFF1D6, Slate = 0x39405E, Red = 0xE23D48;

    /// <summary>
    /// Static fields are set from top to bottom, so Lamp stays above the meshes that paint with it.
    /// </summary>
    static readonly Paint Lamp = Paint.Glowing(0xEAFBFF);

    /// <summary>
    /// Hangs down from the hip at zero. The sole ends at -1.17 - 0.035 = -1.205 and Build hangs the
    /// leg at 1.2, which puts the foot on the ground. The shapes are centred on x = 0, so one mesh
    /// serves both sides.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Beam(Cream, new(0, -0.5f, 0.12f), new(0, 0, 0), 0.24f, taper: 1.3f)
        .Ball(Slate, new(0, -0.54f, 0.12f), new(0.24f), segments: 8)
        .Box(Orange, new(0, -0.53f, 0.23f), new(0.22f, 0.26f, 0.12f), new(-14, 0, 0), bevel: 0.05f)
        .Beam(Cream, new(0, -0.58f, 0.1f), new(0, -1, -0.06f), 0.18f, taper: 1.35f)
        .Box(Orange, new(0, -1.06f, 0.08f), new(0.36f, 0.22f, 0.62f), bevel: 0.08f, taper: 0.72f)
        .Box(Slate, new(0, -1.17f, 0.08f), new(0.36f, 0.07f, 0.66f), bevel: 0.03f));

    static readonly Mesh Hips = Mesh(m => m
        .Box(Slate, Vector3.Zero, new(0.6f, 0.22f, 0.4f), bevel: 0.07f)
        .Box(Steel, new(0, 0, 0.2f), new(0.16f, 0.14f, 0.06f), bevel: 0.02f)
        .Box(Orange, new(-0.37f, -0.06f, 0), new(0.16f, 0.3f, 0.28f), new(0, 0, -10), bevel: 0.05f));

    /// <summary>
    /// The arms belong to this mesh and do not bend: both end where Build puts the rifle, at (0.32,
    /// 0.28, 0.16). Move the rifle there and the hands have to be drawn anew.
    /// </summary>
    static readonly Mesh Chest = Mesh(m => m
        .Cylinder(Steel, new(0, 0.06f, 0), new(0.32f, 0.24f, 0.28f))
        .Box(Orange, new(0, 0.42f, 0), new(0.52f, 0.58f, 0.42f), bevel: 0.11f, taper: 1.45f)
        .Box(Cream, new(0, 0.42f, 0.24f), new(0.26f, 0.32f, 0.1f), new(8, 0, 0), bevel: 0.04f, taper: 1.5f)
        .Ball(Lamp, new(0, 0.46f, 0.31f), new(0.12f, 0.12f, 0.06f), segments: 8)
        .Box(Slate, new(0, 0.42f, -0.32f), new(0.4f, 0.42f, 0.18f))
        .Torus(Red, new(0, 0.74f, 0), new(0.74f, 0.18f, 0.68f), new(8, 0, 0), segments: 14)
        .Mirrored(() => m.Ball(Cream, new(0.48f, 0.58f, 0), new(0.36f, 0.32f, 0.36f), segments: 10))
        .Rod(Slate, new(-0.5f, 0.52f, 0), new(-0.42f, 0.22f, 0.34f), 0.14f)
        .Beam(Orange, new(-0.44f, 0.22f, 0.32f), new(0.2f, 0.2f, 0.7f), 0.18f)
        .Rod(Slate, new(0.5f, 0.52f, 0), new(0.64f, 0.2f, -0.1f), 0.14f)
        .Beam(Orange, new(0.66f, 0.18f, -0.14f), new(0.44f, 0.14f, 0.26f), 0.18f));

    static readonly Mesh Head = Mesh(m => m
        .Box(Orange, new(0, 0.3f, 0), new(0.74f, 0.6f, 0.72f), bevel: 0.22f)
        .Box(Glass, new(0, 0.3f, 0.27f), new(0.62f, 0.28f, 0.24f), bevel: 0.1f)
        .Extrude(Cream, new(0, 0.5f, 0), [new(0.3f, 0.04f), new(0.1f, 0.2f), new(-0.62f, 0.44f), new(-0.34f, -0.05f)], 0.1f, Profile)
        .Mirrored(() => m
            .Cylinder(Cream, new(0.38f, 0.28f, -0.02f), new(0.3f, 0.1f, 0.3f), Across)
            .Cylinder(Lamp, new(0.43f, 0.28f, -0.02f), new(0.12f, 0.03f, 0.12f), Across, segments: 8)));

    /// <summary>
    /// Apart from the head so that a blink can squash it alone; centred on zero, it closes evenly
    /// from above and below.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Box(Lamp, Vector3.Zero, new(0.38f, 0.09f, 0.05f), bevel: 0.02f));

    /// <summary>
    /// Points along z. The lamp in the mouth ends at 1.85 + 0.015 = 1.865, just short of the muzzle
    /// that Build sets at 1.9.
    /// </summary>
    static readonly Mesh Rifle = Mesh(m => m
        .Box(Slate, new(0, 0, 0.2f), new(0.2f, 0.26f, 0.9f), bevel: 0.05f)
        .Box(Orange, new(0, -0.03f, -0.36f), new(0.18f, 0.32f, 0.34f), bevel: 0.05f)
        .Box(Cream, new(0, 0, 0.72f), new(0.24f, 0.22f, 0.42f), bevel: 0.06f)
        .Box(Steel, new(0, -0.22f, 0.3f), new(0.12f, 0.24f, 0.18f), new(-12, 0, 0), bevel: 0.03f)
        .Barrel(Steel, new(0, 0, 1.3f), 0.12f, 0.8f)
        .Box(Orange, new(0, 0, 1.72f), new(0.22f, 0.18f, 0.26f), bevel: 0.04f)
        .Barrel(Lamp, new(0, 0, 1.85f), 0.1f, 0.03f)
        .Barrel(Steel, new(0, 0.22f, 0.36f), 0.17f, 0.46f)
        .Barrel(Lamp, new(0, 0.22f, 0.6f), 0.12f, 0.03f));

    /// <summary>
    /// The ball sits at -0.55, where the plug is hung, and covers the joint when the two bend.
    /// </summary>
    static readonly Mesh Cable = Mesh(m =>
        m.Rod(Red, Vector3.Zero, new(0, 0, -0.56f), 0.15f).Ball(Red, new(0, 0, -0.55f), new(0.15f), segments: 6));

    static readonly Mesh Plug = Mesh(m => m
        .Rod(Red, Vector3.Zero, new(0, 0, -0.5f), 0.14f)
        .Box(Steel, new(0, 0, -0.56f), new(0.18f, 0.14f, 0.18f), bevel: 0.03f)
        .Block(Lamp, new(0, 0, -0.68f), new(0.1f, 0.06f, 0.08f)));

    public static SceneObject Build() => Figure("Jackie", JackieMoves.Graph,
        Part("LegL", Leg).At(-0.22f, 1.2f).Turned(0, -8, -3),
        Part("LegR", Leg).At(0.22f, 1.2f).Turned(0, 8, 3),
        Part("Hips", Hips).At(0, 1.24f).Holding(Top(0.1f, Part("Chest", Chest).Holding(
            Part("Head", Head).At(0, 0.8f, 0.02f).Holding(Part("Eyes", Eyes).At(0, 0.3f, 0.385f)),
            Part("Rifle", Rifle).At(0.32f, 0.28f, 0.16f).Holding(Muzzle("R", 1.9f)),
            ScarfEnd("L", yaw: 50),
            ScarfEnd("R", yaw: 18)))));

    /// <summary>
    /// Both ends start from one point behind the neck and differ in yaw alone. The plug hangs on
    /// the cable, so it follows the cable's turns and adds its own.
    /// </summary>
    static SceneObject ScarfEnd(string side, float yaw) => Part($"Cable{side}", Cable).At(-0.14f, 0.78f, -0.26f).Turned(-8, yaw, 0)
        .Holding(Part($"Plug{side}", Plug).At(0, 0, -0.55f).Turned(-22, 0, 0));
}
