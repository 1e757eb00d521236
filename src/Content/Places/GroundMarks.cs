/*
 * Draws small flat figures round the origin of a mesh builder, in the colours of the palette it is
 * given. Each method stands alone, except that the short Crack passes the land's mark colour and a
 * width to the general one. Nearly everything lies at height 0, which works because touching parts
 * share a colour; details in another colour are lifted by Above.
 */
namespace Content;

/// <summary>Flat things strewn over a field. They tell the land and the robot's speed, and never look like something to mind.</summary>
public static class GroundMarks
{
    static readonly Vector3 Above = new(0, 0.005f, 0);

    public static void Tuft(MeshBuilder m, Palette p)
    {
        // The square of i sets both outer blades back by the same 0.03, while i itself fans them
        // out to either side.
        for (int i = -1; i <= 1; i++) m.Disc(p.Mark, new(i * 0.12f, 0, -0.03f * i * i), new(0.1f, 0.36f), new(0, i * 28, 0), segments: 3);
    }

    public static void Flowers(MeshBuilder m, Palette p)
    {
        // Three equal blossoms 120 degrees apart, each 0.17 from the middle.
        for (int i = 0; i < 3; i++) m.Disc(p.Accent, Vector3.FromYaw(i * 120) * 0.17f, new(0.13f), segments: 5);
    }

    public static void Pebbles(MeshBuilder m, Palette p) => m
        .Disc(p.Mark, Vector3.Zero, new(0.34f, 0.26f), segments: 6)
        .Disc(p.Mark, new(0.32f, 0, -0.14f), new(0.18f, 0.14f), segments: 5)
        .Disc(p.Mark, new(0.16f, 0, 0.28f), new(0.12f), segments: 4);

    public static void Ripples(MeshBuilder m, Palette p)
    {
        // The middle ripple is the longest, 1.2 against 0.8 for its neighbours, and the shift in
        // both x and z sets them in a slanting row.
        for (int i = -1; i <= 1; i++) m.Disc(p.Mark, new(i * 0.18f, 0, i * 0.24f), new(1.2f - 0.4f * i * i, 0.08f), segments: 4);
    }

    public static void Crack(MeshBuilder m, Palette p) => Crack(m, p.Mark, width: 0.07f);

    /// <summary>
    /// Three strokes zigzag along x and a fourth branches off; the last two take 0.7 of the width,
    /// so a wider crack keeps its proportions.
    /// </summary>
    public static void Crack(MeshBuilder m, Paint paint, float width) => m
        .Quad(paint, new(-0.4f, 0, 0), new(0.5f, width), new(0, -25, 0))
        .Quad(paint, new(0.02f, 0, -0.02f), new(0.5f, width), new(0, 32, 0))
        .Quad(paint, new(0.44f, 0, -0.06f), new(0.5f, width * 0.7f), new(0, -22, 0))
        .Quad(paint, new(-0.1f, 0, 0.28f), new(0.4f, width * 0.7f), new(0, -65, 0));

    /// <summary>
    /// Narrow gaps stay between the three slabs even with their slight turns, so the ground shows
    /// through as joints.
    /// </summary>
    public static void Slabs(MeshBuilder m, Palette p) => m
        .Quad(p.Mark, new(-0.28f, 0, 0.1f), new(0.55f, 0.42f))
        .Quad(p.Mark, new(0.3f, 0, 0.2f), new(0.42f, 0.38f), new(0, 8, 0))
        .Quad(p.Mark, new(0.05f, 0, -0.32f), new(0.5f, 0.3f), new(0, -6, 0));

    public static void Bone(MeshBuilder m, Palette p)
    {
        // Two fifths of the way from the ground to white, so the bone shows without glaring.
        var faded = Colour.Lerp(Colour.Hex(p.Ground), Colour.White, 0.4f);
        m.Quad(faded, Vector3.Zero, new(0.45f, 0.08f));
        foreach (float x in new[] { -0.24f, 0.24f }) m.Disc(faded, new(x, 0, 0), new(0.12f, 0.2f), segments: 6);
    }

    public static void Puddle(MeshBuilder m, Palette p) => m
        .Disc(p.Mark, Vector3.Zero, new(1.3f, 0.85f), segments: 9)
        .Disc(p.Mark, new(0.45f, 0, -0.25f), new(0.8f, 0.6f), segments: 7)
        .Disc(p.Ground, Above + new Vector3(-0.15f, 0, 0.08f), new(0.6f, 0.08f), new(0, -30, 0), segments: 4);

    public static void Manhole(MeshBuilder m, Palette p)
    {
        m.Disc(p.Mark, Vector3.Zero, new(0.9f), segments: 12);
        for (int i = -1; i <= 1; i++) m.Quad(p.Chequer, Above + new Vector3(0, 0, i * 0.2f), new(0.6f - 0.18f * i * i, 0.07f));
    }
}
