/*
 * Builds and runs the break between two waves, with the buttons arranged so that the best way on
 * is also the easiest to press. Build creates the component and stores the controls in it;
 * InitializePopup, UpdateWaveProgress and InitializeRewards then fill it. UpdateNoAdsUI sets
 * visibility, passes on to CheckHealthButtonActive for the repair and its captions, and that ends
 * in GiveKeysToBestWay, which reads the visibility just set. Repair and continue presses go
 * through TakePress, which turns the controls off until the popup closes or the repair errand
 * hands them back.
 */
namespace Screens;

/// <summary>The break between two waves: how far the battle has come, what the wave paid, and a repair.</summary>
public sealed class WaveCardsChoiceSplash : GUIPopup, IWaveResultView
{
    const float ButtonWidth = 784, NoAdsSize = 128, WideWidth = 1660;
    const float BlinkAlpha = 0.1f, BlinkSeconds = 0.5f;

    /// <summary>Seconds for which it takes no press: the finger may still be firing.</summary>
    const float Entrance = 0.3f;

    /// <summary>Over everything that can be pressed.</summary>
    internal UiGroup Controls = null!;

    internal TranslatedText HealthButtonText = null!;
    TranslatedText adContinueText = null!;
    internal Label ContinueButtonText = null!;

    Label title = null!;
    WaveTrackerView tracker = null!;
    LootContainerView loot = null!;
    Slider health = null!;

    /// <summary>Blinks while the robot is hurt.</summary>
    Image heart = null!;

    SceneObject repairButton = null!, videoMark = null!, noAdsButton = null!;

    /// <summary>The way on with advertisements, its row, and the way without, which also repairs.</summary>
    SceneObject adContinueButton = null!, adWays = null!, plainContinueButton = null!;

    /// <summary>The looks of the two ways on: quiet beside a repair that costs nothing, which leads on as well and gives more.</summary>
    readonly List<TwoStateImage> onwardLooks = [];

    Tween? blink;

    static Health? Robot => LevelManager.Player?.Get<Health>();
    static bool IsHurt => Robot is { } robot && robot.Current < robot.Maximum;
    static bool ShowsAds => AdErrand.Ads.HasAds() && !PlayerProgress.IsTutorial;

    /// <summary>Otherwise the repair asks for an interstitial, which shows nothing: the button must promise no video then.</summary>
    static bool RepairShowsVideo =>
        ServiceLocator.GetManager<AnalyticsManager>().GetRemoteConfig(AnalyticsManager.USE_REWARDED_ON_WAVE_RESULT).BooleanValue;

    /// <summary>Beside a way on without a repair, which would make one wonder what the repair costs.</summary>
    static bool IsRepairFree => ShowsAds && !RepairShowsVideo;

    public static SceneObject Build()
    {
        // Comes before the layout because the As and Having calls below write into its fields, and
        // Onward adds to its list.
        var popup = new WaveCardsChoiceSplash();
        var loot = Ui.Rewards().Filling().Padded(Theme.Gap).Backed(Plates.Well()).As(out popup.loot);
        // The offer to remove advertisements shares a row with the continue button, so hiding
        // adWays takes both away at once.
        var ways = Ui.Column(Theme.Margin,
            Ui.Row(Ui.Icon("icons/heart", 92).As(out popup.heart), Ui.Bar(Theme.Green).Wide(660).As(out popup.health)),
            Ui.Column(Theme.Gap * 1.5f,
                Ui.Button("hud.repair", Theme.Green,
                        Ui.Row(gap: Theme.Gap / 2, Ui.Icon("icons/crystal", 80), Ui.Icon("icons/video", 80).As(out popup.videoMark)))
                    .Wide(ButtonWidth)
                    .As(out popup.repairButton).Having(out popup.HealthButtonText).OnSpace()
                    .Calls<WaveCardsChoiceSplash>(it => it.RestoreHealthButton()),
                Ui.Row(Theme.Gap,
                        popup.Onward(Ui.Button("startWave", Theme.Yellow)).Flexible().OnSpace().As(out popup.adContinueButton)
                            .Having(out popup.adContinueText)
                            .Calls<WaveCardsChoiceSplash>(it => it.ContinueButton()),
                        Ui.IconButton("icons/no-ads", Theme.Slate, NoAdsSize, captionTerm: "hud.noAds").Named("NoAds")
                            .As(out popup.noAdsButton)
                            .Calls<WaveCardsChoiceSplash>(it => it.AdsOfferButton()))
                    .Wide(ButtonWidth).As(out popup.adWays),
                popup.Onward(Ui.Button(Theme.Yellow, Theme.Radius,
                        Ui.Label(size: Theme.ButtonText).Stretched(Theme.Gap).As(out popup.ContinueButtonText)))
                    .Named("PlainContinue").Sized(ButtonWidth, 132).As(out popup.plainContinueButton).OnSpace()
                    .Calls<WaveCardsChoiceSplash>(it => it.ContinueButtonWithoutReward())).With(new UiGroup()).As(out popup.Controls));

        var content = Ui.Column(Theme.Margin,
            Ui.Label(size: Theme.ButtonText).Filling().As(out popup.title),
            WaveTrackerView.Build().As(out popup.tracker),
            Ui.Halves(loot, ways).Filling());
        // The two feedbacks close over this popup: touches stop on activation and return after 0.3
        // unscaled seconds.
        return Ui.Popup(PopupType.WaveCardsChoiceSplash, "hud.break", content, popup, Theme.Green, closable: false)
            .Widening(WideWidth)
            .With(new FeedbackPlayer(
                new InvokeFeedback(_ => popup.LockScroll()),
                new InvokeFeedback(_ => popup.UnblockCanvas()) { Delay = Entrance })
            { Unscaled = true, PlaysWhenActivated = true });
    }

