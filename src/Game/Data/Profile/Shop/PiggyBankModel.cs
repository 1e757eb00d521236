namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The two banks that fill with every gain of their currency.</summary>
public sealed class PiggyBankModel : Model
{
    public PiggyBankData CoinsBank = new();
    public PiggyBankData GemsBank = new();
}
