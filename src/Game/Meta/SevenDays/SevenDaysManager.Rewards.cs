namespace Game;

// What days and tasks pay. While the event runs, the popup grants the prizes along the bar of points, and adds the points.
public sealed partial class SevenDaysManager
{
    /// <summary>The source of the coins and gems along the bar in the analytics.</summary>
    public const string ProgressSource = "SevenDaysProgress";

    /// <summary>Both the last day's gift and the last milestone bring her. Whoever has her gets one of her cards.</summary>
    public static Prize Alfa => new RobotStanding(RobotNameType.Alfa).IsUnlocked
        ? new Prize.Cards(RobotNameType.Alfa, 1)
        : new Prize.Robot(RobotNameType.Alfa, 0);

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

    public static Prize? PrizeOf(SevenDaysDayUnlockReward gift) => gift switch
    {
        { RewardType: SevenDaysRewardType.Chest, RewardAmount: < 0 or > (int)ChestType.Wood } => new Prize.Keys(ChestType.Bronze),
        { RewardType: SevenDaysRewardType.Cards, DayNumber: SevenDaysConfig.DayCount } => Alfa,
        _ => Prizes.Of(gift.RewardType, gift.RewardAmount),
    };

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
        Prizes.Give(PrizeOf(GetDayUnlockReward(dayNumber)), nameof(SevenDaysManager));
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

    /// <summary>Ends the event for good, pays all that was reached in it and not taken, and says what that was.</summary>
    public List<Prize> CollectAllAndEnd(bool announce = true)
    {
        List<Prize?> won = [];

        // A task's points may reach another prize, and that prize may finish another task.
        while (CollectAll() is [_, ..] collected) won.AddRange(collected);
        End(announce);
        return [.. Prizes.Merge(won).OrderByDescending(prize => prize is Prize.Robot)];
    }

    public List<SevenDaysProgressValue> GetProgressValues()
    {
        return Config.ProgressValues;
    }

    /// <summary>
    /// The event's points have reached a prize that is not taken yet. The last one waits for all tasks, since taking it ends the event.
    /// </summary>
    public bool HasUncollectedProgressRewards() =>
        Enumerable.Range(0, GetProgressValues().Count).SkipLast(HasTasksLeft ? 1 : 0).Any(IsProgressRewardWaiting);

    public bool IsProgressRewardCollected(int index) => Model.IsRewardCollected(index);
    public void SetProgressRewardCollected(int index) => Model.SetRewardCollected(index);

    /// <summary>Marks the prize as taken, for a caller that gives it. False when it is not reached, or taken already.</summary>
    public bool TryTakeProgressReward(int index)
    {
        if (!IsProgressRewardWaiting(index)) return false;
        SetProgressRewardCollected(index);
        return true;
    }

    /// <param name="amount">Of a chest, the number of its <see cref="ChestType"/>.</param>
    public void GiveReward(SevenDaysRewardType rewardType, int amount) =>
        Prizes.Give(Prizes.Of(rewardType, amount), nameof(SevenDaysManager));

    bool HasTasksLeft => Config.GetAllTasks().Exists(task => !GetTaskSave(task.TaskId).IsCollected);

    /// <summary>All that waits now.</summary>
    List<Prize?> CollectAll()
    {
        var tasks = Config.GetAllTasks().FindAll(task => CollectTaskReward(task.TaskId));
        Model.SetProgressValue(Model.GetProgressValue() + tasks.Sum(task => task.Target));

        var milestones = Enumerable.Range(0, GetProgressValues().Count).Where(TryTakeProgressReward).SelectMany(PrizesAt).ToList();
        Prizes.Give(milestones, ProgressSource);

        // Named before it is given: once Alfa has come, her gift would be a card.
        var gifts = Config.DayUnlockRewards.Select(gift => (Prize: PrizeOf(gift), IsTaken: TryCollectDayUnlockReward(gift.DayNumber)))
            .Where(gift => gift.IsTaken).Select(gift => gift.Prize).ToList();
        return [.. milestones, .. gifts, .. tasks.Select(task => Prizes.Of(task.RewardType, task.RewardAmount))];
    }

    bool IsProgressRewardWaiting(int index) =>
        GetProgressValues()[index].MaxValue <= Model.GetProgressValue() && !IsProgressRewardCollected(index);

    Prize?[] PrizesAt(int index) => GetProgressValues() is var all && index == all.Count - 1
        ? [Alfa, new Prize.Keys(ChestType.Legendary)] : [Prizes.Of(all[index].RewardType, all[index].RewardAmount)];
}
