namespace Game;

/// <summary>What the patrol gathers in ten minutes.</summary>
[Shared]
public sealed class AutoModeConfig
{
    /// <summary>One per land.</summary>
    public IReadOnlyList<AutoModeData> AutoModeDataList = [];

    [Shared]
    public sealed record AutoModeData(int RobotCardsCount = 0, int GoldCount = 0);
}
