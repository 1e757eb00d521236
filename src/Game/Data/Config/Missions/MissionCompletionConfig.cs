namespace Game;

/// <summary>The prizes along the bar of mission points.</summary>
[Shared]
public sealed class MissionCompletionConfig
{
    /// <summary>From the land with this index on, the bar's chests are the legendary ones.</summary>
    public int LegendaryThreshold;

    /// <summary>For the day, the week and the month.</summary>
    public List<RewardContainer> Containers = [];

    public void SetCurrentIsland(int maxIsland)
    {
        foreach (var reward in Containers.SelectMany(container => container.CompletionRewards.Concat(container.ChestRewards)))
            reward.SetDynamicValue(maxIsland);
    }

    /// <summary>By rising points; at equal points, chests come last.</summary>
    public List<DailyMissionsProgressValue> GetProgressValues(int currentMaxIsland, UpdateMissionType updateType)
    {
        SetCurrentIsland(currentMaxIsland);
        var container = Containers[(int)updateType];
        bool isLegendary = currentMaxIsland >= LegendaryThreshold;
        return [.. container.CompletionRewards
            .Concat(container.ChestRewards.Where(chest => (chest.Type == EarnedReward.LegendaryChest) == isLegendary))
            .Select(reward => new DailyMissionsProgressValue(reward.RequiredPoints, CurrentValue: 0, reward.Type, reward.Amount))
            .OrderBy(value => value.MaxValue)];
    }
}

[Shared]
public sealed class RewardContainer
{
    public List<DynamicRewardDecorator> CompletionRewards = [], ChestRewards = [];
}

/// <param name="MaxValue">The points that win it.</param>
public record struct DailyMissionsProgressValue(int MaxValue, int CurrentValue, EarnedReward RewardType, int RewardAmount);
