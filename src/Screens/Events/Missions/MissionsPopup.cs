/*
 * Shows the missions of one period at a time, with a tab for the day and one for the week.
 * SwitchTab sets lastTab, from which ActiveType follows, and ShowPeriod refreshes that period's
 * missions and calls OnMissionUpdated. That method redraws tabs, rows, track, final card and focus
 * from the manager, and also runs whenever the model reports a change. Claims come back from the
 * rows as callbacks and change the manager, not the views. OnFrame calls ShowPeriod again when the
 * period's end has passed.
 */
using static Game.ServiceLocator;
using static Screens.TaskBoard;

namespace Screens;

/// <summary>The missions of the day and of the week, the bar of their points with its prizes, and the time that is left.</summary>
public sealed partial class MissionsPopup : GUIPopup
{
    const string DailyTitleKey = "daily_missions", WeeklyTitleKey = "weekly_missions", AboutTerm = "missions.about";
    const float SideWidth = 760, TabHeight = 108;

    internal static readonly Swatch Rows = new(0x4A86B4, 0x2F5E90), Plate = new(0x245078, 0x193A60);
    static readonly Swatch Ground = new(0x12475E, 0x0D2440), Lagoon = new(0x35C4D8, 0x1765B0);

    internal List<MissionTabView> MissionTabs = [];
    internal Countdown RemainingTime = null!;
    TranslatedText titleText = null!;
    SceneObject missionPanelRoot = null!;

    /// <summary>
    /// Rows are reused: the list grows to the longest set of missions seen and spare rows are
    /// hidden, so a row's mission changes between refreshes.
    /// </summary>
    readonly List<UIMissionElement> rows = [];
    readonly TaskOrder order = new();
    /// <summary>
    /// first is the tab asked for by OpenAtGift, null when no tab has a gift; lastTab is the chosen
    /// one, null until OnStarted has called SwitchTab.
    /// </summary>
    MissionTabView? first, lastTab;
    DateTime missionsEndDate;

    /// <summary>The period of the chosen tab.</summary>
    internal UpdateMissionType ActiveType => lastTab?.UpdateType ?? UpdateMissionType.Day;

    static MissionManager Missions => GetManager<MissionManager>();

    public static SceneObject Build()
    {
        const float TallTop = TabHeight + BannerHeight + 2 * Gap, Beside = SideWidth + Theme.Gap;
        var popup = new MissionsPopup();
        var tabs = Ui.Row(gap: Gap,
                MissionTabView.Build(UpdateMissionType.Day, "missions.day").As(out MissionTabView day),
                MissionTabView.Build(UpdateMissionType.Week, "missions.week").As(out MissionTabView week))
            .Named("Tabs").Across(Alignment.Top, TabHeight);
        popup.MissionTabs = [day, week];
        var timer = Timer("missions.renewed", out popup.RemainingTime);
        var poster = Poster(Lagoon, null, Ui.Label(size: Theme.ButtonText), AboutTerm, timer, out popup.FinalCard)
            .Stretched(0, 0, TabHeight + Gap, 0);
        // The card comes out of Poster in the statement above, so the button can be wired only
        // from here on.
        popup.FinalCard.CollectButton.Object.Calls<MissionsPopup>(it => it.OnCollectLastRewardButtonPressed());
        var side = Ui.Box("Side").Holding(tabs, poster).ByShape(
            tall => tall.Across(Alignment.Top, TallTop - Gap),
            wide => wide.Down(Alignment.Left, SideWidth));

        var list = List().Stretched(0, 0, 0, TrackHeight + Gap).As(out ScrollView scroll);
        popup.missionPanelRoot = scroll.Content!.Object;
        var track = TaskBoard.Track(Plate, out popup.Track, out popup.Points, out var stars).Across(Alignment.Bottom, TrackHeight);
        var board = Ui.Box("Board").Holding(list, track)
            .ByShape((it, wide) => it.Stretched(wide ? Beside : 0, 0, wide ? 0 : TallTop, 0));

        return Ui.Page(PopupType.MissionsPopup, DailyTitleKey, Ui.Box("Missions").Holding(side, board, stars), popup,
                Theme.Cyan, [Currency.Energy, Currency.Coins, Currency.Gems])
            .Having(out popup.titleText, "Title").Grounded(Ground, Rows)
            .WithPlus<MissionsPopup>("coin", it => it.OnCoinsButtonPressed())
            .WithPlus<MissionsPopup>("gem", it => it.OnGemsButtonPressed());
    }

    /// <summary>At the period that has something to take.</summary>
    internal static void OpenAtGift() => GUIManager.ShowPopupOnce<MissionsPopup>(PopupType.MissionsPopup,
        static popup => popup.first = popup.MissionTabs.Find(static tab => tab.HasGift));

    protected override void OnActivated()
    {
        base.OnActivated();
        var model = MissionManager.Model;
        Listen(model.OnMissionsUpdated, OnMissionUpdated);
        // The bar is looked up at the press, because RefreshProgressBars replaces the list.
        Listen(Track.Pressed, index => progressBars[index].OnCollectButtonPressed());
    }

    protected override void OnStarted()
    {
        // Both periods are refreshed, since the tab that is not chosen also shows a mark for what
        // waits in it.
        Missions.RefreshMissions(UpdateMissionType.Day);
        Missions.RefreshMissions(UpdateMissionType.Week);
        SwitchTab(first ?? MissionTabs[0]);
    }

