/*
 * Keeps one shared object per stat and fills a robot's CommonStats from four of them. The call for
 * the current level takes that level from RobotStanding and passes it on to the call for a given
 * level, which asks each stat for its value.
 */
namespace Game;

/// <summary>The seven stats of a robot.</summary>
public static class RobotStatsContext
{
    /// <summary>
    /// GetStat throws KeyNotFoundException for a type without an entry, so a new StatType needs its
    /// line here.
    /// </summary>
    static readonly Dictionary<StatType, IStat> stats = new()
    {
        [StatType.Health] = new HealthStat(),
        [StatType.Speed] = new SpeedStat(),
        [StatType.Damage] = new DamageStat(),
        [StatType.RateOfFire] = new RateOfFireStat(),
        [StatType.Armor] = new ArmorStat(),
        [StatType.CriticalChance] = new CriticalChanceStat(),
        [StatType.CriticalDamage] = new CriticalDamageStat(),
    };

    public static IStat GetStat(StatType type) => stats[type];
}

public static class RobotStatsContextExtensions
{
    public static CommonStats GetCurrentCommonStats(this RobotNameType robotType) =>
        robotType.GetCommonStatsAtLevel(new RobotStanding(robotType).Level);

    /// <summary>Without magazine and reload time, which are no stats.</summary>
    public static CommonStats GetCommonStatsAtLevel(this RobotNameType robotType, int level)
    {
        return new(Of(StatType.Health), Of(StatType.Speed), Of(StatType.Damage), Of(StatType.RateOfFire), MagazineSize: 0, ReloadTime: 0);

        float Of(StatType type) => RobotStatsContext.GetStat(type).GetValueAtLevel(robotType, level);
    }
}
