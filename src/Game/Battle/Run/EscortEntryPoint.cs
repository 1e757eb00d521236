using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds an escort mission, fresh or from its save.</summary>
public sealed class EscortEntryPoint : BattleEntryPoint
{
    public CargoHolder CargoHolder = null!;
    public CargoMover CargoMover = null!;
    public CargoPlayerAwaitingObserver CargoPlayerAwaiting = null!;
    public CollectedLootContainer LootContainer = null!;

    static int MissionIndex => ServiceLocator.GetManager<EscortModeManager>().SelectedMissionIndex;

    public override async Task Enter()
    {
        var (run, saved) = LoadSaveData<EscortLevelSaveData>();
        LootContainer.Initialize(saved?.LootSaveData);
        var field = await OpenField<EscortLocationFacade>(run, saved);
        StartTimeline(run, saved, field);
        CargoHolder.Initialize(field.Location, saved);
        CargoMover.Initialize(field.Location);
        foreach (var point in SpawnContext.AllSpawnElements.OfType<CargoElement>()) point.SetCargoObject(CargoHolder.Cargo);
        await Begin(new(run, saved, new EscortModeRewards(CargoHolder.Cargo.Health, SpawnContext, LootContainer)));
    }

    void StartTimeline(LevelSaveData run, EscortLevelSaveData? saved, EscortLocationFacade field)
    {
        var timeline = GetTimeline(run.LocationId);
        var elements = GetSpawnElementsWithCargo(timeline);
        CargoPlayerAwaiting.Initialize(elements);
        SetupCameraAndLoot(timeline, field);
        InitializePoolers(elements, EnemyPooler);

        // The mission sets the enemies' strength, whatever land they come from.
        var strength = GetRandomStrength(
            SpawnContext, timeline, run.RobotLevel - 1, new EscortModeEnemyStatsMultiplierSource(MissionIndex));
        InitializeSpawn(
            SpawnContext, elements, EnemyPooler, field.GetLocation(), strength, saved, saved?.StageIndex ?? -1,
            new CargoSpawnOrigin(CargoHolder));
    }
}
