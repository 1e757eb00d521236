/*
 * Draws volcanic scenery. Columns, Rubble and Chain have fixed colours and are built once;
 * Fissure, Vent and Idol take the colour of their glow and build a new mesh on each call. Fissure
 * leaves its drawing to GroundMarks.Crack and only places, turns and enlarges it.
 */
using static Content.Rig;

namespace Content;

/// <summary>Basalt, iron and the lava between them.</summary>
public static class InfernoProps
{
    public const uint Basalt = 0x4E4458, PaleBasalt = 0x6A5C70, Iron = 0x8C8498;

    /// <summary>
    /// Each column's y is half its height, 1.3 for 2.6, which stands it on the ground.
    /// </summary>
    public static readonly Mesh Columns = Mesh(m => m
        .Cylinder(Basalt, new(0, 1.3f, 0.3f), new(1.3f, 2.6f, 1.3f), segments: 6, faceted: true)
        .Cylinder(PaleBasalt, new(0.8f, 0.8f, -0.4f), new(1.1f, 1.6f, 1.1f), segments: 6, faceted: true)
        .Cylinder(Basalt, new(-0.5f, 0.45f, -0.65f), new(1.1f, 0.9f, 1.1f), segments: 6, faceted: true));

    public static readonly Mesh Rubble = Mesh(m => m
        .Cylinder(PaleBasalt, new(0, 0.35f, 0), new(1, 0.8f, 1), new(8, 0, 10), segments: 6, faceted: true)
        .Cylinder(Basalt, new(0.65f, 0.18f, -0.3f), new(0.7f, 0.4f, 0.7f), segments: 6, faceted: true));

    public static readonly Mesh Chain = Mesh(m =>
    {
        m.Cone(Basalt, new(0, 0.7f, 0.7f), new(0.7f, 1.4f, 0.7f), segments: 4, faceted: true);
        for (int i = 0; i < 3; i++)
        {
            // The links step down and away from the stake: y falls from 0.5 to 0.32 and 0.14 while
            // z goes from 0.3 to -0.12 and -0.54.
            var link = new Vector3(0, 0.5f - 0.18f * i, 0.3f - 0.42f * i);
            // The tilt of -22 follows that slope, 0.18 down for 0.42 along. The roll comes out as
            // 0, 70 and 0 degrees, so neighbouring links lie crossed like those of a real chain.
            m.Torus(Iron, link, new(0.42f, 0.12f, 0.62f), new(-22, 0, i % 2 * 70), segments: 6, sides: 3);
        }
    });

    /// <summary>
    /// The scale of 1.5 also widens the crack, from 0.14 to 0.21. The lift of 0.02 keeps it clear
    /// of the ground.
    /// </summary>
    public static Mesh Fissure(uint lava) =>
        Mesh(m => m.In(new(0, 0.02f, 0), new(0, 90, 0), 1.5f, () => GroundMarks.Crack(m, Paint.Glowing(lava), width: 0.14f)));

    /// <summary>
    /// The taper leaves a top about 1.25 wide, so the lava disc of 0.95 has a rim of rock around
    /// it. It lies 0.02 above the top, or the cylinder would cover it.
    /// </summary>
    public static Mesh Vent(uint lava) => Mesh(m => m
        .Cylinder(Basalt, new(0, 0.55f, 0), new(2.4f, 1.1f, 2.4f), segments: 7, taper: 0.52f, faceted: true)
        .Disc(Paint.Glowing(lava, 0.5f), new(0, 1.12f, 0), new(0.95f), segments: 7));

    /// <summary>A furnace in the shape of a horned head, ten units wide, that looks up and forwards.</summary>
    public static Mesh Idol(uint heat) => Mesh(m => m
        .Lathe(Basalt, default, [new(5.4f, 0), new(5.2f, 2), new(2.6f, 6.2f), new(3, 7)], segments: 10, faceted: true)
        .Torus(Iron, new(0, 2, 0), new(10.6f, 0.8f, 10.6f), segments: 10, sides: 4)
        .Torus(Iron, new(0, 7, 0), new(6.2f, 0.7f, 6.2f), segments: 10, sides: 4)
        .Disc(Paint.Glowing(heat, 0.3f), new(0, 7.05f, 0), new(5), segments: 10)
        .Mirrored(() => m.Cone(PaleBasalt, new(4.8f, 6.2f, 0), new(1.9f, 5, 1.9f), new(0, 0, -48), segments: 5, faceted: true))
        .In(new(0, 4.1f, 3.8f), new(-32, 0, 0), () => m
            .Block(Paint.Glowing(heat, 0.3f), new(0, -0.95f, 0), new(3.4f, 1.1f, 0.6f), taper: 0.8f)
            .Block(Iron, new(0, -0.95f, 0.1f), new(0.3f, 1.3f, 0.7f))
            .Mirrored(() => m
                .Block(Iron, new(0.95f, -0.95f, 0.1f), new(0.3f, 1.3f, 0.7f))
                .Block(Paint.Glowing(heat, 0.3f), new(1.05f, 0.75f, 0), new(1.3f, 0.6f, 0.6f), new(0, 0, 22)))));
}
