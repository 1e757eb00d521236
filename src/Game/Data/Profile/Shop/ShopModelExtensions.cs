namespace Game;

/// <summary>The rules of the shop's allowances and packs.</summary>
public static class ShopModelExtensions
{
    static ShopModelController Shop => PlayerProfile.GetModelController<ShopModelController>();
    static bool HasAds => PlayerProfile.GetModelController<AdModelController>().HasAds();

    public static bool HasPurchasedOffers(this OffersResourceData data, string offerId) => data.PurchasedOffers.Contains(offerId);

    public static void AddOffer(this OffersResourceData data, string offerId)
    {
        if (data.HasPurchasedOffers(offerId)) return;
        data.PurchasedOffers.Add(offerId);
        Shop.MarkAsDirty();
    }

    /// <summary>Takes one from the allowance, or all of it from a player without advertisements. False when none was left.</summary>
    public static bool UseAdResource(this ResourceData data)
    {
        if (data.RemainingAdViewedCount <= 0) return false;
        data.RemainingAdViewedCount = HasAds ? data.RemainingAdViewedCount - 1 : 0;
        Shop.MarkAsDirty();
        return true;
    }

    /// <summary>As the player reads it: 2/3.</summary>
    public static string GetRemainingAdViewCount(this ResourceData data)
    {
        int cap = HasAds ? ResourceData.AdAllowance : ResourceData.NoAdsAllowance;
        return $"{Math.Clamp(data.RemainingAdViewedCount, 0, cap)}/{cap}";
    }
}
