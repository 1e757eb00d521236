namespace ActionKit;

/// <summary>Is there a target, and is it neither dead nor gone?</summary>
public sealed class TargetAliveDecision : BrainDecision
{
    public override bool Decide() => Brain.Target is { Object.ActiveInScene: true } target && target.Get<Health>() is not { IsDead: true };
}
