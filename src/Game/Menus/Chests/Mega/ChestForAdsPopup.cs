using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// The mega chest: a ladder of rewards, one for each advertisement watched here, and a bar that every advertisement
/// of the game fills towards keys of the gold chest. Both begin anew every six hours.
/// </summary>
public sealed class ChestForAdsPopup : GUIPopup
{
    /// <summary>Levels of the player for each further key.</summary>
    const int LevelsPerKey = 20;

    /// <summary>How far the hint of a locked step rises, in how many seconds, and the seconds in which it then shrinks.</summary>
    const float HintRise = 200, HintRiseSeconds = 1, HintShrinkSeconds = 0.2f;

    /// <summary>Advertisements that fill the chest.</summary>
    public int TotalValueOfProgressbar = MegaChestConfig.AdsForTheChest;

    /// <summary>Carries an <see cref="AdsButtonSatatesUIelement"/>.</summary>
    public Template StepTemplate = null!;

    public SceneObject ContentPanel = null!;

    /// <summary>Shown while a step is left: the ladder, and the timer under it.</summary>
    public SceneObject ButtonsRoot = null!, ButtonsTimerRoot = null!;

    /// <summary>Stands in place of the ladder once it is climbed.</summary>
    public SceneObject TimerRoot = null!;

    public SceneObject ChestTimerRoot = null!, ChestButtonRoot = null!, ChestProgressBarObject = null!;
    public Slider ProgressBar = null!, ChestProgressBar = null!;
    public Label ChestProgressBarText = null!, KeyCountText = null!;
    public Countdown[] Timers = [];
    public SceneObject? InfoMessage;
    public UiParticles? ChestKey;

    readonly List<AdsButtonSatatesUIelement> steps = [];
    Sequence? hint;

    public IReadOnlyList<AdsButtonSatatesUIelement> Steps => steps;

    static MegaChestModelController Progress => PlayerProfile.GetModelController<MegaChestModelController>();
    static int Keys => Math.Max(GetManager<ProgressManager>().LevelNumberOfPathToFrame - 1, 0) / LevelsPerKey + 1;

    bool IsChestFull => Progress.WatchedAdsCount >= TotalValueOfProgressbar;

    public void OnOpenChestButton()
    {
        if (IsHidden || !IsChestFull) return;
        Prizes.Give(new Prize.Keys(ChestType.Gold, Keys));
        Progress.ResetProgressOnOpenChest();
        PlayerProfile.SaveSoon();

        ChestKey?.BurstCount = Keys;
        ChestKey?.Play();
        UIEffectManager.PlayClickDefaultButtonEffects();
        SetChestProgressBarValues();
    }

    public void OnBackButtonPressed() => HideWithClick();

    protected override void OnActivated()
    {
        base.OnActivated();
        GetManager<ProgressManager>().MegachestAlarmKey = false;
        var progress = Progress;
        Listen<Action>(OnWatchedAdCountChanged, h => progress.OnViewedAdCountChanged += h, h => progress.OnViewedAdCountChanged -= h);
        Listen<Action<int>>(HandleReward,
            h => AdsButtonSatatesUIelement.RewarReceived += h, h => AdsButtonSatatesUIelement.RewarReceived -= h);
        Listen<Action>(MessageToUnlock, h => AdsButtonSatatesUIelement.Message += h, h => AdsButtonSatatesUIelement.Message -= h);
        foreach (var timer in Timers)
        {
            timer.Follow(() => progress.EndTime - Clock.Utc);
            Listen(timer.Ended, RenewWindow);
        }
    }

    protected override void OnStarted()
    {
        var rewards = GetManager<OffersManager>().GetAdsButtonOfferElementStruct();
        steps.AddRange(ContentPanel.KeepChildren<AdsButtonSatatesUIelement>(rewards.Count, StepTemplate));
        foreach (var (index, step) in steps.Index()) step.InitializeElement(rewards[index], index);
        KeyCountText.SetConvertedValue(Keys, CountConverter.XPrefix);
        RenewWindow();
    }

    void RenewWindow()
    {
        Progress.RenewIfOver();
        Refresh();
    }

    // The ladder is redrawn too, since an advertisement may have begun a new window.
    void OnWatchedAdCountChanged()
    {
        Refresh();
    }

    void HandleReward(int index)
    {
        if (steps.ElementAtOrDefault(index)?.Reward is not { } reward) return;
        Refresh();
        AutoModeCollectRewardPopup.Show(reward.RewardType, reward.RewardCount);
    }

    void Refresh()
    {
        foreach (var step in steps) step.UpdateArrowAndLockState();
        int received = steps.Count(step => step.State == ClaimState.Taken);
        ProgressBar.Fraction = (float)received / Math.Max(1, steps.Count);
        ButtonsRoot.Active = ButtonsTimerRoot.Active = received < steps.Count;
        TimerRoot.Active = !ButtonsRoot.Active;
        SetChestProgressBarValues();
    }

    void SetChestProgressBarValues()
    {
        int watched = Progress.WatchedAdsCount;
        ChestProgressBar.Max = TotalValueOfProgressbar;
        ChestProgressBar.Value = watched;
        ChestProgressBarText.Text = $"{watched}/{TotalValueOfProgressbar}";
        ChestButtonRoot.Active = IsChestFull;
        ChestProgressBarObject.Active = ChestTimerRoot.Active = !IsChestFull;
    }

    void MessageToUnlock()
    {
        if (InfoMessage is not { Transform: var message }) return;
        hint?.Kill();
        message.LocalScale = Vector3.One;
        message.LocalPosition = Vector3.Zero;
        InfoMessage.Active = true;
        hint = Tweens.Sequence().BindTo(this)
            .Append(message.TweenLocalY(HintRise, HintRiseSeconds).Eased(Ease.OutCubic))
            .Append(message.TweenScale(0, HintShrinkSeconds).Eased(Ease.OutCubic))
            .Call(() => InfoMessage.Active = false);
    }
}
