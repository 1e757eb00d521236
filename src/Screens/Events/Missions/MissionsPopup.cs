using static Game.ServiceLocator;

namespace Screens;

/// <summary>The missions of the day and of the week, the bar of their points with its prizes, and the time that is left.</summary>
public sealed class MissionsPopup : GUIPopup
{
    public const string DailyTitleKey = "daily_missions", WeeklyTitleKey = "weekly_missions";

    public List<MissionTabView> MissionTabs = [];
    public TranslatedText TitleText = null!;
    public Countdown RemainingTime = null!;
    public SceneObject MissionPanelRoot = null!;

    /// <summary>Carries a <see cref="UIMissionElement"/>.</summary>
    public Template RowTemplate = null!;
    public MilestoneTrack Track = null!;
    public PointsCounter Points = null!;
    public FinalPrizeCard FinalCard = null!;

    readonly List<UIMissionElement> rows = [];
    List<UIProgressBarDailyMissions> progressBars = [];
    MissionTabView? lastTab;
    DateTime missionsEndDate;

    /// <summary>The period of the chosen tab.</summary>
    public UpdateMissionType ActiveType => lastTab?.UpdateType ?? UpdateMissionType.Day;

    static MissionManager Missions => GetManager<MissionManager>();
    static MissionsModelController Model => PlayerProfile.GetModelController<MissionsModelController>();

    public void SwitchTab(MissionTabView tab)
    {
        if (lastTab?.UpdateType == tab.UpdateType) return;
        lastTab = tab;
        TitleText.Term = ActiveType == UpdateMissionType.Day ? DailyTitleKey : WeeklyTitleKey;
        missionsEndDate = ActiveType.GetEndTime();
        RemainingTime.Follow(() => missionsEndDate - Clock.Utc);
        Points.Cancel();

        // The period may have ended while the other tab was shown.
        Missions.RefreshMissions(ActiveType);
        OnMissionUpdated();
        MissionPanelRoot.Get<StaggeredEntry>()?.Play();
    }

    public void OnMissionRewardClaimed(string missionId)
    {
        if (rows.Find(row => row.MissionId == missionId) is not { Row.State: ClaimState.Ready } row) return;
        var reward = Missions.GetMissionReward(Missions.GetMissionSave(missionId).RewardId);
        switch (reward.Type)
        {
            case TypeReward.MissionPoints:
                Points.Expect(Missions.GetProgressValue(ActiveType), reward.Amount);
                Points.Fly(row.RewardView.WorldArea.Centre);
                break;
            case TypeReward.Coins or TypeReward.Gems:
                PrizeFlight.Play(Prizes.Of(reward.Type, reward.Amount), row.RewardView);
                break;
            default: return;
        }
        Missions.CompleteMission(missionId);
        PlayerProfile.SaveSoon();
    }

