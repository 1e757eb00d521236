namespace Game;

/// <summary>The trophy road. Each step reached is a level of the player.</summary>
[Shared]
public sealed class PathToGloryConfig
{
    public IReadOnlyList<TrophyElement> TrophyElements = [];
}

/// <param name="TrophyCount">The trophies that reach the step.</param>
public readonly record struct TrophyElement(int TrophyCount, TypeRewardTrophy RewardType, int RewardCount);

public enum TypeRewardTrophy
{
    None = 0, Coins = 1, GoldChest = 2, SilverChest = 3, Roboto = 4, unlockingDred = 5, unlockingSpectre = 6, unlockingMiner = 7,
    DailyChallenges = 8, EpicChest = 9, unlockingSpider = 10, BronzeChest = 11, Gems = 12,
}
