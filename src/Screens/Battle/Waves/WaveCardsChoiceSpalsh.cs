/*
 * Shows how the battle stands after a wave and leads on to the next one. InitializePopup,
 * UpdateWaveProgress and InitializeRewards fill it from outside. UpdateNoAdsUI picks the visible
 * buttons from the robot's health, the advertisement state and a remote setting, and runs again
 * when the advertisement state changes. A press on repair or continue must first pass TakePress,
 * which turns the controls off, and ends in Close unless the repair errand reports back without a
 * repair.
 */
namespace Screens;

/// <summary>The break between two waves: how far the battle has come, what the wave paid, and a repair.</summary>
public sealed class WaveCardsChoiceSpalsh : GUIPopup, IWaveResultView
{
    const float BlinkAlpha = 0.1f, BlinkSeconds = 0.5f;

    public WaveTrackerView WaveTrackerView = null!;
    public LootContainerView LootContainer = null!;
    public Label TitleText = null!;
    public Slider HpSlider = null!;
    /// <summary>Blinks while the robot is hurt.</summary>
    public Image? HealthAnimatedImage;
    public SceneObject HealthButton = null!, AdsImageOnHealthButton = null!;
    /// <summary>The way on with advertisements, and the one without, which also repairs.</summary>
    public SceneObject AdContinueButton = null!, PlainContinueButton = null!;
    public Label ContinueButtonText = null!;
    public TranslatedText HealthButtonText = null!;
    /// <summary>The offer to remove advertisements.</summary>
    public SceneObject AdsButton = null!;
    /// <summary>Over everything that can be pressed.</summary>
    public UiGroup Controls = null!;
    public AssetRef<AudioClip> RepairSound;

    Tween? blink;

    static Health? Robot => LevelManager.Player?.Get<Health>();
    /// <summary>
    /// A missing robot counts as unhurt, so without a player no repair is offered.
    /// </summary>
    static bool IsHurt => Robot is { } robot && robot.Current < robot.Maximum;
    static bool ShowsAds => AdErrand.Ads.HasAds() && !CurrentRun.IsTutorial;

    /// <summary>Otherwise the repair asks for an interstitial, which shows nothing: the button must promise no video then.</summary>
    static bool RepairShowsVideo =>
        ServiceLocator.GetManager<AnalyticsManager>().GetRemoteConfig(AnalyticsManager.USE_REWARDED_ON_WAVE_RESULT).BooleanValue;

    /// <summary>
    /// With no robot the bar stands full. The buttons are settled here too, so the popup is right
    /// before any advertisement event arrives.
    /// </summary>
    public void InitializePopup(int wavesCount)
    {
        HpSlider.Fraction = Robot is { } robot ? robot.Current / robot.Maximum : 1;
        UpdateNoAdsUI();
    }

    public void UpdateWaveProgress(int currentWave, List<WaveElement> waves)
    {
        TitleText.Text = Texts.Format("Wave is completed", currentWave);
        // SetWaves must come first: it makes the links that the animation indexes. For wave 2 it
        // draws wave 2 at once, then the animation steps back to wave 1 and fills the second bar.
        WaveTrackerView.SetWaves(currentWave, waves);
        WaveTrackerView.AnimateWaveChanged(currentWave, waves);
    }

    /// <summary>
    /// The argument can only withhold the repair, not force it on a full robot. With
    /// advertisements, a hurt robot shows repair and the offer, a full one neither; without them
    /// the button stays and its caption turns to gathering.
    /// </summary>
    public void CheckHealthButtonActive(bool needActive)
    {
        bool needsRepair = needActive && IsHurt;
        HealthButton.Active = needsRepair || !ShowsAds;
        HealthButtonText.Term = needsRepair ? "hud.repair" : "hud.gather";
        AdsButton.Active = needsRepair && ShowsAds;

        // The old tween has to die before the colour is reset, or it would go on writing its alpha
        // over the white.
        blink?.Kill();
        HealthAnimatedImage?.Colour = Colour.White;
        if (needsRepair)
            blink = HealthAnimatedImage?.TweenAlpha(BlinkAlpha, BlinkSeconds).Eased(Ease.InOutSine).BackAndForth().Unscaled().BindTo(this);
    }

