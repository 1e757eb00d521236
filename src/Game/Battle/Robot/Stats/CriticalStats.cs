namespace Game;

/// <summary>The chance that a hit is critical; it may exceed 1.</summary>
public sealed class CriticalChanceStat() : PercentageStat(
    TalentsExtensions.BaseCritChance, new CriticalChanceTalentStatSource(), new CriticalChancePercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.CriticalChanceViewData;
}

sealed class CriticalChanceTalentStatSource() : TalentStatSource(TalentType.RobotCritChance);
sealed class CriticalChancePercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.CritChance);

/// <summary>The factor on a critical hit.</summary>
public sealed class CriticalDamageStat() : PercentageStat(
    TalentsExtensions.BaseCritDamage, new CriticalDamageTalentStatSource(), new CriticalDamagePercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.CriticalDamageViewData;
}

sealed class CriticalDamageTalentStatSource() : TalentStatSource(TalentType.RobotCritDamage);

/// <summary>Its bonuses are written as what they add to the factor, not in per cent.</summary>
sealed class CriticalDamagePercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.CritDamage)
{
    public override float GetValue(RobotNameType robotType) =>
        StatsExtensions.GetStarRankValue(robotType, BonusCategory, isPercentage: false);
}
