using ActionKit;
using static Game.EntryPointExtensions;

namespace Game;

/// <summary>
/// Builds a battle on a timeline over several frames, afresh or from its save, and the same way in every mode: a mode says what stands on
/// its field. What a save brings back at each step is told in <see cref="SavedBattle"/>.
/// </summary>
public abstract class BattleEntryPoint : LevelEntryPoint
{
    public LevelManager LevelManager = null!;
    public SceneObject LocationRoot = null!;
    public EnemySpawnContext SpawnContext = null!;
    public EnemyPooler EnemyPooler = null!;
    public LootSpawner LootSpawner = null!;
    public CameraActionInvoker CameraActionInvoker = null!;
    public GameplayStatesManager StateManager = null!;
    public PopupChainsContainer PopupChainContainer = null!;
    public BattleOutcome Outcome = null!;
    public LevelSaver LevelSaver = null!;

    public sealed override async Task Enter()
    {
        var run = CurrentRun.Record;
        var saved = SavedBattle.Read(run);
        TrackGameStart(run);
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        ServiceLocator.GetManager<PickableItemsManager>().Initialize();
        LevelSaver.Initialize(lastElapsedTime: 0);
        SavedBattle.Restore(ResumeStep.Opening, saved);

        var rewards = await BuildField(run);
        SavedBattle.Restore(ResumeStep.Field, saved);

        StateManager.Initialize(PopupChainContainer);
        Outcome.Initialize(rewards);
        var start = new BattleStart(run, saved);
        foreach (var participant in Objects.All<IBattleParticipant>(inactiveToo: true)) participant.JoinBattle(start);

        // A saved robot takes back its own state at the end of the frame in which it arrives.
        await InitializeLevelManager(LevelManager, run);
        OnRobotArrived(run);
    }

    public override void PostEnter()
    {
        PoolRegistry.RemoveDestroyed();
        LevelSaver.Rehearse();
    }

    /// <summary>Loads the field and puts a fresh timeline on it. Returns what the battle will pay.</summary>
    protected abstract Task<IGameModeRewards> BuildField(LevelSaveData run);

    protected virtual void OnRobotArrived(LevelSaveData run) { }

    /// <summary>What a timeline brings besides enemies: moves of the camera, and loot.</summary>
    protected void SetupCameraAndLoot(TimelineConfig timeline, LocationFacade field)
    {
        CameraActionInvoker.Initialize(timeline.GetActionData());
        SetupLootPoolers(LootSpawner.Kinds, LootSpawner.Poolers);
        SetupLootSpawner(LootSpawner, field, timeline);
    }
}