    protected override void OnFrame(float dt)
    {
        // The end date is set only once a tab is chosen, hence the first check.
        if (lastTab is not null && Clock.Utc > missionsEndDate) ShowPeriod();
    }

    internal void SwitchTab(MissionTabView tab)
    {
        // A press on the chosen tab does nothing. At the first call lastTab is null, which equals
        // no period, so it passes.
        if (lastTab?.UpdateType == tab.UpdateType) return;
        // Set before the title and ShowPeriod, which both read ActiveType.
        lastTab = tab;
        titleText.Term = ActiveType == UpdateMissionType.Day ? DailyTitleKey : WeeklyTitleKey;
        ShowPeriod();
        // Reads the field at each call, so a new end date from ShowPeriod reaches the countdown
        // without another Follow.
        RemainingTime.Follow(() => missionsEndDate - Clock.Utc);
        missionPanelRoot.Get<StaggeredEntry>()?.Play();
    }

    internal void OnMissionRewardClaimed(string missionId)
    {
        // Goes on only for a row that is ready to claim, so a press on an unfinished or already
        // collected mission ends here.
        if (rows.Find(row => row.MissionId == missionId) is not { Row.State: ClaimState.Ready } row) return;
        var reward = Missions.GetMissionReward(Missions.GetMissionSave(missionId).RewardId);
        switch (reward.Type)
        {
            case EarnedReward.MissionPoints:
                // Takes the points as they stand before this mission is counted: at 40 points with
                // a reward of 20 it gets 40 and 20. After CompleteMission the first number could
                // already hold the reward.
                Points.Expect(Missions.GetProgressValue(ActiveType), reward.Amount);
                Points.Fly(row.RewardView.WorldArea.Centre);
                break;
            case EarnedReward.Coins or EarnedReward.Gems:
                PrizeFlight.Play(Prizes.Of(reward.Type, reward.Amount), row.RewardView);
                break;
            // Any other kind of reward leaves the mission unclaimed, as CompleteMission is not
            // reached.
            default: return;
        }
        // Last, because a refresh can sort the rows anew and give this row to another mission,
        // while the flights above start from its place.
        Missions.CompleteMission(missionId);
    }

    void ShowPeriod()
    {
        // Must move past the present time, or OnFrame would come back here on every frame.
        missionsEndDate = ActiveType.GetEndTime();
        // The order and the points in flight belong to what was shown before, so both are dropped
        // before the new rows are loaded.
        order.Forget();
        Points.Cancel();
        Missions.RefreshMissions(ActiveType);
        OnMissionUpdated();
    }

    void OnMissionUpdated()
    {
        // The model may report a change before OnStarted has chosen a tab; there is nothing to
        // draw then.
        if (lastTab is null) return;
        foreach (var tab in MissionTabs)
        {
            if (tab == lastTab) tab.Select();
            else tab.Unselect();
        }
        LoadMissions();
        RefreshProgressBars();
        UpdateDailyMissions();
        // Comes last, as it looks through the rows and stops just loaded. With no gift in sight
        // the focus starts on the chosen tab.
        Get<FocusScope>()?.First = TaskBoard.FirstGift(rows.ConvertAll(row => row.Row), Track.Stops, MissionTabs)
            ?? lastTab.Require<Button>();
    }

    void LoadMissions()
    {
        // Missions are sorted by claim state; one counts as done from its target on, so 5 of 5 and
        // 6 of 5 are alike.
        var missions = order.Sort(
            Missions.GetMissionSaves(ActiveType).Select(save => (Save: save, Data: Missions.GetMissionData(save.MissionId))),
            mission => mission.Save.MissionId,
            mission => ClaimView.StateOf(mission.Save.Progress >= mission.Data.Target, mission.Save.IsCollected));
        while (rows.Count < missions.Count) rows.Add(Objects.Create<UIMissionElement>(new(UIMissionElement.Build), missionPanelRoot));
        foreach (var (row, (save, data)) in rows.Zip(missions))
        {
            row.Show(OnMissionRewardClaimed, OnMissionFollow);
            // Sets MissionId, which OnMissionRewardClaimed uses to find the row again.
            row.Initialize(save, data, Missions.GetMissionReward(save.RewardId), LifeToken);
        }
        foreach (var row in rows.Skip(missions.Count)) row.Hide();
    }

    void OnMissionFollow(MissionType type)
    {
        if (IsHidden) return;
        // The same test decides whether the row offers its button, so a type added there needs a
        // case below or ends at the lands.
        if (!UIMissionElement.OfferFollow(type)) return;

        // This popup closes before the next screen opens. ClimbTheRanks and CompleteLands have no
        // case of their own and take the default.
        Hide();
        switch (type)
        {
            case MissionType.UpgradeRobot: Navigation.State = GameState.SelectVehicle; break;
            case MissionType.DoPatrol: GUIManager.ShowPopupOnce(PopupType.AutoModePopup); break;
            case MissionType.OpenChests: GUIManager.ShowPopupOnce(PopupType.ShopPopup); break;
            case MissionType.CompleteMadness:
                GUIManager.ShowPopupOnce<LandsPopup>(PopupType.LandsPopup, map => map.OnMadnessSwitchPressed());
                break;
            default: GUIManager.ShowPopupOnce(PopupType.LandsPopup); break;
        }
    }

    void OnCoinsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.CoinsPopup);

    void OnGemsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.GemsPopup);
}
