namespace Game;

/// <summary>How much stronger than their kind the common enemies of a timeline are.</summary>
public sealed class EnemyMultiplierRate
{
    public float StartHealthMultiplier = 1;
    public float EndHealthMultiplier = 1;
    public float DamageMultiplier = 1;
}
