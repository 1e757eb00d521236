/*
 * Builds the settings of the base as one tree: Config lists the levels of the shield, and each
 * names the buildings that come with it. GunPit and Barracks go through Container, which ties a
 * template to its building type and place. Paying gives the base and both buildings the same
 * rhythm of payment.
 */
using Game;

namespace Content;

/// <summary>What the base costs and what each level brings.</summary>
static class BasePlan
{
    static readonly Vector3 Left = new(-3.4f, 0, 0.4f), Right = new(3.4f, 0, 0.4f);

    /// <summary>
    /// A building is listed once, in the entry that introduces it. The last entry has no price and
    /// no new building, but raises BuildingsMaxLevel from 1 to 2, the level of the last parts in
    /// BuildingModels.
    /// </summary>
    public static SphereBaseConfig Config() => new()
    {
        BaseData = Paying(new SphereBaseData
        {
            Sphere = ShieldDome.Template,
            Upgrades =
            [
                new() { PointsForUpgrade = 40, SphereHealth = 400, SphereSize = 10, BuildingsMaxLevel = 1, Buildings = [GunPit()] },
                new() { PointsForUpgrade = 90, SphereHealth = 850, SphereSize = 11.5f, BuildingsMaxLevel = 1, Buildings = [Barracks()] },
                new() { SphereHealth = 1500, SphereSize = 13, BuildingsMaxLevel = 2 },
            ],
        }),
    };

    static BuildingContainer GunPit() => Container<TurretBuilding>("Gun pit", BaseBuildings.GunPit, Left, new TurretBuildingData
    {
        Upgrades = [Gun(stage: 1, damage: 9, pause: 0.5f), Gun(stage: 3, damage: 16, pause: 0.36f),
            Gun(stage: 5, damage: 26, pause: 0.26f)],
    });

    static BuildingContainer Barracks() => Container<SpawnerBuilding>("Barracks", BaseBuildings.Barracks, Right, new SpawnerBuildingData
    {
        Upgrades =
        [
            Troop(RobotNameType.Rocky, count: 1, every: 9, most: 3, health: 40, damage: 8),
            Troop(RobotNameType.Spider, count: 1, every: 7, most: 4, health: 60, damage: 14),
            Troop(RobotNameType.Alfa, count: 2, every: 9, most: 5, health: 100, damage: 22),
        ],
    });

    /// <summary>
    /// The type travels as its full name, and nothing here checks it against the template: T must
    /// be the building that the template puts on its object.
    /// </summary>
    static BuildingContainer Container<T>(string name, Template template, Vector3 offset, BuildingData data) => new()
    {
        Name = name, BuildingTemplate = template, BuildingType = typeof(T).FullName!, Offset = offset, BuildingData = Paying(data),
    };

    /// <summary>
    /// Changes the object it is given and returns it, so that a call can wrap an initialiser.
    /// </summary>
    static T Paying<T>(T data) where T : BuildingData
    {
        data.TimeBeforeConsuming = 0.5f;
        data.TimeBetweenUpdate = 0.06f;
        data.ConsumePoints = 1;
        return data;
    }

    /// <summary>
    /// Each level costs the same 25, while damage divided by pause climbs from 18 through about 44
    /// to 100.
    /// </summary>
    static TurretUpgrade Gun(int stage, float damage, float pause) =>
        new() { PointsForUpgrade = 25, TurretObject = new(() => Turrets.Combat(stage, damage, pause)) };

    /// <summary>
    /// The offset points to negative Z, the side of the gate and the plate, and its 1.8 clears the
    /// body's radius of 1.25.
    /// </summary>
    static SpawnerUpgrade Troop(RobotNameType type, int count, float every, int most, float health, float damage) => new()
    {
        PointsForUpgrade = 30, ObjectsCount = count, Cooldown = every, Pooler = Troopers.Pool(type, most, health, damage),
        Offset = new(0, 0, -1.8f),
    };
}
