using static Game.ServiceLocator;

namespace Screens;

/// <summary>The patrol: what it has found since it was sent out, and the quick patrol for energy.</summary>
public sealed class AutoModePopup : GUIPopup
{
    public const int QuickPatrolEnergy = 5;

    public Label CountRewardOfGold = null!, CountRewardOfCards = null!, TimerText = null!;
    public Slider TimerBar = null!;
    public SceneObject EnergyRootButton = null!, CollectButton = null!, GridRoot = null!, EmptyNote = null!;

    /// <summary>Carries an <see cref="AutoModeRewardUIElement"/>.</summary>
    public Template RewardTemplate = null!;

    int shownSecond = -1;

    static AutoModeManager Patrol => GetManager<AutoModeManager>();
    static AutoModeModelController Model => PlayerProfile.GetModelController<AutoModeModelController>();

    /// <summary>Its buttons stay live while it leaves, and while the finds are on their way to being shown.</summary>
    bool TakesPresses => !IsHidden && !GUIManager.IsPopupOpen(PopupType.AutoModeRewardPopup);

    public void CollectReward()
    {
        if (!TakesPresses || Model.Rewards.Count == 0) return;

        // A find that fell due in the last minute is granted too, so it must be among those shown.
        Patrol.AddPendingRewardsUpTo(Clock.Utc);
        List<AutoModeRewardData> finds = [.. Model.Rewards];
        Patrol.CollectRewards();
        ShowCollected(finds);
    }

    public void CollectRewardFor2Hours()
    {
        if (!TakesPresses) return;
        var finds = Patrol.GenerateRewardsFor2Hours();
        if (finds.Count == 0) Log.Warning("AutoMode: No rewards generated for 2 hours");
        else if (Till.TryPay(Price.Energy(QuickPatrolEnergy)))
        {
            Patrol.CollectRewardsFromList(finds);
            Patrol.RestartTimers();
            ShowCollected(finds);
            Model.InvokeQuickPatrol();
        }
    }

    public void OnBackButtonClicked() => HideWithClick(isNeedUnscaledDeltaTime: true);

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected override void OnActivated()
    {
        base.OnActivated();
        var patrol = Patrol;
        Listen<Action>(UpdateUI, h => patrol.OnRewardAdded += h, h => patrol.OnRewardAdded -= h);
        Listen<Action>(UpdateUI, h => patrol.OnTimersRestarted += h, h => patrol.OnTimersRestarted -= h);
        UpdateUI();
        OnFrame(0);
    }

    protected override void OnFrame(float dt)
    {
        // The manager looks at the clock once a minute; whoever watches the timer sees each find come on the second.
        if (Patrol.AddPendingRewardsUpTo(Clock.Utc) > 0) UpdateUI();
        if (Patrol.IsTimerAtMaximum() && Model.Rewards.Count == 0) Patrol.RestartTimers();
        EnergyRootButton.Active = !Patrol.IsTimerAtMaximum();
        UpdateTimer();
    }

    static void ShowCollected(List<AutoModeRewardData> finds)
    {
        PlayerProfile.SaveSoon();
        AutoModeCollectRewardPopup.Show(finds);
    }

    void UpdateUI()
    {
        var finds = Model.Rewards.FindAll(find => find.count > 0);
        foreach (var (tile, find) in GridRoot.KeepChildren<AutoModeRewardUIElement>(finds.Count, RewardTemplate).Zip(finds))
            tile.Initialize(find.rewardType, find.count, find.robotNameType);
        CollectButton.Active = Model.Rewards.Count > 0;
        EmptyNote.Active = finds.Count == 0;

        var (offers, period) = (GetManager<OffersManager>(), Texts.Translate("/hours"));
        CountRewardOfGold.Text = $"{offers.GetAutoModeGoldCount()}{period}";
        CountRewardOfCards.Text = $"{offers.GetAutoModeRobotCardsCount(Patrol.GetCurrentLocationIndex())}{period}";
    }

    void UpdateTimer()
    {
        var elapsed = Patrol.GetMaxElapsedTime();
        int second = (int)Math.Min(elapsed.TotalSeconds, Patrol.GetTimerDurationSeconds());
        if (second == shownSecond) return;
        shownSecond = second;
        TimerBar.Value = (float)second / Patrol.GetTimerDurationSeconds();
        TimerText.Text = Patrol.IsTimerAtMaximum() ? Texts.Translate("ui.autoMode.timerText.name.text")
            : Texts.Translate("ui.autoMode.timerTextGoing.name.text") + elapsed.ToHHMMSS();
    }
}
