namespace Game;

/// <summary>Where a part of a stat comes from, and the heading under which screens list it.</summary>
public abstract class StatSource : IStatSource
{
    protected abstract StatHeaderViewData Header { get; }

    public abstract float GetValue(RobotNameType robotType);

    public StatViewData GetStatViewData(RobotNameType robotType) => Header.GetStatViewDataWithValue(GetValue(robotType));
}

/// <summary>From the robot's own table, at its level.</summary>
public abstract class BaseRobotStatSource : StatSource, IBaseStatSource
{
    protected override StatHeaderViewData Header => StatsExtensions.Config.BaseRobotStatViewData;

    public override float GetValue(RobotNameType robotType) => GetValueAtLevel(robotType, new RobotStanding(robotType).Level);

    public float GetValueAtLevel(RobotNameType robotType, int level) =>
        GetValueFromByLevel(StatsExtensions.Vehicles.GetStats(robotType, level - 1), level);

    protected abstract float GetValueFromByLevel(CommonStats stats, int level);
}

/// <summary>From the items that are worn, as a share of the robot's first level: an item does not grow with its wearer.</summary>
public abstract class EquipmentStatSource : StatSource, IAdditionalStatSource
{
    protected override StatHeaderViewData Header => StatsExtensions.Config.EquipmentStatViewData;

    public override float GetValue(RobotNameType robotType) => GetValueFromEquipment(StatsExtensions.Vehicles.GetStats(robotType, 0));

    /// <summary>0 for an empty slot.</summary>
    protected static float BonusOf(EquipmentType slot) => ServiceLocator.GetManager<EquipmentManager>().GetEquipment().BonusOf(slot);

    protected abstract float GetValueFromEquipment(CommonStats firstLevel);
}

/// <summary>The share that one talent adds.</summary>
public abstract class TalentStatSource(TalentType talent) : StatSource, IPercentageStatSource
{
    protected override StatHeaderViewData Header => StatsExtensions.Config.TalentStatViewData;

    public override float GetValue(RobotNameType robotType) => ServiceLocator.GetManager<TalentsManager>().GetTalentValue(talent);
}

/// <summary>The plain amounts among the bonuses of the robot's stars.</summary>
public abstract class StarRankStatSource(AbilityBonusCategory category) : StatSource, IAdditionalStatSource, IOptionalStatSource
{
    protected override StatHeaderViewData Header => StatsExtensions.Config.StarRankStatViewData;

    public bool CanShow(RobotNameType robotType) => false;

    public override float GetValue(RobotNameType robotType) => StatsExtensions.GetStarRankValue(robotType, category, isPercentage: false);
}

/// <summary>The percentages among the bonuses of the robot's stars. It is listed before it is unlocked, as something to aim for.</summary>
public abstract class PercentageStarRankStatSource(AbilityBonusCategory category) : StatSource, IPercentageStatSource, IOptionalStatSource
{
    public AbilityBonusCategory BonusCategory => category;

    protected override StatHeaderViewData Header => StatsExtensions.Config.StarRankStatViewData;

    public bool CanShow(RobotNameType robotType) => StatsExtensions.HasStarRankAbility(robotType, category);

    public override float GetValue(RobotNameType robotType) => StatsExtensions.GetStarRankValue(robotType, category, isPercentage: true);
}
