namespace Game;

/// <summary>How much stronger the enemies are in madness, and how much larger the rewards.</summary>
public static class MadnessExtensions
{
    public const float RewardMultiplier = 1.5f, EnemyStatMultiplier = 1.2f;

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

    /// <summary>Larger copies; a fraction is dropped.</summary>
    public static List<LandsRewardData> MultiplyMadnessRewards(this IEnumerable<LandsRewardData> rewards) =>
        [.. rewards.Select(reward => new LandsRewardData(reward.TypeReward, (int)(reward.Count * RewardMultiplier)))];
}
