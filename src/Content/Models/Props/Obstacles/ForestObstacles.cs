/*
 * Builds the meshes of forest obstacles and breakables out of simple shapes, each written as a
 * lambda that receives a MeshBuilder. Shapes used more than once are drawn through helpers: Tree
 * makes a whole kind from two colours, while Toadstool and FirShape draw into a frame that the
 * caller has placed, turned and scaled. Pond and AbbeyWall start from shapes shared with other
 * lands.
 */
using static Content.ForestProps;
using static Content.ObstacleKind;
using static Content.PropShapes;

namespace Content;

/// <summary>What stands in the way in a forest, and what breaks there.</summary>
public static class ForestObstacles
{
    const uint PaleStone = 0xB9BED0, Hedge = 0x45A85E, Canvas = 0xF2E6C4;

    public static readonly ObstacleKind Menhir = Round(0.85f, m => m
        .Cylinder(PaleStone, new(0, 1, 0), new(1.7f, 2.1f, 1.4f), new(0, 10, 4), segments: 5, taper: 0.62f, faceted: true)
        .Cylinder(Paint.Plain(Moss), new(0, 0.1f, 0), new(2, 0.24f, 1.8f), segments: 7, taper: 0.85f, faceted: true));

    /// <summary>
    /// The moss cap has the same turn as the big boulder under it and tops out only slightly
    /// higher, about 1.73 against 1.65. Move or turn the two together.
    /// </summary>
    public static readonly ObstacleKind Boulders = Round(1.8f, m => m
        .Ball(Stone, new(-0.3f, 0.5f, 0.3f), new(3, 2.3f, 2.8f), new(8, 0, 10), segments: 7, rings: 4, faceted: true)
        .Ball(Paint.Plain(Moss), new(-0.45f, 1.3f, 0.4f), new(2, 0.85f, 1.8f), new(8, 0, 10), segments: 7, rings: 3, faceted: true)
        .Ball(PaleStone, new(1, 0.3f, -0.5f), new(1.7f, 1.3f, 1.6f), new(0, 30, 0), segments: 6, rings: 3, faceted: true)
        .Ball(Stone, new(-0.4f, 0.15f, -1.25f), new(1.1f, 0.7f, 0.9f), segments: 5, rings: 3, faceted: true));

    public static readonly ObstacleKind Firs = Round(2.1f, m => m
        .In(new(0, 0, 0.8f), default, 1.05f, () => FirShape(m))
        .In(new(-1.05f, 0, -0.5f), new(0, 20, 0), 0.8f, () => FirShape(m))
        .In(new(1.1f, 0, -0.4f), new(0, 40, 0), 0.7f, () => FirShape(m))
        .Ball(Hedge, new(0.1f, 0.25f, -1.4f), new(1.4f, 0.9f, 1.2f), segments: 6, faceted: true));

    public static readonly ObstacleKind OldOak = Tree(0x5CB04E, top: 0x86CC5A), OldPlum = Tree(0x74506E, top: 0x8E6884);

    /// <summary>
    /// The turn of 90 degrees lays the trunk along x. The wood core is narrower than the bark but
    /// 0.06 longer, so it shows 0.03 out at both ends as a cut face.
    /// </summary>
    public static readonly ObstacleKind FallenTree = Long(5.6f, 1.4f, m => m
        .In(new(0, 0.6f, 0), new(0, 0, 90), () => m
            .Cylinder(Bark, default, new(1.4f, 5.5f, 1.4f), segments: 7, faceted: true)
            .Cylinder(Paint.Plain(Wood), default, new(1.05f, 5.56f, 1.05f), segments: 7))
        .Cylinder(Bark, new(1, 1.4f, 0.2f), new(0.5f, 0.8f, 0.5f), new(20, 0, -25), segments: 5, taper: 0.7f)
        .Ball(Paint.Plain(Moss), new(-1.1f, 1.1f, 0), new(2, 0.55f, 1.05f), segments: 6, faceted: true));

    public static readonly ObstacleKind Pond = Round(3.8f, m =>
    {
        m.Pool(3.8f, shallow: 0x6CC4D8, deep: 0x52A8D0, Stone, PaleStone);
        for (int i = 0; i < 5; i++)
        {
            // Steps of 137 degrees keep neighbours apart: the yaws come to 0, 137, 274, 51 and
            // 188, while the distance grows from 1 to 2.4. That stays within the water, whose
            // radius is 3.55.
            var at = Afloat + Vector3.FromYaw(i * 137) * (1 + 0.35f * i);
            m.Disc(Moss, at, new(0.9f - 0.08f * i), segments: 7);
            // Pads 0, 2 and 4 carry a flower, raised by 0.003 so that it does not share a plane
            // with its pad.
            if (i % 2 == 0) m.Disc(0xFFE8F0, at + Vector3.Up * 0.003f, new(0.34f), segments: 5);
        }
    });

