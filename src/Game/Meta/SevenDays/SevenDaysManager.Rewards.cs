namespace Game;

// What days and tasks pay. The prizes along the bar of points are granted by the popup, which also adds the points.
public sealed partial class SevenDaysManager
{
    /// <summary>The event runs, and one of its unlocked days still holds its reward.</summary>
    public bool ShouldShowSevenDaysDailyPopup => IsUnderWay && HasUncollectedDayUnlockRewards();

    public bool IsDayUnlockRewardCollected(int dayNumber) => Model.IsUnlockRewardCollected(dayNumber - 1);

    public bool CanCollectDayUnlockReward(int dayNumber) =>
        dayNumber >= 1 && IsDayUnlocked(dayNumber) && !IsDayUnlockRewardCollected(dayNumber);

    public bool HasUncollectedDayUnlockRewards()
    {
        for (int day = 1; day <= LastUnlockedDay; day++)
            if (!IsDayUnlockRewardCollected(day)) return true;
        return false;
    }

    /// <summary>An empty one, for a day that has none.</summary>
    public SevenDaysDayUnlockReward GetDayUnlockReward(int dayNumber) =>
        Config.GetDayUnlockReward(dayNumber) ?? new(0, SevenDaysRewardType.None, 0, default);

    /// <summary>For a caller that grants the reward itself.</summary>
    public void SetDayUnlockRewardCollected(int dayNumber)
    {
        Analytics.TrackSevenDaysRewardCollected(dayNumber);
        Model.SetUnlockRewardCollected(dayNumber - 1);
    }

    public bool TryCollectDayUnlockReward(int dayNumber)
    {
        if (!CanCollectDayUnlockReward(dayNumber)) return false;
        SetDayUnlockRewardCollected(dayNumber);
        var reward = GetDayUnlockReward(dayNumber);
        GiveReward(reward.RewardType, reward.RewardAmount);
        InvokeOnSevenDaysTasksUpdated();
        return true;
    }

    /// <summary>False, and nothing is paid, for a task that is unknown, unfinished or collected already.</summary>
    public bool CollectTaskReward(string taskId)
    {
        int index = Saved.FindIndex(saved => saved.TaskId == taskId && saved is { IsCompleted: true, IsCollected: false });
        if (index < 0) return false;
        Store(index, Saved[index] with { IsCollected = true });
        var task = GetTaskData(taskId);
        GiveReward(task.RewardType, task.RewardAmount);
        InvokeOnSevenDaysTasksUpdated();
        return true;
    }

    /// <summary>Pays the finished tasks and the gifts that still wait, says what they were, and ends the event for good.</summary>
    public List<Prize?> CollectAllAndEnd()
    {
        List<Prize?> paid = [];
        foreach (var task in Config.GetAllTasks())
            if (CollectTaskReward(task.TaskId)) paid.Add(Prizes.Of(task.RewardType, task.RewardAmount));
        foreach (var gift in Config.DayUnlockRewards)
            if (TryCollectDayUnlockReward(gift.DayNumber)) paid.Add(Prizes.Of(gift.RewardType, gift.RewardAmount));
        End(announce: true);
        return paid;
    }

    public List<SevenDaysProgressValue> GetProgressValues()
    {
        return Config.ProgressValues;
    }

    /// <summary>The event's points have reached a prize that is not taken yet.</summary>
    public bool HasUncollectedProgressRewards() => GetProgressValues().Index()
        .Any(prize => prize.Item.MaxValue <= Model.GetProgressValue() && !IsProgressRewardCollected(prize.Index));

    public bool IsProgressRewardCollected(int index) => Model.IsRewardCollected(index);
    public void SetProgressRewardCollected(int index) => Model.SetRewardCollected(index);

    /// <param name="amount">Of a chest, the number of its <see cref="ChestType"/>.</param>
    public void GiveReward(SevenDaysRewardType rewardType, int amount) =>
        Prizes.Give(Prizes.Of(rewardType, amount), nameof(SevenDaysManager));
}
