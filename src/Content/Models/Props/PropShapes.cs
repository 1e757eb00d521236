namespace Content;

/// <summary>Shapes that the obstacles of several lands are made of.</summary>
public static class PropShapes
{
    /// <summary>Just above the ground's own layers, and below the marks of a battle.</summary>
    public static readonly Vector3 Surface = Vector3.Up * Floor.Top, Afloat = Vector3.Up * (Floor.Top + 0.003f);

    /// <summary>From 0 to 1, and always the same for a number: keeps a row of things from looking stamped.</summary>
    public static float Uneven(int index) => index * 0.618f % 1;

    /// <summary>A round pool, deeper in the middle, within a bank of stones that says it cannot be entered.</summary>
    public static MeshBuilder Pool(this MeshBuilder m, float radius, Paint shallow, Paint deep, uint stone, uint otherStone)
    {
        m.Disc(shallow, Surface, new(2 * radius - 0.5f), segments: 16)
            .Disc(deep, (Surface + Afloat) / 2 + new Vector3(0.1f, 0, -0.15f), new(1.35f * radius, 1.25f * radius), segments: 11);
        int count = Maths.RoundToInt(radius * 5);
        for (int i = 0; i < count; i++)
        {
            float yaw = 360f * i / count, height = 0.3f + 0.35f * Uneven(i);
            var at = Vector3.FromYaw(yaw) * (radius - 0.35f) + Vector3.Up * (height / 2);
            m.Block(i % 3 == 0 ? otherStone : stone, at, new(1.35f, height, 0.6f + 0.35f * Uneven(3 * i)),
                new(0, yaw + 24 * Uneven(7 * i) - 12, 0), taper: 0.68f);
        }
        return m;
    }

    /// <summary>A wall along x whose courses have fallen to these heights, one for each unit and a half.</summary>
    public static MeshBuilder RuinedWall(this MeshBuilder m, uint stone, uint otherStone, Paint top, params float[] heights)
    {
        const float Stone = 1.5f;
        for (int i = 0; i < heights.Length; i++)
        {
            float x = (i - (heights.Length - 1) / 2f) * Stone, depth = 1.05f + 0.2f * Uneven(i);
            m.Block(i % 2 == 0 ? stone : otherStone, new(x, heights[i] / 2, 0), new(Stone, heights[i], depth), taper: 0.94f)
                .Disc(top, new(x + 0.3f * Uneven(i) - 0.15f, heights[i] + 0.01f, 0), new(1.1f, 0.8f), new(0, 50 * i, 0), segments: 6);
        }
        return m;
    }

    public static MeshBuilder Crate(this MeshBuilder m, uint wood, uint band) => m
        .Block(wood, new(0, 0.4f, 0), new(0.85f, 0.8f, 0.85f))
        .Quad(band, new(0, 0.81f, 0), new(0.16f, 1), new(0, 45, 0))
        .Quad(band, new(0, 0.815f, 0), new(0.16f, 1), new(0, -45, 0));

    public static MeshBuilder Barrel(this MeshBuilder m, uint staves, uint lid) => m
        .Lathe(staves, default, [new(0.34f, 0), new(0.45f, 0.45f), new(0.36f, 0.9f)], segments: 7)
        .Disc(lid, new(0, 0.91f, 0), new(0.56f), segments: 7);

    public static MeshBuilder Urn(this MeshBuilder m, uint clay, uint inside) => m
        .Lathe(clay, default, [new(0.22f, 0), new(0.46f, 0.45f), new(0.2f, 0.78f), new(0.3f, 0.92f)], segments: 6)
        .Disc(inside, new(0, 0.93f, 0), new(0.38f), segments: 6);
}
