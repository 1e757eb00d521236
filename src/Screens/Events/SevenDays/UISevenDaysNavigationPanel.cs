/*
 * Builds a strip of day tabs and remembers which day is being viewed. A press on a tab comes back
 * to OnDayButtonClicked, which switches to an unlocked day or shows a refusal. SetActiveDay stores
 * the choice, redraws the tabs and then tells the listeners of OnDayChanged. The tabs keep no copy
 * of the week's state but read it from SevenDaysManager when shown, so a change there appears only
 * after RefreshNavigationPanel.
 */
using static Screens.SevenDaysLook;

namespace Screens;

/// <summary>The tabs of the seven days: which are open, which is viewed, where a reward waits, and which are done.</summary>
public sealed class UISevenDaysNavigationPanel : Script
{
    const string LockedTerm = "sevenDays.locked";

    const int Count = SevenDaysConfig.DayCount;

    /// <summary>The first day first.</summary>
    internal List<DayButton> DayButtons = [];

    int currentActiveDay = 1;

    /// <summary>Also for the day that was viewed already.</summary>
    public Signal<int> OnDayChanged { get; } = new();

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();

    public static SceneObject Build()
    {
        var panel = new UISevenDaysNavigationPanel();
        var tabs = Ui.Box("Days");
        for (int day = 1; day <= Count; day++)
        {
            // Floats, since whole numbers would divide to 0. With seven days, day 2 runs from 1/7
            // to 2/7 across a tall window. In a wide one both are taken from 1, giving 5/7 to 6/7,
            // because y grows upwards and day 1 belongs at the top.
            float from = (day - 1f) / Count, to = (float)day / Count;
            var slot = Ui.Box().Stretched().Holding(DayButton.Build(day).Stretched(TaskBoard.Gap / 4).As(out DayButton button));
            tabs.Holding(slot.ByShape(
                tall => tall.UiRect.SetAnchors(new(from, 0), new(to, 1)),
                wide => wide.UiRect.SetAnchors(new(0, 1 - to), new(1, 1 - from))));
            panel.DayButtons.Add(button);
        }
        return tabs.With(panel);
    }

    protected override void OnActivated() => RefreshNavigationPanel();

    public static bool HasUncollectedTaskRewardForDay(int day) =>
        Week.GetTasksForDay(day).Exists(task => task is { IsCompleted: true, IsCollected: false });

    public static bool AreAllTasksCompleted(int day) => Week.IsDayCompleted(day);

    public int GetCurrentActiveDay() => currentActiveDay;

    /// <summary>
    /// Does not look at the lock; OnDayButtonClicked does that before calling. The day is stored
    /// before the signal is raised, so a listener that asks GetCurrentActiveDay gets the new one.
    /// </summary>
    public void SetActiveDay(int day)
    {
        currentActiveDay = day;
        RefreshNavigationPanel();
        OnDayChanged.Raise(day);
    }

    public void RefreshNavigationPanel()
    {
        foreach (var tab in DayButtons) tab.Show(currentActiveDay);
    }

    internal void OnDayButtonClicked(int day)
    {
        if (Week.IsDayUnlocked(day)) SetActiveDay(day);
        else OnLockButtonClicked(day);
    }

    /// <summary>
    /// The text names the day before the locked one: for day 3 it receives 2.
    /// </summary>
    static void OnLockButtonClicked(int day) => GUIManager.ShowRefusal(Texts.Format(LockedTerm, day - 1));
}

/// <summary>The tab of one day.</summary>
public sealed class DayButton : Component
{
    const float MarkSize = 52, Inwards = 26;

    internal NewItemsIndicator Indicator = null!;
    int day;
    TabLook look = null!;
    /// <summary>
    /// The lock mark is the shade with the icon inside it, so one switch covers both.
    /// </summary>
    SceneObject lockMark = null!, completedCheck = null!;

    /// <param name="day">From 1.</param>
    public static SceneObject Build(int day)
    {
        var tab = new DayButton { day = day };
        var shade = Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched();
        return TaskBoard.Tab(Rows, Theme.Yellow, out tab.look,
                Ui.Column(gap: 0, DayName(day, Theme.SmallText, 52)).Pinned(Alignment.Centre, y: -6),
                shade.Holding(Ui.Icon("icons/lock", MarkSize).Pinned(Alignment.BottomRight, -Inwards, Inwards)).As(out tab.lockMark),
                Ui.Tile(Theme.Green, MarkSize, "icons/check").Pinned(Alignment.BottomRight, -Inwards, Inwards).As(out tab.completedCheck),
                Ui.QuietIndicator().As(out tab.Indicator))
            .Named($"Day{day}").With(tab).Calls<UISevenDaysNavigationPanel>(panel => panel.OnDayButtonClicked(day));
    }

    internal void Show(int activeDay)
    {
        bool isUnlocked = ServiceLocator.GetManager<SevenDaysManager>().IsDayUnlocked(day);
        look.IsChosen = day == activeDay;
        lockMark.Active = !isUnlocked;
        // Has to come before the button's Gives is set, which is read back from the indicator's
        // object.
        Indicator.SetText(isUnlocked && UISevenDaysNavigationPanel.HasUncollectedTaskRewardForDay(day));
        Require<Button>().Gives = Indicator.Object.Active;
        completedCheck.Active = isUnlocked && UISevenDaysNavigationPanel.AreAllTasksCompleted(day);
    }
}
