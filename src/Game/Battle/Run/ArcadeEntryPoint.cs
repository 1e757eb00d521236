using ActionKit;
using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds a battle of waves on a walled field.</summary>
public class ArcadeEntryPoint : BattleEntryPoint
{
    public EnemyRespawn EnemyRespawn = null!;
    public BossBorderPlacer BorderPlacer = null!;
    public WaveResultController WaveResultController = null!;

    /// <summary>None where nobody fights a first battle.</summary>
    public IngameTutor? IngameTutor;

    /// <summary>Kinds that no timeline brings, and that need a pool all the same.</summary>
    protected virtual IEnumerable<EnemyTypeTemplatePair> ExtendedEnemies => [];

    public override void PostEnter()
    {
        base.PostEnter();
        if (!PlayerProgress.IsTutorial || PlayerProgress.Totals.BattleCount > 0) return;
        IngameTutor?.Initialize(StateManager, new EnemySpawnContextTimer(SpawnContext));
    }

    protected override async Task<IGameModeRewards> BuildField(LevelSaveData run)
    {
        var field = await SpawnLocation<ArcadeLocationFacade>(run.LocationId, LocationRoot);
        StartWaves(run, field, field.BossBorderPooler);
        return new WaveModeRewards(SpawnContext);
    }

    /// <summary>Hands the location's timeline to the spawn context.</summary>
    protected void StartWaves(LevelSaveData run, LocationFacade field, ObjectPool bossBorders)
    {
        var timeline = GetTimeline(run.LocationId);
        var elements = SpawnConverter.GetSpawnElementsWithWaves(timeline);
        var ground = field.GetGround();
        SetupCameraAndLoot(timeline, field);
        InitializeExtendedPoolers(elements, EnemyPooler, ExtendedEnemies);
        BorderPlacer.BossAreaHalfSize = field.BossAreaHalfSize;
        BorderPlacer.Initialize(ground, bossBorders);
        EnemyRespawn.Initialize(ground);

        // Dormant: nothing writes the preference.
        var strength = CurrentRun.Controller.IsRandomLocation || CustomPlayerPrefs.GetBool(GamePrefs.IS_RANDOM_LOCATION)
            ? GetRandomStrength(SpawnContext, timeline, run.RobotLevel - 1)
            : GetStrength(SpawnContext, timeline);
        InitializeSpawn(SpawnContext, elements, EnemyPooler, ground, strength);
        WaveResultController.Initialize();
    }
}
