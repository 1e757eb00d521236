namespace ActionKit;

/// <summary>Finds what is worth shooting at: colliders of living healths.</summary>
static class Targets
{
    static readonly Predicate<Collider> isAlive = IsAlive, isAliveInCone = IsAliveInCone;

    static readonly RayHit[] met = Scenes.Scratch<RayHit>(16);

    // A lambda that captured these would be garbage at each scan.
    static (Vector3 Tip, Vector3 Axis, float HalfAngle) cone;

    public static Collider? Nearest(Vector3 centre, float radius, LayerSet layers) => Physics.Nearest(centre, radius, layers, isAlive);

    /// <param name="angle">The whole opening, in degrees.</param>
    public static Collider? NearestInCone(Vector3 centre, float radius, LayerSet layers, Vector3 direction, float angle)
    {
        cone = (centre, direction.Flat, angle / 2);
        return Physics.Nearest(centre, radius, layers, isAliveInCone);
    }

    /// <summary>The first that a sphere meets on that way; not what stands behind its start.</summary>
    public static Collider? FirstAlong(Vector3 from, Vector3 way, float radius, LayerSet layers)
    {
        foreach (var hit in met.AsSpan(0, Physics.Trace(from, from + way, radius, layers, met)))
            if (Vector3.Dot(hit.Collider.Transform.Position - from, way) > 0 && IsAlive(hit.Collider)) return hit.Collider;
        return null;
    }

    /// <summary>The target again, or none once it is dead, inactive or off the layers.</summary>
    public static Collider? Still(Collider? target, LayerSet layers) =>
        target is { IsRunning: true } && layers.Has(target.Object.Layer) && IsAlive(target) ? target : null;

    static bool IsAlive(Collider collider) => collider.InParents<Health>() is { IsDead: false };

    static bool IsAliveInCone(Collider collider) =>
        Vector3.Angle(cone.Axis, (collider.Transform.Position - cone.Tip).Flat) <= cone.HalfAngle && IsAlive(collider);
}
