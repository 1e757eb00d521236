namespace Screens;

/// <summary>One milestone on the bar of mission points. It grants nothing: the popup gives all that are reached at once.</summary>
sealed class UIProgressBarDailyMissions(UpdateMissionType period, DailyMissionsProgressValue value, int index, Action onCollect)
{
    bool IsRewardCollected => Missions.IsProgressRewardCollected(index, period);
    bool IsReady => Missions.GetProgressValue(period) >= value.MaxValue && !IsRewardCollected;

    /// <summary>As the <see cref="MilestoneTrack"/> shows it.</summary>
    public Milestone Milestone => new(value.MaxValue, PrizeOf(value), IsRewardCollected);

    static MissionManager Missions => ServiceLocator.GetManager<MissionManager>();

    /// <summary>The table counts coins in units, which grow with the player's land.</summary>
    public static Prize? PrizeOf(DailyMissionsProgressValue value)
    {
        int unit = value.RewardType == TypeReward.Coins ? ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit() : 1;
        return Prizes.Of(value.RewardType, value.RewardAmount * unit);
    }

    public void OnCollectButtonPressed()
    {
        if (IsReady) onCollect();
    }
}
