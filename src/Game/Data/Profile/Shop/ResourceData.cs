namespace Game;

/// <summary>How many more advertisements pay a currency, and when that is renewed.</summary>
public class ResourceData
{
    /// <summary>A full allowance, for a player with advertisements and for one without.</summary>
    public const int AdAllowance = 3, NoAdsAllowance = 1;

    public int RemainingAdViewedCount;
    [EndsWait(hours: 24)] public DateTime ResetTime;
}

/// <summary>The same for a currency that also comes in packs.</summary>
public sealed class OffersResourceData : ResourceData
{
    public List<string> PurchasedOffers = [];
}
