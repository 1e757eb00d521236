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
            Note($"TryUpgradeCurrentRobot: robotType={robot}, globalLevel={level}, currentLevel={new RobotStanding(robot).Level}");
            if (level >= cap) return Refuse($"Достигнут максимальный общий уровень: {level} >= {cap}");

            int cost = robots.GetCoinsToLevelUpFromAbilitiesConfig(robot, level - 1);
            long coins = Till.Balance(Currency.Coins);
            Note($"Проверка стоимости: upgradeCost={cost}, coinsAmount={coins}, levelIndex={level - 1}, maxLevelFromConfig={cap}");
            if (cost <= 0)
            {
                CustomDebug.LogWarning($"[VehicleManager] Стоимость прокачки <= 0: {cost}. Проверьте конфиг upgradeData.");
                return false;
            }
            if (coins < cost) return Refuse($"Недостаточно монет: требуется {cost}, есть {coins}");

            Note($"Начинаем прокачку: списываем {cost} монет");
            if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics)) analytics.TrackRobotUpgradeLevel($"{robot}", level + 1);
            Till.TryPay(Price.Coins(cost), new Receipt($"Upgrade{robot}", "Upgrade"));
            robots.IncreaseRobotLevel(robot);
            Note($"Уровень робота {robot} прокачан. Новый общий уровень: {level + 1}, "
                + $"текущий уровень робота: {new RobotStanding(robot).Level}");
            return true;
        }
    }

    static void Note(string text) => CustomDebug.Log($"[VehicleManager] {text}");

    static bool Refuse(string reason)
    {
        Note(reason);
        return false;
    }
}
