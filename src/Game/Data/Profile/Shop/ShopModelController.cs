namespace Game;

/// <summary>Hands out the shop's state and remembers its special offers.</summary>
public sealed class ShopModelController : ModelController<ShopModel>
{
    public DateTime FreeChestResetTime { get => Model.FreeChestResetTime; set => Set(ref Model.FreeChestResetTime, value); }
    public bool HasGameSpeedup { get => Model.GameSpeedupBought; set => Set(ref Model.GameSpeedupBought, value); }

    public ResourceData GetCoinsOfferData() => Model.CoinsData;
    public OffersResourceData GetGemsOfferData() => Model.GemsData;

    public bool IsOfferPurchased(string offerKey) => Model.PurchasedOffers.Contains(offerKey);

    public void PurchaseOffer(string offerKey)
    {
        if (IsOfferPurchased(offerKey)) return;
        Model.PurchasedOffers.Add(offerKey);
        MarkAsDirty();
    }
}
