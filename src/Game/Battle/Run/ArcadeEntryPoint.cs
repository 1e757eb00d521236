using ActionKit;

namespace Game;

/// <summary>Builds a battle on a walled field, fresh or from its save.</summary>
public class ArcadeEntryPoint : LevelEntryPoint
{
    public LevelManager LevelManager = null!;
    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager StateManager = null!;
    public PopupChainsContainer PopupChainContainer = null!;
    public ArcadeModeContext ArcadeModeContext = null!;
    public WaveResultController WaveResultController = null!;
    public LevelSaver LevelSaver = null!;
    public CameraStateRestorer CameraStateRestorer = null!;
    public SceneObject LocationRoot = null!;

    public override async Task Enter()
    {
        var (run, saved) = (CurrentRun.Record, CompactJson.Read<ArcadeLevelSaveData>(CurrentRun.Record.LevelDataJson));
        EntryPointExtensions.TrackGameStart(run);
        if (saved?.CameraSaveData is { } camera) CameraStateRestorer.Restore(camera);
        LevelSaver.Initialize(saved?.LastElapsedSaveTime ?? 0);

        StateManager.Initialize(PopupChainContainer, SpawnContext);
        var rewards = new WaveModeRewards(SpawnContext, collectedLoot: null, isMadness: false);
        ArcadeModeContext.Initialize(rewards);
        WaveResultController.Initialize();
        foreach (var participant in Objects.All<IBattleParticipant>(inactiveToo: true)) participant.JoinBattle(new(run, saved, rewards));
        await EntryPointExtensions.InitializeLevelManger(LevelManager, run);
    }

    public override void PostEnter() => PoolRegistry.RemoveDestroyed();
}
