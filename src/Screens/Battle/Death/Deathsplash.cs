namespace Screens;

/// <summary>Offers the fallen robot a way back into the battle, and shows what the run has paid when the player declines.</summary>
public sealed partial class Deathsplash : Script
{
    const string Placement = "GameScene";
    const float ButtonWidth = 700, StrikerHeight = 84;

    /// <summary>The size of the countdown or the rewards, and of the buttons: side by side in a wide window.</summary>
    static readonly Vector2 Half = new(ButtonWidth, 460);

    /// <summary>Shown in place of all else for a revive that costs nothing.</summary>
    public SceneObject[] TutorialObjects = [];

    SceneObject[] usualObjects = [];

    /// <summary>Shown only during the countdown; after it, with rewards; and after it, with none.</summary>
    SceneObject[] countdownObjects = [], paidObjects = [], unpaidObjects = [];

    BattleOutcome outcome = null!;
    UiGroup controls = null!;

    /// <summary>Revives during the countdown, and doubles the rewards after it.</summary>
    AdButton adButton = null!;

    Button exitButton = null!;
    TranslatedText title = null!;

    /// <summary>Who felled the robot.</summary>
    SceneObject striker = null!;

    Label strikerName = null!;
    Image strikerPicture = null!;

    /// <summary>Why this revive is free.</summary>
    TranslatedText giftReason = null!;

    RollingNumber coinCounter = null!, gemCounter = null!;

    static CurrenciesModelController Wallet => Till.Wallet;

    public static SceneObject Build(BattleSetup setup)
    {
        var splash = new Deathsplash { outcome = setup.Outcome };
        var wallet = Ui.Row(Theme.Margin,
            Ui.Counter("icons/coin").As(out splash.coinCounter).As(out var coins), Ui.Counter("icons/gem").As(out splash.gemCounter));
        var usual = Ui.Panel(Theme.Night).ByShape(tall => tall.Sized(820, 1240), wide => wide.Sized(1560, 780)).Holding(
            splash.Waves(),
            Ui.Box("Stage").Backed(Plates.Well()).Placed(new(new(0, 180), Half), new(new(-372, -88), Half))
                .Holding([.. splash.Countdown(), .. splash.Results(coins)]),
            splash.Choices(out var decline, out var leave).Holding(splash.Advice())
                .Placed(new(new(0, -320), Half), new(new(372, -88), Half)));
        splash.countdownObjects = [decline, splash.terms.Object, splash.dearer];
        splash.paidObjects = [leave, splash.spend];
        splash.unpaidObjects = [splash.skull, splash.survive];
        var free = Ui.Column(Theme.Margin,
            Ui.Icon("icons/revive", 340),
            Ui.Text("hud.revive.gift").Wide(860).As(out splash.giftReason),
            Ui.Button("hud.revive.free", Theme.Green).Wide(ButtonWidth).OnSpace()
                .Calls<Deathsplash>(death => death.ReviveFromTutorial())).Filling().With(new RestingHeart());
        (splash.usualObjects, splash.TutorialObjects) = ([usual, wallet], [free]);

        var title = ResultScreen.Ribbon(Theme.Red, Ui.Text("hud.cargo.lost", ResultScreen.RibbonText).As(out splash.title)).Wide(960)
            .With(new Arrival { FromScale = 1.8f, Seconds = 0.35f });
        LastBlow.Line(StrikerHeight, out splash.strikerPicture, out splash.strikerName).As(out splash.striker);
        return Ui.Overlay(Ui.Column(Theme.Margin, wallet, title, splash.striker, usual, free).With(new UiGroup()).As(out splash.controls))
            .Named("Death").Inactive().Sounded("sounds/heartbeat").With(new ExistingPopup())
            .With(splash.timer).With(splash);
    }

    protected override void OnCreated()
    {
        reviveCosts = GetReviveGemCosts();
        Require<FocusScope>().Calm = ReadingSeconds;
        coinCounter.Writer = CountConverter.ToText;
        gemCounter.Writer = CountConverter.ToText;
    }

