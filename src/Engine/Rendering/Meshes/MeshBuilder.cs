namespace Engine;

/// <summary>
/// Bakes many painted shapes into one mesh. A shape is centred on <c>at</c>, <c>size</c> is its whole width, height and depth,
/// and <c>turn</c> is Euler degrees. Round shapes stand along y.
/// </summary>
public sealed class MeshBuilder
{
    readonly Baker baker = new();
    Matrix4x4 frame = Matrix4x4.Identity;

    /// <summary>44 triangles. The bevel is a length; the top is <paramref name="taper"/> times as wide as the bottom.</summary>
    public MeshBuilder Box(
        Paint paint, Vector3 at, Vector3 size, Vector3 turn = default, float bevel = 0.06f, float taper = 1, bool faceted = false) =>
        Add(Boxes.Of(size, bevel, taper, faceted), paint, at, turn);

    /// <summary>A box with sharp edges: 12 triangles.</summary>
    public MeshBuilder Block(Paint paint, Vector3 at, Vector3 size, Vector3 turn = default, float taper = 1) =>
        Box(paint, at, size, turn, bevel: 0, taper);

    /// <summary>2 x segments x (rings - 1) triangles; half as many rings as segments unless told.</summary>
    public MeshBuilder Ball(
        Paint paint, Vector3 at, Vector3 size, Vector3 turn = default, int segments = 12, int? rings = null, bool faceted = false) =>
        Add(Lathes.Of(Lathes.Arc(0, 0.5f, 180, rings ?? (segments + 1) / 2), size, segments, faceted, round: true), paint, at, turn);

    /// <summary>4 x segments triangles, twice as many with a bevel.</summary>
    public MeshBuilder Cylinder(
        Paint paint, Vector3 at, Vector3 size, Vector3 turn = default, int segments = 12, float bevel = 0, float taper = 1,
        bool faceted = false)
    {
        float bottom = 0.5f, top = taper / 2, inset = bevel / size.X, end = 0.5f - bevel / size.Y;
        Vector2[] profile = bevel > 0
            ? [new(bottom - inset, -0.5f), new(bottom, -end), new(top, end), new(MathF.Max(0, top - inset), 0.5f)]
            : [new(bottom, -0.5f), new(top, 0.5f)];
        return Lathe(paint, at, profile, turn, segments, faceted, size);
    }

    /// <summary>Points up: 2 x segments triangles.</summary>
    public MeshBuilder Cone(Paint paint, Vector3 at, Vector3 size, Vector3 turn = default, int segments = 10, bool faceted = false) =>
        Cylinder(paint, at, size, turn, segments, taper: 0, faceted: faceted);

    /// <summary>Turns (radius, height) points, bottom first, about y through <paramref name="at"/>, and closes both ends.</summary>
    public MeshBuilder Lathe(
        Paint paint, Vector3 at, IReadOnlyList<Vector2> profile, Vector3 turn = default, int segments = 12, bool faceted = false,
        Vector3? size = null)
    {
        List<Vector2> closed = [.. profile];
        if (closed[0].Y > closed[^1].Y) closed.Reverse();
        if (closed[0].X > 0) closed.Insert(0, closed[0] with { X = 0 });
        if (closed[^1].X > 0) closed.Add(closed[^1] with { X = 0 });
        return Add(Lathes.Of(closed, size ?? Vector3.One, segments, faceted), paint, at, turn);
    }

    /// <summary>A ring lying flat, whose tube is as thick as the size is high: 2 x segments x sides triangles.</summary>
    public MeshBuilder Torus(
        Paint paint, Vector3 at, Vector3 size, Vector3 turn = default, int segments = 20, int sides = 6, bool faceted = false)
    {
        var profile = Lathes.Arc((size.X - size.Y) / 2, size.Y / 2, 360, sides);
        return Add(Lathes.Of(profile, new(1, 1, size.Z / size.X), segments, faceted, round: true), paint, at, turn);
    }

    /// <summary>A flat outline in x and y about <paramref name="at"/>, which may be concave, made thick along z.</summary>
    public MeshBuilder Extrude(Paint paint, Vector3 at, IReadOnlyList<Vector2> outline, float depth, Vector3 turn = default) =>
        Add(Prisms.Of(outline, depth), paint, at, turn);

    /// <summary>A sheet that faces up, sized in x and z. It has no outline and throws no shadow.</summary>
    public MeshBuilder Quad(Paint paint, Vector3 at, Vector2 size, Vector3 turn = default) =>
        Sheet(paint, at, turn, size / 2, [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)]);

    /// <summary>A round <see cref="Quad"/>.</summary>
    public MeshBuilder Disc(Paint paint, Vector3 at, Vector2 size, Vector3 turn = default, int segments = 20) =>
        Sheet(paint, at, turn, size / 2, Enumerable.Range(0, segments).Select(i => Vector3.FromYaw(360f * i / segments).XZ));

    /// <summary>A <see cref="Quad"/> of any outline in x and z, clockwise from above, whose first point sees all the others.</summary>
    public MeshBuilder Sheet(Paint paint, IEnumerable<Vector2> rim) => Sheet(paint, default, default, Vector2.One, rim);

    /// <summary>Multiplies the colours of all that <paramref name="build"/> adds by the wash at each corner.</summary>
    public MeshBuilder Washed(Func<Vector3, Colour> wash, Action build)
    {
        baker.Wash = wash;
        build();
        baker.Wash = null;
        return this;
    }

    /// <summary>Everything that <paramref name="build"/> adds stands in this frame. Frames nest.</summary>
    public MeshBuilder In(Vector3 at, Vector3 turn, float scale, Action build) => In(Matrix4x4.CreateScale(scale) * Pose(at, turn), build);

    public MeshBuilder In(Vector3 at, Vector3 turn, Action build) => In(at, turn, 1, build);

    /// <summary>Adds everything twice: as written, and mirrored in x.</summary>
    public MeshBuilder Mirrored(Action build)
    {
        build();
        return In(Matrix4x4.CreateScale(-1, 1, 1), build);
    }

    public Mesh Build() => baker.Bake();

    static Matrix4x4 Pose(Vector3 at, Vector3 turn) => Matrix4x4.CreateFromQuaternion(Quaternion.FromEuler(turn)) with { Translation = at };

    MeshBuilder In(Matrix4x4 inner, Action build)
    {
        var outer = frame;
        frame = inner * outer;
        build();
        frame = outer;
        return this;
    }

    MeshBuilder Sheet(Paint paint, Vector3 at, Vector3 turn, Vector2 scale, IEnumerable<Vector2> rim)
    {
        var shape = new Shape { IsSheet = true };
        shape.Face([.. rim.Select(point => new Corner((point * scale).OnGround))]);
        return Add(shape, paint, at, turn);
    }

    MeshBuilder Add(Shape shape, Paint paint, Vector3 at, Vector3 turn)
    {
        baker.Add(shape, paint, Pose(at, turn) * frame);
        return this;
    }
}
