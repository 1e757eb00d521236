namespace Game;

// The level that all robots share, and what the next one costs.
public sealed partial class VehicleManager
{
    /// <summary>The highest level that there is.</summary>
    public int GetMaxLevelFromAbilitiesConfig() =>
        AbilitiesConfig.UpgradeData.Count > 0 ? AbilitiesConfig.UpgradeData.Count : StatsConfig.Robots[0].Levels.Count;

    /// <summary>How many levels the player's cards leave open, whatever they cost in coins.</summary>
    public int CountLevelsToBuy() =>
        UnlockedRobots.Select(robot => new RobotStanding(robot).LevelCapInReach).DefaultIfEmpty().Max() - Robots.GetGlobalLevel();

    /// <summary>Buys the next level for coins, up to this robot's cap, or changes nothing. All robots gain it.</summary>
    public bool TryBuyLevel(RobotNameType robot)
    {
        var standing = new RobotStanding(robot);
        if (!standing.CanPayLevel) return false;

        Analytics?.TrackRobotUpgradeLevel($"{robot}", standing.Level + 1);
        Till.TryPay(Price.Coins(standing.LevelPrice), new Receipt($"Upgrade{robot}", "Upgrade"));
        Robots.IncreaseRobotLevel();
        return true;
    }
}
