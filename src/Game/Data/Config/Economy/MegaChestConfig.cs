namespace Game;

/// <summary>The steps that lead to the mega chest, an advertisement each.</summary>
[Shared]
public sealed class MegaChestConfig
{
    /// <summary>Advertisements that fill the chest. A gold key is worth many gems, and an advertisement lasts only seconds.</summary>
    public const int AdsForTheChest = 40;

    public IReadOnlyList<AdsButtonOfferElementStruct> Rewards = [];

    public int RewardsCount => Rewards.Count;

    /// <summary>Holds until the program ends.</summary>
    public void Replace(IEnumerable<AdsButtonOfferElementStruct> newRewards) => Rewards = [.. newRewards];
}

public readonly record struct AdsButtonOfferElementStruct(OfferedReward RewardType, int RewardCount);
