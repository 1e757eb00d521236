namespace ActionKit;

/// <summary>Is anything alive near? The nearest becomes the brain's target; when there is none, the old target stays.</summary>
public sealed class TargetInRadiusDecision : BrainDecision
{
    public float Radius = 10;
    public LayerSet TargetLayers;

    Predicate<Collider>? isPrey;

    public override bool Decide()
    {
        if (Physics.Nearest(Transform.Position, Radius, TargetLayers, isPrey ??= IsPrey) is not { } found) return false;
        Brain.Target = found.InParents<Health>()!.Transform;
        return true;
    }

    bool IsPrey(Collider collider) => collider.InParents<Health>() is { IsDead: false } health && health != Brain.Character?.Health;
}
