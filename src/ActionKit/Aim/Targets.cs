namespace ActionKit;

/// <summary>Finds what is worth shooting at: colliders of living healths.</summary>
static class Targets
{
    static readonly Predicate<Collider> isAlive = IsAlive, isAliveInCone = IsAliveInCone;

    // A lambda that captured these would be garbage at each scan.
    static (Vector3 Tip, Vector3 Axis, float HalfAngle) cone;

    public static Collider? Nearest(Vector3 centre, float radius, LayerSet layers) => Physics.Nearest(centre, radius, layers, isAlive);

    /// <param name="angle">The whole opening, in degrees.</param>
    public static Collider? NearestInCone(Vector3 centre, float radius, LayerSet layers, Vector3 direction, float angle)
    {
        cone = (centre, direction.Flat, angle / 2);
        return Physics.Nearest(centre, radius, layers, isAliveInCone);
    }

    /// <summary>The target again, or none once it is dead, inactive or off the layers.</summary>
    public static Collider? Still(Collider? target, LayerSet layers) =>
        target is { IsRunning: true } && layers.Has(target.Object.Layer) && IsAlive(target) ? target : null;

    static bool IsAlive(Collider collider) => collider.InParents<Health>() is { IsDead: false };

    static bool IsAliveInCone(Collider collider) =>
        Vector3.Angle(cone.Axis, (collider.Transform.Position - cone.Tip).Flat) <= cone.HalfAngle && IsAlive(collider);
}
