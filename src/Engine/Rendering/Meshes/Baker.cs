namespace Engine;

/// <summary>Gathers placed shapes into the arrays of a mesh, sharing every corner that can be shared.</summary>
sealed class Baker
{
    /// <summary>Values nearer to each other than one part in this are welded.</summary>
    const float Grid = 8192;

    readonly List<MeshVertex> vertices = [];
    readonly List<HullVertex> hull = [];
    readonly List<int> indices = [], outlined = [], bare = [];

    public int TriangleCount => indices.Count / 3;

    public void Add(Shape shape, Paint paint, Matrix4x4 pose)
    {
        if (shape.Corners.Count == 0) return;
        var corners = shape.Corners.ConvertAll(corner =>
            new Corner(Vector3.Transform(corner.Position, pose), Vector3.TransformNormal(corner.Normal, pose).Normalized));
        if (pose.GetDeterminant() < 0) corners.Reverse();

        AddSurface(corners, paint);
        if (!shape.IsSheet) AddHull(corners, paint.Outlined ? outlined : bare);
    }

    public Mesh Bake() => new()
    {
        Vertices = vertices.ToArray(),
        Indices = indices.ToArray(),
        Hull = hull.Select(corner => corner with { Outward = corner.Outward.Normalized }).ToArray(),
        HullIndices = outlined.Concat(bare).ToArray(),
        OutlinedIndexCount = outlined.Count,
        Bounds = vertices.Count == 0 ? default : Around(vertices.ConvertAll(vertex => vertex.Position)),
    };

    static Bounds Around(List<Vector3> points) => Bounds.Between(points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));

    // Adding zero turns -0 into 0.
    static Vector3 Key(Vector3 value) => Vector3.Round(value * Grid) + Vector3.Zero;

    void AddSurface(List<Corner> corners, Paint paint)
    {
        Dictionary<(Vector3, Vector3), int> known = [];
        foreach (var (position, normal) in corners)
        {
            var key = (Key(position), Key(normal));
            if (known.TryAdd(key, vertices.Count)) vertices.Add(new(position, normal, paint.Colour, paint.Glow));
            indices.Add(known[key]);
        }
    }

    // Each face counts by its angle at the corner, so the way a face was cut into triangles does not bend the outline.
    void AddHull(List<Corner> corners, List<int> into)
    {
        Dictionary<Vector3, int> known = [];
        for (int i = 0; i < corners.Count; i++)
        {
            int first = i - i % 3;
            var here = corners[i].Position;
            var toNext = Vector3.Normalize(corners[first + (i + 1) % 3].Position - here);
            var toLast = Vector3.Normalize(corners[first + (i + 2) % 3].Position - here);
            var outward = Vector3.Cross(toNext, toLast).Normalized * Vector3.Angle(toNext, toLast);

            if (known.TryAdd(Key(here), hull.Count)) hull.Add(new(here, default));
            int index = known[Key(here)];
            hull[index] = hull[index] with { Outward = hull[index].Outward + outward };
            into.Add(index);
        }
    }
}
