namespace Engine;

/// <summary>One unpainted solid about its own origin, three corners to a triangle.</summary>
sealed class Shape
{
    /// <summary>Twice the area, squared, below which a triangle is a line.</summary>
    const float Sliver = 1e-16f;

    public List<Corner> Corners { get; } = [];

    /// <summary>Not closed: it has no outline and throws no shadow.</summary>
    public bool IsSheet { get; init; }

    /// <summary>A convex face, clockwise from outside. Corners without a normal take the face's.</summary>
    public void Face(params ReadOnlySpan<Corner> corners)
    {
        for (int i = 2; i < corners.Length; i++)
        {
            var (a, b, c) = (corners[0], corners[i - 1], corners[i]);
            var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
            if (normal.LengthSquared() < Sliver) continue;
            foreach (var corner in (ReadOnlySpan<Corner>)[a, b, c])
                Corners.Add(corner.Normal == default ? corner with { Normal = Vector3.Normalize(normal) } : corner);
        }
    }

    /// <summary>A face of a convex solid, in either order.</summary>
    public void OuterFace(params ReadOnlySpan<Corner> corners)
    {
        Corner[] ordered = [.. corners];
        var (a, b, c) = (corners[0].Position, corners[1].Position, corners[2].Position);
        var normal = Vector3.Cross(c - a, corners[^1].Position - b) + Vector3.Cross(b - a, c - a);
        if (Vector3.Dot(normal, a + b + c) < 0) Array.Reverse(ordered);
        Face(ordered);
    }
}

readonly record struct Corner(Vector3 Position, Vector3 Normal = default)
{
    public static implicit operator Corner(Vector3 position) => new(position);
}
