namespace Game;

/// <summary>The chance that a hit is critical; it may exceed 1.</summary>
public sealed class CriticalChanceStat() : PercentageStat(
    Base, new CriticalChanceTalentStatSource(), new CriticalChancePercentageStarRankStatSource())
{
    internal const float Base = 0.01f;

    protected override StatHeaderViewData ViewData => StatsExtensions.Config.CriticalChanceViewData;
}

sealed class CriticalChanceTalentStatSource() : TalentStatSource(TalentType.RobotCritChance);
sealed class CriticalChancePercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.CritChance);

/// <summary>The factor on a critical hit.</summary>
public sealed class CriticalDamageStat() : PercentageStat(
    Base, new CriticalDamageTalentStatSource(), new CriticalDamagePercentageStarRankStatSource())
{
    internal const float Base = 2;

    protected override StatHeaderViewData ViewData => StatsExtensions.Config.CriticalDamageViewData;
}

sealed class CriticalDamageTalentStatSource() : TalentStatSource(TalentType.RobotCritDamage);

/// <summary>Its bonuses are written as what they add to the factor, not in per cent.</summary>
sealed class CriticalDamagePercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.CritDamage)
{
    public override float GetValue(RobotNameType robotType) =>
        StatsExtensions.GetStarRankValue(robotType, BonusCategory, isPercentage: false);
}
