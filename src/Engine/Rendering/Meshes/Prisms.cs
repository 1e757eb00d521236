/*
 * Raises a wall on each edge of the outline, then closes both ends by cutting off one corner
 * triangle at a time, which also works for concave outlines.
 */
namespace Engine;

/// <summary>Flat outlines in x and y, given thickness along z.</summary>
static class Prisms
{
    /// <summary>The outline may be concave and run either way round, but must not cross itself.</summary>
    public static Shape Of(IReadOnlyList<Vector2> outline, float depth)
    {
        var points = outline.ToList();
        // The sum is twice the signed area: 2 for a unit square run counter-clockwise, -2 for the
        // reverse, which is flipped. Walls, caps and the ear test all rely on this direction.
        if (points.Select((point, i) => Cross(point, outline[(i + 1) % outline.Count])).Sum() < 0) points.Reverse();

        var shape = new Shape();
        for (int i = 0; i < points.Count; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % points.Count]);
            shape.Face(Back(a), Back(b), Front(b), Front(a));
        }
        while (points.Count >= 3)
        {
            int ear = Enumerable.Range(0, points.Count).FirstOrDefault(i => IsEar(points, i), -1);
            if (ear < 0) throw new ArgumentException("Expected an outline that does not cross itself.", nameof(outline));
            var (a, b, c) = Around(points, ear);
            shape.Face(Front(a), Front(b), Front(c));
            // Reversed, so that this end faces away from the front one.
            shape.Face(Back(c), Back(b), Back(a));
            points.RemoveAt(ear);
        }
        return shape;

        Vector3 Front(Vector2 point) => new(point, depth / 2);
        Vector3 Back(Vector2 point) => new(point, -depth / 2);
    }

    static bool IsEar(List<Vector2> points, int i)
    {
        var (a, b, c) = Around(points, i);
        // The small tolerance lets straight corners be cut too; Face drops their empty triangles.
        // Points equal to a corner don't block it.
        return Cross(b - a, c - b) >= -1e-7f && !points.Exists(p =>
            p != a && p != b && p != c && Cross(b - a, p - a) >= 0 && Cross(c - b, p - b) >= 0 && Cross(a - c, p - c) >= 0);
    }

    static (Vector2, Vector2, Vector2) Around(List<Vector2> points, int i) =>
        (points[(i + points.Count - 1) % points.Count], points[i], points[(i + 1) % points.Count]);

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
