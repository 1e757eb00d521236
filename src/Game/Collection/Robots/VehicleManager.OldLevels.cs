namespace Game;

// From the time when each robot had a level of its own, priced by its rarity. Today this changes nothing for a player: a level written here
// gives way to the shared one as soon as the robot's record is looked up, and the prices count only if AbilitiesConfig has none.
public sealed partial class VehicleManager
{
    /// <summary>A player with fewer battles is new, and has no levels of the old scale.</summary>
    const int BattlesOfAVeteran = 2;

    /// <summary>The highest level before the levels were rescaled.</summary>
    public int MaxLevelBefore;

    Dictionary<RarityType, RobotUpgradeByTypeData> CostsByRarity => field ??= StatsConfig.RobotUpgradeData.ToDictionary(one => one.Rarity);

    /// <summary>Writes the robot's own record, not the shared level.</summary>
    public void SetRobotLevel(RobotNameType type, int level)
    {
        Robots.GetRobotsData(type).Level = level;
        Robots.MarkAsDirty();
    }

    public int GetRobotMaxLevelByRarity(RarityType rarity) => GetRobotUpgradeData(rarity).UpgradeData.Count;

    public RobotUpgradeByTypeData GetRobotUpgradeData(RarityType rarity) => CostsByRarity[rarity];

    public RobotUpgradeData GetUpgradeData(RarityType rarity, int levelIndex)
    {
        var costs = GetRobotUpgradeData(rarity).UpgradeData;
        if (levelIndex >= costs.Count)
            CustomDebug.Log($"Robot with \"{rarity}\" has no cost at level {levelIndex + 1}. The last level {costs.Count} will be used");
        return costs.AtBounds(levelIndex);
    }

    public int GetUpgradeCost(RobotNameType type, int levelIndex) => GetUpgradeData(GetRarity(type), levelIndex).CoinsToUpgrade;

    void TransferRobotLevels(List<RobotNameType> owned)
    {
        var progress = ServiceLocator.GetManager<ProgressManager>();
        if (!progress.NeedToTransferLevel) return;
        if (CurrentRun.Totals.BattleCount >= BattlesOfAVeteran)
            foreach (var robot in owned) SetRobotLevel(robot, RescaledLevel(robot));
        progress.NeedToTransferLevel = false;
    }

    int RescaledLevel(RobotNameType robot)
    {
        int most = GetRobotMaxLevelByRarity(GetRarity(robot));
        return MaxLevelBefore > 0 ? Math.Min(Maths.CeilToInt((float)new RobotStanding(robot).Level * most / MaxLevelBefore), most) : 0;
    }

    void ValidateRobotLevels(List<RobotNameType> owned)
    {
        foreach (var robot in owned)
            if (GetRobotStats(robot).Levels.Count is var most && most < new RobotStanding(robot).Level) SetRobotLevel(robot, most);
    }
}
