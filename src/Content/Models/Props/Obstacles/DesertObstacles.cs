/*
 * Builds the meshes of desert obstacles and breakables out of simple shapes, each written as a
 * lambda that receives a MeshBuilder. Round is given one size and Long two, and these follow the
 * extent of the shapes, so a model that grows needs its numbers changed too. Oasis and TempleWall
 * pass their work to Pool and RuinedWall, the jar and crate to shared shapes, and both palms to a
 * helper here.
 */
using static Content.DesertProps;
using static Content.ObstacleKind;

namespace Content;

/// <summary>What stands in the way in a desert, and what breaks there. No cactus: those are enemies.</summary>
public static class DesertObstacles
{
    const uint Bedrock = 0xA45C52, Hewn = 0xE6C9A0, Carved = 0xC9A274, Hollow = 0x5A4048, Turquoise = 0x4FB8B0;

    /// <summary>
    /// Each tier rests on the one below: 0 to 0.8, 0.8 to 1.5, 1.5 to 1.9, then from 1.875 up.
    /// Changing one height means moving the centres of the tiers above it.
    /// </summary>
    public static readonly ObstacleKind Mesa = Round(2.6f, m => m
        .Cylinder(Bedrock, new(0, 0.4f, 0), new(5.4f, 0.8f, 5.3f), segments: 8, taper: 0.86f, faceted: true)
        .Cylinder(Sandstone, new(-0.2f, 1.15f, 0.1f), new(4.1f, 0.7f, 3.9f), new(0, 25, 0), segments: 7, taper: 0.92f, faceted: true)
        .Cylinder(PaleStone, new(-0.3f, 1.7f, 0.2f), new(3.8f, 0.4f, 3.5f), segments: 6, taper: 0.88f, faceted: true)
        .Cylinder(Sandstone, new(0.3f, 2.05f, 0.4f), new(1.5f, 0.35f, 1.3f), segments: 5, taper: 0.75f, faceted: true));

    public static readonly ObstacleKind Rocks = Round(1.5f, m => m
        .Cylinder(Slate, new(-0.2f, 0.6f, 0.2f), new(2.7f, 1.3f, 2.5f), new(6, 0, 5), segments: 6, taper: 0.62f, faceted: true)
        .Cylinder(PaleSlate, new(0.8f, 0.3f, -0.7f), new(1.4f, 0.7f, 1.3f), segments: 5, taper: 0.65f, faceted: true));

    /// <summary>The skull of a giant, looking along -z.</summary>
    public static readonly ObstacleKind Skull = Round(2, m => m
        .Ball(Ivory, new(0, 0.6f, 0.4f), new(3.4f, 2.4f, 3), segments: 8, rings: 5, faceted: true)
        .Block(Ivory, new(0, 0.4f, -1.2f), new(1.9f, 0.9f, 1.7f), taper: 0.75f)
        .Mirrored(() => m
            .Ball(Paint.Plain(Hollow), new(0.68f, 1.25f, -0.42f), new(0.85f, 0.7f, 0.7f), segments: 6)
            .Disc(Hollow, new(0.25f, 0.86f, -1.5f), new(0.22f, 0.4f), segments: 5)
            .Cone(Hewn, new(1.8f, 1.7f, 0.6f), new(0.8f, 2, 0.8f), new(0, 0, -42), segments: 5, faceted: true)));

    /// <summary>The bones of a giant on its back: ribs rise on both sides of a half-buried spine, the longest in the middle.</summary>
    public static readonly ObstacleKind Ribcage = Long(6, 3, m =>
    {
        // Joints of half a rib. The rods stay equally thick across a joint: 0.46 × 1.15 ≈ 0.53
        // meets 0.54, and 0.54 × 0.8 ≈ 0.43 meets 0.43.
        Vector3[] rib = [new(0.2f, 0.3f, 0), new(1.35f, 0.4f, 0), new(1.75f, 1.8f, 0), new(0.7f, 3, 0)];
        for (int i = -2; i <= 2; i++)
        {
            // The quarter turn lays the rib across the row, and mirroring adds the other side.
            // Scale is 1 in the middle, 0.92 beside it and 0.68 at the ends.
            m.In(new(1.25f * i, 0, 0), new(0, 90, 0), 1 - 0.08f * i * i, () => m.Mirrored(() => m
                .Rod(Ivory, rib[0], rib[1], 0.46f, taper: 1.15f, segments: 4)
                .Rod(Ivory, rib[1], rib[2], 0.54f, taper: 0.8f, segments: 4)
                .Rod(Ivory, rib[2], rib[3], 0.43f, taper: 0, segments: 4)));
        }
        for (int i = 0; i < 9; i++)
        {
            // Shrinks from 0.95 to 0.47 over the nine vertebrae. They are 0.52 long and 0.68
            // apart, which leaves gaps of 0.16.
            float size = 0.95f - 0.06f * i;
            m.Block(Ivory, new(2.7f - 0.68f * i, 0.3f, 0), new(0.52f, size, size), taper: 0.6f);
        }
    });

