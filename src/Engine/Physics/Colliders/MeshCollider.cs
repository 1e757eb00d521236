namespace Engine;

/// <summary>
/// Uneven ground or scenery: a surface of triangles, solid from both sides and hollow. It is meant to stand still: moving it is
/// slow, and where it is the one that moves or asks, its bounding box stands in for it.
/// </summary>
[Dormant]
public sealed class MeshCollider : Collider
{
    static readonly List<Convex> near = [];

    BoxTree<Convex> triangles = new();

    /// <summary>Three corners for each triangle, in the object's own space. Assign a new array to change it.</summary>
    [field: Authored] public Vector3[] Corners { get; set => Reshape(ref field, value); } = [];

    internal override Gap GapFrom(in Convex shape, float within)
    {
        var nearest = Gap.Endless;
        foreach (var triangle in TrianglesIn(shape.Extent.Grown(within))) nearest = Gap.Nearer(nearest, Gap.Between(shape, triangle));
        return nearest;
    }

    internal override bool Stops(in Convex shape, Vector3 direction, float distance, out Gap met)
    {
        met = Gap.Endless;
        foreach (var triangle in TrianglesIn(shape.Extent.Along(direction * distance).Grown(Casting.Met)))
            if (Casting.Meets(shape, direction, distance, triangle, out var gap)) met = Gap.Nearer(met, gap);
        return float.IsFinite(met.Distance);
    }

    private protected override Aabb Place(in Matrix4x4 pose)
    {
        triangles = new();
        var first = Vector3.Transform(Centre + Corners.FirstOrDefault(), pose);
        var extent = new Aabb(first, first);
        foreach (var corners in Corners.Chunk(3).Where(chunk => chunk.Length == 3))
        {
            foreach (ref var corner in corners.AsSpan())
            {
                corner = Vector3.Transform(Centre + corner, pose);
                extent = new(Vector3.Min(extent.Min, corner), Vector3.Max(extent.Max, corner));
            }
            var triangle = Convex.Triangle(corners[0], corners[1], corners[2]);
            if (triangle.W != Vector3.Zero) triangles.Add(new(triangle), triangle.Extent);
        }
        Shape = Convex.Box((extent.Min + extent.Max) / 2, Quaternion.Identity, extent.Max - extent.Min);
        return extent;
    }

    List<Convex> TrianglesIn(in Aabb area)
    {
        near.Clear();
        triangles.Find(area, near);
        return near;
    }
}
