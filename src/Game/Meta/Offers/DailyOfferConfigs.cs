namespace Game;

/// <summary>How rare the equipment of the daily offers is, and what it costs.</summary>
[Shared]
public sealed class DailyEquipmentOfferConfig
{
    // Dormant: the table lists every rarity.
    const int UnlistedPrice = 900;

    public List<EquipmentPriceData> EquipmentPrices = [];

    /// <summary>The first entry holds up to level 1, the last for all beyond the list. There must be one.</summary>
    public List<RarityWeightData> RarityWeightsByLevel = [];

    public int GetPriceForRarity(RarityType rarity) =>
        EquipmentPrices.Find(price => price.RarityType == rarity)?.PriceInCoins ?? UnlistedPrice;

    public RarityType GetRandomRarityForLevel() => GetRandomRarityByWeights(RarityWeightsByLevel.AtBounds(TrophyManager.PlayerLevel - 1));

    public static RarityType GetRandomRarityByWeights(RarityWeightData weights)
    {
        List<(RarityType Rarity, float Weight)> chances =
        [
            (RarityType.Common, weights.CommonWeight), (RarityType.Rare, weights.RareWeight),
            (RarityType.Epic, weights.EpicWeight), (RarityType.Legendary, weights.LegendaryWeight),
        ];
        chances.RemoveAll(chance => chance.Weight <= 0);
        if (chances.Count == 0) return RarityType.Common;

        float[] shares = [.. chances.Select(chance => chance.Weight)];
        return chances[Math.Min(Weighted.IndexAt(shares, Rand.Range(0, shares.Sum())), chances.Count - 1)].Rarity;
    }
}

[Shared]
public sealed record EquipmentPriceData(RarityType RarityType, int PriceInCoins);

[Shared]
public sealed record RarityWeightData(float CommonWeight, float RareWeight, float EpicWeight, float LegendaryWeight);

/// <summary>How many robot cards each daily offer holds, and what a card costs.</summary>
[Shared]
public sealed class DailyRobotOfferConfig
{
    // Dormant: the table lists every rarity.
    const int UnlistedPrice = 30;

    // Dormant: a slot has one range today, for all levels. Below this one it is the first; from it on, the one at the level's own index.
    const int FirstRangedLevel = 2;

    // Dormant: for a slot without ranges.
    static readonly RangeProbability[] UnlistedRanges = [new(0, 100), new(101, 200), new(201, 400)];

    public List<RobotCardPriceData> RobotCardPrices = [];
    public List<RangeProbability> Slot0Ranges = [], Slot1Ranges = [], Slot2Ranges = [];

    public int GetPricePerCard(RarityType rarity) =>
        RobotCardPrices.Find(price => price.RarityType == rarity)?.PricePerCard ?? UnlistedPrice;

    public int CalculateTotalPrice(RarityType rarity, int cardsCount) => cardsCount * GetPricePerCard(rarity);

    public List<RangeProbability> GetRangesForSlot(int slotIndex) =>
        slotIndex switch { 0 => Slot0Ranges, 1 => Slot1Ranges, _ => Slot2Ranges };

    public int GetRandomCardsForSlot(int slotIndex)
    {
        var ranges = GetRangesForSlot(slotIndex);
        int level = TrophyManager.PlayerLevel;
        var range = ranges.Count == 0
            ? UnlistedRanges[slotIndex is 0 or 1 ? slotIndex : ^1]
            : ranges.AtBounds(level < FirstRangedLevel ? 0 : level);
        return Rand.Range(range.MinInclusive, range.MaxInclusive + 1);
    }
}

[Shared]
public sealed record RobotCardPriceData(RarityType RarityType, int PricePerCard);

/// <param name="Weight">Nothing reads it.</param>
[Shared]
public sealed record RangeProbability(int MinInclusive, int MaxInclusive, float Weight = 1);
