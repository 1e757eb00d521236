namespace Game;

/// <summary>What is authored for one kind of regular enemy.</summary>
[Shared]
public sealed class EnemyConfig
{
    /// <summary>Names it in the log.</summary>
    public string Name = "";

    public EnemyDamageType DamageType;
    public List<EnemyTierStats> TierStatsList = [];
    public FullResistance FullResistance = new();

    /// <summary>The first tier stands in for one that is not listed.</summary>
    public EnemyTierStats GetStats(TierType tier) => Tiers.Find(TierStatsList, tier, Name);
}

/// <summary>How an enemy hurts.</summary>
public enum EnemyDamageType
{
    DamageOnTouch = 0, ProjectileWeapon = 1,

    // Dormant.
    MeleeWeapon = 2,
}
