namespace ActionKit;

/// <summary>Leads on at the first update.</summary>
public sealed class AlwaysDecision : BrainDecision
{
    public override bool Decide() => true;
}
