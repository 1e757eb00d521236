namespace Screens;

// The countdown, in which the robot can come back: once for an advertisement, for ever more gems, or for nothing.
public sealed partial class Deathsplash
{
    /// <summary>Real seconds of the countdown: whoever has just left the chair comes back in time.</summary>
    internal const float TimerStateDuration = 60;

    /// <summary>Real seconds in which the countdown can be seen for what it is.</summary>
    const float ReadingSeconds = 1;

    /// <summary>Under the clock.</summary>
    const float RoomForTerms = 108;

    internal ReviveWithGemsButton ReviveGemsButton = null!;

    /// <summary>Shows how far the run came.</summary>
    WaveTrackerView waves = null!;

    GUITimerController timer = null!;

    /// <summary>How often there is a revive, and for what.</summary>
    TranslatedText terms = null!;

    /// <summary>In place of the terms once only gems revive.</summary>
    SceneObject dearer = null!;

    /// <summary>For when the remote prices cannot be read.</summary>
    readonly ReviveCostConfig reviveCostConfig = Assets.Load<ReviveCostConfig>(GameTables.ReviveCosts);

    IReadOnlyList<int> reviveCosts = [];
    bool isCounting;

    /// <summary>The last price stays for all further revives.</summary>
    int CurrentReviveCost => reviveCosts[Math.Min(Revivals.ForGems, reviveCosts.Count - 1)];

    /// <summary>They outlast the window, as the battle does.</summary>
    static RevivalSaveData Revivals => CurrentRun.Revivals;

    public void ReviveFromTutorial()
    {
        Revivals.HadGift = true;
        Revive();
    }

    // Whoever comes back to the window must not find the last instant of the countdown.
    protected override void OnAppPause(bool paused)
    {
        if (!paused && isCounting && controls.Interactable) timer.StartTimer();
    }

    SceneObject Waves() => WaveTrackerView.Build().Across(Alignment.Top, 136, y: -Theme.Margin - Theme.Lift).As(out waves);

    SceneObject[] Countdown()
    {
        var clock = ReviveCountdown.Build().As(out ReviveCountdown view);
        timer = new GUITimerController { View = view };
        return
        [
            clock,
            Ui.Text("hud.revive.terms", Theme.BodyText).As(out terms)
                .Across(Alignment.Bottom, RoomForTerms, y: Theme.Lift, margin: Theme.Gap),
        ];
    }

    SceneObject ReviveForGems() => InSlot(1, ReviveWithGemsButton.Build()).As(out ReviveGemsButton)
        .Calls<Deathsplash>(death => death.ContinueForGemsButtonPressed());

    void ShowTimerState()
    {
        isCounting = true;
        ShowOnly(countdownObjects);
        waves.SetWaves(outcome.SpawnContext.CurrentStageIndex, outcome.SpawnContext.GetStages());
        rewards.Object.Active = claimButton.Active = continueButton.Active = specialOfferButton.Active = false;
        ReviveGemsButton.Object.Active = exitButton.Object.Active = true;
        ReviveGemsButton.UpdateVisuals(CurrentReviveCost);
        bool isAdLeft = !Revivals.HadAdvertisement;
        (terms.Object.Active, dearer.Active) = (isAdLeft, !isAdLeft);
        timer.View.Object.Pinned(Alignment.Centre, y: isAdLeft ? RoomForTerms / 2 : 0);
        adButton.UpdateAdButton(isAdLeft, Texts.Translate("hud.revive"), isFree: !AdErrand.Ads.HasAds(), ReviveWithAdButtonPressed);
        Listen(AdErrand.Ads.OnNoAdsStateChanged, UpdateNoAdsUI);
        UpdateNoAdsUI();
        timer.Initialize(TimerStateDuration, ShowResultState);
        timer.StartTimer();
    }

    void ContinueForGemsButtonPressed()
    {
        if (!isCounting || !Till.TryPay(Price.Gems(CurrentReviveCost), new Receipt("revive", "revive"), ifShort: OfferGems)) return;
        Revivals.ForGems++;
        Revive();

        void OfferGems()
        {
            Hold();
            BattleNotices.Open(this, PopupType.GemsPopup, Resume);
        }
    }

    void ReviveWithAdButtonPressed()
    {
        Hold();
        new AdErrand(Placement, "Revive", AdOrder.RewardedFirst) { NeedsOwner = true }.Run(this, AdRevive, _ => Resume());
    }

    void AdRevive()
    {
        Revivals.HadAdvertisement = true;
        Revive();
    }

    void Revive()
    {
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
        LevelBus.Raise(new NamedEvent("Respawn"));
        Object.Active = false;
        Audio.Play("sounds/power-up");
    }

    static bool TryPrepareFreeRevive()
    {
        return !Revivals.HadGift
            && ServiceLocator.TryGetManager(out VehicleManager? robots) && robots.TryConsumeFreeRevive(CurrentRun.Record.Robot);
    }

    IReadOnlyList<int> GetReviveGemCosts()
    {
        try
        {
            if (ServiceLocator.GetManager<AnalyticsManager>().LoadReviveGemCosts() is { Count: > 0 } remote) return remote;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            // The built-in prices serve.
        }
        return reviveCostConfig.ReviveGemCosts is { Count: > 0 } builtIn
            ? builtIn
            : throw new ContentException($"{this}, {nameof(ReviveCostConfig)}: expected at least one price.");
    }
}
