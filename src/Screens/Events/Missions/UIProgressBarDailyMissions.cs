namespace Screens;

/// <summary>One milestone on the bar of mission points. It grants nothing: the popup gives all that are reached at once.</summary>
sealed class UIProgressBarDailyMissions(UpdateMissionType period, DailyMissionsProgressValue value, int index, Action onCollect)
{
    bool IsRewardCollected => Missions.IsProgressRewardCollected(index, period);
    bool IsReady => Missions.GetProgressValue(period) >= value.MaxValue && !IsRewardCollected;

    /// <summary>As the <see cref="MilestoneTrack"/> shows it.</summary>
    public Milestone Milestone => new(value.MaxValue, value.GetPrize(), IsRewardCollected);

    static MissionManager Missions => ServiceLocator.GetManager<MissionManager>();

    public void OnCollectButtonPressed()
    {
        if (IsReady) onCollect();
    }
}
