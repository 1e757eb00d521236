/*
 * Draws the faint ornaments on the floors of the boss arenas. The public methods fit BossArena's
 * Ornament, and ArenaGloom calls the chosen one with Chalk on dark land or Scorch on light. Points
 * are flat, x and z, about the arena's middle. Round repeats a piece round that middle, and Side
 * and Stroke supply ring segments and straight bars. The ink is translucent, so the numbers are
 * chosen to keep neighbouring pieces apart: check them again after changing a width or a count.
 */
namespace Content;

/// <summary>
/// What is drawn on the floor of the arenas: thin, faint and still, so that every mark of a fight stands out on it. No two parts overlap:
/// where they did, they would be darker.
/// </summary>
static class ArenaOrnaments
{
    const float Line = 0.16f;

    /// <summary>For light ground and for dark.</summary>
    public static readonly Colour Scorch = Colour.Hex(0x0E1844, 0.13f), Chalk = Colour.Hex(0xE4ECFF, 0.13f);

    /// <summary>A spider's, whose threads sag.</summary>
    public static void Web(MeshBuilder m, Colour ink)
    {
        const int Spokes = 8, Joints = 8;
        const float Angle = 360f / Spokes, Width = 0.22f, Sag = 0.13f;
        m.Round(Spokes, () =>
        {
            // Starts at 0.5 because eight spokes of this width would run into each other within
            // about 0.27 of the middle.
            Stroke(m, ink, from: 0.5f, to: 8, Width);
            foreach (float radius in new[] { 2.2f, 4.1f, 6.4f })
            {
                // Three quarters of a width, as an angle: about 4.3 degrees at radius 2.2. Half a
                // width is the spoke itself, so a gap of 0.055 remains at any radius.
                float margin = float.RadiansToDegrees(0.75f * Width / radius);
                // The sine is 0 at both spokes and 1 midway, where the thread hangs 13 per cent
                // nearer the middle: 4.1 becomes about 3.57.
                Floor.Stroke(m, ink, [.. Enumerable.Range(0, Joints + 1).Select(joint => (float)joint / Joints).Select(way =>
                    Vector3.FromYaw(float.Lerp(margin, Angle - margin, way)).XZ * radius * (1 - Sag * MathF.Sin(MathF.PI * way)))],
                    _ => Width);
            }
        });
    }

    /// <summary>A ring of standing stones.</summary>
    public static void Stones(MeshBuilder m, Colour ink)
    {
        m.Round(24, () => Side(m, ink, 24, 7)).Round(10, () => m.Disc(ink, new(0, 0, 5.4f), new(1.5f, 1.1f), segments: 6));
        m.Round(4, () => m.Disc(ink, new(0, 0, 2), new(1.2f, 1), segments: 5));
    }

    /// <summary>A snake that winds from end to end.</summary>
    public static void Serpent(MeshBuilder m, Colour ink)
    {
        const int Joints = 60;
        const float Neck = -9.5f, Tail = 12.5f;
        // Three half waves, 22 units long, that start and end on the x axis. The cast keeps the
        // division from being one of integers.
        var spine = Enumerable.Range(0, Joints + 1).Select(joint => (float)joint / Joints)
            .Select(way => new Vector2(float.Lerp(Neck, Tail, way), 2.8f * MathF.Sin(3 * MathF.PI * way))).ToArray();
        // Full width until 1 / 2.2 of the length is left, about joint 33, then evenly thinner to
        // nothing at the tail; joint 48 has 0.66.
        Floor.Stroke(m, ink, spine, joint => 1.5f * MathF.Min(1, 2.2f * (1 - (float)joint / Joints)));

        // The spine leaves the neck at a yaw of about 40 degrees, so -140 points the head straight
        // away from it. The first sheet begins as wide as the neck, 1.5. The row at z 1.2 leaves
        // bare floor between x 0.55 and 1 on both sides, which makes the eyes. Change the spine's
        // wave and this angle must follow.
        m.In(new(Neck, 0, 0), new(0, -140, 0), () => m
            .Sheet(ink, [new(-0.75f, 0), new(-1.3f, 0.9f), new(1.3f, 0.9f), new(0.75f, 0)])
            .Quad(ink, new(0, 0, 1.2f), new(1.1f, 0.6f))
            .Mirrored(() => m.Quad(ink, new(1.15f, 0, 1.2f), new(0.3f, 0.6f)))
            .Sheet(ink, [new(-1.3f, 1.5f), new(-0.7f, 2.7f), new(0.7f, 2.7f), new(1.3f, 1.5f)])
            .Quad(ink, new(0, 0, 3.1f), new(0.16f, 0.8f))
            .Mirrored(() => m.In(new(0.08f, 0, 3.5f), new(0, 30, 0), () => Stroke(m, ink, from: 0, to: 0.7f))));
    }

