/*
 * Holds no state of its own: each step works on the objects that the entry point passes in and on
 * the managers of the service locator. An entry point spawns the field first, because loot and
 * enemies need its ground, then fills the enemy pools and starts the spawn context with a strength
 * chosen here. The robot comes last, through InitializeLevelManager. A location or timeline that
 * can't be found ends the building with a ContentException.
 */
using ActionKit;

namespace Game;

/// <summary>The steps that the entry points of all game modes share.</summary>
public static class EntryPointExtensions
{
    static LocationManager Locations => ServiceLocator.GetManager<LocationManager>();

    public static void TrackGameStart(LevelSaveData run) => ServiceLocator.GetManager<AnalyticsManager>()
        .TrackGameLevelStart(run.LocationId, CurrentRun.RobotName, run.RobotLevel, PlayerProgress.Totals.WinCount);

    /// <summary>
    /// The location is looked up before anything loads, so an unknown id throws at once. The lookup
    /// is the ordinary one, even for a run in madness.
    /// </summary>
    public static async Task<T> SpawnLocation<T>(string? locationId, SceneObject root) where T : LocationFacade
    {
        var location = Locations.GetLocation(locationId, isMadness: false)
            ?? throw new ContentException($"Location \"{locationId}\" not found");
        return Objects.Create<T>(await AssetLoaderService.GetSceneObjectAssetAsync(location.LocationAssetReference), root);
    }

    /// <summary>
    /// Throws instead of returning null, so callers can use the result unchecked.
    /// </summary>
    public static TimelineConfig GetTimeline(string? locationId) => Locations.GetTimeline(locationId)
        ?? throw new ContentException($"Location \"{locationId}\", {nameof(Location.Timeline)}: expected a timeline.");

    /// <summary>
    /// Takes the latest end, whatever the order of the elements: ends of 30, 90 and 60 give 90.
    /// DefaultIfEmpty supplies a 0 for an empty timeline, on which Max would otherwise throw.
    /// </summary>
    public static float GetLevelTime(IEnumerable<ISpawnElement> elements) =>
        elements.Select(element => element.EndTime).DefaultIfEmpty().Max();

    public static void InitializePoolers(IEnumerable<ISpawnElement> elements, EnemyPooler pooler) =>
        InitializeExtendedPoolers(elements, pooler, []);

    /// <param name="extra">Kinds that get a pool whether the timeline brings them or not.</param>
    public static void InitializeExtendedPoolers(
        IEnumerable<ISpawnElement> elements, EnemyPooler pooler, IEnumerable<EnemyTypeTemplatePair> extra)
    {
        var enemies = ServiceLocator.GetManager<EnemyCollectionManager>();
        var brought = elements.EnemyTypes().Select(type =>
            new EnemyTypeTemplatePair(type, AssetLoaderService.GetSceneObjectAsset(enemies.GetConfigProvider(type).TemplateReference)));
        // UnionBy keeps the first pair of each type, so a kind that is in both lists keeps the
        // template named by its config. The query is lazy: templates load as the pooler goes
        // through it.
        pooler.Initialize(brought.UnionBy(extra, pair => pair.Type));
    }

    public static void SetupLootPoolers(LootConfigDictionary kinds, LootPoolersContainer poolers)
    {
        // Must come first, as the connectors below are read from the same dictionary.
        kinds.Initialize();
        poolers.Initialize(kinds.GetLootConfigConnectors().Select(kind => new LootTemplatePair(kind.LootTemplate, kind.LootType)));
    }

    /// <param name="timeline">From <see cref="GetTimeline"/>, so a published one brings its own loot.</param>
    public static void SetupLootSpawner(LootSpawner spawner, LocationFacade field, TimelineConfig timeline) =>
        spawner.Initialize(field.GetGround(), timeline.GetSpawnLootData());

    /// <summary>Enemies grow tougher as the timeline runs.</summary>
    public static DefaultLocationInitializer GetStrength(EnemySpawnContext context, TimelineConfig timeline) =>
        new(GrowthOf(context, timeline), new MultipliedBossTierStatsSourceProducer(timeline.BossMultipliers));

    /// <summary>For a location that the player did not choose: it goes by the robot.</summary>
    /// <param name="multipliers">None for those of the random land.</param>
    public static RandomLocationInitializer GetRandomStrength(
        EnemySpawnContext context, TimelineConfig timeline, int robotLevelIndex, IEnemyStatsMultiplierSource? multipliers = null) => new(
            robotLevelIndex, multipliers ?? new RandomLocationEnemyStatsMultiplierSource(robotLevelIndex),
            GrowthOf(context, timeline), new MultipliedBossTierStatsSourceProducer(timeline.BossMultipliers));

    /// <param name="origin">Whom the enemies surround; none for the robot.</param>
    public static void InitializeSpawn(
        EnemySpawnContext context, List<ISpawnElement> elements, EnemyPooler pooler, IBattleGround ground, ILocationInitializer initializer,
        ISpawnOrigin? origin = null) =>
        context.Initialize(pooler, ground, origin ?? new PlayerSpawnOrigin(), initializer, elements, GetLevelTime(elements));

    /// <summary>Ends when the robot has spawned.</summary>
    public static async Task InitializeLevelManager(LevelManager levelManager, LevelSaveData run)
    {
        var robot = ServiceLocator.GetManager<VehicleManager>().BodiesConfig.GetBody(run.Robot);
        // Replaces the whole list, so this robot is the only template, and it has to be in place
        // before the routine below starts.
        levelManager.PlayerTemplates = [await AssetLoaderService.GetSceneObjectAssetAsync(robot.PrefabReference)];
        // Wraps the level manager's routine in a task, which lets the caller await its end.
        await Tasks.FromRoutine(levelManager, levelManager.Initialise());
    }

    /// <summary>
    /// Serves both kinds of strength, so the multipliers of the timeline apply to a random location
    /// too.
    /// </summary>
    static EnemyStatsMultipliersProgress GrowthOf(EnemySpawnContext context, TimelineConfig timeline) =>
        new(context, timeline.TimelineSource.EnemyMultipliers);
}
