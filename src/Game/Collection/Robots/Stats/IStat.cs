namespace Game;

public enum StatType { None = 0, Health = 1, Speed = 2, Damage = 3, RateOfFire = 4, Armor = 5, CriticalChance = 6, CriticalDamage = 7 }

/// <summary>One line of a screen that lists stats.</summary>
public readonly record struct StatViewData(float Value, ViewFormat ViewFormat, string NameKey, AssetRef<Sprite> IconReference)
{
    /// <summary>How many such values work at once, which is written beside them.</summary>
    public int Times { get; init; } = 1;

    public string Written => ViewFormat.GetFormattedValue(Value) + WrittenTimes(Times);

    /// <summary>What is written, as one number to compare.</summary>
    public float Total => Value * ViewFormat.Multiplier * Times;

    /// <summary>Nothing for a single one.</summary>
    public static string WrittenTimes(int times) => times > 1 ? $" {CountConverter.Times(times)}" : "";
}

public interface IHasStatViewData
{
    StatViewData GetStatViewData(RobotNameType robotType);
}

/// <summary>One combat value of a robot, worked out from the profile at each call: nothing to ask for every frame.</summary>
public interface IStat : IHasStatViewData
{
    IReadOnlyList<IStatSource> StatsSources { get; }

    float GetValue(RobotNameType robotType);

    /// <summary>The same if the robot had that level, and all else as it is.</summary>
    float GetValueAtLevel(RobotNameType robotType, int level);

    /// <summary>What that source adds, in the units and the format of the stat.</summary>
    StatViewData GetStatSourceViewData(StatViewData statData, IStatSource source, RobotNameType robotType);
}
