namespace Game;

/// <summary>Rises twice, for little, and does nothing else.</summary>
public sealed class PlainBuilding : Building
{
    const int UsualMaxLevel = 2, UsualPrice = 10;

    public void Initialize() => (MaxLevel, PointsForUpgrade) = (UsualMaxLevel, UsualPrice);
}
