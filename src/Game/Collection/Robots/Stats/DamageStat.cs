namespace Game;

/// <summary>
/// The damage of one shot of the robot's own gun. It is written as what that makes in a second, and how many shots do so at once: together
/// they compare robots.
/// </summary>
public sealed class DamageStat() : ValueStat(
    new DamageBaseRobotStatSource(), new DamageEquipmentStatSource(), new DamageTalentStatSource(),
    new DamageStarRankStatSource(), new DamagePercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.DamageViewData;

    public override StatViewData GetStatViewData(RobotNameType robotType)
    {
        var shot = base.GetStatViewData(robotType);
        float perSecond = StatsExtensions.Vehicles.GetRobotStats(robotType).VisualDamageMultiplier
            / RobotStatsContext.GetStat(StatType.RateOfFire).GetValue(robotType);
        return shot with { ViewFormat = shot.ViewFormat with { Multiplier = perSecond }, Times = ShotsAtOnce(robotType) };
    }

    /// <summary>Every gun fires one, until a star adds more.</summary>
    public static int ShotsAtOnce(RobotNameType robotType) => 1 + StatsExtensions.GetRankBonus(robotType, AbilityBonusCategory.Multishot);
}

sealed class DamageBaseRobotStatSource : BaseRobotStatSource
{
    protected override float GetValueFromByLevel(CommonStats stats, int level) =>
        stats.DamagePerShot * StatsExtensions.Vehicles.GetBaseStats(level);
}

sealed class DamageEquipmentStatSource : EquipmentStatSource
{
    protected override float GetValueFromEquipment(CommonStats firstLevel) =>
        firstLevel.DamagePerShot * (BonusOf(EquipmentType.LeftHandWeapon) + BonusOf(EquipmentType.RightHandWeapon));
}

sealed class DamageTalentStatSource() : TalentStatSource(TalentType.RobotDamage);
sealed class DamageStarRankStatSource() : StarRankStatSource(AbilityBonusCategory.Damage);
sealed class DamagePercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.Damage);
