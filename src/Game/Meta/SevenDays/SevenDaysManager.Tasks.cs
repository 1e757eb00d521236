using static Game.SevenDaysConfig;

namespace Game;

// The tasks of the unlocked days. Each follows the counter of its type, so a late one begins with all that was done before it.
public sealed partial class SevenDaysManager
{
    static readonly SevenDaysTaskData UnknownTask = new();

    readonly Dictionary<string, SevenDaysTaskData> tasks = [];

    static List<SevenDaysTaskSaveData> Saved => Model.GetSaveData();

    public SevenDaysTaskData GetTaskData(string taskId) => tasks.GetValueOrDefault(taskId, UnknownTask);
    public SevenDaysTaskSaveData GetTaskSave(string taskId) => Saved.FirstOrDefault(saved => saved.TaskId == taskId, new());
    public List<SevenDaysTaskSaveData> GetTasksForDay(int dayNumber) => Saved.FindAll(saved => saved.DayNumber == dayNumber);

    public bool IsDayCompleted(int dayNumber) =>
        GetTasksForDay(dayNumber) is { Count: > 0 } day && day.TrueForAll(saved => saved.IsCompleted);

    public void CreateTasksForDay(int dayNumber)
    {
        foreach (var task in Config.GetTasksForDay(dayNumber).Where(task => !Saved.Exists(saved => saved.TaskId == task.TaskId)))
        {
            int count = Model.GetProgressValue(task.TaskType);
            Saved.Add(new()
            {
                TaskId = task.TaskId,
                Progress = count,
                DayProgress = count,
                IsCompleted = count >= task.RequiredCount,
                StartTime = Clock.Utc,
                DayNumber = dayNumber,
            });
        }
        Model.MarkAsDirty();
    }

    /// <summary>Advances the open tasks of the type, but not its counter.</summary>
    public void IncreaseTaskProgress(SevenDaysTaskType taskType, int addValue)
    {
        foreach (int index in OpenTasks(taskType)) SetProgress(index, Saved[index].Progress + addValue);
    }

    static void Store(int index, SevenDaysTaskSaveData task)
    {
        Saved[index] = task;
        Model.MarkAsDirty();
    }

    /// <summary>Their indices. Those of a day that opens during the walk are left out: they begin with the change counted.</summary>
    IEnumerable<int> OpenTasks(SevenDaysTaskType type) => Enumerable.Range(0, Saved.Count).Where(index =>
        !Saved[index].IsCompleted && tasks.TryGetValue(Saved[index].TaskId, out var task) && task.TaskType == type);

    void SetProgress(int index, int progress)
    {
        var saved = Saved[index];
        bool completes = !saved.IsCompleted && progress >= GetTaskData(saved.TaskId).RequiredCount;
        Store(index, saved with { Progress = progress, IsCompleted = saved.IsCompleted || completes });
        if (!completes) return;
        Analytics.TrackSevenDaysCompletedTask(saved.DayNumber, saved.TaskId);
        CheckDayCompletion(saved.DayNumber);
    }

    void CheckDayCompletion(int dayNumber)
    {
        if (!IsDayCompleted(dayNumber)) return;
        Analytics.TrackSevenDaysCompletedDays(dayNumber);
        OnDayCompleted.Raise(dayNumber);
        if (IsDayCompleted(LastUnlockedDay)) UnlockDay(LastUnlockedDay + 1);
        if (dayNumber == DayCount) CheckAllDaysCompletion();
    }

    void CheckAllDaysCompletion()
    {
        if (!IsAllDaysCompleted && IsLastDayOver && Enumerable.Range(1, DayCount).All(IsDayCompleted)) RunOut(announce: true);
    }

    void FillIdTaskDictionary()
    {
        tasks.Clear();
        foreach (var task in Config.GetAllTasks())
            if (!tasks.TryAdd(task.TaskId, task)) CustomDebug.LogWarning($"Two tasks of the seven days are called {task.TaskId}.");
    }

    void RefreshSevenDaysTasks()
    {
        CountRobotLevel();
        CountLands();
        CountEscorts();

        // A task that the table has lost is listed nowhere: it would hold its day open, or its badge lit, for good.
        Saved.RemoveAll(saved => !tasks.ContainsKey(saved.TaskId));
        for (int day = 1; day <= LastUnlockedDay; day++) CreateTasksForDay(day);
        FollowCounters();
        CheckEquipment();
        CheckAllDaysCompletion();
        InvokeOnSevenDaysTasksUpdated();
    }

    // Worn items have no counter: following it would show a finished task at 0.
    void FollowCounters()
    {
        for (int index = 0, count = Saved.Count; index < count; index++)
        {
            if (!tasks.TryGetValue(Saved[index].TaskId, out var task) || task.TaskType == SevenDaysTaskType.EquipEquipment) continue;
            int counted = Model.GetProgressValue(task.TaskType);
            if (Saved[index].Progress == counted) continue;
            Store(index, Saved[index] with { DayProgress = counted });
            SetProgress(index, counted);
        }
    }
}
