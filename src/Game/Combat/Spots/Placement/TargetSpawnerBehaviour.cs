using ActionKit;

namespace Game;

/// <summary>Puts spots on targets drawn by chance, as far as its ring allows; once there are none left, anywhere in the ring.</summary>
public sealed class TargetSpawnerBehaviour : RandomSpawnerBehaviour
{
    public required LayerSet TargetLayerMask;

    /// <summary>The last target gets all remaining spots, scattered by up to <see cref="SingleTargetOffsetRadius"/>.</summary>
    [Dormant] public bool AllowSingleTarget;

    public float SingleTargetOffsetRadius;

    readonly ColliderScan scan = new();
    readonly List<Vector3> candidates = [];

    public override void Spawn(ObjectPool pooler, Transform spawner, Vector3 offset, List<DamageSpot> placed)
    {
        candidates.Clear();
        foreach (var found in scan.Within(spawner.Position, MaxSpawnDistance, TargetLayerMask)) candidates.Add(found.Transform.Position);
        base.Spawn(pooler, spawner, offset, placed);
    }

    protected override Vector3 NextWay(Vector3 centre)
    {
        if (candidates.Count == 0) return base.NextWay(centre);

        int pick = Rand.Range(0, candidates.Count);
        var toTarget = candidates[pick] - centre;
        var way = toTarget.Normalized.Flat * MathF.Max(MinSpawnDistance, MathF.Min(toTarget.Length(), MaxSpawnDistance));
        if (AllowSingleTarget && candidates.Count == 1) return way + Rand.InCircle.OnGround * SingleTargetOffsetRadius;

        candidates.RemoveAt(pick);
        return way;
    }
}
