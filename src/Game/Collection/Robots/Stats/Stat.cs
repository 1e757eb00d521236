/*
 * Turns a stat's sources into one number and into the lines that explain it. Stat fetches the
 * level and the view data, while its two subclasses supply the formula. Which part a source plays
 * depends on the interface it implements, not on its place in the list.
 */
namespace Game;

/// <summary>How a stat is shown, whichever way it is summed.</summary>
public abstract class Stat(IStatSource[] sources) : IStat
{
    public IReadOnlyList<IStatSource> StatsSources => sources;

    protected abstract StatHeaderViewData ViewData { get; }

    public float GetValue(RobotNameType robotType) => GetValueAtLevel(robotType, new RobotStanding(robotType).Level);

    public abstract float GetValueAtLevel(RobotNameType robotType, int level);

    public virtual StatViewData GetStatViewData(RobotNameType robotType) => ViewData.GetStatViewDataWithValue(GetValue(robotType));

    /// <summary>
    /// The stat's format replaces the source's own, so lines and total read alike.
    /// </summary>
    public virtual StatViewData GetStatSourceViewData(StatViewData statData, IStatSource source, RobotNameType robotType) =>
        source.GetStatViewData(robotType) with { ViewFormat = statData.ViewFormat };

    protected float Sum<T>(RobotNameType robotType) => sources.GetStatSourceSum<T>(robotType);
}

/// <summary>A base value, raised by percentages and then by plain amounts.</summary>
public abstract class ValueStat(params IStatSource[] sources) : Stat(sources)
{
    /// <summary>
    /// The level reaches the base sources only; shares and amounts are the player's present ones,
    /// even for another level.
    /// </summary>
    public override float GetValueAtLevel(RobotNameType robotType, int level) =>
        Raised(StatsSources.OfType<IBaseStatSource>().Sum(source => source.GetValueAtLevel(robotType, level)), robotType);

    public override StatViewData GetStatSourceViewData(StatViewData statData, IStatSource source, RobotNameType robotType)
    {
        var line = base.GetStatSourceViewData(statData, source, robotType);
        // A share is shown as what it adds: 0.1 on a base of 200 becomes 20.
        return source is IPercentageStatSource ? line with { Value = line.Value * Sum<IBaseStatSource>(robotType) } : line;
    }

    /// <summary>
    /// Shares are summed before they multiply: 100 with 0.1, 0.2 and an amount of 5 gives 100 * 1.3
    /// + 5 = 135.
    /// </summary>
    protected float Raised(float baseValue, RobotNameType robotType) =>
        baseValue * (1 + Sum<IPercentageStatSource>(robotType)) + Sum<IAdditionalStatSource>(robotType);
}

/// <summary>A chance or a factor: percentages add to its default, and nothing else does.</summary>
public abstract class PercentageStat(float defaultValue, params IStatSource[] sources) : Stat(sources)
{
    public float DefaultValue => defaultValue;

    /// <summary>
    /// The level has no effect here.
    /// </summary>
    public override float GetValueAtLevel(RobotNameType robotType, int level) => DefaultValue + Sum<IPercentageStatSource>(robotType);
}
