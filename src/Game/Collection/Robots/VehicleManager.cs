namespace Game;

/// <summary>Joins the authored robots with the levels and stars that the player has.</summary>
public sealed class VehicleManager : Script
{
    public RobotStatsConfig StatsConfig = new();
    public RobotAbilitiesConfigs? AbilitiesConfig;

    static RobotsModelController Robots => PlayerProfile.GetModelController<RobotsModelController>();

    public int GetRobotCurrentLevel(RobotNameType type) => Math.Max(0, Robots.GetLocalRobotLevel(type));

    public int GetUnlockedAbilityStars(RobotNameType type) => Robots.GetUnlockedAbilityStars(type);

    public RobotStatsConfig.RobotData GetRobotStats(RobotNameType type) =>
        StatsConfig.Robots.FirstOrDefault(robot => robot.RobotType == type) ?? throw new KeyNotFoundException($"No stats for {type}.");

    /// <param name="levelIndex">From 0; the nearest level stands for one outside the table.</param>
    public CommonStats GetStats(RobotNameType type, int levelIndex) => GetRobotStats(type).Levels is { Count: > 0 } levels
        ? levels[Math.Clamp(levelIndex, 0, levels.Count - 1)].CommonStats
        : throw new InvalidOperationException($"Статы для робота {type} не найдены");

    /// <summary>The base damage of a level, counted from 1.</summary>
    public float GetBaseStats(int level) => new StatsConfigBaseStatsSource(StatsConfig, level).GetCurrentStats().Damage;

    public RobotAbility[] GetRobotAbilities(RobotNameType type)
    {
        if (AbilitiesConfig is not null) return AbilitiesConfig.GetAllAbilities(type);
        Log.Error("RobotAbilitiesConfig is not assigned!");
        return [];
    }
}
