namespace Game;

/// <summary>How a robot's stats are named, pictured and written.</summary>
[Shared]
public sealed class RobotViewStatsConfig
{
    public StatHeaderViewData HealthViewData = new(), SpeedViewData = new(), DamageViewData = new(), RateOfFireViewData = new(),
        ArmorViewData = new(), CriticalChanceViewData = new(), CriticalDamageViewData = new();

    /// <summary>Where a stat's value comes from: the level, equipment, talents and stars.</summary>
    public StatHeaderViewData BaseRobotStatViewData = new(), EquipmentStatViewData = new(), TalentStatViewData = new(),
        StarRankStatViewData = new();
}

[Shared]
public sealed class StatHeaderViewData
{
    public string NameKey = "";
    public AssetRef<Sprite> IconReference;
    public ViewFormat ViewFormat = new();
}

/// <summary>Turns a value into what the player reads: 0.25 with 100 and "{0:0}%" is "25%".</summary>
[Shared]
public sealed record ViewFormat(float Multiplier = 1, string Format = "{0}")
{
    // A decimal takes only the digits that a float is sure of, so that one gain reads the same however it was worked out.
    public string GetFormattedValue(float value) => string.Format(Decimals.Format, Format, (decimal)(value * Multiplier));
}