    public void OnMissionFollow(MissionType type)
    {
        if (IsHidden) return;
        UIEffectManager.PlayClickDefaultButtonEffects();
        if (!UIMissionElement.OfferFollow(type)) return;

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

    /// <summary>Gives every milestone that is reached and not taken, whichever of them was pressed.</summary>
    public void OnAnyProgressBarRewardCollected()
    {
        var pending = Missions.GetUnclaimedProgressRewards(ActiveType);
        if (pending.Count == 0) return;

        List<Loot> loot = [.. pending.Select(milestone => UIProgressBarDailyMissions.LootOf(milestone.Reward))];
        loot.Merge();
        foreach (var (index, _) in pending)
        {
            Missions.SetProgressRewardCollected(index, ActiveType);
            Track.Stops[index].Claim.ShowTaking();
        }
        Prizes.Give(loot.Select(Prizes.Of), nameof(MissionManager));
        PlayerProfile.SaveSoon();
        OnMissionUpdated();
        GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(
            PopupType.AutoModeRewardPopup, popup => popup.InitializeFromLoot(loot, null));
    }

    public void OnCollectLastRewardButtonPressed()
    {
        if (FinalCard.State == ClaimState.Ready) OnAnyProgressBarRewardCollected();
    }

    public void OnBackButtonClicked() => HideWithClick();

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    public void OnCoinsButtonPressed() => Navigation.Open(PopupType.CoinsPopup);

    public void OnGemsButtonPressed() => Navigation.Open(PopupType.GemsPopup);

    /// <summary>Brings the card of the last milestone up to date.</summary>
    public void UpdateDailyMissions()
    {
        if (progressBars is not [.., { Milestone: var last }]) return;
        FinalCard.Show(Missions.GetProgressValue(ActiveType), last.Points, last.IsTaken);
        string amount = $"{CountConverter.XPrefix}{CountConverter.ToText(last.Prize?.Amount ?? 0)}";
        if (last.Prize is Prize.Chests { Chest: var chest })
        {
            AssetRef<Sprite> picture = $"chests/{chest}/{(last.IsTaken ? "open" : "closed")}".ToLowerInvariant();
            picture.SetLoadedSpriteWithReferenceCheck(FinalCard.Picture, LifeToken);
            FinalCard.Caption.Text = $"{chest.GetTitle()} {amount}";
        }
        else if (last.Prize is { } prize)
        {
            PrizeTile.ShowPicture(prize, FinalCard.Picture, LifeToken);
            FinalCard.Caption.Text = amount;
        }
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        var model = Model;
        Listen<Action>(OnMissionUpdated, h => model.OnMissionsUpdated += h, h => model.OnMissionsUpdated -= h);
        Listen<Action<int>>(Track.Pressed, index => progressBars[index].OnCollectButtonPressed());
    }

    protected override void OnStarted()
    {
        if (!Model.IsMissionsUnlocked)
        {
            Model.IsMissionsUnlocked = true;
            Missions.ClearMissionProgress();
        }
        Missions.RefreshMissions(UpdateMissionType.Day);
        Missions.RefreshMissions(UpdateMissionType.Week);
        SwitchTab(MissionTabs[0]);
    }

    protected override void OnFrame(float dt)
    {
        if (lastTab is null || Clock.Utc <= missionsEndDate) return;
        missionsEndDate = ActiveType.GetEndTime();
        Points.Cancel();
        Missions.RefreshMissions(ActiveType);
    }

    void OnMissionUpdated()
    {
        if (lastTab is null) return;
        foreach (var tab in MissionTabs)
        {
            if (tab == lastTab) tab.Select();
            else tab.Unselect();
        }
        LoadMissions();
        RefreshProgressBars();
        UpdateDailyMissions();
        Get<FocusScope>()?.First = rows is [{ Row.State: ClaimState.Ready } first, ..] ? first.Row.ClaimButton
            : FinalCard.State == ClaimState.Ready ? FinalCard.CollectButton
            : lastTab.Require<Button>();
    }

    /// <summary>What can be claimed comes first, what is claimed last.</summary>
    void LoadMissions()
    {
        var missions = Missions.GetMissionSaves(ActiveType)
            .Select(save => (Save: save, Data: Missions.GetMissionData(save.MissionId)))
            .OrderBy(mission => mission.Save.IsCollected).ThenBy(mission => mission.Save.Progress < mission.Data.Target).ToList();
        while (rows.Count < missions.Count) rows.Add(Objects.Create<UIMissionElement>(RowTemplate, MissionPanelRoot));
        foreach (var (row, (save, data)) in rows.Zip(missions))
        {
            row.Show(OnMissionRewardClaimed, OnMissionFollow);
            row.Initialize(save, data, Missions.GetMissionReward(save.RewardId), LifeToken);
        }
        foreach (var row in rows.Skip(missions.Count)) row.Hide();
    }

    void RefreshProgressBars()
    {
        progressBars = [.. Missions.GetProgressValues(ActiveType)
            .Select((value, index) => new UIProgressBarDailyMissions(ActiveType, value, index, OnAnyProgressBarRewardCollected))];
        if (progressBars.Count == 0) Log.Warning("RefreshProgressBars: Нет значений прогресса для создания прогресс-баров!");

        int points = Missions.GetProgressValue(ActiveType);
        Track.Show(points, progressBars.ConvertAll(bar => bar.Milestone));
        Points.Show(points);
    }
}
