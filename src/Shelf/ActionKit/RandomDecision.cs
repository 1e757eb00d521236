namespace ActionKit;

/// <summary>Yes by chance, drawn anew at each update.</summary>
public sealed class RandomDecision : BrainDecision
{
    /// <summary>0 to 1.</summary>
    public float Chance = 0.5f;

    public override bool Decide() => Chance >= 1 || Rand.Value < Chance;
}
