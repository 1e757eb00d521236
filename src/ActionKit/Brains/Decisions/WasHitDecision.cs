namespace ActionKit;

/// <summary>Has it been hit since it entered the state?</summary>
public sealed class WasHitDecision : BrainDecision
{
    /// <summary>How many hits it takes.</summary>
    public int Hits = 1;

    int taken;

    public override void Initialise() => Brain.InParents<Health>()?.Hit.Add(_ => taken++);
    public override void OnEnterState() => taken = 0;
    public override bool Decide() => taken >= Hits;
}
