/*
 * Builds armor from a default of 0 and three sources, one fed by a talent and two by star ranks.
 */
namespace Game;

/// <summary>The share of all damage that the robot shrugs off.</summary>
public sealed class ArmorStat() : PercentageStat(
    defaultValue: 0, new ArmorTalentStatSource(), new ArmorStarRankStatSource(), new ArmorPercentageStarRankStatSource())
{
    protected override StatHeaderViewData ViewData => StatsExtensions.Config.ArmorViewData;
}

sealed class ArmorTalentStatSource() : TalentStatSource(TalentType.ArmorBonus);
/// <summary>
/// Both star sources read the same category; only their base classes tell them apart.
/// </summary>
sealed class ArmorStarRankStatSource() : StarRankStatSource(AbilityBonusCategory.Armor);
sealed class ArmorPercentageStarRankStatSource() : PercentageStarRankStatSource(AbilityBonusCategory.Armor);
