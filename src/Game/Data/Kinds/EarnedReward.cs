namespace Game;

/// <summary>
/// What battles, missions, passes and the calendar pay. Files store the numbers, which other kinds of reward do not share: map by name,
/// never cast.
/// </summary>
public enum EarnedReward
{
    None = 0,
    Coins = 1,
    Gems = 2,
    SilverChest = 3,
    LegendaryChest = 4,
    GoldenChest = 5,
    Trophy = 6,
    WoodenChest = 7,
    RandomRobotCards = 8,
    MissionPoints = 9,
}
