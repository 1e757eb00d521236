namespace Game;

/// <summary>The seven-day event: each day's tasks, the gift for opening a day, and the prizes along the bar of points.</summary>
[Shared]
public sealed class SevenDaysConfig
{
    public const int DayCount = 7;

    public List<SevenDaysTaskData> Day1Tasks = [], Day2Tasks = [], Day3Tasks = [], Day4Tasks = [], Day5Tasks = [], Day6Tasks = [],
        Day7Tasks = [];

    public List<SevenDaysDayUnlockReward> DayUnlockRewards = [];
    public List<SevenDaysProgressValue> ProgressValues = [];

    public List<SevenDaysTaskData> GetTasksForDay(int dayNumber) => dayNumber switch
    {
        1 => Day1Tasks,
        2 => Day2Tasks,
        3 => Day3Tasks,
        4 => Day4Tasks,
        5 => Day5Tasks,
        6 => Day6Tasks,
        7 => Day7Tasks,
        _ => [],
    };

    public List<SevenDaysTaskData> GetAllTasks() => [.. Enumerable.Range(1, DayCount).SelectMany(GetTasksForDay)];

    public SevenDaysDayUnlockReward? GetDayUnlockReward(int dayNumber) =>
        dayNumber == 0 ? null : DayUnlockRewards.Find(reward => reward.DayNumber == dayNumber);
}

/// <param name="DayNumber">From 1.</param>
[Shared]
public sealed record SevenDaysDayUnlockReward(
    int DayNumber, SevenDaysRewardType RewardType, int RewardAmount, AssetRef<Sprite> IconReference);

/// <param name="MaxValue">The points that win it.</param>
[Shared]
public sealed record SevenDaysProgressValue(
    int MaxValue, SevenDaysRewardType RewardType, int RewardAmount, AssetRef<Sprite> ImageReference, [Dormant] int CurrentValue = 0);

/// <summary>With <see cref="Chest"/>, the amount beside it is the number of a <see cref="ChestType"/>.</summary>
public enum SevenDaysRewardType { None = 0, Coins = 1, Gems = 2, Chest = 3, Cards = 4 }
