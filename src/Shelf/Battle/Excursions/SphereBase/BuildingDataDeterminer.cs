namespace Game;

/// <summary>Knows which data each class of building needs.</summary>
public static class BuildingDataDeterminer
{
    static readonly Dictionary<Type, Func<BuildingData>> kinds = new()
    {
        [typeof(SphereBase)] = () => new SphereBaseData(),
        [typeof(TurretBuilding)] = () => new TurretBuildingData(),
        [typeof(SpawnerBuilding)] = () => new SpawnerBuildingData(),
    };

    /// <summary>Empty; the plain one for any other class.</summary>
    public static BuildingData GetBuildingDataByType(Type building) =>
        kinds.TryGetValue(building, out var make) ? make() : new BuildingData();
}

public static class SphereBaseEditing
{
    extension(SphereBaseData data)
    {
        /// <summary>Call it after an edit: a container whose template has changed its class gets fresh data of the right kind.</summary>
        public void OnUpdate()
        {
            foreach (var container in data.Upgrades.SelectMany(upgrade => upgrade.Buildings)) MatchTemplate(container);
        }
    }

    static void MatchTemplate(BuildingContainer container)
    {
        if (container.BuildingTemplate?.Peek<Building>()?.GetType() is not { } type || type.FullName == container.BuildingType) return;
        container.BuildingType = type.FullName!;
        container.BuildingData = BuildingDataDeterminer.GetBuildingDataByType(type);
    }
}
