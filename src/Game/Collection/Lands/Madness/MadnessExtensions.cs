namespace Game;

/// <summary>How much larger the rewards are in madness.</summary>
public static class MadnessExtensions
{
    public const float RewardMultiplier = 1.5f;

    /// <summary>Larger copies; a fraction is dropped.</summary>
    public static List<LandsRewardData> MultiplyMadnessRewards(this IEnumerable<LandsRewardData> rewards) =>
        [.. rewards.Select(reward => new LandsRewardData(reward.TypeReward, (int)(reward.Count * RewardMultiplier)))];
}
