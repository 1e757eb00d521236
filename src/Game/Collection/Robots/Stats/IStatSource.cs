namespace Game;

/// <summary>One contribution to a stat.</summary>
public interface IStatSource : IHasStatViewData
{
    float GetValue(RobotNameType robotType);
}

/// <summary>What the percentages are taken of, and all that changes with the robot's level.</summary>
public interface IBaseStatSource
{
    float GetValueAtLevel(RobotNameType robotType, int level);
}

/// <summary>A share of the base: 0.1 is a tenth more.</summary>
public interface IPercentageStatSource;

/// <summary>Added last; no percentage applies to it.</summary>
public interface IAdditionalStatSource;

/// <summary>Screens list it only for some robots.</summary>
public interface IOptionalStatSource : IStatSource
{
    bool CanShow(RobotNameType robotType);
}
