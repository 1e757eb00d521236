namespace ActionKit;

/// <summary>Is its own protection over?</summary>
public sealed class VulnerableDecision : BrainDecision
{
    public override bool Decide() => Brain.Character?.Health is { Invulnerable: false };
}
