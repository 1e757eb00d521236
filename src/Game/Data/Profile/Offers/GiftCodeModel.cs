namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The gift codes that were redeemed.</summary>
public sealed class GiftCodeModel : Model
{
    public GiftCodeData Data = new();
}
