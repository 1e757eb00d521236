namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The coins and gems that the player owns.</summary>
public sealed class CurrenciesModel : Model
{
    public long CoinsAmount;
    public long GemsAmount;
}
