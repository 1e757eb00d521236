namespace Screens;

/// <summary>Offers the fallen robot a way back into the battle, and pays for the run when the player declines.</summary>
public sealed partial class Deathsplash : Script, IBattleParticipant
{
    const string Placement = "GameScene";

    public static readonly string[] TitleTerms =
        ["pauseSplash.title.01", "pauseSpalsh.title.02", "pauseSlash.title.03", "YOU ARE DEAD", "Move to survive"];

    /// <summary>For a robot that stands, but has lost what it escorted.</summary>
    public const string CargoTitleTerm = "hud.cargo.lost";

    public ArcadeModeContext Context = null!;
    /// <summary>The usual layout, and that of a revive which costs nothing.</summary>
    public SceneObject[] DefaultObjects = [], TutorialObjects = [];
    /// <summary>Shown only during the countdown; after it, with rewards; and after it, with none.</summary>
    public SceneObject[] CountdownObjects = [], PaidObjects = [], UnpaidObjects = [];
    /// <summary>Shows how far the run came.</summary>
    public WaveTrackerView? WaveTrackerView;
    /// <summary>Over everything that can be pressed.</summary>
    public UiGroup Controls = null!;
    /// <summary>Revives during the countdown, and doubles the rewards after it.</summary>
    public AdButton AdButton = null!;
    public ReviveWithGemsButton ReviveGemsButton = null!;
    public Button ExitButton = null!;
    /// <summary>For when the remote prices cannot be read.</summary>
    public ReviveCostConfig ReviveCostConfig = new();
    public Label? TitleText;
    public RollingNumber? GemCounter;
    public GUITimerController GuiTimer = null!;
    /// <summary>Real seconds of the countdown.</summary>
    public float TimerStateDuration = 10;
    /// <summary>The captions of the advertisement's button.</summary>
    public string ReviveKey = "", RewardKey = "";
    public AssetRef<AudioClip> ReviveSound;

    IReadOnlyList<int> reviveCosts = [];
    int reviveCount;
    bool isAdRevived, isCounting;

    /// <summary>The last price stays for all further revives.</summary>
    public int CurrentReviveCost => reviveCosts[Math.Min(reviveCount, reviveCosts.Count - 1)];

    static CurrenciesModelController Wallet => PlayerProfile.GetModelController<CurrenciesModelController>();

    public void JoinBattle(BattleStart start) => Initialize(start.Rewards);

    public void ContinueForGemsButtonPressed()
    {
        if (!isCounting || !Till.TryPay(Price.Gems(CurrentReviveCost), new Receipt("revive", "revive"), ifShort: OfferGems)) return;
        reviveCount++;
        Revive();

        void OfferGems()
        {
            Hold();
            BattleNotices.Open(this, PopupType.GemsPopup, Resume);
        }
    }

    public void ReviveFromTutorial() => Revive();

    public void AdRevive()
    {
        isAdRevived = true;
        Revive();
    }

    public void GiveUp() => Context.TriggerLose();

    /// <summary>Ends the countdown; after it, the battle.</summary>
    public void ExitButtonPressed()
    {
        if (isCounting) GuiTimer.StopTimer();
        else GiveUp();
    }

    protected override void OnCreated()
    {
        reviveCosts = GetReviveGemCosts();
        CoinCounter?.Writer = CountConverter.ToText;
        GemCounter?.Writer = CountConverter.ToText;
    }

    protected override void OnActivated()
    {
        bool isFree = TryPrepareFreeRevive() || CurrentRun.IsTutorial;
        HudManager.Instance?.SetElementsVisible(false);
        SoundManager.Instance?.Mute(SoundTrack.Effects);
        SoundManager.Instance?.Mute(SoundTrack.Music);
        bool isCargoLost = LevelManager.Player is { IsDead: false };
        TitleText?.Text = Texts.Translate(isCargoLost ? CargoTitleTerm : Rand.Pick(TitleTerms));
        CoinCounter?.Set(Wallet.CoinsAmount);
        GemCounter?.Set(Wallet.GemsAmount);

        Controls.Interactable = true;
        foreach (var part in TutorialObjects) part.Active = isFree;
        foreach (var part in DefaultObjects) part.Active = !isFree;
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

    // Whoever comes back to the window must not find the last instant of the countdown.
    protected override void OnAppPause(bool paused)
    {
        if (!paused && isCounting && Controls.Interactable) GuiTimer.StartTimer();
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
        return ReviveCostConfig.ReviveGemCosts is { Count: > 0 } builtIn
            ? builtIn
            : throw new ContentException($"{this}, {nameof(ReviveCostConfig)}: expected at least one price.");
    }

    static bool TryPrepareFreeRevive()
    {
        var robot = (RobotNameType)CurrentRun.Record.RobotTypeIndex;
        if (!ServiceLocator.TryGetManager(out VehicleManager? robots) || !robots.TryConsumeFreeRevive(robot)) return false;
        Log.Info($"[Deathsplash] Free revive consumed for {robot}");
        return true;
    }

    void ShowTimerState()
    {
        isCounting = true;
        ShowOnly(CountdownObjects);
        WaveTrackerView?.SetWaves(Context.SpawnContext.CurrentStageIndex, Context.SpawnContext.GetStages());
        LootContainerView.Object.Active = ClaimButton.Active = ContinueButton.Active = SpecialOfferButton.Active = false;
        ReviveGemsButton.Object.Active = ExitButton.Object.Active = true;
        ReviveGemsButton.UpdateVisuals(CurrentReviveCost);
        AdButton.UpdateAdButton(!isAdRevived, Texts.Translate(ReviveKey), isFree: !AdErrand.Ads.HasAds(), ReviveWithAdButtonPressed);
        GuiTimer.Initialize(TimerStateDuration, ShowResultState);
        GuiTimer.StartTimer();
    }

    void ShowOnly(SceneObject[] shown)
    {
        foreach (var part in CountdownObjects.Concat(PaidObjects).Concat(UnpaidObjects)) part.Active = shown.Contains(part);
    }

    void ReviveWithAdButtonPressed()
    {
        Hold();
        new AdErrand(Placement, "Revive", AdOrder.RewardedFirst) { NeedsOwner = true }.Run(this, AdRevive, _ => Resume());
    }

    /// <summary>The run must not be paid out behind an advertisement that is about to continue it.</summary>
    void Hold()
    {
        Controls.Interactable = false;
        GuiTimer.PauseTimer();
    }

    void Resume()
    {
        Controls.Interactable = true;
        GemCounter?.Value = Wallet.GemsAmount;
        AdButton.UpdateCost(isFree: !AdErrand.Ads.HasAds());
        if (isCounting) GuiTimer.StartTimer();
        else RefreshSpecialOffer();
    }

    void Revive()
    {
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
        LevelBus.Raise(new NamedEvent("Respawn"));
        Object.Active = false;
        Audio.Play(ReviveSound);
    }
}
