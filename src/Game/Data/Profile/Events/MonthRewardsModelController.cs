namespace Game;

/// <summary>The calendar of rewards for coming back each day.</summary>
public sealed class MonthRewardsModel : Model
{
    public MonthRewardsData RewardsData = new();
}

/// <summary>Where the player stands in the calendar.</summary>
public sealed class MonthRewardsData
{
    /// <summary>Since the calendar last began anew, and so the index of the next day.</summary>
    public int TotalReceivedRewards;

    public DateTime LastReceivedRewardTime;
}

/// <summary>Gives one day of the calendar per day. Days that the player missed are neither made up nor lost.</summary>
public sealed class MonthRewardsModelController : ModelController<MonthRewardsModel>
{
    /// <summary>With whether today's reward is waiting.</summary>
    [Dormant] public Signal<bool> OnRewardStatusUpdated { get; } = new();

    public Signal OnAllRewardsCollected { get; } = new();

    public bool HasGiftToday => CanCollectDayReward(Data.TotalReceivedRewards);

    MonthRewardsData Data => Model.RewardsData;

    public MonthRewardsData GetData() => Data;

    public void UpdateRewardStatus() => OnRewardStatusUpdated.Raise(HasGiftToday);
    public void TriggerAllRewardsCollected() => OnAllRewardsCollected.Raise();

    public bool IsDayRewardCollected(int dayIndex) => dayIndex < Data.TotalReceivedRewards;

    public bool CanCollectDayReward(int dayIndex) =>
        dayIndex == Data.TotalReceivedRewards && Data.LastReceivedRewardTime < UpdateMissionType.Day.GetStartTime();

    /// <summary>The caller grants the reward. After its last day the calendar begins anew; with a length of 0 it never does.</summary>
    public bool TryCollectDayReward(int dayIndex, int maxDaysCount)
    {
        if (!CanCollectDayReward(dayIndex)) return false;
        Data.TotalReceivedRewards = maxDaysCount == 0 ? dayIndex + 1 : (dayIndex + 1) % maxDaysCount;
        if (Data.TotalReceivedRewards == 0) TriggerAllRewardsCollected();
        Data.LastReceivedRewardTime = Clock.Utc;
        MarkAsDirty();
        UpdateRewardStatus();
        return true;
    }
}
