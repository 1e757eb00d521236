namespace Engine;

/// <summary>Gathers placed shapes into the arrays of a mesh, sharing every corner that can be shared.</summary>
sealed class Baker
{
    /// <summary>Values nearer to each other than one part in this are welded.</summary>
    const float Grid = 8192;

    /// <summary>The farthest that a sharp corner's outline reaches, in line widths.</summary>
    const float LongestMitre = 1.9f;

    /// <summary>The least thickness of a shape that belongs to the bulk of its mesh.</summary>
    const float Bulk = 0.2f;

    readonly List<MeshVertex> vertices = [];
    readonly List<HullVertex> hull = [];
    readonly List<int> indices = [], bulky = [], slender = [], bare = [];

    /// <summary>Multiplies the paint of what is added, by the place of each corner.</summary>
    public Func<Vector3, Colour>? Wash { get; set; }

    public void Add(Shape shape, Paint paint, Matrix4x4 pose)
    {
        if (shape.Corners.Count == 0) return;
        var corners = shape.Corners.ConvertAll(corner =>
            new Corner(Vector3.Transform(corner.Position, pose), Vector3.TransformNormal(corner.Normal, pose).Normalized));
        if (pose.GetDeterminant() < 0) corners.Reverse();

        AddSurface(corners, paint);
        if (!shape.IsSheet) AddHull(corners, !paint.Outlined ? bare : IsBulky(shape, pose) ? bulky : slender);
    }

    public Mesh Bake() => new()
    {
        Vertices = vertices.ToArray(),
        Indices = indices.ToArray(),
        Hull = hull.ToArray(),
        HullIndices = bulky.Concat(slender).Concat(bare).ToArray(),
        BulkIndexCount = bulky.Count,
        OutlinedIndexCount = bulky.Count + slender.Count,
        Bounds = vertices.Count == 0 ? default : Around(vertices.ConvertAll(vertex => vertex.Position)),
    };

    static Bounds Around(List<Vector3> points) => Bounds.Between(points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));

    static bool IsBulky(Shape shape, Matrix4x4 pose) => Vector3.GreaterThanOrEqualAll(
        Around(shape.Corners.ConvertAll(corner => corner.Position)).Size * pose.X.Length(), new(Bulk));

    // Adding zero turns -0 into 0.
    static Vector3 Key(Vector3 value) => Vector3.Round(value * Grid) + Vector3.Zero;

    void AddSurface(List<Corner> corners, Paint paint)
    {
        Dictionary<(Vector3, Vector3), int> known = [];
        foreach (var (position, normal) in corners)
        {
            var key = (Key(position), Key(normal));
            if (known.TryAdd(key, vertices.Count))
                vertices.Add(new(position, normal, paint.Colour * (Wash?.Invoke(position) ?? Colour.White), paint.Glow));
            indices.Add(known[key]);
        }
    }

    void AddHull(List<Corner> corners, List<int> into)
    {
        var welded = new int[corners.Count];
        foreach (var meeting in Enumerable.Range(0, corners.Count).GroupBy(i => Key(corners[i].Position)))
        {
            foreach (int i in meeting) welded[i] = hull.Count;
            hull.Add(new(corners[meeting.First()].Position, Mitre([.. meeting.Select(i => FaceAt(corners, i))])));
        }
        into.AddRange(welded);
    }

    static (Vector3 Normal, float Angle) FaceAt(List<Corner> corners, int i)
    {
        int first = i - i % 3;
        var toNext = Vector3.Normalize(corners[first + (i + 1) % 3].Position - corners[i].Position);
        var toLast = Vector3.Normalize(corners[first + (i + 2) % 3].Position - corners[i].Position);
        return (Vector3.Cross(toNext, toLast).Normalized, Vector3.Angle(toNext, toLast));
    }

    // Long enough to move every face out by one. Faces count by their angle, so how they were cut into triangles does not matter.
    static Vector3 Mitre((Vector3 Normal, float Angle)[] faces)
    {
        var direction = faces.Aggregate(Vector3.Zero, (sum, face) => sum + face.Normal * face.Angle).Normalized;
        return direction / MathF.Max(faces.Min(face => Vector3.Dot(face.Normal, direction)), 1 / LongestMitre);
    }
}
