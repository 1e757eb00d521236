namespace Game;

/// <summary>The prices and amounts of the shop. Prices are gems; coins are counted in coin units.</summary>
[Shared]
public sealed class BalanceConfig
{
    /// <summary>Five, from the smallest to the largest.</summary>
    public IReadOnlyList<CoinPack> CoinPacks = [];

    /// <summary>Five, from the smallest to the largest. Each can be taken once a day.</summary>
    public IReadOnlyList<GemPack> GemPacks = [];

    public int CoinUnitsPerAd, GemsPerAd, EnergyPerAd;

    /// <summary>What opening one chest costs.</summary>
    public Dictionary<ChestType, int> ChestPrices = [];

    /// <summary>What a full piggy bank holds.</summary>
    public int PiggyCoinUnits, PiggyGems;

    public int EnergyForGems, EnergyPrice;

    public readonly record struct CoinPack(int Price, int CoinUnits);

    /// <param name="Id">Saves remember it.</param>
    public readonly record struct GemPack(string Id, int Gems);
}
