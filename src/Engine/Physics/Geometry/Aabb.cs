namespace Engine;

/// <summary>A box along the axes, kept as its corners: searches compare these thousands of times a frame.</summary>
readonly record struct Aabb(Vector3 Min, Vector3 Max)
{
    public static Aabb Around(Vector3 centre, Vector3 extents) => new(centre - extents, centre + extents);

    public bool Meets(in Aabb other) => Vector3.LessThanOrEqualAll(Min, other.Max) && Vector3.LessThanOrEqualAll(other.Min, Max);

    public Aabb Grown(float margin) => new(Min - new Vector3(margin), Max + new Vector3(margin));

    /// <summary>All that it passes through on that way.</summary>
    public Aabb Along(Vector3 way) => new(Vector3.Min(Min, Min + way), Vector3.Max(Max, Max + way));
}
