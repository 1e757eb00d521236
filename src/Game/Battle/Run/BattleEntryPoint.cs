using ActionKit;
using static Game.EntryPointExtensions;

namespace Game;

/// <summary>What the entry points of all modes with a timeline have, and the steps that need it. Each mode calls them in this order.</summary>
public abstract class BattleEntryPoint : LevelEntryPoint
{
    public LevelManager LevelManager = null!;
    public SceneObject LocationRoot = null!;
    public EnemySpawnContext SpawnContext = null!;
    public EnemyPooler EnemyPooler = null!;
    public LootSpawner LootSpawner = null!;
    public CameraActionInvoker CameraActionInvoker = null!;
    public CameraStateRestorer CameraStateRestorer = null!;
    public GameplayStatesManager StateManager = null!;
    public PopupChainsContainer PopupChainContainer = null!;
    public ArcadeModeContext ArcadeModeContext = null!;
    public LevelSaver LevelSaver = null!;

    public override void PostEnter()
    {
        PoolRegistry.RemoveDestroyed();
        LevelSaver.Rehearse();
    }

    /// <summary>Reports the start, restores what needs no field, and loads the field.</summary>
    protected Task<T> OpenField<T>(LevelSaveData run, BattleSaveData? saved) where T : LocationFacade
    {
        TrackGameStart(run);
        if (saved?.CameraSaveData is { } camera) CameraStateRestorer.Restore(camera);
        LevelSaver.Initialize(saved?.LastElapsedSaveTime ?? 0);
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        return SpawnLocation<T>(run.LocationId, LocationRoot);
    }

    /// <summary>What a timeline brings besides enemies: moves of the camera, and loot.</summary>
    protected void SetupCameraAndLoot(TimelineConfig timeline, LocationFacade field)
    {
        CameraActionInvoker.Initialize(timeline.GetActionData());
        SetupLootPoolers(LootSpawner.Kinds, LootSpawner.Poolers);
        SetupLootSpawner(LootSpawner, field, timeline);
    }

    /// <summary>The last step, once the spawn context stands. Ends when the robot has spawned.</summary>
    protected Task Begin(BattleStart start)
    {
        StateManager.Initialize(PopupChainContainer, SpawnContext);
        ArcadeModeContext.Initialize(start.Rewards);
        foreach (var participant in Objects.All<IBattleParticipant>(inactiveToo: true)) participant.JoinBattle(start);
        return InitializeLevelManger(LevelManager, start.Run);
    }
}
