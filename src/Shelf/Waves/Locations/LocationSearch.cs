/*
 * Adds lookups to the location types and a way to set a location's game mode from a list of
 * modifiers. The manager's count is read through its config.
 */
namespace Game;

public static class LocationSearch
{
    extension(LocationsConfig config)
    {
        public int LocationsCount => config.Locations.Count;

        // The index must be from 0 to LocationsCount - 1; the -1 of a failed GetLocationIndex
        // throws here.
        public Location GetLocation(int index) => config.Locations[index];

        /// <summary>-1 for an unknown one.</summary>
        public int GetLocationIndex(string? id) => config.Locations.FindIndex(location => location.Id == id);
    }

    extension(LocationManager manager)
    {
        public int LocationsCount => manager.Config.LocationsCount;

        /// <summary>As of the last <see cref="LocationManager.RefreshAvailableEnemies"/>.</summary>
        public bool CanFindEnemy(ConcreteEnemyType enemy) => manager.AvailableEnemies.Contains(enemy);
    }

    extension(ILocationPositions positions)
    {
        // Chosen by the runtime type: positions of any other kind let a unit move wherever it
        // could spawn.
        public bool CanMove(Cell cell) => positions switch
        {
            ExcludedLocationPositions field => field.CanMove(cell),
            DeterminedLocationPositions field => field.CanMove(cell),
            _ => positions.CanSpawn(cell),
        };
    }

    extension(Location location)
    {
        // The pattern needs at least one element, so null and an empty list both give the empty
        // initializer.
        public void SetMadnessModifiers(List<MadnessModifier>? modifiers) => location.GameModeInitializer =
            modifiers is [_, ..] ? new MadnessGameModeInitializer { AvailableMadness = modifiers } : new EmptyGameModeInitializer();
    }
}
