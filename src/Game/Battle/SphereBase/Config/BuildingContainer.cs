namespace Game;

/// <summary>A building that a level of the base puts up, and its data.</summary>
[Shared]
public sealed class BuildingContainer
{
    public string Name = "";
    /// <summary>The full name of the template's class, for which the data was made.</summary>
    public string BuildingType = "";
    public Template? BuildingTemplate;
    /// <summary>From the base.</summary>
    public Vector3 Offset;
    public BuildingData BuildingData = new();

    internal void MatchTemplate()
    {
        if (BuildingTemplate?.Peek<Building>()?.GetType() is not { } type || type.FullName == BuildingType) return;
        BuildingType = type.FullName!;
        BuildingData = BuildingDataDeterminer.GetBuildingDataByType(type);
    }
}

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