    protected override void OnActivated()
    {
        // The robot keeps its own free revival for its own fall: that cannot raise what it escorted.
        bool isCargoLost = Revivals.IsCargoDown;
        bool isFree = (!isCargoLost && TryPrepareFreeRevive()) || PlayerProgress.IsTutorial;
        giftReason.Term = PlayerProgress.IsTutorial ? "hud.revive.gift" : "hud.revive.ability";
        HudManager.Instance?.SetElementsVisible(false);
        SoundManager.Instance?.Mute(SoundTrack.Effects);
        SoundManager.Instance?.Mute(SoundTrack.Music);

        var blow = Objects.First<LastBlow>()!;
        title.Term = isCargoLost ? "hud.cargo.lost" : blow.Title.Term;
        striker.Active = !isCargoLost && blow.TryShow(strikerPicture, strikerName);
        coinCounter.Set(Wallet.CoinsAmount);
        gemCounter.Set(Wallet.GemsAmount);

        controls.Interactable = true;
        foreach (var part in TutorialObjects) part.Active = isFree;
        foreach (var part in usualObjects) part.Active = !isFree;
        if (!isFree) ShowTimerState();
    }

    protected override void OnDeactivated()
    {
        isCounting = false;
        doubling?.Kill();
        HudManager.Instance?.SetElementsVisible(true);
        SoundManager.Instance?.Unmute(SoundTrack.Effects);
        SoundManager.Instance?.Unmute(SoundTrack.Music);
    }

    /// <summary>Ends the countdown; after it, the battle.</summary>
    void ExitButtonPressed()
    {
        if (isCounting) timer.StopTimer();
        else GiveUp();
    }

    void GiveUp() => outcome.TriggerLose();

    void ShowOnly(SceneObject[] shown)
    {
        foreach (var part in countdownObjects.Concat(paidObjects).Concat(unpaidObjects)) part.Active = shown.Contains(part);
    }

    /// <summary>The run must not be paid out behind an advertisement that is about to continue it.</summary>
    void Hold()
    {
        controls.Interactable = false;
        timer.PauseTimer();
    }

    void Resume()
    {
        controls.Interactable = true;
        gemCounter.Value = Wallet.GemsAmount;
        if (isCounting) timer.StartTimer();
    }

    /// <summary>Hours without advertisements may begin on this page, or end.</summary>
    void UpdateNoAdsUI()
    {
        bool hasAds = AdErrand.Ads.HasAds();
        terms.Term = hasAds ? "hud.revive.terms" : "hud.revive.terms.noAds";
        adButton.UpdateCost(isFree: !hasAds);
        specialOfferButton.Active = Earned.Count > 0 && hasAds;
        GiveKeys();
    }

    /// <summary>
    /// The keys mean the revive for a video, since the countdown would end the run before a newcomer has found out how to choose; after it
    /// they start none. Once only gems revive, the first arrow leads to them. Nor does a second press of the way out throw away a doubling
    /// that costs no video.
    /// </summary>
    void GiveKeys()
    {
        bool isMeant = adButton.Object.Active && (isCounting || !AdErrand.Ads.HasAds());
        adButton.Object.HearsSpace(isMeant);
        exitButton.IsOnlyByChoice = isCounting || isMeant;
        var scope = Require<FocusScope>();
        scope.First = isMeant ? adButton.Button : isCounting ? ReviveGemsButton.Button : exitButton;
        scope.IsOpenChoice = !isMeant && exitButton.Object.Active;
    }

    /// <summary>The way out keeps its place, so that no other button moves under a finger that was late.</summary>
    SceneObject Choices(out SceneObject decline, out SceneObject leave) => Ui.Box("Choices").Holding(
        InSlot(0, AdButton.Build().Named("Advertisement")).OnSpace().As(out adButton),
        ReviveForGems(),
        NoAdsOffer(),
        InSlot(2, Ui.Button(Theme.Slate, Theme.Radius, decline = Caption("hud.leave"), leave = Caption("hud.toGarage")).Named("hud.leave"))
            .OnEscape().As(out exitButton).Calls<Deathsplash>(death => death.ExitButtonPressed()),
        claimButton = WayOut("hud.claim", Theme.Green),
        continueButton = WayOut("hud.toGarage", Theme.Yellow));

    static SceneObject Caption(string term) => Ui.Text(term, Theme.ButtonText).Named("Caption").Stretched(Theme.Gap);

    static SceneObject InSlot(int slot, SceneObject part)
    {
        const float Height = 132;
        return part.Sized(ButtonWidth, Height).Anchored(Alignment.Top, y: -slot * (Half.Y - Height) / 2);
    }
}
