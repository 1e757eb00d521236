namespace Game;

/// <summary>Most coin rewards and prices are counted in units, which grow from land to land.</summary>
[Shared]
public sealed class CoinUnitConfig
{
    /// <summary>What a unit is worth in gems: a guide for whoever sets prices.</summary>
    [Dormant] public float GemsPerCoinUnit;

    /// <summary>Coins per unit, in the order of the lands.</summary>
    public IReadOnlyList<int> CoinUnitsByLocations = [];
}
