namespace ActionKit;

/// <summary>Has its own health fallen to a share of the maximum?</summary>
public sealed class HealthBelowDecision : BrainDecision
{
    /// <summary>0 to 1.</summary>
    public float Share = 0.5f;

    public override bool Decide() => Brain.Character?.Health is { } health && health.Current <= Share * health.Maximum;
}
