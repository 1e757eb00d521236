/*
 * Draws forest scenery, as meshes that are built once and kept in static fields. Shapes that occur
 * more than once have a method of their own: Broadleaf makes both leafy trees from two colours,
 * and Mushroom is drawn twice into one mesh. FirShape is public and takes a builder, so that the
 * tree can also become part of a larger mesh.
 */
using static Content.Rig;

namespace Content;

/// <summary>What grows and lies about in a forest.</summary>
public static class ForestProps
{
    public const uint Bark = 0x7A5238, Wood = 0xE8C48A, Stone = 0x9AA1B8, Moss = 0x63B456;

    public static readonly Mesh Fir = Mesh(FirShape);

    /// <summary>
    /// Each piece reaches into the next so that no gap shows: the trunk ends at 0.8 and the lowest
    /// cone starts at 0.65, the next cones at 1.5 and 2.35.
    /// </summary>
    public static void FirShape(MeshBuilder m) => m
        .Cylinder(Bark, new(0, 0.4f, 0), new(0.5f, 0.8f, 0.5f), segments: 6, taper: 0.8f)
        .Cone(0x2B8A5C, new(0, 1.4f, 0), new(2.4f, 1.5f, 2.4f), segments: 8, faceted: true)
        .Cone(0x37A568, new(0, 2.2f, 0), new(1.85f, 1.4f, 1.85f), new(0, 22, 0), segments: 8, faceted: true)
        .Cone(0x4DC07A, new(0, 2.95f, 0), new(1.2f, 1.2f, 1.2f), segments: 8, faceted: true);

    public static readonly Mesh Oak = Broadleaf(0x5CB04E, top: 0x86CC5A), PlumTree = Broadleaf(0x74506E, top: 0x8E6884);

    /// <summary>
    /// The frame lays the upright log along x. The core is narrower but 1.74 long against 1.7, so
    /// it stands out by 0.02 at each end and shows as cut wood.
    /// </summary>
    public static readonly Mesh Trunk = Mesh(m => m.In(new(0, 0.3f, 0), new(0, 0, 90), () => m
        .Cylinder(Bark, default, new(0.7f, 1.7f, 0.7f), segments: 6, faceted: true)
        .Cylinder(Paint.Plain(Wood), default, new(0.5f, 1.74f, 0.5f), segments: 6)));

    public static readonly Mesh Bush = Mesh(m => m
        .Ball(0x45A85E, new(0, 0.35f, 0), new(1.3f, 1, 1.2f), segments: 7, faceted: true)
        .Ball(0x58BC68, new(0.62f, 0.24f, -0.2f), new(0.85f, 0.7f, 0.85f), segments: 6, faceted: true));

    /// <summary>
    /// The moss has the same tilt as the stone under it and must keep it, as its top rises only
    /// about 0.02 above the stone's.
    /// </summary>
    public static readonly Mesh Rock = Mesh(m => m
        .Ball(Stone, new(0, 0.3f, 0), new(1.4f, 1.1f, 1.15f), new(8, 0, 10), segments: 6, rings: 4, faceted: true)
        .Ball(Paint.Plain(Moss), new(-0.08f, 0.66f, 0.02f), new(0.9f, 0.42f, 0.76f), new(8, 0, 10), segments: 6, rings: 3, faceted: true)
        .Ball(Stone, new(0.75f, 0.12f, -0.35f), new(0.6f, 0.45f, 0.5f), new(0, 30, 0), segments: 5, rings: 3, faceted: true));

    /// <summary>
    /// The bark ends at 0.55 and the discs lie at 0.56 and 0.57, so that each shows clearly above
    /// the one below.
    /// </summary>
    public static readonly Mesh Stump = Mesh(m => m
        .Lathe(Bark, Vector3.Zero, [new(0.62f, 0), new(0.44f, 0.2f), new(0.42f, 0.55f)], segments: 8)
        .Disc(Wood, new(0, 0.56f, 0), new(0.72f), segments: 8)
        .Disc(0xCFA468, new(0, 0.57f, 0), new(0.34f), segments: 8));

    public static readonly Mesh Mushrooms = Mesh(m =>
    {
        Mushroom(m);
        // The second mushroom is the same shape at 0.6 of the size, moved aside and leaning.
        m.In(new(0.36f, 0, -0.2f), new(0, 0, -14), 0.6f, () => Mushroom(m));
    });

    static Mesh Broadleaf(uint leaves, uint top) => Mesh(m => m
        .Cylinder(Bark, new(0, 0.6f, 0), new(0.5f, 1.2f, 0.5f), segments: 5, taper: 0.7f)
        .Ball(leaves, new(0, 1.9f, 0), new(2.3f, 1.9f, 2.3f), segments: 7, rings: 4, faceted: true)
        .Ball(top, new(-0.4f, 2.6f, -0.3f), new(1.3f, 1.1f, 1.3f), segments: 6, faceted: true));

    // Tan, not red: red is the colour of danger.
    static void Mushroom(MeshBuilder m) => m
        .Cylinder(0xFFF3DC, new(0, 0.16f, 0), new(0.18f, 0.32f, 0.18f), segments: 5)
        .Lathe(0xD9A05E, new(0, 0.3f, 0), [new(0.3f, 0), new(0.22f, 0.16f), new(0, 0.23f)], segments: 7);
}
