namespace Screens;

/// <summary>The shop, and the popups that sell a currency.</summary>
static class ShopPopups
{
    public static PopupList All => new()
    {
        [PopupType.ShopPopup] = ShopDialog.Build,
        [PopupType.CoinsPopup] = CurrencyDialogs.Coins,
        [PopupType.GemsPopup] = CurrencyDialogs.Gems,
        [PopupType.EnergyPopup] = EnergyPopup.Build,
        [PopupType.PiggyBankOfferPopup] = PiggyDialog.Popup,
        [PopupType.NoAdsOfferPopup] = NoAdsDialog.Popup,
        [PopupType.RemoveAdsPopup] = NoticeDialogs.AboutNoAds,
    };
}
