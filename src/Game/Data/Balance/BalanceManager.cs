namespace Game;

/// <summary>The numbers of the shop. Amounts of coins grow with the coin unit of the player's furthest land.</summary>
public sealed class BalanceManager : Script
{
    /// <summary>A piggy bank is full when its amount times this reaches its offer.</summary>
    public const int PiggyBankCoinsMultiplier = 3, PiggyBankGemsMultiplier = 2;

    public BalanceConfig Config = new();

    public int PriceOfGemsForCoinsPack1 => Config.CoinPacks[0].Price;
    public int PriceOfGemsForCoinsPack2 => Config.CoinPacks[1].Price;
    public int PriceOfGemsForCoinsPack3 => Config.CoinPacks[2].Price;
    public int PriceOfGemsForCoinsPack4 => Config.CoinPacks[3].Price;
    public int PriceOfGemsForCoinsPack5 => Config.CoinPacks[4].Price;

    public int CoinsRewardCountForPack1 => Config.CoinPacks[0].CoinUnits * GetCoinUnit();
    public int CoinsRewardCountForPack2 => Config.CoinPacks[1].CoinUnits * GetCoinUnit();
    public int CoinsRewardCountForPack3 => Config.CoinPacks[2].CoinUnits * GetCoinUnit();
    public int CoinsRewardCountForPack4 => Config.CoinPacks[3].CoinUnits * GetCoinUnit();
    public int CoinsRewardCountForPack5 => Config.CoinPacks[4].CoinUnits * GetCoinUnit();

    public int PriceForWoodChest => GetChestPrice(ChestType.Wood);
    public int PriceForBronzeChest => GetChestPrice(ChestType.Bronze);
    public int PriceForSilverChest => GetChestPrice(ChestType.Silver);
    public int PriceForGoldChest => GetChestPrice(ChestType.Gold);
    public int PriceForLegendaryChest => GetChestPrice(ChestType.Legendary);

    public int PriceOfGemsForSilverChest => Config.ChestListPrices[ChestType.Silver];
    public int PriceOfGemsForGoldChest => Config.ChestListPrices[ChestType.Gold];
    public int PriceOfGemsForLegendaryChest => Config.ChestListPrices[ChestType.Legendary];

    public int CountVideoRewardForCoins => Config.CoinUnitsPerAd * GetCoinUnit();
    public int CountVideoRewardForGems => Config.GemsPerAd;
    public int PiggyOfferOfGolds => Config.PiggyCoinUnits * GetCoinUnit();
    public int PiggyOfferOfGems => Config.PiggyGems;
    public int EnergyRewardForGems => Config.EnergyForGems;
    public int EnergyRewardForAds => Config.EnergyPerAd;
    public int PriceInGemsEnergy => Config.EnergyPrice;

    public int GetChestPrice(ChestType chest) => Config.ChestPrices[chest];
    public int GetCoinUnit() => ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit();
}
