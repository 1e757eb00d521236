namespace Game;

/// <summary>The numbers with which a boss fights.</summary>
public interface IBossStats
{
    float GetHealth();
    List<AbilityData> GetAbilities();
}

/// <summary>The numbers of one tier of a boss.</summary>
public sealed class BossStats : IBossStats
{
    public float Health = 100;
    /// <summary>How far the bestiary's bars are filled, from 0 to 1.</summary>
    public float HealthPercentage = 1, MovementSpeedPercentage = 0.8f, DamagePerSecondPercentage = 0.6f;
    public List<AbilityData> Abilities = [];

    public float GetHealth() => Health;
    public List<AbilityData> GetAbilities() => Abilities;

    /// <summary>It shares the abilities.</summary>
    public BossStats Clone() => (BossStats)MemberwiseClone();
}

/// <summary>A boss's numbers as they are authored.</summary>
[Shared]
public sealed class BossStatsConfig
{
    public BossStats Stats = new();

    /// <summary>In madness a stronger copy, else the authored record itself.</summary>
    public BossStats GetStats()
    {
        if (!Tiers.IsMadnessOn) return Stats;
        var mad = Stats.Clone();
        mad.Health *= Tiers.MadnessFactor;
        return mad;
    }

    public BestiaryEnemyStats GetBestiaryStats() =>
        new(Stats.HealthPercentage, Stats.MovementSpeedPercentage, Stats.DamagePerSecondPercentage);
}
