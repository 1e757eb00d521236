namespace Game;

/// <summary>The numbers of the shop. Amounts of coins grow with the coin unit of the player's furthest land.</summary>
public sealed class BalanceManager : Script
{
    /// <summary>A piggy bank is full when its amount times this reaches its offer.</summary>
    public const int PiggyBankCoinsMultiplier = 3, PiggyBankGemsMultiplier = 2;

    public BalanceConfig Config = new();

    public int CountVideoRewardForCoins => Config.CoinUnitsPerAd * GetCoinUnit();
    public int CountVideoRewardForGems => Config.GemsPerAd;
    public int PiggyOfferOfGolds => Config.PiggyCoinUnits * GetCoinUnit();
    public int PiggyOfferOfGems => Config.PiggyGems;
    public int EnergyRewardForGems => Config.EnergyForGems;
    public int EnergyRewardForAds => Config.EnergyPerAd;
    public int PriceInGemsEnergy => Config.EnergyPrice;

    public int GetCoinUnit() => ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit();
}
