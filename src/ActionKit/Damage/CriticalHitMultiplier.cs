namespace ActionKit;

/// <summary>Now and then multiplies a hit, which then counts as critical. Several of them roll independently.</summary>
public sealed class CriticalHitMultiplier(float chance, float factor) : IHitMultiplier
{
    /// <summary>0 to 1.</summary>
    public float Chance = chance;

    public float Factor = factor;

    public float GetMultiplier(Health health) => Chance > 0 && Rand.Value <= Chance ? Factor : 1;
}
