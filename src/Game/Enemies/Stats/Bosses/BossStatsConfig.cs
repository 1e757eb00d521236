namespace Game;

/// <summary>A boss's numbers as they are authored.</summary>
[Shared]
public sealed class BossStatsConfig
{
    public BossStats Stats = new();

    /// <summary>In madness a stronger copy, else the authored record itself.</summary>
    public BossStats GetStats() => Stats.TryMadnessAlteration();

    public BestiaryEnemyStats GetBestiaryStats() =>
        new(Stats.HealthPercentage, Stats.MovementSpeedPercentage, Stats.DamagePerSecondPercentage);
}