    public void InitializePopup(int wavesCount)
    {
        // Without a robot the bar is drawn full, in line with IsHurt, which is false then.
        health.Fraction = Robot is { } robot ? robot.Current / robot.Maximum : 1;
        UpdateNoAdsUI();
    }

    public void UpdateWaveProgress(int currentWave, List<WaveElement> waves)
    {
        title.Text = Texts.Format("Wave is completed", currentWave);
        tracker.SetWaves(currentWave, waves);
        // Needs the links that SetWaves has just made. For a first wave, 1, it redraws the chain
        // as at wave 0 and then fills the first bar; outside 1 to the wave count less one it
        // leaves the chain as drawn.
        tracker.AnimateWaveChanged(currentWave, waves);
    }

    /// <summary>
    /// Asks for the repair, which is still refused to a full robot. Hurt with advertisements shows
    /// repair and the offer; full with advertisements hides both; without advertisements the button
    /// stays, captioned as repair or as gathering.
    /// </summary>
    public void CheckHealthButtonActive(bool needActive)
    {
        bool needsRepair = needActive && IsHurt;
        repairButton.Active = needsRepair || !ShowsAds;
        // Beside a repair the continue caption says that it is skipped, since this button heals
        // nothing.
        adContinueText.Term = needsRepair ? "hud.repair.skip" : "startWave";
        HealthButtonText.Term = !needsRepair ? "hud.gather" : IsRepairFree ? "hud.repair.free" : "hud.repair";
        noAdsButton.Active = needsRepair && ShowsAds;
        // Must follow the change of repairButton.Active above, which it reads to choose the best
        // way.
        GiveKeysToBestWay();

        CalmHeart();
        if (needsRepair) blink = heart.TweenAlpha(BlinkAlpha, BlinkSeconds).Eased(Ease.InOutSine).BackAndForth().Unscaled().BindTo(this);
    }

    /// <summary>They are only shown: the end of the battle pays them.</summary>
    public void InitializeRewards(List<LandsRewardData> rewards)
    {
        // No rewards, no container: its title would otherwise stand over an empty list.
        loot.Object.Active = rewards.Count > 0;
        loot.SetTitle(Texts.Translate("Reward"));
        loot.SetLootList(rewards.ConvertAll(reward => new Loot(reward.TypeReward, reward.Count)));
    }

    protected override void OnActivated() =>
        Listen(AdErrand.Ads.OnNoAdsStateChanged, UpdateNoAdsUI);

    internal void ContinueButtonWithoutReward()
    {
        if (!TakePress()) return;
        // Runs before Close and returns at once for a full robot, so the same button serves both
        // captions that UpdateNoAdsUI gives it.
        Repair();
        Close();
    }

    void UpdateNoAdsUI()
    {
        // These three are set before CheckHealthButtonActive, because the choice of the best way
        // depends on videoMark.
        adWays.Active = ShowsAds;
        videoMark.Active = ShowsAds && RepairShowsVideo;
        plainContinueButton.Active = !ShowsAds;
        ContinueButtonText.Text = Texts.Translate(IsHurt ? "RestoreHealthTheWave" : "startWave");
        CheckHealthButtonActive(IsHurt);
    }

