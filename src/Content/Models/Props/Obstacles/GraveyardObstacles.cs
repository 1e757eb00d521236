/*
 * Builds the meshes of graveyard obstacles and breakables out of simple shapes, each written as a
 * lambda that receives a MeshBuilder. Parts that lie on one another are offset by small steps or
 * given slightly different depths, so that their faces do not share a plane. Keep those
 * differences when resizing a model.
 */
using static Content.GraveyardProps;
using static Content.ObstacleKind;

namespace Content;

/// <summary>What stands in the way in a graveyard, and what breaks there.</summary>
public static class GraveyardObstacles
{
    const uint Roof = 0x565E86, Marble = 0xC9D0E2, Turf = 0x3C4A5E, Gourd = 0xB9B070;

    public static readonly ObstacleKind Crypt = Long(4.4f, 4, m => m
        .Block(DarkStone, new(0, 0.15f, 0), new(4.4f, 0.3f, 4))
        .Block(Stone, new(0, 1, 0.2f), new(3.5f, 1.5f, 3.1f))
        .Extrude(Roof, new(0, 1.7f, 0.2f), [new(-2.05f, 0), new(2.05f, 0), new(0, 0.95f)], depth: 3.4f)
        .Block(Marble, new(0, 2.66f, 0.2f), new(0.3f, 0.16f, 3.5f))
        .Block(Marble, new(0, 3.1f, -1.35f), new(0.2f, 0.9f, 0.2f))
        .Block(Marble, new(0, 3.2f, -1.35f), new(0.7f, 0.2f, 0.19f))
        .Mirrored(() =>
        {
            // Three ribs on each side, at z = -1.4, 0.2 and 1.8. The 25 degrees follow the roof,
            // which rises 0.95 over 2.05; at x = 1.08 its surface is at 2.15, so ribs centred on
            // 2.2 stand out of it.
            for (int i = -1; i <= 1; i++) m.Block(DarkStone, new(1.08f, 2.2f, 0.2f + 1.6f * i), new(2.25f, 0.14f, 0.3f), new(0, 0, -25));
        })
        .Block(Paint.Plain(Iron), new(0, 0.85f, -1.36f), new(1.1f, 1.1f, 0.06f))
        .Mirrored(() => m.Cylinder(Marble, new(1.3f, 1, -1.6f), new(0.45f, 1.4f, 0.45f), segments: 6)));

    /// <summary>
    /// The lid and its marks share one frame, so they shift and turn askew together. The lid's top
    /// is at 0.13 in that frame, and the crossing marks lie at 0.14 and 0.145.
    /// </summary>
    public static readonly ObstacleKind Tomb = Long(3.2f, 1.8f, m => m
        .Block(DarkStone, new(0, 0.4f, 0), new(3.1f, 0.8f, 1.7f), taper: 0.92f)
        .In(new(0.1f, 0.92f, 0), new(0, 9, 0), () => m
            .Block(Marble, default, new(3.1f, 0.26f, 1.7f), taper: 0.9f)
            .Quad(DarkStone, new(0, 0.14f, 0), new(1.9f, 0.2f))
            .Quad(DarkStone, new(-0.45f, 0.145f, 0), new(0.2f, 0.9f))));

    public static readonly ObstacleKind Angel = Round(1.2f, m => m
        .Cylinder(DarkStone, new(0, 0.3f, 0), new(2.4f, 0.6f, 2.4f), segments: 8, taper: 0.85f, faceted: true)
        .Cone(Marble, new(0, 1.6f, 0), new(1.3f, 2, 1.1f), segments: 6, faceted: true)
        .Ball(Marble, new(0, 2.55f, -0.1f), new(0.6f), segments: 6)
        .Mirrored(() => m.Extrude(Stone, new(0, 1.3f, 0.3f), [new(0.1f, 0.5f), new(0.9f, 0), new(1.35f, 1.6f), new(0.5f, 1.2f)], 0.18f)));

    public static readonly ObstacleKind Railing = Long(6.6f, 0.9f, m =>
    {
        // The posts reach 2.85 + 0.45 = 3.3 to each side, which gives the length of 6.6.
        m.Block(DarkStone, new(0, 0.2f, 0), new(6, 0.4f, 0.7f)).Block(Iron, new(0, 1, 0), new(6, 0.1f, 0.1f))
            .Mirrored(() => m
                .Block(Stone, new(2.85f, 0.7f, 0), new(0.9f, 1.4f, 0.9f), taper: 0.9f)
                .Cone(Marble, new(2.85f, 1.6f, 0), new(1.3f, 0.4f, 1.3f), segments: 4, faceted: true));
        // Seven spikes from -1.86 to 1.86, clear of the posts, which begin at 2.4. Their feet, at
        // 0.35, are sunk into the low wall, whose top is at 0.4.
        for (int i = -3; i <= 3; i++) m.Cone(Iron, new(i * 0.62f, 1, 0), new(0.24f, 1.3f, 0.24f), segments: 4);
    });

    public static readonly ObstacleKind GallowsTree = Round(1.4f, m => m
        .Ball(Turf, default, new(2.9f, 1, 2.9f), segments: 8, faceted: true)
        .In(default, default, 1.35f, () => DeadTreeShape(m))
        .Block(Stone, new(0.7f, 0.6f, -0.6f), new(0.6f, 0.8f, 0.2f), new(10, -20, 8)));

    /// <summary>
    /// Both pieces of the cross lean by 22 degrees, and the bar is shifted along that lean. The
    /// bubbles are centred on the ground, so only their upper halves show.
    /// </summary>
    public static readonly ObstacleKind Bog = Round(3, m => m
        .Pool(3, shallow: 0x5E8C5A, deep: 0x7FAE58, Turf, DarkStone)
        .Block(Stone, new(-0.6f, 0.4f, 0.3f), new(0.3f, 1.5f, 0.26f), new(0, 0, 22))
        .Block(Stone, new(-0.76f, 0.75f, 0.3f), new(1, 0.28f, 0.25f), new(0, 0, 22))
        .Ball(Paint.Plain(0xB4D884), new(0.8f, 0, -0.6f), new(0.6f), segments: 6)
        .Ball(Paint.Plain(0xB4D884), new(1.2f, 0, 0.2f), new(0.35f), segments: 6));

    /// <summary>
    /// The kind and the mesh take separate colours: here the clay is darker than Marble.
    /// </summary>
    public static readonly BreakableKind Urn = new(Marble, m => m.Urn(0xB0B8D0, inside: Iron));

    public static readonly BreakableKind Pumpkin = new(Gourd, m => m
        .Ball(Gourd, new(0, 0.36f, 0), new(1.05f, 0.75f, 1.05f), segments: 8, rings: 4, faceted: true)
        .Block(Turf, new(0, 0.8f, 0), new(0.14f, 0.26f, 0.14f), new(0, 0, 15)));
}
