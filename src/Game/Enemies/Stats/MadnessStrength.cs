namespace Game;

/// <summary>How much stronger the enemies are in madness.</summary>
public static class MadnessStrength
{
    const float EnemyStatMultiplier = 1.2f;

    static bool IsMadnessOn => ServiceLocator.TryGetManager(out MadnessManager? madness) && madness.IsMadnessOn;

    /// <summary>In madness a copy with more health and damage, else the stats themselves.</summary>
    public static EnemyStats TryMadnessAlteration(this EnemyStats stats) => IsMadnessOn
        ? new(stats) { Health = stats.Health * EnemyStatMultiplier, Damage = stats.Damage * EnemyStatMultiplier }
        : stats;

    /// <summary>In madness a copy with more health, else the stats themselves.</summary>
    public static BossStats TryMadnessAlteration(this BossStats stats)
    {
        if (!IsMadnessOn) return stats;
        var mad = stats.Clone();
        mad.Health *= EnemyStatMultiplier;
        return mad;
    }
}
