namespace Game;

/// <summary>Joins the tables of the robots with what the player has of each: who is unlocked, how it looks and how it fights.</summary>
public sealed partial class VehicleManager : Script
{
    public RobotStatsConfig StatsConfig = new();
    public RobotBodiesConfig BodiesConfig = new();
    public RobotLooksConfig LooksConfig = new();
    public RobotAbilitiesConfigs AbilitiesConfig = new();

    public List<RobotLook> Looks => LooksConfig.All;

    public static RobotsModelController Robots => PlayerProfile.GetModelController<RobotsModelController>();
    static GarageManager? Garage => ServiceLocator.TryGetManager(out GarageManager? garage) ? garage : null;
    static AnalyticsManager? Analytics => ServiceLocator.TryGetManager(out AnalyticsManager? analytics) ? analytics : null;

    Dictionary<RobotNameType, RobotStats> StatsByRobot => field ??= StatsConfig.Robots.ToDictionary(one => one.RobotType);

    public IEnumerable<RobotNameType> UnlockedRobots => Enum.GetValues<RobotNameType>().Where(IsRobotUnlocked);

    public bool IsRobotUnlocked(RobotNameType type) => type != RobotNameType.None
        && (Analytics?.GetRemoteConfig(AnalyticsManager.IS_ALL_ROBOTS_UNLOCKED).BooleanValue == true || Robots.IsRobotUnlocked(type));

    /// <summary>The robot that winning the land brings. None once it is the player's own, which one that is only lent is not.</summary>
    public static RobotNameType NewRobotOf(Land? land) =>
        land is { UnlockedRobot: var robot } && !Robots.IsRobotUnlocked(robot) ? robot : RobotNameType.None;

    /// <summary>The robot that the garage shows; without a garage, the one chosen for battle.</summary>
    public RobotNameType GetSelectedRobot() => Garage?.CurrentActiveVehicle?.CachedVehicleType ?? GarageManager.EquippedRobot;

    public RobotLook GetLook(RobotNameType type) => LooksConfig.GetLook(type);
    public RarityType GetRarity(RobotNameType type) => GetLook(type).RobotRarityType;
    public RobotSkillStruct[] GetSkills(RobotNameType type) => GetLook(type).RobotSkills;
    public bool IsDefaultCard(string cardId) => LooksConfig.Robots.Values.Any(robot => robot.RobotSkills[0].AbilityId == cardId);
    public AssetRef<Sprite> GetRobotSpriteReference(RobotNameType type) => GetLook(type).RobotSpriteReference;

    public List<RobotNameType> GetRobotsByRarity(RarityType rarity) =>
        [.. LooksConfig.Robots.Keys.Where(robot => GetRarity(robot) == rarity)];

    /// <summary>The index of the land that gives the robot; 0 when none does.</summary>
    public int GetUnlockingLandIndex(RobotNameType type) =>
        Math.Max(0, ServiceLocator.GetManager<LandsManager>().LandsConfig.Lands.FindIndex(land => land.UnlockedRobot == type));

    public RobotStats GetRobotStats(RobotNameType type) => StatsByRobot[type];

    /// <param name="levelIndex">0 for level 1; the nearest level stands for one outside the table.</param>
    public CommonStats GetStats(RobotNameType type, int levelIndex) => GetRobotStats(type).Levels is { Count: > 0 } levels
        ? levels.AtBounds(levelIndex).CommonStats
        : throw new InvalidOperationException($"Статы для робота {type} не найдены");

    /// <summary>The factor on all damage at a level, counted from 1.</summary>
    public float GetBaseStats(int level) => StatsConfig.BaseStatsList.AtBounds(level - 1).Damage;

    /// <summary>The base damage of the robot that fights; none where there are no robots' tables.</summary>
    public static float? BaseDamageInBattle =>
        ServiceLocator.TryGetManager(out VehicleManager? vehicles) ? vehicles.GetBaseStats(CurrentRun.Record.RobotLevel) : null;
}
