/*
 * Shows the tasks of the viewed day, the track of points and the final prize, and passes presses
 * on to the event's manager. Build creates the parts, OnActivated connects them to the events of
 * the manager, the model, the wallet and the track, and OnStarted makes the milestones and chooses
 * the first day. Changes end in LoadTasksForDay, which fills the list, and RefreshProgressBars,
 * which redraws track, prize card and focus. The second uses the rows left by the first, so the
 * list is loaded before the track is refreshed.
 */
using static Game.ServiceLocator;
using static Screens.SevenDaysLook;
using static Screens.TaskBoard;

namespace Screens;

/// <summary>
/// The seven-day event: the tasks of one day, the bar of points, and Alfa at its end.
/// This part shows it and gives the prizes; the other moves between the days.
/// </summary>
public sealed partial class SevenDaysMainPopup : GUIPopup
{
    /// <summary>
    /// RailWidth and PosterWidth apply to a wide window, where days, board and poster stand side by
    /// side; TallTabHeight applies to a tall one, where they are stacked.
    /// </summary>
    const float RailWidth = 230, PosterWidth = 680, TallTabHeight = 124;

    static readonly Swatch Ground = new(0x3A2168, 0x1A1440);

    internal MilestoneTrack Track = null!;
    internal PointsCounter Points = null!;
    internal FinalPrizeCard RobotCard = null!;
    TranslatedText prizeName = null!;
    /// <summary>
    /// Remembers the order of the rows while a day is viewed; OnDayChanged clears it before the
    /// next day's tasks are sorted.
    /// </summary>
    readonly TaskOrder order = new();
    ScrollView taskList = null!;
    List<UISevenDaysTaskElement> taskElements = [];
    List<UIProgressBarSevenDays> progressBars = [];

    static SevenDaysManager Week => GetManager<SevenDaysManager>();
    static SevenDaysModelController SavedWeek => SevenDaysManager.Model;

    /// <summary>Beside the final prize.</summary>
    bool HasMoreToTake => Track.Stops.Any(stop => stop.Claim.State == ClaimState.Ready)
        || Enumerable.Range(1, Week.LastUnlockedDay).Any(UISevenDaysNavigationPanel.HasUncollectedTaskRewardForDay);

    public static SceneObject Build()
    {
        // The tabs lie outside the board, so their top adds up what is above them: the banner, a
        // gap, the track and another gap.
        const float TallTabsTop = BannerHeight + TrackHeight + 2 * Gap, Left = RailWidth + Theme.Gap, Right = PosterWidth + Theme.Gap;
        var popup = new SevenDaysMainPopup();

        // The countdown stands below its caption, or where there is no room for that beside it, and a long caption is written smaller.
        var line = Timer(NextDayTerm, out popup.TimeLeft).Having(out popup.timerCaption);
        popup.timerCaption.Object.Flexible(1e-6f).Require<Label>().Wraps = false;
        // The countdown changes its parent with the window's shape: in a wide one it goes into the
        // column below the caption, in a tall one into the caption's own line.
        var timer = Ui.Column(gap: 0, line).As(out popup.timerContainer)
            .ByShape((it, wide) => popup.TimeLeft.Object.SetParent(wide ? it : line, keepWorld: false));
        var poster = Poster(Royal, Alfa, Ui.Text("sevenDays.prize", Theme.ButtonText).As(out popup.prizeName), "sevenDays.about", timer,
                out popup.RobotCard, SevenDaysLook.Points, takeTerm: "sevenDays.finish")
            .ByShape(tall => tall.Across(Alignment.Top, BannerHeight), wide => wide.Down(Alignment.Right, PosterWidth));
        var finish = popup.RobotCard.CollectButton;
        finish.Object.Calls<SevenDaysMainPopup>(it => it.OnCollectRobotButtonPressed());
        (finish.Gives, finish.IsOnlyByChoice) = (false, true);

        var days = UISevenDaysNavigationPanel.Build().As(out popup.NavigationPanel).ByShape(
            tall => tall.Across(Alignment.Top, TallTabHeight, y: -TallTabsTop),
            wide => wide.Down(Alignment.Left, RailWidth));
        var track = TaskBoard.Track(Plate, out popup.Track, out popup.Points, out var stars, SevenDaysLook.Points)
            .Across(Alignment.Top, TrackHeight);
        // In a tall window the list starts a tab's height and a gap lower, to leave room for the
        // day tabs that are laid over the board.
        var list = Ui.Box("Tasks").Holding(List().Stretched().As(out popup.taskList), Ui.TouchCover().As(out popup.BlockRoot))
            .ByShape((it, wide) => it.Stretched(0, 0, TrackHeight + Gap + (wide ? 0 : TallTabHeight + Gap), 0));
        var board = Ui.Box("Board").Holding(track, list).ByShape(
            tall => tall.Stretched(0, 0, BannerHeight + Gap, 0),
            wide => wide.Stretched(Left, Right, 0, 0));

        return Ui.Page(PopupType.SevenDaysMainPopup, "sevenDays.title", Ui.Box("Week").Holding(poster, board, days, stars), popup,
                Theme.Purple, [Currency.Energy, Currency.Coins, Currency.Gems])
            .Grounded(Ground, Rows).WithPlus<SevenDaysMainPopup>("energy", it => it.OnEnergyButtonPressed());
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        var (model, wallet) = (SavedWeek, Till.Wallet);
        Listen(SevenDaysManager.OnSevenDaysTasksUpdated, OnSevenDaysTasksUpdated);
        Listen(SevenDaysManager.OnDayTurned, FollowNewestDay);
        Listen(model.OnProgressChanged, (int _) => RefreshProgressBars());

        // Gems that are spent on energy from here count towards a task, of which the manager says nothing.
        Listen(wallet.OnGemsAmountChanged, (ChangeableValue<long> _) => OnSevenDaysTasksUpdated());
        Listen(Track.Pressed, OnMilestonePressed);
        Listen(NavigationPanel.OnDayChanged, OnDayChanged);
    }

