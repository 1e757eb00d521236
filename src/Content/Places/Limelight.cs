using static Content.Rig;

namespace Content;

/// <summary>The light in which the robot stands in a dark land, so that it is found at a glance.</summary>
static class Limelight
{
    const uint Moonlight = 0xCDEEFF;

    static readonly Mesh Pool = Mesh(m =>
    {
        foreach (float radius in new[] { 3.2f, 2.4f, 1.6f })
            m.Disc(new Paint(Colour.Hex(Moonlight, 0.13f), Glow: 1, Outlined: false), new(0, 0.03f, 0), new(2 * radius), segments: 28);
    });

    public static SceneObject Build() => Part("Limelight", Pool, new() { Translucent = true, CastsShadow = false })
        .Wire(static part => part.Require<MeshView>().SortingOrder = -1);
}