    /// <summary>Whoever only wants to go on must not throw away a repair that costs nothing; nor start a video.</summary>
    void GiveKeysToBestWay()
    {
        var next = ShowsAds ? adContinueButton : plainContinueButton;
        // The repair wins when it is visible and shows no video. With advertisements, a hurt robot
        // and a rewarded video, continue wins; with the same robot and no video, repair wins; with
        // a full robot, the hidden repair leaves continue. Without advertisements the repair
        // button stays visible and wins.
        var best = repairButton.Active && !videoMark.Active ? repairButton : next;
        // All three buttons are built to hear space, so the key is taken from the other two;
        // otherwise one press could reach two visible buttons.
        foreach (var way in new[] { repairButton, adContinueButton, plainContinueButton }) way.HearsSpace(way == best);
        foreach (var look in onwardLooks) look.SetState(best == next);
        // Marks the onward button as one to be picked on purpose while the repair is the better
        // way, and clears the mark when it is best itself.
        next.Require<Button>().IsOnlyByChoice = best != next;
        repairButton.Require<Button>().Costs = videoMark.Active;
        // Focus starts on the same button that hears space, so both kinds of key lead the same
        // way.
        Require<FocusScope>().First = best.Require<Button>();
    }

    /// <summary>
    /// Keeps the look that Quieting hands out, so that GiveKeysToBestWay can switch it later, and
    /// returns the button so the layout chain goes on.
    /// </summary>
    SceneObject Onward(SceneObject button)
    {
        button.Quieting(out var look);
        onwardLooks.Add(look);
        return button;
    }

    void RestoreHealthButton()
    {
        if (!TakePress()) return;
        // The tutorial repairs at once, without an errand.
        if (PlayerProgress.IsTutorial)
        {
            HealPlayer();
            return;
        }
        var errand = RepairShowsVideo
            ? new AdErrand("WaveResult", "RestoreHealth", AdOrder.RewardedFirst) { NeedsOwner = true }
            : new AdErrand("WaveResult_RestoreHealth", "RestoreHealth", AdOrder.InterstitialFirst) { NeedsOwner = true };
        // Only this callback turns the controls on again; on the other path HealPlayer closes the
        // popup.
        errand.Run(this, HealPlayer, _ => Controls.Interactable = true);
    }

    void ContinueButton()
    {
        if (!TakePress()) return;
        // Outside the tutorial Close is handed over as the continuation, so the popup stays, with
        // its controls off, until the errand calls it.
        if (PlayerProgress.IsTutorial) Close();
        else new AdErrand("WaveScreenInterstitial", "StartWave").Interrupt(this, then: Close);
    }

    void AdsOfferButton() => BattleNotices.Open(this, PopupType.NoAdsOfferPopup);

    /// <summary>
    /// Works on a different flag from TakePress, so the timed unlock does not undo a press already
    /// taken.
    /// </summary>
    void LockScroll() => Controls.TakesTouches = false;
    void UnblockCanvas() => Controls.TakesTouches = true;

    /// <summary>One press at a time, and none while it enters, when it could not close.</summary>
    bool TakePress()
    {
        if (IsHidden) return false;
        Controls.Interactable = false;
        return true;
    }

    /// <summary>
    /// Experience is called even when there was nothing to heal, which is what the gathering
    /// caption leads to. The buttons are left as they are, as the popup closes next.
    /// </summary>
    void HealPlayer()
    {
        Repair();
        if (Robot is { } robot) MagnetPickable.CallExperience(robot.Transform);
        CalmHeart();
        Close();
    }

    void CalmHeart()
    {
        // Killed first, so that no later step of the tween dims the heart after it is set to
        // white.
        blink?.Kill();
        heart.Colour = Colour.White;
    }

    void Repair()
    {
        if (!IsHurt || Robot is not { } robot) return;
        // The amount is the gap to the maximum: 80 of 200 heals 120. The guard above keeps it over
        // zero.
        robot.Heal(robot.Maximum - robot.Current);
        health.TweenValue(health.Max, DefaultDelay).Unscaled();
        Audio.Play("sounds/power-up");
    }

    void Close() => Hide(isNeedUnscaledDeltaTime: true);
}
