namespace Screens;

// The ways on: to the lobby at once, or with twice the rewards after an advertisement.
public sealed partial class ResultScreen
{
    /// <summary>Battles after which doubling is offered; one fewer for a player who has just got rid of advertisements.</summary>
    const int DoublingFromBattle = 3, DoublingFromBattleAfterOffer = 2;

    /// <summary>Wins that pass without an advertisement on the way to the lobby.</summary>
    const int WinsWithoutBreak = 4;

    /// <summary>A rating is first asked for at this win.</summary>
    const int FirstRatingWin = 2;

    /// <summary>From then on a rating is asked for at each multiple of this.</summary>
    const int RatingEveryWins = 6;

    /// <summary>How long a button takes to come.</summary>
    const float EntrySeconds = 0.2f;

    /// <summary>Seconds until the second button follows the first.</summary>
    const float SecondButtonDelay = 1;

    /// <summary>Seconds until a rating is asked for; longer once the loot was doubled.</summary>
    const float RatingDelay = 1.5f, DoubledRatingDelay = 2;

    const float DoubledPunch = 1, DoubledPunchSeconds = 0.6f;

    /// <summary>The tutorial's step that the way on completes.</summary>
    internal const string ClaimButtonEvent = "claim_reward";

    static readonly AdErrand LobbyBreak = new("ResultScreenInterstitial", "ContinueToLobby");
    static readonly AdErrand Doubling = new("ResultScreen", "MultiplyRewards", AdOrder.RewardedFirst);

    public Button SmallContinueButton = null!, BigContinueButton = null!;
    internal Button MultiplyRewardButton = null!;
    internal SceneObject SpecialOfferButton = null!, AdsIcon = null!;

    /// <summary>Points a newcomer at the way on.</summary>
    SingleSpotTouchBlocker tutorialBlocker = null!;

    Tween? entry;

    static AdModelController Ads => AdErrand.Ads;
    static ReviewController Reviews => ServiceLocator.GetManager<ApplicationManager>().ReviewController;
    static int WinCount => PlayerProgress.Totals.WinCount;

    bool TakesPresses => IsOpen && !AdErrand.IsRunning;

    public override void AndroidBackButtonPressed()
    {
        if (!Intent.Accept(BigContinueButton.IsRunning ? BigContinueButton : SmallContinueButton)) return;
        UIEffectManager.PlayClickDefaultButtonEffects();
        BackButtonClicked();
    }

    internal void OnGetAdRewardClicked()
    {
        if (TakesPresses && payout is { IsDoubled: false }) Doubling.Run(this, OnAdRewardReceived);
    }

    protected override void OnActivated()
    {
        var ads = Ads;
        Listen(ads.OnNoAdsStateChanged, OnSpecialOfferStateChanged);
    }

    void BackButtonClicked()
    {
        if (!TakesPresses) return;
        if (WinCount <= WinsWithoutBreak) GoToLobby();
        else LobbyBreak.Interrupt(this, then: GoToLobby);
    }

