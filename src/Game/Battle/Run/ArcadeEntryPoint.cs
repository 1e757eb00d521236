using ActionKit;
using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds a battle of waves on a walled field, fresh or from its save.</summary>
public class ArcadeEntryPoint : BattleEntryPoint
{
    public EnemyRespawn EnemyRespawn = null!;
    public BossBorderPlacer BorderPlacer = null!;
    public WaveResultController WaveResultController = null!;

    /// <summary>None where nobody fights a first battle.</summary>
    public IngameTutor? IngameTutor;

    /// <summary>Kinds that no timeline brings, and that need a pool all the same.</summary>
    protected virtual IEnumerable<EnemyTypeTemplatePair> ExtendedEnemies => [];

    public override async Task Enter()
    {
        var (run, saved) = LoadSaveData<ArcadeLevelSaveData>();
        var field = await OpenField<ArcadeLocationFacade>(run, saved);
        StartWaves(run, saved, field, field.BossBorderPooler);
        await Begin(new(run, saved, new WaveModeRewards(SpawnContext, collectedLoot: null, isMadness: false)));
    }

    public override void PostEnter()
    {
        base.PostEnter();
        if (!CurrentRun.IsTutorial || CurrentRun.Totals.BattleCount > 0) return;
        IngameTutor?.Initialize(StateManager, new EnemySpawnContextTimer(SpawnContext));
    }

    /// <summary>Hands the location's timeline to the spawn context, which brings back the enemies of a save at once.</summary>
    protected void StartWaves(LevelSaveData run, BattleSaveData? saved, LocationFacade field, ObjectPool bossBorders)
    {
        var timeline = GetTimeline(run.LocationId);
        var elements = GetSpawnElementsWithWaves(timeline);
        var ground = field.GetLocation();
        SetupCameraAndLoot(timeline, field);
        InitializeExtendedPoolers(elements, EnemyPooler, ExtendedEnemies);
        if (field.BossAreaHalfSize is { } size) BorderPlacer.BossAreaHalfSize = size;
        BorderPlacer.Initialize(ground, bossBorders);
        EnemyRespawn.Initialize(ground);

        var strength = CustomPlayerPrefs.GetBool(GamePrefs.IS_RANDOM_LOCATION)
            ? GetRandomStrength(SpawnContext, timeline, run.RobotLevel - 1)
            : GetStrength(SpawnContext, timeline);
        InitializeSpawn(SpawnContext, elements, EnemyPooler, ground, strength, saved, saved?.StageIndex ?? -1);
        WaveResultController.Initialize();
    }
}
