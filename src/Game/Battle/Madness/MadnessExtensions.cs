namespace Game;

/// <summary>What madness changes outside the battle.</summary>
public static class MadnessExtensions
{
    public const float RewardMultiplier = 1.5f;

    /// <summary>Larger copies; a fraction is dropped.</summary>
    public static List<LandsRewardData> MultiplyMadnessRewards(this IEnumerable<LandsRewardData> rewards) =>
        [.. rewards.Select(reward => new LandsRewardData(reward.TypeReward, (int)(reward.Count * RewardMultiplier)))];
}
