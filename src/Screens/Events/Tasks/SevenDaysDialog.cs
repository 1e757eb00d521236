/*
 * Builds the main page of the seven-day event and hands its parts to a SevenDayMainPopup, which
 * runs it. Build puts together the poster of the final prize, the day tabs, the bar of points and
 * the task list, and arranges them anew for tall and wide windows. The script comes first because
 * the helpers write what they build into its fields; a button can be wired only after the helper
 * that makes it has run. The colours, the portrait and DayName are public and also serve the
 * dialog of the week's gifts.
 */
using static Screens.TaskBoard;
using static Game.SevenDaysTaskType;

namespace Screens;

/// <summary>The seven days, in violet and gold: the days on the left, their tasks in the middle, Alfa on the right.</summary>
static class SevenDaysDialog
{
    const float RailWidth = 230, PosterWidth = 680, TallTabHeight = 136;

    /// <summary>
    /// SevenDaysGiftsDialog paints its cells and frame with these too, so a change of colour shows
    /// in both dialogs.
    /// </summary>
    public static readonly Swatch Royal = new(0xB872F8, 0x5B34C0), Rows = new(0x7D68BE, 0x56449A), Plate = new(0x463480, 0x30235E);
    static readonly Swatch Ground = new(0x3A2168, 0x1A1440);

    /// <summary>Her portrait with ink fine enough for a poster.</summary>
    public static Sprite Alfa { get; } = RobotPortraits.All["alfa"](new IconArt().Finer(0.45f)).ToSprite();

    public static SceneObject Build()
    {
        // Where the tabs begin in a tall window, below the banner and the bar: 336 + 264 + 2 * 16
        // = 632. Left and Right keep the board clear of the rail and the poster in a wide one.
        const float TallTabsTop = BannerHeight + TrackHeight + 2 * Gap, Left = RailWidth + Theme.Gap, Right = PosterWidth + Theme.Gap;
        var script = new SevenDayMainPopup { TaskTemplate = new(TaskRow) };
        // Made before the poster, which takes the finished timer as one of its pieces.
        var timer = Timer(SevenDayMainPopup.NextDayTerm, out script.Timer).As(out script.TimerContainer).Having(out script.TimerCaption);
        var poster = Poster(Royal, Alfa, Ui.Text("sevenDays.prize", Theme.ButtonText), "sevenDays.about", timer, out script.RobotCard)
            .ByShape(tall => tall.Across(Alignment.Top, BannerHeight), wide => wide.Down(Alignment.Right, PosterWidth));
        script.RobotCard.CollectButton.Object.Calls<SevenDayMainPopup>(popup => popup.OnCollectRobotButtonPressed());

        // The tabs are not a child of the board. In a tall window they are laid over a space that
        // the list leaves free inside it, so their place and the list's inset must change
        // together.
        var days = DayTabs(out script.NavigationPanel).ByShape(
            tall => tall.Across(Alignment.Top, TallTabHeight, y: -TallTabsTop),
            wide => wide.Down(Alignment.Left, RailWidth));
        var track = Track(Plate, out script.Track, out script.Points, out var stars).Across(Alignment.Top, TrackHeight);
        // The cover comes after the list and so lies over it. In a tall window the inset is 264 +
        // 16 + 136 + 16 = 432. The board starts at 336 + 16 = 352, so the list starts at 784, one
        // gap below the tabs, which run from 632 to 768.
        var list = Ui.Box("Tasks").Holding(List().Stretched().As(out script.TaskList), Ui.TouchCover().As(out script.BlockRoot))
            .ByShape((it, wide) => it.Stretched(0, 0, TrackHeight + Gap + (wide ? 0 : TallTabHeight + Gap), 0));
        var board = Ui.Box("Board").Holding(track, list).ByShape(
            tall => tall.Stretched(0, 0, BannerHeight + Gap, 0),
            wide => wide.Stretched(Left, Right, 0, 0));

        return Ui.Page(PopupType.SevenDaysMainPopup, "sevenDays.title", Ui.Box("Week").Holding(poster, board, days, stars), script,
                Theme.Purple, [Currency.Energy, Currency.Coins, Currency.Gems])
            .Grounded(Ground, Rows).WithPlus<SevenDayMainPopup>("energy", popup => popup.OnEnergyButtonPressed());
    }

