using static Game.SevenDaysConfig;

namespace Game;

/// <summary>
/// A week of tasks, once in a player's life. This part opens the event and its days and ends it; the others hold its tasks,
/// what counts towards them, and its rewards.
/// </summary>
public sealed partial class SevenDaysManager : UpdatedScript, IAsyncInitializable, IPostInitializable
{
    /// <summary>Seconds between two looks at the clock.</summary>
    const float TimerInterval = 1;

    public SevenDaysConfig Config = new();

    bool initialised;

    /// <summary>Days, tasks or rewards have changed.</summary>
    public static Signal OnSevenDaysTasksUpdated { get; } = new();

    /// <summary>A day has ended, and the next has opened with it.</summary>
    public static Signal OnDayTurned { get; } = new();

    public static Signal<int> OnDayCompleted { get; } = new();
    public static Signal OnAllDaysCompleted { get; } = new();

    /// <summary>Also true again after the end, once a land opens: ask <see cref="IsAllDaysCompleted"/> too.</summary>
    public bool IsSevenDaysActive => Status.IsActive;

    public bool IsAllDaysCompleted => Status.IsAllDaysCompleted;

    /// <summary>From 1 to 7; 0 is none.</summary>
    public int LastUnlockedDay { get; private set; }

    public static SevenDaysModelController Model => PlayerProfile.GetModelController<SevenDaysModelController>();
    static SevenDaysStatusData Status => Model.GetStatusData();
    static AnalyticsManager Analytics => ServiceLocator.GetManager<AnalyticsManager>();
    static List<LandProgress> Lands => LandsManager.Model.Progress;
    static int CompletedLands => Lands.Count(land => land.Completed);
    static bool IsUnderWay => Status is { IsActive: true, IsAllDaysCompleted: false };

    bool IsLastDayOver => LastUnlockedDay == DayCount && GetTimeUntilNextDay() == TimeSpan.Zero;

    public static void InvokeOnSevenDaysTasksUpdated() => OnSevenDaysTasksUpdated.Raise();

    public Task PostInitializeAsync()
    {
        InitializeWeek();
        FillIdTaskDictionary();
        RefreshSevenDaysTasks();
        CountGameEntry();
        initialised = true;

        // Before the garage offers the gifts of a week that has run out.
        FollowClock();
        return Task.CompletedTask;
    }

    public bool IsDayUnlocked(int dayNumber) => LastUnlockedDay >= dayNumber;

    public void SetSevenDaysModeActive(bool isActive)
    {
        if (isActive == Status.IsActive) return;
        Status.IsActive = isActive;
        Model.MarkAsDirty();
        if (isActive && LastUnlockedDay == 0) SetDayUnlocked(1);
        InvokeOnSevenDaysTasksUpdated();
    }

    /// <summary>
    /// A day ends with the last second of its UTC date, and days that were missed are made up at once. From the eighth date on that would
    /// open and end them all within seconds: then one day opens now, and the next at midnight.
    /// </summary>
    public TimeSpan GetTimeUntilNextDay()
    {
        if (!IsUnderWay || Model.StartTime == default) return TimeSpan.Zero;
        var today = Clock.Utc.Date;
        bool missedWeek = LastUnlockedDay < DayCount && Model.StartTime <= today.AddDays(-DayCount);
        if (missedWeek) Model.StartTime = today.AddDays(-LastUnlockedDay);
        if (Model.StartTime > today) Model.StartTime = today.AddDays(1 - LastUnlockedDay);
        var left = Model.StartTime.AddDays(LastUnlockedDay).AddSeconds(-1) - Clock.Utc;
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>After the last day, ends the event.</summary>
    public void UnlockNextDayByTimer()
    {
        if (LastUnlockedDay >= DayCount)
        {
            RunOut(announce: true);
            return;
        }
        UnlockDay(LastUnlockedDay + 1);
        OnDayTurned.Raise();
        InvokeOnSevenDaysTasksUpdated();
    }

    public void UnlockDay(int dayNumber)
    {
        if (dayNumber <= LastUnlockedDay || dayNumber > DayCount) return;
        SetDayUnlocked(dayNumber);
    }

    public void SetDayUnlocked(int dayNumber)
    {
        if (dayNumber is < 1 or > DayCount) return;
        Status.LastUnlockedDay = LastUnlockedDay = Math.Max(LastUnlockedDay, dayNumber);
        Model.MarkAsDirty();
        CreateTasksForDay(dayNumber);

        // Worn items have no counter for a new task to begin from.
        CheckEquipment();
        InvokeOnSevenDaysTasksUpdated();
    }

    public override void CustomUpdate(float deltaTime)
    {
        if (initialised && UpdateService.CurrentTime % TimerInterval < deltaTime) FollowClock();
    }

    static void End(bool announce)
    {
        (Status.IsActive, Status.IsAllDaysCompleted) = (false, true);
        Model.MarkAsDirty();
        if (announce) OnAllDaysCompleted.Raise();
        InvokeOnSevenDaysTasksUpdated();
    }

    void FollowClock()
    {
        if (!IsUnderWay || GetTimeUntilNextDay() > TimeSpan.Zero) return;
        if (LastUnlockedDay < DayCount) UnlockNextDayByTimer();
        else RunOut(announce: !HasUncollectedDayUnlockRewards());
    }

    /// <summary>Nobody has asked for what this pays, so the player is told of it later.</summary>
    void RunOut(bool announce) => UnseenPrizes.Add(CollectAllAndEnd(announce));

    void InitializeWeek()
    {
        LastUnlockedDay = Status.LastUnlockedDay;
        if (!Status.IsActive || CompletedLands >= SevenDaysModelController.NeedToCompleteLands) return;
        SetSevenDaysModeActive(false);
        (Model.StartTime, LastUnlockedDay) = (default, 0);
    }

    void CheckSevenDaysModeActivation()
    {
        if (!Status.IsActive && CompletedLands < SevenDaysModelController.NeedToCompleteLands) return;

        // First, so that those who hear of the first day find its countdown running.
        if (Model.StartTime == default) Model.StartTime = Clock.Utc.Date;
        if (Status.IsActive) return;
        SetSevenDaysModeActive(true);
        SetDayUnlocked(1);
    }
}
