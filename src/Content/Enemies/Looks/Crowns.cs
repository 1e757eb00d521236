namespace Content;

/// <summary>What champions and bosses wear.</summary>
static class Crowns
{
    public const uint Gold = 0xFFC531, ForestJewel = 0x3FD56B;

    /// <summary>One unit wide, standing on the origin.</summary>
    /// <param name="jewel">The accent of its land.</param>
    public static void Crown(this MeshBuilder m, uint jewel)
    {
        const int Points = 5;
        m.Cylinder(Gold, new(0, 0.14f, 0), new(0.9f, 0.28f, 0.9f), segments: 10, taper: 1.1f)
            .Disc(Paint.Plain(jewel), new(0, 0.29f, 0), new(0.7f, 0.7f), segments: 10);
        for (int i = 0; i < Points; i++)
            m.In(Vector3.Zero, new(0, 360f * i / Points, 0), () => m
                .Cone(Gold, new(0, 0.5f, 0.44f), new(0.36f, 0.56f, 0.26f), new(14, 0, 0), segments: 4));
    }
}
