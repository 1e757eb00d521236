using ActionKit;

namespace Game;

/// <summary>
/// A battle that belongs to no land: nothing in it is booked, paid or saved, and its end leads to the lobby. A robot that falls there
/// comes back where it fell.
/// </summary>
public sealed class Excursion : Script, IBusListener<LevelEvent>
{
    /// <summary>Seconds between a fall and the return, and between the last splash and the lobby.</summary>
    const float RespawnTime = 2.2f, SplashTime = 2.6f;

    public GameplayStatesManager StatesManager = null!;
    public PopupChainsContainer PopupChainsContainer = null!;
    public LevelManager LevelManager = null!;

    /// <summary>None where no timeline brings the enemies.</summary>
    public EnemySpawnContext? SpawnContext;

    public ExistingPopup VictorySplash = null!;

    /// <summary>None where nothing can be lost.</summary>
    public ExistingPopup? DefeatSplash;

    bool hasLeft;

    /// <summary>It has been won, lost or left.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The last step of the scene's entry point. Ends when the robot has spawned.</summary>
    public Task Begin()
    {
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        ServiceLocator.GetManager<PickableItemsManager>().Initialize();
        StatesManager.Initialize(PopupChainsContainer);
        var run = new LevelSaveData { RobotTypeIndex = (int)PlainRobot.Type, RobotLevel = PlainRobot.Level };
        var start = new BattleStart(run, null);
        foreach (var participant in Objects.All<IBattleParticipant>(inactiveToo: true)) participant.JoinBattle(start);
        return EntryPointExtensions.InitializeLevelManager(LevelManager, run);
    }

    /// <param name="after">Seconds until that is announced.</param>
    public void Win(float after = 0) => End(VictorySplash, after);

    /// <inheritdoc cref="Win"/>
    public void Lose(float after = 0) => End(DefeatSplash!, after);

    public void Leave()
    {
        if (hasLeft) return;
        IsOver = hasLeft = true;
        BattleOutcome.ExitLocation(GameState.Lobby);
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.PlayerDeath) this.CallAfter(RespawnTime, unscaled: false, BringBack);
    }

    protected override void OnActivated() => this.ListenToBus();

    void BringBack()
    {
        if (!IsOver) LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
    }

    void End(ExistingPopup splash, float after)
    {
        if (IsOver) return;
        IsOver = true;
        ActionKit.LevelManager.Player?.Health?.Immune = true;
        this.CallAfter(after, unscaled: false, () =>
            StatesManager.RequestShowExistedPopup(() => Show(splash), splash, GameplayStatesType.Victory));
    }

    void Show(ExistingPopup splash)
    {
        HudManager.Instance?.SetElementsVisible(false);
        splash.Object.Active = true;
        this.CallAfter(SplashTime, unscaled: false, Leave);
    }
}