    /// <summary>The word "Day" and its number.</summary>
    public static SceneObject[] DayName(int day, float wordSize, float numberSize) =>
        [Ui.Text("sevenDays.day", wordSize).High(wordSize * 1.2f), Ui.Label($"{day}", numberSize).High(numberSize * 1.15f)];

    static SceneObject DayTabs(out UISevenDaysNavigationPanel panel)
    {
        const int Count = SevenDaysConfig.DayCount;
        panel = new UISevenDaysNavigationPanel();
        var tabs = Ui.Box("Days");
        for (int day = 1; day <= Count; day++)
        {
            // Equal shares of the strip. With seven days, day 1 gets 0 to 1/7 from the left in a
            // tall window, and 6/7 to 1 in a wide one, which is the top, as y grows upwards.
            float from = (day - 1f) / Count, to = (float)day / Count;
            var slot = Ui.Box().Stretched().Holding(DayTab(day).Stretched(Gap / 4).As(out DayButton button));
            tabs.Holding(slot.ByShape(
                tall => tall.UiRect.SetAnchors(new(from, 0), new(to, 1)),
                wide => wide.UiRect.SetAnchors(new(0, 1 - to), new(1, 1 - from))));
            // Added in the order of the days, so day n stands at n - 1.
            panel.DayButtons.Add(button);
        }
        return tabs.With(panel);
    }

    static SceneObject DayTab(int day)
    {
        const float Mark = 52, Inwards = 26;
        var view = new DayButton { DayNumber = day };
        var shade = Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched();
        // The lock mark is the whole shade with the icon in it, so the darkening and the lock come
        // and go together. It shares its corner with the check.
        return Tab(Rows, Theme.Yellow, out view.Look,
                Ui.Column(gap: 0, DayName(day, Theme.SmallText, 60)).Pinned(Alignment.Centre),
                shade.Holding(Ui.Icon("icons/lock", Mark).Pinned(Alignment.BottomRight, -Inwards, Inwards)).As(out view.LockMark),
                Ui.Tile(Theme.Green, Mark, "icons/check").Pinned(Alignment.BottomRight, -Inwards, Inwards).As(out view.CompletedCheck),
                Ui.Indicator().As(out view.Indicator))
            .Named($"Day{day}").With(view).Calls<UISevenDaysNavigationPanel>(panel => panel.OnDayButtonClicked(day));
    }

    /// <summary>
    /// Called for a new row of the list, so the element and its dictionary of pictures belong to
    /// that row alone.
    /// </summary>
    static SceneObject TaskRow()
    {
        const float Star = 78;
        var element = new UISevenDaysTaskElement
        {
            TypeIcons = new()
            {
                [EnterGame] = "icons/garage", [KillEnemies] = "icons/swords", [DefeatBoss] = "icons/skull", [CompleteLand] = "icons/map",
                [SpendCoins] = "icons/coin-sack", [SpendGems] = "icons/gem-crate", [UpgradeRobot] = "icons/up",
                [OpenChests] = "icons/chest", [OpenAnyChest] = "icons/chest", [OpenSilverChest] = "chests/silver",
                [EquipEquipment] = "icons/cannon", [AlfaCards] = "icons/card", [WatchAds] = "icons/video",
                [CompleteEscortMission] = "icons/shield",
            },
        };
        // Fills element.Row, which the star and the press below both need.
        var row = Row(Rows, out element.Row, out element.Focus);
        // The star with the task's points hangs on the prize's tile, pushed a little beyond its
        // top right corner, and moves with it.
        element.Row.Tile.Object.Holding(Ui.Icon("icons/star", Star).Pinned(Alignment.TopRight, -Theme.Lift, -Gap)
            .Holding(Ui.Label(size: Theme.SmallText).Stretched(0, 0, Theme.Lift, 0).As(out element.PointsText)));
        element.Row.ClaimButton.Object.Calls<UISevenDaysTaskElement>(task => task.CollectReward());
        return row.With(element);
    }
}
