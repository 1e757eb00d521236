using ActionKit;
using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds a battle on a walled field, fresh or from its save.</summary>
public class ArcadeEntryPoint : LevelEntryPoint
{
    public LevelManager LevelManager = null!;
    public SceneObject LocationRoot = null!;
    public EnemySpawnContext SpawnContext = null!;
    public EnemyPooler EnemyPooler = null!;
    public LootSpawner LootSpawner = null!;
    public EnemyRespawn EnemyRespawn = null!;
    public BossBorderPlacer BorderPlacer = null!;
    public CameraActionInvoker CameraActionInvoker = null!;
    public CameraStateRestorer CameraStateRestorer = null!;
    public GameplayStatesManager StateManager = null!;
    public PopupChainsContainer PopupChainContainer = null!;
    public ArcadeModeContext ArcadeModeContext = null!;
    public WaveResultController WaveResultController = null!;
    public LevelSaver LevelSaver = null!;

    public override async Task Enter()
    {
        var (run, saved) = LoadSaveData<ArcadeLevelSaveData>();
        TrackGameStart(run);
        if (saved?.CameraSaveData is { } camera) CameraStateRestorer.Restore(camera);
        LevelSaver.Initialize(saved?.LastElapsedSaveTime ?? 0);
        ServiceLocator.GetManager<HealthBarManager>().Initialize();

        StartTimeline(GetTimeline(run.LocationId), await SpawnLocation<ArcadeLocationFacade>(run.LocationId, LocationRoot), saved);

        var rewards = new WaveModeRewards(SpawnContext, collectedLoot: null, isMadness: false);
        StateManager.Initialize(PopupChainContainer, SpawnContext);
        ArcadeModeContext.Initialize(rewards);
        WaveResultController.Initialize();
        foreach (var participant in Objects.All<IBattleParticipant>(inactiveToo: true)) participant.JoinBattle(new(run, saved, rewards));
        await InitializeLevelManger(LevelManager, run);
    }

    public override void PostEnter()
    {
        PoolRegistry.RemoveDestroyed();
        LevelSaver.Rehearse();
    }

    void StartTimeline(TimelineConfig timeline, ArcadeLocationFacade field, ArcadeLevelSaveData? saved)
    {
        var elements = GetSpawnElementsWithWaves(timeline);
        CameraActionInvoker.Initialize(timeline.GetActionData());
        SetupLootPoolers(LootSpawner.Kinds, LootSpawner.Poolers);
        SetupLootSpawner(LootSpawner, field, timeline);
        InitializePoolers(elements, EnemyPooler);
        BorderPlacer.Initialize(field.Location, field.BossBorderPooler);
        EnemyRespawn.Initialize(field.Location);

        var strength = new DefaultLocationInitializer(
            new EnemyStatsMultipliersProgress(SpawnContext, timeline.TimelineSource.EnemyMultipliers),
            new MultipliedBossTierStatsSourceProducer(timeline.BossMultipliers));
        InitializeSpawn(SpawnContext, elements, EnemyPooler, field.Location, strength, saved, saved?.CurrentWave ?? -1);
    }
}
