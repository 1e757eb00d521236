/*
 * Builds movement speed from five sources. ValueStat sorts them by their interfaces: the talent
 * and percentage stars multiply the table's speed, then equipment and plain star amounts are
 * added, so their order in the list does not change the formula.
 */
namespace Game;

/// <summary>Units a second.</summary>
public sealed class SpeedStat() : ValueStat(
    new SpeedBaseRobotStatSource(), new SpeedEquipmentStatSource(), new SpeedTalentStatSource(),
    new SpeedStarRankStatSource(), new SpeedPercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.SpeedViewData;
}

sealed class SpeedBaseRobotStatSource : BaseRobotStatSource
{
    /// <summary>
    /// The row passed in is already that of the level.
    /// </summary>
    protected override float GetValueFromByLevel(CommonStats stats, int level) => stats.MovementSpeed;
}

sealed class SpeedEquipmentStatSource : EquipmentStatSource
{
    /// <summary>
    /// A first-level speed of 5 and a bonus of 0.1 add 0.5, which no percentage raises.
    /// </summary>
    protected override float GetValueFromEquipment(CommonStats firstLevel) => firstLevel.MovementSpeed * BonusOf(EquipmentType.Motion);
}

sealed class SpeedTalentStatSource() : TalentStatSource(TalentType.RobotMovementSpeed);
sealed class SpeedStarRankStatSource() : StarRankStatSource(AbilityBonusCategory.Speed);
sealed class SpeedPercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.Speed);
