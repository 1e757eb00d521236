namespace Game;

/// <summary>The seven-day event.</summary>
public sealed class SevenDaysModel : Model
{
    public SevenDaysStatusData StatusData = new();

    /// <summary>The progress rewards taken, by index.</summary>
    public List<bool> CollectedRewards = [];

    /// <summary>The rewards taken for reaching a day, by its number less one.</summary>
    public List<bool> CollectedUnlockRewards = [];

    public List<SevenDaysTaskSaveData> SaveData = [];
    public List<SevenDaysProgressData> TasksProgressData = [];
}

/// <summary>Whether the event runs, and how far it has come.</summary>
public sealed class SevenDaysStatusData
{
    public bool IsActive;
    public bool IsAllDaysCompleted;
    public DateTime StartTime;

    /// <summary>The points earned with tasks.</summary>
    public int ProgressValue;

    /// <summary>From 1 to 7; 0 is none.</summary>
    [Within(0, SevenDaysConfig.DayCount)] public int LastUnlockedDay;
}

/// <summary>One drawn task. It is a value: a changed one must be written back into its list.</summary>
public record struct SevenDaysTaskSaveData()
{
    public string TaskId = "";
    public int Progress;

    /// <summary>Where the counter of its type stood when it was drawn.</summary>
    [Dormant] public int DayProgress;

    public bool IsCompleted;
    public bool IsCollected;
    [Dormant] public DateTime StartTime;

    /// <summary>From 1 to 7.</summary>
    public int DayNumber;
}

/// <summary>How often the player has done what one type of task counts.</summary>
public sealed class SevenDaysProgressData
{
    public int TaskProgress;
    public SevenDaysTaskType TaskType;
}

/// <summary>Keeps the event's tasks, counters, points and rewards taken.</summary>
public sealed class SevenDaysModelController : ModelController<SevenDaysModel>
{
    /// <summary>The lands to complete before the event is available.</summary>
    public const int NeedToCompleteLands = 2;

    readonly Dictionary<SevenDaysTaskType, SevenDaysProgressData> known = [];

    /// <summary>With the new total of points.</summary>
    public Signal<int> OnProgressChanged { get; } = new();

    public DateTime StartTime { get => Model.StatusData.StartTime; set => Set(ref Model.StatusData.StartTime, value); }

    public SevenDaysStatusData GetStatusData() => Model.StatusData;

    public bool IsAvailable() => GetProgressValue(SevenDaysTaskType.CompleteLand) >= NeedToCompleteLands
        && Model.StatusData is { IsActive: true, IsAllDaysCompleted: false };

    /// <summary>The event's points.</summary>
    public int GetProgressValue() => Model.StatusData.ProgressValue;

    public void SetProgressValue(int value)
    {
        Set(ref Model.StatusData.ProgressValue, value);
        OnProgressChanged.Raise(value);
    }

    public List<SevenDaysTaskSaveData> GetSaveData() => Model.SaveData;

    public SevenDaysProgressData GetProgressData(SevenDaysTaskType type) => GetOrAdd(type, known, Model.TasksProgressData,
        static (key, counter) => counter.TaskType == key, static key => new() { TaskType = key });

    /// <summary>The counter of one type of task.</summary>
    public int GetProgressValue(SevenDaysTaskType type) => GetProgressData(type).TaskProgress;

    public void SetProgress(SevenDaysTaskType type, int value) => Set(ref GetProgressData(type).TaskProgress, value);
    public void AddProgress(SevenDaysTaskType type, int amount) => SetProgress(type, GetProgressValue(type) + amount);

    /// <summary>Counts only while the event is available, and says whether it is.</summary>
    public bool AddProgressWithAvailability(SevenDaysTaskType type, int amount)
    {
        if (!IsAvailable()) return false;
        AddProgress(type, amount);
        return true;
    }

    public bool IsRewardCollected(int rewardIndex) => Model.CollectedRewards.IsSet(rewardIndex);
    public void SetRewardCollected(int rewardIndex) => Collect(Model.CollectedRewards, rewardIndex);

    public bool IsUnlockRewardCollected(int dayIndex) => Model.CollectedUnlockRewards.IsSet(dayIndex);
    public void SetUnlockRewardCollected(int dayIndex) => Collect(Model.CollectedUnlockRewards, dayIndex);

    void Collect(List<bool> rewards, int index)
    {
        rewards.Raise(index);
        MarkAsDirty();
    }
}
