using ActionKit;

namespace Game;

/// <summary>How a building takes the points for its next level. Each kind of building adds its levels.</summary>
[Shared]
public class BuildingData
{
    /// <summary>Seconds for which the player must stand there first, and between two payments.</summary>
    public float TimeBeforeConsuming, TimeBetweenUpdate;

    /// <summary>The most that one payment takes.</summary>
    public int ConsumePoints;
}

public sealed class SphereBaseData : BuildingData
{
    /// <summary>Builds a <see cref="SphereShield"/>.</summary>
    public Template Sphere = null!;

    public List<SphereBaseUpgrade> Upgrades = [];
}

public sealed class TurretBuildingData : BuildingData
{
    public List<TurretUpgrade> Upgrades = [];
}

public sealed class SpawnerBuildingData : BuildingData
{
    public List<SpawnerUpgrade> Upgrades = [];
}

/// <summary>One level of a building, the first being level 0.</summary>
[Shared]
public abstract class BuildingUpgrade
{
    /// <summary>The price of the level after this one.</summary>
    public int PointsForUpgrade;
}

public sealed class SphereBaseUpgrade : BuildingUpgrade
{
    public float SphereHealth, SphereSize;

    /// <summary>How far the other buildings may rise now.</summary>
    public int BuildingsMaxLevel;

    /// <summary>The buildings that this level adds.</summary>
    public List<BuildingContainer> Buildings = [];
}

public sealed class TurretUpgrade : BuildingUpgrade
{
    public Template? TurretObject;
}

public sealed class SpawnerUpgrade : BuildingUpgrade
{
    /// <summary>The number of units that come at once.</summary>
    public int ObjectsCount;

    /// <summary>Seconds.</summary>
    public float Cooldown;

    /// <summary>Builds an <see cref="ObjectPool"/> of units.</summary>
    public Template? Pooler;

    /// <summary>From the building to where they come out.</summary>
    public Vector3 Offset;
}
