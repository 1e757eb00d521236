/*
 * Looks up and records pack ids in the list kept with the gems data.
 */
namespace Game;

/// <summary>Which packs of the shop the player has taken.</summary>
public static class ShopModelExtensions
{
    static ShopModelController Shop => PlayerProfile.GetModelController<ShopModelController>();

    public static bool HasPurchasedOffers(this OffersResourceData data, string offerId) => data.PurchasedOffers.Contains(offerId);

    public static void AddOffer(this OffersResourceData data, string offerId)
    {
        if (data.HasPurchasedOffers(offerId)) return;
        data.PurchasedOffers.Add(offerId);
        // The list is changed directly, so the controller must be told; a repeated id returns
        // before this.
        Shop.MarkAsDirty();
    }
}
