using ActionKit;

namespace Game;

/// <summary>Jumps from each target to the nearest other, with full damage for all. Only its first hit waits for the interval.</summary>
public sealed class RecursiveDamage : SpotBehaviour
{
    public required LayerSet LayerMask;

    /// <summary>The length of the chain.</summary>
    public required int TargetsCount;

    /// <summary>The reach of one jump.</summary>
    public required float Radius;

    readonly ColliderScan scan = new();

    protected override void FindTargets(Vector3 origin, List<Health> found)
    {
        while (found.Count < TargetsCount && FindClosestTarget(origin, found) is { } next)
        {
            found.Add(next);
            origin = next.Transform.Position;
        }
    }

    Health? FindClosestTarget(Vector3 origin, List<Health> chain)
    {
        Health? closest = null;
        float least = float.PositiveInfinity;
        foreach (var collider in scan.Within(origin, Radius, LayerMask))
        {
            if (collider.Get<Health>() is not { } health || chain.Contains(health)) continue;
            float distance = Vector3.DistanceSquared(health.Transform.Position, origin);
            if (distance < least) (closest, least) = (health, distance);
        }
        return closest;
    }
}
