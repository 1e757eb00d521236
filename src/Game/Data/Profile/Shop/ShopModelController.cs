namespace Game;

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
