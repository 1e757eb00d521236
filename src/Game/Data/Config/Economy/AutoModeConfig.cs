namespace Game;

/// <summary>What the patrol gathers in ten minutes, but for its coins: they are a share of the land's coin unit.</summary>
[Shared]
public sealed class AutoModeConfig
{
    /// <summary>One per land. The last one holds for all that follow.</summary>
    public IReadOnlyList<AutoModeData> AutoModeDataList = [];

    [Shared]
    public sealed record AutoModeData(int RobotCardsCount = 0, [Dormant] int GoldCount = 0);
}
