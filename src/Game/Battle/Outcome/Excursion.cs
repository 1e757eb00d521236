using ActionKit;

namespace Game;

/// <summary>
/// A battle that belongs to no land: nothing in it is booked, paid or saved, and its end leads to the lobby. A robot that falls there
/// comes back where it fell.
/// </summary>
public sealed class Excursion : Script, IBusListener<LevelEvent>
{
    public GameplayStatesManager StatesManager = null!;
    public PopupChainsContainer PopupChainsContainer = null!;
    public LevelManager LevelManager = null!;
    /// <summary>None where no timeline brings the enemies.</summary>
    public EnemySpawnContext? SpawnContext;
    public ExistingPopup VictorySplash = null!;

    /// <summary>Seconds between a fall and the return, and between the victory and the lobby.</summary>
    public float RespawnTime = 2.2f, CheeringTime = 2.6f;

    /// <summary>It has been won, lost or left.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The last step of the scene's entry point. Ends when the robot has spawned.</summary>
    public Task Begin()
    {
        StatesManager.Initialize(PopupChainsContainer, SpawnContext);
        var run = new LevelSaveData { RobotTypeIndex = (int)PlainRobot.Type, RobotLevel = PlainRobot.Level };
        foreach (var participant in Objects.All<IBattleParticipant>(inactiveToo: true)) participant.JoinBattle(new(run, null, new NoRewards()));
        return EntryPointExtensions.InitializeLevelManger(LevelManager, run);
    }

    public void Win()
    {
        if (!TryEnd()) return;
        ActionKit.LevelManager.Player?.Health?.Immune = true;
        StatesManager.RequestShowExistedPopup(Celebrate, VictorySplash, GameplayStatesType.Victory);
    }

    public void Leave()
    {
        if (TryEnd()) ArcadeModeContext.ExitLocation(GameState.Lobby);
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.PlayerDeath) this.CallAfter(RespawnTime, unscaled: false, BringBack);
    }

    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);

    bool TryEnd() => !IsOver && (IsOver = true);

    void BringBack()
    {
        if (!IsOver) LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
    }

    void Celebrate()
    {
        HudManager.Instance?.SetElementsVisible(false);
        VictorySplash.Object.Active = true;
        this.CallAfter(CheeringTime, unscaled: false, () => ArcadeModeContext.ExitLocation(GameState.Lobby));
    }

    sealed class NoRewards : IGameModeRewards
    {
        public List<Loot> GetLoseRewards() => [];
        public List<Loot> GetWinRewards() => [];
    }
}
