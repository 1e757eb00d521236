namespace Game;

/// <summary>The five ability slots of each robot, and what levels and stars cost. A failed lookup logs and gives an empty answer.</summary>
[Shared]
public sealed class RobotAbilitiesConfigs
{
    static readonly RobotLevelUpgradeData Fallback = new(CoinsToLevelUp: 100, CardsToStarUp: 5);

    public Dictionary<RobotNameType, RobotAbilitiesSet> Robots = [];

    /// <summary>One table for all robots. The first entry is the step from level 1 to level 2.</summary>
    public IReadOnlyList<RobotLevelUpgradeData> UpgradeData = [];

    public List<RobotAbilitiesSet> AllAbilities => [.. Robots.Values];

    public RobotAbilitiesSet GetAbilitiesForRobot(RobotNameType robotType)
    {
        if (Robots.TryGetValue(robotType, out var set)) return set;
        Log.Error($"Abilities for robot {robotType} not found in dictionary!");
        return new(RobotNameType.None, []);
    }

    public RobotAbility[] GetAllAbilities(RobotNameType robotType) => GetAbilitiesForRobot(robotType).Abilities;

    /// <param name="playerLevel">An index into the table; the nearest entry stands for one outside it.</param>
    public RobotLevelUpgradeData GetUpgradeDataForLevel(int playerLevel)
    {
        if (UpgradeData.Count > 0) return UpgradeData.AtBounds(playerLevel);

        // Dormant: the table is never empty.
        Log.Warning("Upgrade data is empty! Sync from Google Sheets first.");
        return Fallback;
    }

    public int GetCoinsToLevelUp(int playerLevel) => GetUpgradeDataForLevel(playerLevel).CoinsToLevelUp;
}

/// <param name="CardsToStarUp">Above 0 where a star must be bought before the level can rise.</param>
[Shared]
public sealed record RobotLevelUpgradeData(int CoinsToLevelUp, int CardsToStarUp = 0);
