namespace Game;

/// <summary>What the patrol gathers in ten minutes.</summary>
[Shared]
public sealed class AutoModeConfig
{
    /// <summary>One per land.</summary>
    public IReadOnlyList<AutoModeData> AutoModeDataList = [];

    [Shared]
    public sealed record AutoModeData(int RobotCardsCount = 0, int GoldCount = 0);

    public int GetRobotCardsCount() => GetAutoModeData().RobotCardsCount;

    /// <summary>That of the first land; nothing if there is none.</summary>
    public AutoModeData GetAutoModeData() => AutoModeDataList is [var first, ..] ? first : new();

    public IReadOnlyList<AutoModeData> GetAllAutoModeData() => AutoModeDataList;
}