    /// <summary>
    /// The doorway is centred on the front face at z = -1.45, so half its depth, 0.02, stands out
    /// of the canvas.
    /// </summary>
    public static readonly ObstacleKind Tent = Long(3.2f, 3, m => m
        .Extrude(Canvas, default, [new(-1.6f, 0), new(1.6f, 0), new(0, 1.9f)], depth: 2.9f)
        .Extrude(Paint.Plain(Bark), new(0, 0, -1.45f), [new(-0.6f, 0), new(0.6f, 0), new(0, 1.3f)], depth: 0.04f)
        .Block(Bark, new(0, 1.9f, 0), new(0.18f, 0.18f, 3.4f)));

    public static readonly ObstacleKind Woodpile = Long(2.8f, 2.2f, m =>
    {
        // Three logs below and two above, shifted by half a log to lie in the gaps. The cast gives
        // the list a type, which foreach cannot infer.
        foreach (var end in (Vector2[])[new(-0.9f, 0.42f), new(0, 0.42f), new(0.9f, 0.42f), new(-0.45f, 1.15f), new(0.45f, 1.15f)])
        {
            // The log ends at z = -1.05, and its disc lies 0.01 beyond, turned to face -z. The
            // other end has no disc.
            m.Cylinder(Bark, new(end, 0), new(0.92f, 2.1f, 0.92f), Rig.Forwards, segments: 6, faceted: true)
                .Disc(Wood, new(end, -1.06f), new(0.66f), new(-90, 0, 0), segments: 6);
        }
    });

    /// <summary>
    /// Five heights at 1.5 each fill the length of 7.5; change the two together.
    /// </summary>
    public static readonly ObstacleKind AbbeyWall =
        Long(7.5f, 1.2f, m => m.RuinedWall(PaleStone, Stone, Moss, 0.7f, 1.5f, 1.8f, 1.1f, 0.6f));

    public static readonly ObstacleKind Pillar = Round(0.9f, m => m
        .Block(Stone, new(0, 0.2f, 0), new(1.6f, 0.4f, 1.6f), taper: 0.9f)
        .Cylinder(0xD2D4E0, new(0, 1.2f, 0), new(1.05f, 1.7f, 1.05f), segments: 8, faceted: true)
        .Block(0xD2D4E0, new(0, 2.2f, 0), new(1.1f, 0.35f, 1.1f), new(0, 8, 0), taper: 1.3f)
        .Disc(Moss, new(0.2f, 2.39f, 0.15f), new(0.9f, 0.8f), segments: 6));

    public static readonly ObstacleKind Toadstools = Round(1.7f, m => m
        .In(new(-0.2f, 0, 0.4f), new(0, 0, 6), 1, () => Toadstool(m))
        .In(new(1, 0, -0.6f), new(-8, 0, -14), 0.6f, () => Toadstool(m))
        .In(new(-0.8f, 0, -1), new(-14, 0, 10), 0.45f, () => Toadstool(m)));

    public static readonly BreakableKind Barrel = new(0xB07C4C, m => m.Barrel(0xB07C4C, lid: Wood));
    public static readonly BreakableKind Crate = new(0xD9AE70, m => m.Crate(0xD9AE70, band: Bark));
    public static readonly BreakableKind Urn = new(0xC9C2B0, m => m.Urn(0xC9C2B0, inside: Bark));

    /// <summary>
    /// Five roots, 72 degrees apart, reach 1.5 from the middle, which is also the size given to
    /// Round.
    /// </summary>
    static ObstacleKind Tree(uint leaves, uint top) => Round(1.5f, m => m
        .Lathe(Bark, default, [new(0.85f, 0), new(0.52f, 0.5f), new(0.45f, 2.2f)], segments: 7, faceted: true)
        .Round(5, () => m.Rod(Bark, new(0, 0.42f, 0.3f), new(0, 0.02f, 1.5f), 0.6f, taper: 0.35f, segments: 4))
        .Ball(leaves, new(0, 2.9f, 0.2f), new(4.2f, 2, 3.6f), segments: 8, rings: 4, faceted: true)
        .Ball(leaves, new(1.5f, 2.4f, -0.3f), new(2, 1.4f, 1.9f), segments: 6, faceted: true)
        .Ball(top, new(-0.7f, 3.5f, -0.2f), new(2.4f, 1.3f, 2.2f), segments: 7, faceted: true));

    /// <summary>
    /// The cap starts at 1.4, below the stem's top at 1.5, so no gap shows. Its upper slope falls
    /// 0.3 over 1.15, about 15 degrees, which is the tilt of the spots; they float some 0.03 above
    /// it.
    /// </summary>
    static void Toadstool(MeshBuilder m) => m
        .Cylinder(Canvas, new(0, 0.75f, 0), new(1, 1.5f, 1), segments: 6, taper: 0.7f)
        .Lathe(0x7F9CE0, new(0, 1.4f, 0), [new(1.5f, 0), new(1.15f, 0.55f), new(0, 0.85f)], segments: 9)
        .Round(4, () => m.Disc(0xE4ECFF, new(0, 2.1f, 0.7f), new(0.42f), new(15, 0, 0), segments: 6));
}
