namespace Engine;

/// <summary>What a ray or a swept shape met.</summary>
/// <param name="Distance">How far it had come; 0 for what it overlapped at its start.</param>
/// <param name="Point">On the collider.</param>
/// <param name="Normal">Out of the collider.</param>
public readonly record struct RayHit(Collider Collider, float Distance, Vector3 Point, Vector3 Normal)
{
    internal RayHit(Collider collider, in Gap met) : this(collider, met.Distance, met.Point, met.Normal) { }
}
