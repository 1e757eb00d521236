/*
 * Keeps the gifts in day order, looked up by position.
 */
namespace Game;

/// <summary>The calendar of daily gifts.</summary>
[Shared]
public sealed class MonthRewardsConfig
{
    public IReadOnlyList<RewardData> DayRewardData = [];

    public int DayRewardCount => DayRewardData.Count;

    /// <summary>
    /// Counts from 0; DayRewardCount itself is already out of range and throws.
    /// </summary>
    public RewardData GetDayReward(int dayIndex) => DayRewardData[dayIndex];
}

[Shared]
public sealed record RewardData(EarnedReward Type, int Amount);
