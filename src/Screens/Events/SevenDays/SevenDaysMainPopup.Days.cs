namespace Screens;

// Which day is viewed, the countdown to the next one, and where the list stands.
public sealed partial class SevenDaysMainPopup
{
    const string NextDayTerm = "sevenDays.nextDay", EndsTerm = "sevenDays.ends";

    internal UISevenDaysNavigationPanel NavigationPanel = null!;
    internal Countdown TimeLeft = null!;
    SceneObject timerContainer = null!;
    TranslatedText timerCaption = null!;

    /// <summary>Covers the list.</summary>
    internal SceneObject BlockRoot = null!;

    internal int CurrentActiveDay => NavigationPanel.GetCurrentActiveDay();

    static bool IsUnderWay => Week is { IsSevenDaysActive: true, IsAllDaysCompleted: false };

    protected override void OnFrame(float dt) => UpdateTimerDisplay();

    /// <summary>Every day's list begins at its top, where the tasks to collect are.</summary>
    void AutoScrollToCurrentDay()
    {
        SetScrollPosition(0);
        UnblockScroll();
    }

    /// <param name="y">Canvas units from the top of the list.</param>
    void SetScrollPosition(float y) => taskList.Content!.AnchoredPosition = taskList.Content.AnchoredPosition with { Y = y };

    void UnblockScroll() => BlockRoot.Active = false;

    void UpdateTimerDisplay()
    {
        // Several days may have passed; the seventh ends the event.
        while (IsUnderWay && Week.GetTimeUntilNextDay() <= TimeSpan.Zero) Week.UnlockNextDayByTimer();
        timerContainer.Active = IsUnderWay;

        // What was earned has come to the player, and the garage shows it.
        if (Week.IsAllDaysCompleted && !IsHidden) Hide();
        string caption = Week.LastUnlockedDay < SevenDaysConfig.DayCount ? NextDayTerm : EndsTerm;
        if (timerCaption.Term != caption) timerCaption.Term = caption;
    }

    /// <summary>Whoever views the newest day is taken along to the next.</summary>
    void FollowNewestDay()
    {
        if (CurrentActiveDay >= Week.LastUnlockedDay - 1) NavigationPanel.SetActiveDay(Week.LastUnlockedDay);
    }

    void OnDayChanged(int day)
    {
        order.Forget();
        LoadTasksForDay(day);
        RefreshProgressBars();
        AutoScrollToCurrentDay();
        taskList.Content!.Get<StaggeredEntry>()?.Play();
    }
}
