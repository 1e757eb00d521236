namespace Game;

// The level that all robots share, and what the next one costs.
public sealed partial class VehicleManager
{
    /// <summary>The highest level that there is.</summary>
    public int GetMaxLevelFromAbilitiesConfig() =>
        AbilitiesConfig.UpgradeData.Count > 0 ? AbilitiesConfig.UpgradeData.Count : StatsConfig.Robots[0].Levels.Count;

    /// <summary>Up to which coins raise the level. The player's robot with the most stars sets that for all.</summary>
    public int GetLevelCap() => GetLevelCapWith(UnlockedRobots.Select(robot => new RobotStanding(robot).Stars).DefaultIfEmpty().Max());

    /// <summary>How far the level could be raised if one robot had so many stars: up to its next, or with all stars to the top.</summary>
    public int GetLevelCapWith(int stars) => stars < GetStarCount() ? GetStarLevel(stars) : GetMaxLevelFromAbilitiesConfig();

    /// <summary>How many levels the player's coins buy now.</summary>
    public int CountLevelsInReach()
    {
        int first = Robots.GetGlobalLevel(), cap = GetLevelCap();
        var (level, left) = (first, Till.Balance(Currency.Coins));
        while (level < cap && AbilitiesConfig.GetCoinsToLevelUp(level - 1) is var price && price <= left)
            (level, left) = (level + 1, left - price);
        return level - first;
    }

    /// <summary>How many levels the player's cards leave open, whatever they cost in coins.</summary>
    public int CountLevelsToBuy() =>
        GetLevelCapWith(UnlockedRobots.Select(robot => new RobotStanding(robot).StarsInReach).DefaultIfEmpty().Max())
        - Robots.GetGlobalLevel();

    /// <summary>The fewest stars with which a robot lets coins raise the level beyond this one; 0 at the highest level.</summary>
    public int FindStarsForNextLevel()
    {
        int level = Robots.GetGlobalLevel();
        return Enumerable.Range(1, GetStarCount()).FirstOrDefault(stars => GetLevelCapWith(stars) > level);
    }

    /// <summary>Buys the next level for coins on this robot's page, or changes nothing. All robots gain it.</summary>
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
