/*
 * Answers small questions about the tables for auto mode, biomes, robot cards, offers and treasure
 * gems. Apart from AddReward, which changes the biome it is called on, these methods only read.
 */
namespace Game;

/// <summary>Reads single entries and sums out of the tables of what is sold and gathered.</summary>
public static class OfferLookups
{
    extension(AutoModeConfig config)
    {
        // Without any land this is the count of a fresh, empty record.
        public int GetRobotCardsCount() => config.GetAutoModeData().RobotCardsCount;

        /// <summary>That of the first land; nothing if there is none.</summary>
        public AutoModeConfig.AutoModeData GetAutoModeData() => config.AutoModeDataList is [var first, ..] ? first : new();

        public IReadOnlyList<AutoModeConfig.AutoModeData> GetAllAutoModeData() => config.AutoModeDataList;
    }

    /// <summary>
    /// Discount is in percent, and below 1 the full price stands. A price of 250 at 25 gives 187.5,
    /// which rounds to 188.
    /// </summary>
    extension(BiomeData biome)
    {
        /// <summary>A half goes to the even neighbour.</summary>
        public int GetDiscountedPrice() =>
            biome.Discount < 1 ? biome.BiomePrice : Maths.RoundToInt((1 - biome.Discount / 100f) * biome.BiomePrice);

        public int GetTotalRewardsValue() => biome.Rewards.Sum(reward => reward.RewardAmount);
    }

    /// <summary>
    /// BiomeData is a value type, so without ref the new rewards would land on a copy and be lost.
    /// </summary>
    extension(ref BiomeData biome)
    {
        public void AddReward(BiomeReward reward) => biome.Rewards = [.. biome.Rewards, reward];
    }

    extension(RobotCardsPurchaseConfig config)
    {
        // An index outside the list, negative ones included, gives the default instead of
        // throwing.
        public RobotCardsPurchaseElement? GetPurchaseElement(RarityType rarityType, int index) =>
            config.GetPurchaseElements(rarityType).ElementAtOrDefault(index);
    }

    extension(RobotOffersConfig config)
    {
        public int GetOffersCount(RarityType rarityType) => config.GetOffers(rarityType).Count;
    }

    extension(TreasureGemsConfig config)
    {
        // If a location number occurs twice, the first entry wins.
        public TreasureGemsData? GetDataByLocationNumber(int locationNumber) =>
            config.TreasureGemsData.FirstOrDefault(treasure => treasure.LocationNumber == locationNumber);

        public List<TreasureGemsData> GetAllData() => [.. config.TreasureGemsData];
    }
}
