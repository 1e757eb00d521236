namespace Game;

// The level that all robots share, and what the next one costs.
public sealed partial class VehicleManager
{
    static long Coins => Till.Wallet.CoinsAmount;

    bool IsAtTop => Robots.GetGlobalLevel() >= GetMaxLevelFromAbilitiesConfig();

    /// <summary>Raises all robots alike, whichever is named.</summary>
    public void IncreaseRobotLevel(RobotNameType type) => Robots.IncreaseRobotLevel();

    /// <summary>The highest level that there is.</summary>
    public int GetMaxLevelFromAbilitiesConfig() =>
        AbilitiesConfig.UpgradeData.Count > 0 ? AbilitiesConfig.UpgradeData.Count : StatsConfig.Robots[0].Levels.Count;

    /// <summary>How many levels the player's cards leave open, whatever they cost in coins.</summary>
    public int CountLevelsToBuy() =>
        UnlockedRobots.Select(robot => new RobotStanding(robot).LevelCapInReach).DefaultIfEmpty().Max() - Robots.GetGlobalLevel();

    public int GetCoinsToLevelUpFromAbilitiesConfig(RobotNameType type, int levelIndex) =>
        AbilitiesConfig.UpgradeData.Count > 0 ? AbilitiesConfig.GetCoinsToLevelUp(levelIndex) : GetUpgradeCost(type, levelIndex);

    public bool CanUpgradeRobot(RobotNameType type) =>
        !IsAtTop && Coins >= GetCoinsToLevelUpFromAbilitiesConfig(type, Robots.GetGlobalLevel() - 1);

    /// <summary>Buys the next level for coins, or changes nothing.</summary>
    public bool TryUpgradeCurrentRobot()
    {
        var robot = GetSelectedRobot();
        int level = Robots.GetGlobalLevel(), cap = GetMaxLevelFromAbilitiesConfig();
        Note($"TryUpgradeCurrentRobot: robotType={robot}, globalLevel={level}, currentLevel={new RobotStanding(robot).Level}");
        if (IsAtTop) return Refuse($"Достигнут максимальный общий уровень: {level} >= {cap}");

        int cost = GetCoinsToLevelUpFromAbilitiesConfig(robot, level - 1);
        Note($"Проверка стоимости: upgradeCost={cost}, coinsAmount={Coins}, levelIndex={level - 1}, maxLevelFromConfig={cap}");
        if (cost <= 0)
        {
            CustomDebug.LogWarning($"[VehicleManager] Стоимость прокачки <= 0: {cost}. Проверьте конфиг upgradeData.");
            return false;
        }
        if (Coins < cost) return Refuse($"Недостаточно монет: требуется {cost}, есть {Coins}");

        Note($"Начинаем прокачку: списываем {cost} монет");
        Analytics?.TrackRobotUpgradeLevel(robot.ToString(), level + 1);
        Till.TryPay(Price.Coins(cost), new Receipt($"Upgrade{robot}", "Upgrade"));
        IncreaseRobotLevel(robot);
        Note($"Уровень робота {robot} прокачан. Новый общий уровень: {level + 1}, "
            + $"текущий уровень робота: {new RobotStanding(robot).Level}");
        return true;
    }

    static void Note(string text) => CustomDebug.Log($"[VehicleManager] {text}");

    static bool Refuse(string reason)
    {
        Note(reason);
        return false;
    }
}
