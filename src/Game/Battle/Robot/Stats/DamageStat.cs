/*
 * Makes up the gun's damage from five sources: base stats by level, the weapons in both hands, a
 * talent, and star ranks twice, the second time as a percentage. Each source supplies only its own
 * share.
 */
namespace Game;

/// <summary>Of one shot of the robot's own gun.</summary>
public sealed class DamageStat() : ValueStat(
    new DamageBaseRobotStatSource(), new DamageEquipmentStatSource(), new DamageTalentStatSource(),
    new DamageStarRankStatSource(), new DamagePercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.DamageViewData;
}

sealed class DamageBaseRobotStatSource : BaseRobotStatSource
{
    protected override float GetValueFromByLevel(CommonStats stats, int level) =>
        stats.DamagePerShot * StatsExtensions.Vehicles.GetBaseStats(level);
}

sealed class DamageEquipmentStatSource : EquipmentStatSource
{
    /// <summary>
    /// The two bonuses are added before they multiply, so they don't compound: 10 per shot with 0.2
    /// and 0.3 gives 10 * 0.5 = 5.
    /// </summary>
    protected override float GetValueFromEquipment(CommonStats firstLevel) =>
        firstLevel.DamagePerShot * (BonusOf(EquipmentType.LeftHandWeapon) + BonusOf(EquipmentType.RightHandWeapon));
}

sealed class DamageTalentStatSource() : TalentStatSource(TalentType.RobotDamage);
sealed class DamageStarRankStatSource() : StarRankStatSource(AbilityBonusCategory.Damage);
sealed class DamagePercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.Damage);
