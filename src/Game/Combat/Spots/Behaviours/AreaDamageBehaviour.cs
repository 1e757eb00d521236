using ActionKit;

namespace Game;

/// <summary>Hits the registered entities within a radius, the oldest first, at most once an interval.</summary>
public sealed class AreaDamageBehaviour : SpotBehaviour, IVisualsResizer
{
    const int MostTargets = 25;

    public required LayerSet TargetLayerMask;
    public required float Radius;

    /// <summary>The first hit need not wait for an interval.</summary>
    public bool DamageAtStart;

    /// <summary>A hit takes no more than <see cref="LimitedTargetCount"/> targets, unless that is 0.</summary>
    [Dormant] public bool IsTargetLimited;

    public int LimitedTargetCount;

    readonly Transform?[] near = new Transform?[MostTargets];

    public override void Initialize(float damage)
    {
        base.Initialize(damage);
        if (DamageAtStart) ReadyAt = UpdateService.CurrentTime;
    }

    public override IReadOnlyList<Health> Damage(Transform spot)
    {
        var targets = base.Damage(spot);
        ReadyAt = UpdateService.CurrentTime + Interval;
        return targets;
    }

    public void ResizeTargets(List<ResizableElement> elements)
    {
        foreach (var element in elements) element.Target.LocalScale = new(Radius * element.Multiplier);
    }

    protected override void FindTargets(Vector3 origin, List<Health> found)
    {
        int most = IsTargetLimited && LimitedTargetCount > 0 ? LimitedTargetCount : MostTargets;
        // All stand on the ground, however high up on one of them a shot has burst.
        int count = PhysicsHelper.OverlapSphere(origin.Flat, Radius, near, TargetLayerMask);
        for (int i = 0; i < count && found.Count < most; i++)
            if (near[i]?.Get<Health>().Live() is { } health) found.Add(health);
    }
}
