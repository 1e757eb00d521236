namespace Game;

/// <summary>
/// From the time when each robot had a level of its own, priced by its rarity. A level written here gives way to the shared one as soon as
/// the robot's record is looked up.
/// </summary>
public static class OldRobotLevels
{
    /// <summary>A player with fewer battles is new, and has no levels of the old scale.</summary>
    const int BattlesOfAVeteran = 2;

    /// <summary>The highest level before the levels were rescaled.</summary>
    const int MaxLevelBefore = 50;

    const string TransferKey = "need_to_transfer_robot_level";

    public static bool NeedToTransferLevel
    {
        get => CustomPlayerPrefs.GetBool(TransferKey, true);
        set => CustomPlayerPrefs.SetBool(TransferKey, value, isSaveImmediately: true);
    }

    extension(RobotStatsConfig stats)
    {
        /// <summary>What each level costs: the same for all, with the cards of the next star.</summary>
        public List<RobotUpgradeByTypeData> RobotUpgradeData
        {
            get
            {
                var levels = ServiceLocator.GetManager<VehicleManager>().AbilitiesConfig.UpgradeData;
                int lastStar = levels.LastOrDefault(level => level.CardsToStarUp > 0)?.CardsToStarUp ?? 0;
                List<RobotUpgradeData> costs = [.. levels.Select((level, index) => new RobotUpgradeData(
                    level.CoinsToLevelUp, levels.Skip(index).Select(next => next.CardsToStarUp)
                        .FirstOrDefault(cards => cards > 0, lastStar)))];
                return [new(RarityType.Rare, costs), new(RarityType.Epic, costs), new(RarityType.Legendary, costs)];
            }
        }
    }

    extension(VehicleManager robots)
    {
        /// <summary>Writes the robot's own record, not the shared level.</summary>
        public void SetRobotLevel(RobotNameType type, int level)
        {
            VehicleManager.Robots.GetRobot(type).Level = level;
            VehicleManager.Robots.MarkAsDirty();
        }

        public int GetRobotMaxLevelByRarity(RarityType rarity) => robots.GetRobotUpgradeData(rarity).UpgradeData.Count;

        public RobotUpgradeByTypeData GetRobotUpgradeData(RarityType rarity) =>
            robots.StatsConfig.RobotUpgradeData.First(costs => costs.Rarity == rarity);

        public RobotUpgradeData GetUpgradeData(RarityType rarity, int levelIndex)
        {
            var costs = robots.GetRobotUpgradeData(rarity).UpgradeData;
            if (levelIndex >= costs.Count)
                CustomDebug.Log(
                    $"Robot with \"{rarity}\" has no cost at level {levelIndex + 1}. The last level {costs.Count} will be used");
            return costs.AtBounds(levelIndex);
        }

        public int GetUpgradeCost(RobotNameType type, int levelIndex) =>
            robots.GetUpgradeData(robots.GetRarity(type), levelIndex).CoinsToUpgrade;

        /// <summary>The price that all robots share.</summary>
        public int GetCoinsToLevelUpFromAbilitiesConfig(RobotNameType type, int levelIndex) =>
            robots.AbilitiesConfig.GetCoinsToLevelUp(levelIndex);

        /// <summary>Once, from the old scale to that of the robot's rarity.</summary>
        public void TransferRobotLevels()
        {
            if (!NeedToTransferLevel) return;
            if (PlayerProgress.Totals.BattleCount >= BattlesOfAVeteran)
                foreach (var robot in robots.UnlockedRobots) robots.SetRobotLevel(robot, robots.RescaledLevel(robot));
            NeedToTransferLevel = false;
        }

        public void ValidateRobotLevels()
        {
            foreach (var robot in robots.UnlockedRobots)
                if (robots.GetRobotStats(robot).Levels.Count is var most && most < new RobotStanding(robot).Level)
                    robots.SetRobotLevel(robot, most);
        }

        int RescaledLevel(RobotNameType robot)
        {
            int most = robots.GetRobotMaxLevelByRarity(robots.GetRarity(robot));
            return Math.Min(Maths.CeilToInt((float)new RobotStanding(robot).Level * most / MaxLevelBefore), most);
        }
    }
}

public sealed record RobotUpgradeByTypeData(RarityType Rarity, IReadOnlyList<RobotUpgradeData> UpgradeData);

public readonly record struct RobotUpgradeData(int CoinsToUpgrade, int CardsToUpgrade);