    /// <summary>A cogwheel.</summary>
    public static void Cog(MeshBuilder m, Colour ink) => m
        .Round(16, () => Side(m, ink, 16, 5).Quad(ink, new(0, 0, 2), new(0.6f, 0.16f)))
        .Round(8, () => m.Quad(ink, new(0, 0, 5.7f), new(1.7f, 1)));

    /// <summary>A clock whose hands are about to meet.</summary>
    public static void Clock(MeshBuilder m, Colour ink)
    {
        m.Round(36, () => Side(m, ink, 36, 7.4f)).Round(12, () => Stroke(m, ink, from: 6, to: 6.9f, width: 0.4f));
        // Both hands start at 1, not at the middle: they are only 26 degrees apart and would
        // overlap farther in.
        m.In(Vector3.Zero, new(0, -32, 0), () => Stroke(m, ink, from: 1, to: 3.4f, width: 0.5f));
        m.In(Vector3.Zero, new(0, -6, 0), () => Stroke(m, ink, from: 1, to: 5.2f, width: 0.3f));
    }

    /// <summary>The moon, nearly new.</summary>
    public static void Moon(MeshBuilder m, Colour ink)
    {
        const int Joints = 40;
        const float Radius = 6.6f, Thickness = 2.6f;
        float[] ways = [.. Enumerable.Range(0, Joints + 1).Select(joint => (float)joint / Joints)];
        // Zero at the tips and 2.6 in the middle, which gives the crescent.
        float WidthAt(int joint) => Thickness * MathF.Sin(MathF.PI * ways[joint]);
        // The line is drawn in by half its width, so the outer edge keeps to radius 6.6 while the
        // inner one comes in to 4. It sweeps 280 degrees from a yaw of 130, leaving 80 open about
        // positive x.
        Floor.Stroke(
            m, ink, [.. ways.Select((way, joint) => Vector3.FromYaw(130 + 280 * way).XZ * (Radius - WidthAt(joint) / 2))], WidthAt);
    }

    /// <summary>A flake of snow.</summary>
    public static void Flake(MeshBuilder m, Colour ink)
    {
        const float Half = 0.17f;
        var branch = Vector3.FromYaw(55).XZ;
        m.Round(6, () =>
        {
            Stroke(m, ink, from: 0.5f, to: 7.6f, 2 * Half);
            // A branch starts at the edge of its spoke, x = Half, and not at its middle, so the
            // two do not overlap. The longer one ends about 25 degrees off its spoke, short of the
            // 30 where the neighbour's mirrored branch would meet it.
            foreach (var (foot, length) in new[] { (2.9f, 2), (4.9f, 1.7f) })
                m.Mirrored(() => m.Sheet(ink, new[]
                {
                    new(Half, foot - Half), new(Half, foot + Half),
                    branch * length + new Vector2(Half, foot + Half), branch * length + new Vector2(Half, foot - Half),
                }));
        });
    }

    /// <summary>A ring of rays.</summary>
    public static void Sun(MeshBuilder m, Colour ink) => m.Round(24, () => Side(m, ink, 24, 5.5f)
        .Disc(ink, new(0, 0, 6.1f), new(0.7f, 1.3f), segments: 3));

    /// <summary>The lid of a drain.</summary>
    public static void Drain(MeshBuilder m, Colour ink)
    {
        m.Round(28, () => Side(m, ink, 28, 6.4f)).Round(28, () => Side(m, ink, 28, 5.6f));
        // The bars are 8.6, 7.5 and 4.2 long from the middle outwards, so their corners all lie
        // about 4.3 from the centre, well inside the inner ring.
        for (int bar = -2; bar <= 2; bar++) m.Quad(ink, new(1.7f * bar, 0, 0), new(0.6f, 8.6f - 1.1f * bar * bar));
    }

    /// <summary>One side of a ring of that many.</summary>
    static MeshBuilder Side(MeshBuilder m, Colour ink, int sides, float radius)
    {
        // The radius goes to the middle of a side, not to a corner. The slope gives half a side's
        // length per unit of distance, so the ends are mitred and neighbours share an edge: with
        // 24 sides at radius 7 the half lengths are about 0.91 inside and 0.93 outside. Round must
        // be given the same count, or the ring gapes or overlaps.
        float slope = MathF.Tan(MathF.PI / sides), inner = radius - Line / 2, outer = radius + Line / 2;
        return m.Sheet(ink, [new(-slope * inner, inner), new(-slope * outer, outer), new(slope * outer, outer), new(slope * inner, inner)]);
    }

    /// <summary>
    /// Lies along z with its middle at x 0, so within Round it becomes a ray; from must be less
    /// than to.
    /// </summary>
    static void Stroke(MeshBuilder m, Colour ink, float from, float to, float width = Line) =>
        m.Quad(ink, new(0, 0, (from + to) / 2), new(width, to - from));
}