    void OnNoAdsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.NoAdsOfferPopup);

    bool OffersDoubling(int fromBattle) =>
        payout is { IsDoubled: false, Loot.Count: > 0 } && PlayerProgress.Totals.BattleCount >= fromBattle;

    void OnSpecialOfferStateChanged() => UpdateButtonState(OffersDoubling(DoublingFromBattleAfterOffer));

    void UpdateButtonState(bool offersDoubling)
    {
        MultiplyRewardButton.Object.Active = SmallContinueButton.Object.Active = offersDoubling;
        BigContinueButton.Object.Active = !offersDoubling;
        AdsIcon.Active = Ads.HasAds();
        SpecialOfferButton.Active = offersDoubling && Ads.HasAds();

        // Whoever only wants to go on must not start a video, nor throw away what costs none.
        MultiplyRewardButton.Costs = Ads.HasAds();
        SmallContinueButton.IsOnlyByChoice = !Ads.HasAds();
        MultiplyRewardButton.Object.HearsSpace(!Ads.HasAds());
        SmallContinueButton.Object.HearsSpace(Ads.HasAds());
        Get<FocusScope>()?.First = !offersDoubling ? BigContinueButton : Ads.HasAds() ? SmallContinueButton : MultiplyRewardButton;
        Get<FocusScope>()?.IsOpenChoice = offersDoubling;
    }

    void BringButtons(float after)
    {
        bool offersDoubling = OffersDoubling(DoublingFromBattle);
        UpdateButtonState(offersDoubling);
        entry?.Kill();
        entry = Tweens.Sequence().BindTo(this).Wait(after)
            .Append(Enter(MultiplyRewardButton)).Join(Enter(BigContinueButton))
            .Call(() => SetTutorial(offersDoubling ? MultiplyRewardButton : BigContinueButton))
            .Wait(SecondButtonDelay).Append(Enter(SmallContinueButton)).Call(() => LetRingTurn(aside: true));
        LetRingTurn(aside: !Ads.HasAds());

        static Tween Enter(Button button)
        {
            var beckon = button.Get<Beckon>();
            beckon?.Enabled = false;
            button.Transform.LocalScale = Vector3.Zero;
            return button.Transform.TweenScale(1, EntrySeconds).Eased(Ease.OutQuad).OnComplete(() => beckon?.Enabled = true);
        }
    }

    /// <summary>Until the way on has come, the ring must not settle beside it, on a video and an offer.</summary>
    void LetRingTurn(bool aside) => MultiplyRewardButton.IsOnlyByChoice = SpecialOfferButton.Require<Button>().IsOnlyByChoice = !aside;

    void SetTutorial(Button primary)
    {
        if (!PlayerProgress.IsTutorial) return;
        tutorialBlocker.SetButton(primary, () => ServiceLocator.GetManager<TutorialManager>().TriggerActionCompleted(ClaimButtonEvent));
        tutorialBlocker.Object.Active = true;
        tutorialBlocker.StartFollowing();
    }

    void OnAdRewardReceived()
    {
        if (payout is not { IsDoubled: false }) return;
        payout.Double();
        if (!IsRunning) return;

        BringButtons(after: EntrySeconds);
        CountRewards(payout.Loot, fromShare: 0.5f, after: EntrySeconds);
        foreach (var view in RewardsContainer.Rewards) view.TextTransform.PunchScale(DoubledPunch, DoubledPunchSeconds, vibrations: 2);
        if (WinCount > 0 && WinCount % 2 == 0) AskForRating(DoubledRatingDelay);
    }

    void AskForRatingIfDue()
    {
        bool isDue = WinCount == FirstRatingWin || (WinCount > FirstRatingWin && WinCount % RatingEveryWins == 0);
        if (isDue && !ReviewController.CameFromLink) AskForRating(RatingDelay);
    }

    void AskForRating(float after)
    {
        if (Reviews.HasStore)
            this.CallAfter(after, unscaled: false, () => GUIManager.ShowPopupOnce(PopupType.RateUsPopup));
    }

    void GoToLobby()
    {
        if (Navigation.State != GameState.Result) return;
        Navigation.State = GameState.Lobby;

        // The new state has asked for the lobby already. This request overtakes that one, since only it can bring the pay along.
        if (payout is null) return;
        GUIScreenManager.Instance?.ShowNextScreen(ScreenType.Lobby, () => LobbyScreen.BringHome(Counters.ConvertAll(it => it.Missing)));
    }

    SceneObject Buttons() => Ui.Box("Buttons").Holding(
        Primary(Ui.Button("ui.result.continue", Theme.Yellow, textSize: 68), y: -130).Named("Continue").OnSpace()
            .Calls<ResultScreen>(it => it.BackButtonClicked()).As(out BigContinueButton),
        Primary(Ui.Button("ui.result.double", Theme.Green, Ui.Icon("icons/video", 96).As(out AdsIcon), 64), y: -95)
            .Named("Double").OnSpace()
            .Calls<ResultScreen>(it => it.OnGetAdRewardClicked()).As(out MultiplyRewardButton),
        Ui.Button("ui.result.continue", Theme.Slate, textSize: Theme.LabelText).Named("Skip").Sized(440, 116)
            .OnSpace(Key.Escape, Key.PadEast)
            .Pinned(Alignment.Bottom, y: 72)
            .Calls<ResultScreen>(it => it.BackButtonClicked()).As(out SmallContinueButton),
        Ui.IconButton("icons/no-ads", Theme.Slate, size: 140, captionTerm: "ui.result.noAds").Pinned(Alignment.BottomRight, -80, 76)
            .Calls<ResultScreen>(it => it.OnNoAdsButtonPressed()).As(out SpecialOfferButton));

    static SceneObject Primary(SceneObject button, float y) => button.Sized(660, 176).Pinned(Alignment.Top, y: y).With(new Beckon());
}
