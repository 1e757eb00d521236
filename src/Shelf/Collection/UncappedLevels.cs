namespace Game;

/// <summary>Sells levels up to the highest there is, whatever the robot's stars. The game asks <see cref="RobotStanding"/>.</summary>
public static class UncappedLevels
{
    extension(VehicleManager robots)
    {
        /// <summary>Raises all robots alike, whichever is named.</summary>
        public void IncreaseRobotLevel(RobotNameType type) => VehicleManager.Robots.IncreaseRobotLevel();

        public bool CanUpgradeRobot(RobotNameType type) =>
            VehicleManager.Robots.GetGlobalLevel() is var level && level < robots.GetMaxLevelFromAbilitiesConfig()
            && Till.CanPay(Price.Coins(robots.GetCoinsToLevelUpFromAbilitiesConfig(type, level - 1)));

        /// <summary>Buys the next level for coins, or changes nothing.</summary>
        public bool TryUpgradeCurrentRobot()
        {
            var robot = robots.GetSelectedRobot();
            int level = VehicleManager.Robots.GetGlobalLevel(), cap = robots.GetMaxLevelFromAbilitiesConfig();
            int cost = level < cap ? robots.GetCoinsToLevelUpFromAbilitiesConfig(robot, level - 1) : 0;
            if (cost <= 0 || !Till.CanPay(Price.Coins(cost))) return false;

            if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics)) analytics.TrackRobotUpgradeLevel($"{robot}", level + 1);
            Till.TryPay(Price.Coins(cost), new Receipt($"Upgrade{robot}", "Upgrade"));
            robots.IncreaseRobotLevel(robot);
            return true;
        }
    }
}
