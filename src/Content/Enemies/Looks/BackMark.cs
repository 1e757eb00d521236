namespace Content;

/// <summary>
/// The camera looks down from behind all who come from below: without a mark on its back, a crowd of them is a heap of balls.
/// </summary>
static class BackMark
{
    /// <summary>An arrowhead that points up the back, on which it lies flat: two triangles.</summary>
    /// <param name="steepness">Of the back there, in degrees.</param>
    public static MeshBuilder Arrow(this MeshBuilder m, Paint paint, Vector3 at, float steepness, float width, float length) =>
        m.In(at, new(-steepness, 0, 0), () => m.Sheet(paint,
            [new(0, length / 2), new(width / 2, -length / 2), new(0, -0.15f * length), new(-width / 2, -length / 2)]));
}
