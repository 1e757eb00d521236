/*
 * Pairs each snow obstacle's footprint with the function that draws it: Round takes a radius, Long
 * a length and a depth. Breakable things give a colour and a drawing instead. Larger pieces reuse
 * Cluster and FirShape from ArcticProps in frames of their own. Footprint and drawing are separate
 * numbers, so resizing one means checking the other.
 */
using static Content.ArcticProps;
using static Content.ObstacleKind;

namespace Content;

/// <summary>What stands in the way in the snow, and what breaks there.</summary>
public static class ArcticObstacles
{
    const uint Amber = 0xE0A040, Pane = 0x2C4468, PaleIce = 0xBCE6FC;

    /// <summary>
    /// The ball's middle is at ground level, so only its upper half shows, as a mound 0.45 high.
    /// The second cluster is about half as large and turned by 150 degrees, which hides that it is
    /// the same shape.
    /// </summary>
    public static readonly ObstacleKind IceSpires = Round(1.8f, m => m
        .Ball(Snow, default, new(3.8f, 0.9f, 3.7f), segments: 8, faceted: true)
        .In(new(0, 0, 0.3f), default, 1.1f, () => Cluster(m))
        .In(new(0.3f, 0, -1), new(0, 150, 0), 0.5f, () => Cluster(m)));

    /// <summary>
    /// The pool's radius repeats the 2.8 of the footprint; change both together.
    /// </summary>
    public static readonly ObstacleKind IceHole = Round(2.8f, m => m
        .Pool(2.8f, shallow: 0x3C84C0, deep: 0x2A62A0, Snow, PaleIce)
        .Cylinder(Snow, new(0.6f, 0.08f, 0.4f), new(1.1f, 0.16f, 0.9f), segments: 5, faceted: true)
        .Cylinder(PaleIce, new(-0.8f, 0.06f, -0.5f), new(0.7f, 0.12f, 0.6f), segments: 4, faceted: true));

    public static readonly ObstacleKind IceRidge = Long(6, 1.2f, m => m.RuinedWall(Ice, DeepIce, Snow, 0.8f, 1.6f, 1.2f, 0.6f));

    /// <summary>
    /// FirShape has no trunk and starts 0.2 above its origin, which the scale of 1.1 makes 0.22.
    /// The mound, 0.35 high in the middle, covers that gap.
    /// </summary>
    public static readonly ObstacleKind SnowyFirs = Round(1.9f, m => m
        .Ball(Snow, default, new(3.9f, 0.7f, 3.8f), segments: 8, faceted: true)
        .In(new(-0.4f, 0, 0.5f), default, 1.1f, () => FirShape(m))
        .In(new(0.8f, 0, -0.6f), new(0, 20, 0), 0.75f, () => FirShape(m)));

    /// <summary>
    /// Door and windows are centred on the wall's face at z = -1.5 and are 0.06 thick, so 0.03 of
    /// them stands out.
    /// </summary>
    public static readonly ObstacleKind Hut = Long(5, 3, m => m
        .Box(Amber, new(0, 0.85f, 0), new(5, 1.7f, 3), bevel: 0.25f)
        .Box(Snow, new(-0.2f, 1.78f, 0.1f), new(4.3f, 0.36f, 2.6f), bevel: 0.16f)
        .Cylinder(Hull, new(1.4f, 2.2f, 0.5f), new(0.45f, 0.8f, 0.45f), segments: 6)
        .Block(Paint.Plain(Hull), new(0, 0.65f, -1.5f), new(0.9f, 1.2f, 0.06f))
        .Mirrored(() => m.Block(Paint.Plain(Pane), new(1.5f, 1, -1.5f), new(1, 0.55f, 0.06f))));

    /// <summary>
    /// A taper above 1 widens the top: 2.7 turns a cylinder 1 wide into a dish 2.7 wide. The disc
    /// at 0.26 lies just over its rim at 0.25.
    /// </summary>
    public static readonly ObstacleKind Radar = Round(1.3f, m => m
        .Cylinder(Hull, new(0, 0.6f, 0), new(2.6f, 1.2f, 2.6f), segments: 6, taper: 0.45f, faceted: true)
        .In(new(0, 1.7f, 0), new(-35, 0, 18), () => m
            .Cylinder(Snow, default, new(1, 0.5f, 1), segments: 10, taper: 2.7f)
            .Disc(0xC4D4E6, new(0, 0.26f, 0), new(2.1f), segments: 10)
            .Cone(Amber, new(0, 0.75f, 0), new(0.3f, 1, 0.3f), segments: 4)));

    /// <summary>
    /// Hull, canopy, wings and rings share one tilted frame, so the craft leans as a whole while
    /// the mound stays level.
    /// </summary>
    public static readonly ObstacleKind Wreck = Round(2.5f, m => m
        .Ball(Snow, default, new(5.2f, 1, 5), segments: 9, faceted: true)
        .In(new(0, 0.9f, 0), new(-12, 30, 16), () => m
            .Box(Hull, default, new(1.9f, 1.1f, 3), bevel: 0.35f)
            .Ball(Pane, new(0, 0.35f, -0.9f), new(1.1f, 0.8f, 1.2f), segments: 6)
            .Block(Amber, default, new(3.4f, 0.25f, 0.5f))
            .Mirrored(() => m.Torus(Hull, new(1.8f, 0.15f, 0), new(1.6f, 0.26f, 1.6f), segments: 9, sides: 3))));

    /// <summary>
    /// The colour is given twice, to the kind and to its drawing; keep the two equal.
    /// </summary>
    public static readonly BreakableKind Crate = new(0x7C9CB8, m => m.Crate(0x7C9CB8, band: Snow));

    /// <summary>
    /// The minus before Forwards points the nose to -z, the side on which the hut has its door. It
    /// starts inside the head, whose radius is 0.29, and ends at about z = -0.58.
    /// </summary>
    public static readonly BreakableKind Snowman = new(Snow, m => m
        .Ball(Snow, new(0, 0.35f, 0), new(0.9f, 0.8f, 0.9f), segments: 6)
        .Ball(Snow, new(0, 0.92f, 0), new(0.58f), segments: 6)
        .Cone(Amber, new(0, 0.95f, -0.4f), new(0.14f, 0.35f, 0.14f), -Rig.Forwards, segments: 3)
        .Cylinder(Hull, new(0, 1.28f, 0.04f), new(0.36f, 0.26f, 0.36f), segments: 5, taper: 0.8f));
}
