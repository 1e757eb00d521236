/*
 * Supplies the field of an escort to the shared building of a battle: the location, then the
 * timeline with its enemies, and then the cargo, whose health goes into the rewards. The cargo
 * holder links the parts, since enemies spawn around it and the cargo points ask its cargo whether
 * the player is near.
 */
using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds an escort mission.</summary>
public sealed class EscortEntryPoint : BattleEntryPoint
{
    public CargoHolder CargoHolder = null!;
    public CargoPlayerAwaitingObserver CargoPlayerAwaiting = null!;
    public CollectedLootContainer LootContainer = null!;

    static int MissionIndex => ServiceLocator.GetManager<EscortModeManager>().SelectedMissionIndex;

    protected override async Task<IGameModeRewards> BuildField(LevelSaveData run)
    {
        // Those of an earlier victory that nobody has taken would count for this battle.
        EscortModeManager.NewGoals.Clear();
        var field = await SpawnLocation<EscortLocationFacade>(run.LocationId, LocationRoot);
        StartTimeline(run, field);
        CargoHolder.Initialize(field.Ground);
        var cargo = CargoHolder.Cargo;
        // Stands after both steps it depends on: StartTimeline hands the elements to the context,
        // and the holder's Initialize precedes the reading of its cargo.
        foreach (var point in SpawnContext.AllSpawnElements.OfType<CargoElement>()) point.HasPlayerAround = cargo.HasPlayerAround;
        return new EscortModeRewards(cargo.Health, SpawnContext, LootContainer);
    }

    void StartTimeline(LevelSaveData run, EscortLocationFacade field)
    {
        var timeline = GetTimeline(run.LocationId);
        var elements = SpawnConverter.GetSpawnElementsWithCargo(timeline);
        CargoPlayerAwaiting.Initialize(elements);
        SetupCameraAndLoot(timeline, field);
        InitializePoolers(elements, EnemyPooler);

        // The mission sets the enemies' strength, whatever land they come from.
        var strength = GetRandomStrength(
            SpawnContext, timeline, run.RobotLevel - 1, new EscortModeEnemyStatsMultiplierSource(MissionIndex));
        // The origin gets the holder and not the cargo, because the holder is initialised only
        // after this method returns.
        InitializeSpawn(SpawnContext, elements, EnemyPooler, field.GetGround(), strength, new CargoSpawnOrigin(CargoHolder));
    }
}
