namespace Game;

/// <summary>The redeemed codes, in upper case.</summary>
public sealed class GiftCodeData
{
    public List<string> UsedCodes = [];
}