    /// <summary>They are only shown: the end of the battle pays them.</summary>
    public void InitializeRewards(List<LandsRewardData> rewards)
    {
        // An empty list hides the whole container, title included.
        LootContainer.Object.Active = rewards.Count > 0;
        LootContainer.SetTitle(Texts.Translate("Reward"));
        LootContainer.SetLootList(rewards.ConvertAll(reward => new Loot(reward.TypeReward, reward.Count)));
    }

    public void RestoreHealthButton()
    {
        if (!TakePress()) return;
        if (CurrentRun.IsTutorial)
        {
            HealPlayer();
            return;
        }
        // The two errands differ in placement name and in which kind of advertisement is tried
        // first; the same setting decides whether the button shows the video mark.
        var errand = RepairShowsVideo
            ? new AdErrand("WaveResult", "RestoreHealth", AdOrder.RewardedFirst) { NeedsOwner = true }
            : new AdErrand("WaveResult_RestoreHealth", "RestoreHealth", AdOrder.InterstitialFirst) { NeedsOwner = true };
        // The last callback gives the controls back, since the popup stays open and the player
        // must be able to press again.
        errand.Run(this, HealPlayer, _ => Controls.Interactable = true);
    }

    public void ContinueButton()
    {
        if (!TakePress()) return;
        if (CurrentRun.IsTutorial) Close();
        else new AdErrand("WaveScreenInterstitial", "StartWave").Interrupt(this, then: Close);
    }

    public void ContinueButtonWithoutReward()
    {
        if (!TakePress()) return;
        // Does nothing for a full robot, so this button is then a plain way on.
        Repair();
        Close();
    }

    public void AdsOfferButton() => BattleNotices.Open(this, PopupType.NoAdsOfferPopup);

    /// <summary>
    /// TakesTouches is separate from the Interactable flag of TakePress, so the end of the entrance
    /// cannot reopen controls that a press has closed.
    /// </summary>
    public void LockScroll() => Controls.TakesTouches = false;
    public void UnblockCanvas() => Controls.TakesTouches = true;

    protected override void OnActivated() => AdErrand.Ads.OnNoAdsStateChanged += UpdateNoAdsUI;
    protected override void OnDeactivated() => AdErrand.Ads.OnNoAdsStateChanged -= UpdateNoAdsUI;

    /// <summary>One press at a time, and none while it enters, when it could not close.</summary>
    bool TakePress()
    {
        if (IsHidden) return false;
        Controls.Interactable = false;
        return true;
    }

    void UpdateNoAdsUI()
    {
        AdContinueButton.Active = ShowsAds;
        AdsImageOnHealthButton.Active = ShowsAds && RepairShowsVideo;
        PlainContinueButton.Active = !ShowsAds;
        ContinueButtonText.Text = Texts.Translate(IsHurt ? "RestoreHealthTheWave" : "startWave");
        CheckHealthButtonActive(IsHurt);
    }

    /// <summary>
    /// The experience call stands outside Repair, so it also runs for a full robot, when the button
    /// is captioned as gathering.
    /// </summary>
    void HealPlayer()
    {
        Repair();
        if (Robot is { } robot) MagnetPickable.CallExperience(robot.Transform);
        CheckHealthButtonActive(false);
        Close();
    }

    void Repair()
    {
        if (!IsHurt || Robot is not { } robot) return;
        // Heals exactly what is missing: 30 of 100 gets 70.
        robot.Heal(robot.Maximum - robot.Current, robot.Object);
        HpSlider.TweenValue(HpSlider.Max, DefaultDelay).Unscaled();
        Audio.Play(RepairSound);
    }

    void Close() => Hide(isNeedUnscaledDeltaTime: true);
}