    public static readonly ObstacleKind Oasis = Round(3.6f, m => m
        .Pool(3.6f, shallow: 0x7CD4CC, deep: Turquoise, Carved, Hewn)
        .In(new(-1.8f, 0, 2.4f), new(0, 0, -10), 1, () => Palm(m))
        .In(new(2.3f, 0, 2), new(0, 30, 12), 0.8f, () => Palm(m)));

    public static readonly ObstacleKind Wagon = Long(3.8f, 2.2f, m => m.In(default, new(0, 0, -5), () => m
        .Block(Timber, new(0, 0.7f, 0), new(3.7f, 0.6f, 1.8f))
        .Cylinder(Ivory, new(0.3f, 1.15f, 0), new(1.7f, 2.7f, 1.75f), new(0, 0, 90), segments: 8, faceted: true)
        .Mirrored(() => m.Cylinder(0x9A6C48, new(1.15f, 0.5f, 0), new(1.15f, 2.2f, 1.15f), Rig.Forwards, segments: 8))));

    /// <summary>
    /// Shaft and tip lean together on a level plinth. The four-sided tip is measured across its
    /// corners: 1.14 / √2 ≈ 0.81, as wide as the shaft's top, 1.15 × 0.7.
    /// </summary>
    public static readonly ObstacleKind Obelisk = Round(1.1f, m => m
        .Block(Carved, new(0, 0.25f, 0), new(1.9f, 0.5f, 1.9f), taper: 0.88f)
        .In(default, new(0, 0, 7), () => m
            .Block(Hewn, new(0, 1.6f, 0), new(1.15f, 2.3f, 1.15f), taper: 0.7f)
            .Cone(Turquoise, new(0, 3.05f, 0), new(1.14f, 0.6f, 1.14f), segments: 4, faceted: true)));

    /// <summary>
    /// Four heights at 1.5 each fill the length of 6, so a fifth would need 7.5.
    /// </summary>
    public static readonly ObstacleKind TempleWall =
        Long(6, 1.2f, m => m.RuinedWall(Sandstone, Bedrock, PaleStone, 0.6f, 1.5f, 1.2f, 0.7f));

    public static readonly ObstacleKind StepPyramid = Long(4.6f, 4.6f, m => m
        .Block(Carved, new(0, 0.3f, 0), new(4.6f, 0.6f, 4.6f), taper: 0.94f)
        .Block(Hewn, new(0, 0.9f, 0), new(3.4f, 0.6f, 3.4f), taper: 0.92f)
        .Block(Carved, new(0, 1.5f, 0), new(2.2f, 0.6f, 2.2f), taper: 0.9f)
        .Cone(Turquoise, new(0, 2.15f, 0), new(1.7f, 0.7f, 1.7f), segments: 4, faceted: true));

    public static readonly BreakableKind Jar = new(0xC9825A, m => m.Urn(0xC9825A, inside: Hollow));
    public static readonly BreakableKind Crate = new(0xA87C52, m => m.Crate(0xA87C52, band: Timber));

    /// <summary>
    /// Draws in the frame its caller opened, so a whole palm leans and scales as one. The 18
    /// degrees drop the outer end of each leaf.
    /// </summary>
    static void Palm(MeshBuilder m) => m
        .Cylinder(0x9A6C48, new(0, 1.4f, 0), new(0.55f, 2.8f, 0.55f), segments: 5, taper: 0.6f)
        .Round(6, () => m.Ball(Green, new(0, 2.7f, 0.85f), new(0.8f, 0.25f, 2), new(18, 0, 0), segments: 4, rings: 2, faceted: true));
}
