namespace Game;

/// <summary>The trophy road. Each step reached is a level of the player.</summary>
[Shared]
public sealed class PathToGloryConfig
{
    public IReadOnlyList<TrophyElement> TrophyElements = [];

    /// <summary>The steps reached, the trophies that the last of them took, and those of the next; none at the end of the road.</summary>
    public (int Level, int From, int? To) StandingAt(int trophies)
    {
        int level = TrophyElements.Count(step => step.TrophyCount <= trophies);
        int from = level > 0 ? TrophyElements[level - 1].TrophyCount : 0;
        return (level, from, level < TrophyElements.Count ? TrophyElements[level].TrophyCount : null);
    }
}

/// <param name="TrophyCount">The trophies that reach the step.</param>
public readonly record struct TrophyElement(int TrophyCount, TypeRewardTrophy RewardType, int RewardCount);

public enum TypeRewardTrophy
{
    None = 0, Coins = 1, GoldChest = 2, SilverChest = 3, Roboto = 4, unlockingDred = 5, unlockingSpectre = 6, unlockingMiner = 7,
    DailyChallenges = 8, EpicChest = 9, unlockingSpider = 10, BronzeChest = 11, Gems = 12,
}
