namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The shop's timers and allowances, and what was taken from it.</summary>
public sealed class ShopModel : Model
{
    /// <summary>When the free chest is there again.</summary>
    [EndsWait(hours: 24)] public DateTime FreeChestResetTime = Clock.Utc.AddDays(-1);

    public ResourceData CoinsData = new() { RemainingAdViewedCount = ResourceData.AdAllowance, ResetTime = Clock.Utc.AddDays(1) };
    public OffersResourceData GemsData = new() { RemainingAdViewedCount = ResourceData.AdAllowance, ResetTime = Clock.Utc.AddDays(1) };
    public bool GameSpeedupBought;

    /// <summary>The special offers taken.</summary>
    public List<string> PurchasedOffers = [];
}
