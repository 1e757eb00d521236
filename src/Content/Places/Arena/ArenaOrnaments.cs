namespace Content;

/// <summary>What is drawn on the floor of the arenas: thin, faint and still, so that every mark of a fight stands out on it.</summary>
static class ArenaOrnaments
{
    const float Line = 0.16f;

    /// <summary>For light ground and for dark.</summary>
    public static readonly Colour Scorch = Colour.Hex(0x0E1844, 0.13f), Chalk = Colour.Hex(0xE4ECFF, 0.13f);

    /// <summary>A spider's.</summary>
    public static void Web(MeshBuilder m, Colour ink)
    {
        const int Threads = 8;
        m.Round(Threads, () =>
        {
            Stroke(m, ink, from: 1.4f, to: 8);
            foreach (float radius in new[] { 2.4f, 4.4f, 6.8f }) Side(m, ink, Threads, radius);
        });
    }

    /// <summary>A ring of standing stones.</summary>
    public static void Stones(MeshBuilder m, Colour ink)
    {
        m.Round(24, () => Side(m, ink, 24, 7)).Round(10, () => m.Disc(ink, new(0, 0, 5.4f), new(1.5f, 1.1f), segments: 6));
        m.Round(4, () => m.Disc(ink, new(0, 0, 2), new(1.2f, 1), segments: 5));
    }

    /// <summary>A snake that winds from end to end. Its parts don't overlap: where they did, they would be darker.</summary>
    public static void Serpent(MeshBuilder m, Colour ink)
    {
        const int Joints = 60;
        const float Neck = -9.5f, Tail = 12.5f;
        var spine = Enumerable.Range(0, Joints + 1).Select(joint => (float)joint / Joints)
            .Select(way => new Vector2(float.Lerp(Neck, Tail, way), 2.8f * MathF.Sin(3 * MathF.PI * way))).ToArray();
        Floor.Stroke(m, ink, spine, joint => 1.5f * MathF.Min(1, 2.2f * (1 - (float)joint / Joints)));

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
        m.In(Vector3.Zero, new(0, -32, 0), () => Stroke(m, ink, from: 0.6f, to: 3.4f, width: 0.5f));
        m.In(Vector3.Zero, new(0, -6, 0), () => Stroke(m, ink, from: 0.6f, to: 5.2f, width: 0.3f));
    }

    /// <summary>The moon, nearly new.</summary>
    public static void Moon(MeshBuilder m, Colour ink)
    {
        const int Slices = 28;
        for (int slice = 0; slice < Slices; slice++)
        {
            float way = (slice + 0.5f) / Slices, thickness = 2.6f * MathF.Sin(MathF.PI * way);
            m.In(Vector3.Zero, new(0, 130 + 280 * way, 0), () => m.Quad(ink, new(0, 0, 6.6f - thickness / 2), new(1.02f, thickness)));
        }
    }

    /// <summary>A flake of snow.</summary>
    public static void Flake(MeshBuilder m, Colour ink) => m.Round(6, () =>
    {
        Stroke(m, ink, from: 0.5f, to: 7.6f, width: 0.3f);
        foreach (float branch in new[] { 2.6f, 4.6f })
            m.Mirrored(() => m.In(new(0.15f, 0, branch), new(0, 55, 0), () => Stroke(m, ink, from: 0, to: 0.6f * (7.4f - branch), width: 0.3f)));
    });

    /// <summary>A ring of rays.</summary>
    public static void Sun(MeshBuilder m, Colour ink) => m.Round(24, () => Side(m, ink, 24, 5.5f)
        .Disc(ink, new(0, 0, 6.1f), new(0.7f, 1.3f), segments: 3));

    /// <summary>The lid of a drain.</summary>
    public static void Drain(MeshBuilder m, Colour ink)
    {
        m.Round(28, () => Side(m, ink, 28, 6.4f)).Round(28, () => Side(m, ink, 28, 5.6f));
        for (int bar = -2; bar <= 2; bar++) m.Quad(ink, new(1.7f * bar, 0, 0), new(0.6f, 8.6f - 1.1f * bar * bar));
    }

    /// <summary>One side of a ring of that many.</summary>
    static MeshBuilder Side(MeshBuilder m, Colour ink, int sides, float radius) =>
        m.Quad(ink, new(0, 0, radius), new(2 * radius * MathF.Tan(MathF.PI / sides), Line));

    static void Stroke(MeshBuilder m, Colour ink, float from, float to, float width = Line) =>
        m.Quad(ink, new(0, 0, (from + to) / 2), new(width, to - from));
}
