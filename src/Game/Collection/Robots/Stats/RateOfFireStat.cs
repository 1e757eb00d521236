namespace Game;

/// <summary>Seconds between two shots: less is better.</summary>
public sealed class RateOfFireStat() : ValueStat(
    new RateOfFireBaseRobotStatSource(), new RateOfFireStarRankStatSource(), new RateOfFirePercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.RateOfFireViewData;

    /// <summary>The robot's bonuses on a weapon's own time between shots.</summary>
    public float GetOverriddenBaseValue(RobotNameType robotType, float fireRate) => Raised(fireRate, robotType);
}

sealed class RateOfFireBaseRobotStatSource : BaseRobotStatSource
{
    protected override float GetValueFromByLevel(CommonStats stats, int level) => stats.RateOfFire;
}

sealed class RateOfFireStarRankStatSource() : StarRankStatSource(AbilityBonusCategory.FireRate);

sealed class RateOfFirePercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.FireRate)
{
    // Not a plain minus, which would list a locked bonus as "-0".
    public override float GetValue(RobotNameType robotType) => 0 - base.GetValue(robotType);
}