    protected override void OnStarted()
    {
        CreateProgressBars();
        // LastUnlockedDay may still be 0, while the days on the panel start at 1.
        NavigationPanel.SetActiveDay(Math.Max(1, Week.LastUnlockedDay));
        // Days are folded into the hours: 1 day, 2 hours, 3 minutes and 4 seconds is written
        // 26:03:04.
        TimeLeft.Writer = static left => $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";
        TimeLeft.Follow(() => Week.GetTimeUntilNextDay());
        UpdateTimerDisplay();
    }

    /// <summary>Ends the event for good, so whatever else was earned and not yet taken comes with it.</summary>
    internal void OnCollectRobotButtonPressed()
    {
        // Drops a press while the popup leaves or before the prize is ready, because
        // CollectAllAndEnd cannot be taken back.
        if (IsHidden || RobotCard.State != ClaimState.Ready) return;
        GiftPopup.Show(Week.CollectAllAndEnd(), RobotCard.Picture, light: Theme.Sky);
        Hide();
    }

    void CreateProgressBars()
    {
        // Built in the order of the track's stops, since OnMilestonePressed uses one index for
        // both lists.
        progressBars = [.. Week.GetProgressValues().Select((value, index) => new UIProgressBarSevenDays(value, index))];
        RefreshProgressBars();
    }

    /// <summary>
    /// The order matters: Track.Show sets the stops, the last of them is then overridden, and
    /// RobotCard.Show settles the state that the lines below read. With no milestones the card and
    /// the last stop are left alone.
    /// </summary>
    void RefreshProgressBars()
    {
        int points = SavedWeek.GetProgressValue();
        Track.Show(points, progressBars.ConvertAll(bar => bar.Milestone));
        Points.Show(points);
        if (progressBars is [.., { Milestone: var last }])
        {
            RobotCard.Show(points, last.Points, last.IsTaken);

            // Taking it ends the week, which only the card's button says.
            Track.Stops[^1].Claim.Show(last.Prize, ClaimState.Locked);
            Track.Stops[^1].Claim.LockedMark.Active = RobotCard.State == ClaimState.Locked;
        }

        // Whoever has Alfa gets one of her cards instead.
        bool isAlfaNew = SevenDaysManager.Alfa is Prize.Robot;
        prizeName.Term = isAlfaNew ? "sevenDays.prize" : "sevenDays.prize.card";
        RobotCard.About.Term = RobotCard.State == ClaimState.Ready ? "sevenDays.about.won"
            : isAlfaNew ? "sevenDays.about" : "sevenDays.about.card";

        // Ending the week is the last thing to do, and only then the greenest button.
        RobotCard.CollectButton.Object.Find("Face")!.Require<Image>().Sprite =
            Plates.Face(HasMoreToTake ? Theme.Slate : Theme.Green, Theme.Radius);
        // Focus prefers something to collect among tasks, stops and days. Failing that it goes to
        // the viewed day's button, at index 2 for day 3.
        Get<FocusScope>()?.First =
            FirstGift(taskElements.ConvertAll(task => task.Row), Track.Stops, NavigationPanel.DayButtons)
            ?? NavigationPanel.DayButtons[CurrentActiveDay - 1].Require<Button>();
    }

    void OnSevenDaysTasksUpdated()
    {
        // The viewed day can lie beyond the last one unlocked, for instance when the event has
        // begun anew; then the view moves back, and OnDayChanged reloads it.
        if (CurrentActiveDay > Week.LastUnlockedDay) NavigationPanel.SetActiveDay(Math.Max(1, Week.LastUnlockedDay));
        else RefreshAllContent();
    }

    void RefreshAllContent()
    {
        LoadTasksForDay(CurrentActiveDay);
        NavigationPanel.RefreshNavigationPanel();
        RefreshProgressBars();
    }

    void LoadTasksForDay(int day)
    {
        // A save made under another day counts as neither completed nor collected here, so its
        // task is sorted as one still to do.
        var saves = order.Sort(Week.Config.GetTasksForDay(day).Select(SaveOf), save => save.TaskId,
            save => ClaimView.StateOf(save.DayNumber == day && save.IsCompleted, save.DayNumber == day && save.IsCollected));
        taskElements = taskList.Content!.Object.KeepChildren<UISevenDaysTaskElement>(saves.Count, new(UISevenDaysTaskElement.Build));
        foreach (var (row, save) in taskElements.Zip(saves)) row.Initialize(save, Points);

        // Uses the stored save only if its id matches. Otherwise the row gets a fresh one, started
        // now and for this day, which is not stored here.
        SevenDaysTaskSaveData SaveOf(SevenDaysTaskData task) =>
            Week.GetTaskSave(task.TaskId) is var save && save.TaskId == task.TaskId
                ? save
                : new() { TaskId = task.TaskId, StartTime = Clock.Utc, DayNumber = day };
    }

    void OnEnergyButtonPressed() => GUIManager.ShowPopupOnce(PopupType.EnergyPopup);

    void OnMilestonePressed(int index)
    {
        // The bar decides whether the press gives anything; the refresh follows either way and
        // shows the result.
        progressBars[index].OnCollectButtonPressed(Track.Stops[index].Claim);
        RefreshProgressBars();
    }
}
