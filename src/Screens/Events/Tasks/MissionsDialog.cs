/*
 * Builds the page of the missions and hands its parts to a MissionsPopup, which runs it. The
 * script is made first, because the helpers of TaskBoard write the parts they build straight into
 * its fields, and presses are wired to its methods. In a wide window the side with tabs and poster
 * stands left of the board; in a tall one it lies above it.
 */
using static Screens.TaskBoard;

namespace Screens;

/// <summary>The missions, in sea colours: the period and its chest on the left, the list and the bar of points on the right.</summary>
static class MissionsDialog
{
    const float SideWidth = 760, TabHeight = 108;

    static readonly Swatch Ground = new(0x12475E, 0x0D2440), Lagoon = new(0x35C4D8, 0x1765B0), Rows = new(0x4A86B4, 0x2F5E90),
        Plate = new(0x245078, 0x193A60);

    public static SceneObject Build()
    {
        // In a tall window the side takes 108 for the tabs, a gap of 16 and 336 for the banner,
        // 460 in all. The board begins one more gap below, at 476.
        const float TallTop = TabHeight + BannerHeight + 2 * Gap, Beside = SideWidth + Theme.Gap;
        var script = new MissionsPopup { RowTemplate = new(MissionRow) };
        var tabs = Ui.Row(gap: Gap, Tab(script, UpdateMissionType.Day, "missions.day"), Tab(script, UpdateMissionType.Week, "missions.week"))
            .Named("Tabs").Across(Alignment.Top, TabHeight);
        var timer = Timer("missions.renewed", out script.RemainingTime);
        var poster = Poster(Lagoon, null, Ui.Label(size: Theme.ButtonText), "missions.about", timer, out script.FinalCard)
            .Stretched(0, 0, TabHeight + Gap, 0);
        script.FinalCard.CollectButton.Object.Calls<MissionsPopup>(popup => popup.OnCollectLastRewardButtonPressed());
        var side = Ui.Box("Side").Holding(tabs, poster).ByShape(
            tall => tall.Across(Alignment.Top, TallTop - Gap),
            wide => wide.Down(Alignment.Left, SideWidth));

        var list = List().Stretched(0, 0, 0, TrackHeight + Gap).As(out ScrollView scroll);
        script.MissionPanelRoot = scroll.Content!.Object;
        var track = Track(Plate, out script.Track, out script.Points, out var stars).Across(Alignment.Bottom, TrackHeight);
        var board = Ui.Box("Board").Holding(list, track)
            .ByShape((it, wide) => it.Stretched(wide ? Beside : 0, 0, wide ? 0 : TallTop, 0));

        return Ui.Page(PopupType.QuestPopup, MissionsPopup.DailyTitleKey, Ui.Box("Missions").Holding(side, board, stars), script,
                Theme.Cyan, [Currency.Energy, Currency.Coins, Currency.Gems])
            .Having(out script.TitleText, "Title").Grounded(Ground, Rows)
            .WithPlus<MissionsPopup>("coin", popup => popup.OnCoinsButtonPressed())
            .WithPlus<MissionsPopup>("gem", popup => popup.OnGemsButtonPressed());
    }

    static SceneObject Tab(MissionsPopup script, UpdateMissionType period, string term)
    {
        // Read before the view is added, so it is the view's own place in the list: 0 for the day,
        // 1 for the week. The press looks the view up by this place, so the list must keep its
        // order.
        int index = script.MissionTabs.Count;
        var view = new MissionTabView { UpdateType = period };
        script.MissionTabs.Add(view);
        // The class name is needed: the Tab declared here hides the one from the static using.
        return TaskBoard.Tab(Plate, Theme.Blue, out view.Look, Ui.Text(term).Stretched(Gap), Ui.Indicator().As(out view.NewItemIndicator))
            .Named(term).Filling().Flexible().With(view).Calls<MissionsPopup>(popup => popup.SwitchTab(popup.MissionTabs[index]));
    }

    /// <summary>
    /// Serves as the template of the list's rows, so it makes a new element on each call and shares
    /// none between rows.
    /// </summary>
    static SceneObject MissionRow()
    {
        var element = new UIMissionElement();
        return Row(Rows, out element.Row, out element.Focus).With(element);
    }
}
