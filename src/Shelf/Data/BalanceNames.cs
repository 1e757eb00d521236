/*
 * Gives fixed names to single entries of the balance tables. Each property looks its value up in
 * Config again when read and stores nothing, so it follows whatever Config holds then. Pack names
 * depend on the position in CoinPacks, chest names on the ChestType.
 */
namespace Game;

/// <summary>A name for each price and pack of the shop, which itself walks their lists.</summary>
public static class BalanceNames
{
    extension(BalanceManager balance)
    {
        // Pack numbers start at 1 and the list at 0. The list needs five entries for all these
        // names to work, and reordering it changes which pack a name means.
        public int PriceOfGemsForCoinsPack1 => balance.Config.CoinPacks[0].Price;
        public int PriceOfGemsForCoinsPack2 => balance.Config.CoinPacks[1].Price;
        public int PriceOfGemsForCoinsPack3 => balance.Config.CoinPacks[2].Price;
        public int PriceOfGemsForCoinsPack4 => balance.Config.CoinPacks[3].Price;
        public int PriceOfGemsForCoinsPack5 => balance.Config.CoinPacks[4].Price;

        // The pack holds units, not coins: 3 units at a coin unit of 200 pay 600.
        public int CoinsRewardCountForPack1 => balance.Config.CoinPacks[0].CoinUnits * balance.GetCoinUnit();
        public int CoinsRewardCountForPack2 => balance.Config.CoinPacks[1].CoinUnits * balance.GetCoinUnit();
        public int CoinsRewardCountForPack3 => balance.Config.CoinPacks[2].CoinUnits * balance.GetCoinUnit();
        public int CoinsRewardCountForPack4 => balance.Config.CoinPacks[3].CoinUnits * balance.GetCoinUnit();
        public int CoinsRewardCountForPack5 => balance.Config.CoinPacks[4].CoinUnits * balance.GetCoinUnit();

        public int PriceForWoodChest => balance.GetChestPrice(ChestType.Wood);
        public int PriceForBronzeChest => balance.GetChestPrice(ChestType.Bronze);
        public int PriceForSilverChest => balance.GetChestPrice(ChestType.Silver);
        public int PriceForGoldChest => balance.GetChestPrice(ChestType.Gold);
        public int PriceForLegendaryChest => balance.GetChestPrice(ChestType.Legendary);

        // The list prices, which no chest ever undercut.
        public int PriceOfGemsForSilverChest => balance.PriceForSilverChest;
        // Passes on the other name's value, so the two cannot drift apart.
        public int PriceOfGemsForGoldChest => balance.PriceForGoldChest;
        public int PriceOfGemsForLegendaryChest => balance.PriceForLegendaryChest;

        // All the chest names above end here, so a change to this lookup reaches each of them.
        public int GetChestPrice(ChestType chest) => balance.Config.ChestPrices[chest];
    }
}
