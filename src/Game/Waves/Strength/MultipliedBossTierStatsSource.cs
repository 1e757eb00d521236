using ActionKit;

namespace Game;

/// <summary>Makes the numbers of one boss out of those of its tier.</summary>
public interface IBossTierStatsSourceProducer
{
    IBossTierStatsSource Produce(BossTierStats tierStats);
}

public sealed class MultipliedBossTierStatsSourceProducer(Multipliers multipliers) : IBossTierStatsSourceProducer
{
    public IBossTierStatsSource Produce(BossTierStats tierStats) => new MultipliedBossTierStatsSource(tierStats, multipliers);
}

/// <summary>A boss as strong as its tier says, at the moment when this is made.</summary>
public class BossTierStatsSource(BossTierStats tierStats, IBossStats stats) : IBossTierStatsSource
{
    public BossTierStatsSource(BossTierStats tierStats) : this(tierStats, tierStats.StatsConfig.GetStats()) { }

    public TierType GetTier() => tierStats.Tier;
    public IBossTierStats GetBossTierStats() => tierStats;
    public IBossStats GetBossStats() => stats;
    public float GetHealth() => stats.GetHealth();
    public List<AbilityData> GetAbilities() => stats.GetAbilities();
    public void InvokeAdditionalInitialization(Character character) => tierStats.InvokeAdditionalInitialization(character);
}

/// <summary>A boss as strong as its land wants it.</summary>
public sealed class MultipliedBossTierStatsSource(BossTierStats tierStats, Multipliers multipliers)
    : BossTierStatsSource(tierStats, new MultipliedBossStats(multipliers, tierStats.StatsConfig.GetStats()));

/// <summary>Has abilities of its own, so that nothing done to them reaches the tables.</summary>
public sealed class MultipliedBossStats(Multipliers multipliers, BossStats stats) : IBossStats
{
    readonly List<AbilityData> abilities = stats.Abilities.ConvertAll(ability => ability.CloneWithMultipliers(
        multipliers with { DamageMultiplier = multipliers.DamageMultiplier * stats.DamageMultiplier }));

    public float GetHealth() => stats.Health * multipliers.HealthMultiplier;
    public List<AbilityData> GetAbilities() => abilities;
}
