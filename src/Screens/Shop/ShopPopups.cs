namespace Screens;

/// <summary>The shop, and the popups that sell a currency or a deal.</summary>
static class ShopPopups
{
    public static PopupList All => new()
    {
        [PopupType.ShopPopup] = ShopPopup.Build,
        [PopupType.CoinsPopup] = CoinsPopup.Build,
        [PopupType.GemsPopup] = GemsPopup.Build,
        [PopupType.EnergyPopup] = EnergyPopup.Build,
        [PopupType.PiggyBankOfferPopup] = PiggyBankOfferPopup.Build,
        [PopupType.NoAdsOfferPopup] = NoAdsOfferPopup.Build,
        [PopupType.RemoveAdsOffer] = RemoveAdsOffer.Build,
    };
}
