/*
 * Puts health together from the robot's own value, its equipment, a talent and its star ranks,
 * each a source handed to the base constructor.
 */
namespace Game;

/// <summary>The damage that the robot can take.</summary>
public sealed class HealthStat() : ValueStat(
    new HealthBaseRobotStatSource(), new HealthEquipmentStatSource(), new HealthTalentStatSource(),
    new HealthStarRankStatSource(), new HealthPercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.HealthViewData;
}

sealed class HealthBaseRobotStatSource : BaseRobotStatSource
{
    /// <summary>
    /// The level goes unused, where damage scales by it: health differs between levels only as far
    /// as the given stats do.
    /// </summary>
    protected override float GetValueFromByLevel(CommonStats stats, int level) => stats.Health;
}

sealed class HealthEquipmentStatSource : EquipmentStatSource
{
    /// <summary>
    /// Only the body slot counts, as a share of the given health: 1000 with a bonus of 0.2 adds
    /// 200.
    /// </summary>
    protected override float GetValueFromEquipment(CommonStats firstLevel) => firstLevel.Health * BonusOf(EquipmentType.Body);
}

sealed class HealthTalentStatSource() : TalentStatSource(TalentType.RobotHealth);
sealed class HealthStarRankStatSource() : StarRankStatSource(AbilityBonusCategory.Health);
sealed class HealthPercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.Health);
