namespace Game;

/// <summary>Says what a coin unit is worth. It rises as soon as a new land opens.</summary>
public sealed class CoinUnitManager : Script
{
    public CoinUnitConfig Config = new();

    /// <summary>A land outside the table has the unit of the nearest one.</summary>
    public int GetCoinUnit(int currentLand) => Config.CoinUnitsByLocations.AtBounds(currentLand);

    public int GetCurrentCoinUnit() => GetCoinUnit(PlayerProfile.GetModelController<LandsModelController>().LandsCount - 1);

    /// <summary>A half goes to the even neighbour.</summary>
    public int GetMultipliedCoinUnit(float multiplier) => (int)MathF.Round(GetCurrentCoinUnit() * multiplier);
}
