/*
 * Redraws the day tabs from the state that SevenDaysManager holds, and keeps only the viewed day
 * itself. A click on an open day goes through SetActiveDay, which stores the day, refreshes the
 * tabs and then raises OnDayChanged; a click on a locked day only shows a refusal.
 */
namespace Game;

/// <summary>The tabs of the seven days: which are open, which is viewed, where a reward waits, and which are done.</summary>
public sealed class UISevenDaysNavigationPanel : Script
{
    public const string LockedTerm = "sevenDays.locked";

    /// <summary>The first day first.</summary>
    public List<DayButton> DayButtons = [];

    int currentActiveDay = 1;

    /// <summary>Also for the day that was viewed already.</summary>
    public Signal<int> OnDayChanged { get; } = new();

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();

    public static bool HasUncollectedTaskRewardForDay(int day) =>
        Week.GetTasksForDay(day).Exists(task => task is { IsCompleted: true, IsCollected: false });

    public static bool AreAllTasksCompleted(int day) => Week.IsDayCompleted(day);

    public int GetCurrentActiveDay() => currentActiveDay;

    /// <summary>
    /// Does not check the lock, which OnDayButtonClicked does before calling. The signal comes
    /// last, so a listener that asks for the current day gets the new one.
    /// </summary>
    public void SetActiveDay(int day)
    {
        currentActiveDay = day;
        RefreshNavigationPanel();
        OnDayChanged.Raise(day);
    }

    public void RefreshNavigationPanel()
    {
        foreach (var tab in DayButtons)
        {
            bool isUnlocked = Week.IsDayUnlocked(tab.DayNumber);
            tab.Look.IsChosen = tab.DayNumber == currentActiveDay;
            tab.LockMark.Active = !isUnlocked;
            // A locked day shows neither this mark nor the check, whatever its tasks say.
            tab.Indicator.SetText(isUnlocked && HasUncollectedTaskRewardForDay(tab.DayNumber));
            tab.CompletedCheck.Active = isUnlocked && AreAllTasksCompleted(tab.DayNumber);
        }
    }

    public void OnDayButtonClicked(int day)
    {
        if (Week.IsDayUnlocked(day)) SetActiveDay(day);
        else OnLockButtonClicked(day);
    }

    /// <summary>
    /// Redraws without raising OnDayChanged, since the viewed day stays the same.
    /// </summary>
    protected override void OnActivated() => RefreshNavigationPanel();

    static void OnLockButtonClicked(int day)
    {
        // The text is given the day before the locked one: a click on locked day 3 passes 2.
        GUIManager.ShowRefusal(Texts.Format(LockedTerm, day - 1));
    }
}

/// <summary>The tab of one day.</summary>
public sealed class DayButton : Component
{
    /// <summary>From 1.</summary>
    public int DayNumber;
    public TabLook Look = null!;
    public NewItemsIndicator Indicator = null!;
    public SceneObject LockMark = null!, CompletedCheck = null!;
}
