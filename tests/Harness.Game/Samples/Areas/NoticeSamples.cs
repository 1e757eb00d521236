using Game;

namespace Harness;

public sealed class NoticeSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup<ConfirmPopup>("confirm", PopupType.ConfirmPopup,
            popup => popup.Initialize(Till.ConfirmTerm, CoinShelf.BargainOf(0), null, null, isHarmless: true)),
        Sample.Popup<ConfirmPopup>("confirm-loss", PopupType.ConfirmPopup,
            popup => popup.Initialize("deals.noAds.sure", Texts.Translate("deals.noAds.lost"), null, null)),
        Sample.Popup("notice-no-gems", PopupType.NotEnoughGemsPopup),
        Sample.Popup("notice-no-coins", PopupType.NotEnoughCoinsPopup),
        Sample.Popup("notice-no-network", PopupType.ErrorNetworkPopup),
        Sample.Popup("notice-no-video", PopupType.NoAdvertisingPopup).InBattle(),
        Sample.Popup("about-battles", PopupType.ArcadeInfoPopup),
        Sample.Popup("about-shield", PopupType.ForceShieldInfoPopup),
    ];
}
