namespace Game;

// The level that all robots share, and what the next one costs.
public sealed partial class VehicleManager
{
    /// <summary>The highest level that there is.</summary>
    public int GetMaxLevelFromAbilitiesConfig() =>
        AbilitiesConfig.UpgradeData.Count > 0 ? AbilitiesConfig.UpgradeData.Count : StatsConfig.Robots[0].Levels.Count;

    /// <summary>
    /// The robot on whose page coins raise the level: the one that fights, or if that has come to its cap, the one whose stars reach
    /// furthest. None once all have come to theirs.
    /// </summary>
    public RobotNameType? FindLevelSeller()
    {
        if (new RobotStanding(GarageManager.EquippedRobot).OffersLevel) return GarageManager.EquippedRobot;
        var sellers = UnlockedRobots.Where(robot => new RobotStanding(robot).OffersLevel).ToList();
        return sellers.Count > 0 ? sellers.MaxBy(robot => new RobotStanding(robot).LevelCap) : null;
    }

    /// <summary>Up to which coins raise the level, on whichever page.</summary>
    public int GetHighestLevelCap() => UnlockedRobots.Select(robot => new RobotStanding(robot).LevelCap).DefaultIfEmpty().Max();

    /// <summary>How many levels the player's coins buy now, on whichever pages.</summary>
    public int CountLevelsInReach()
    {
        int first = Robots.GetGlobalLevel(), cap = GetHighestLevelCap();
        var (level, left) = (first, Till.Balance(Currency.Coins));
        while (level < cap && AbilitiesConfig.GetCoinsToLevelUp(level - 1) is var price && price <= left)
            (level, left) = (level + 1, left - price);
        return level - first;
    }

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
