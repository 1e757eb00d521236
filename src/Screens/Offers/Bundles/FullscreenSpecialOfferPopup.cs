/*
 * Shows one bundle's page in an overlay that is empty when built. Initialize has to follow Build
 * with the bundle's data: it creates the page inside the root, fills it, and joins its cross and
 * its buy button to this popup.
 */
namespace Screens;

/// <summary>Gives one bundle the whole window. The lobby opens it with the beginner's pack.</summary>
public sealed class FullscreenSpecialOfferPopup : GUIPopup, IFilledByOpener
{
    SceneObject offerRoot = null!;

    public static SceneObject Build()
    {
        var popup = new FullscreenSpecialOfferPopup { offerRoot = Ui.Box("OfferRoot").Stretched() };
        return Ui.Overlay(PopupType.FullscreenSpecialOfferPopup, popup.offerRoot, popup).With(new PopupZoom());
    }

    public void Initialize(ShopOfferData offerData)
    {
        var page = Objects.Create(Assets.Load(offerData.FullScreenOfferElementPrefab), offerRoot).Require<ClosableSpecialOffer>();
        page.Offer.Initialize(offerData);
        page.OnCloseButtonClicked.Add(CloseButton_OnClick);
        page.Offer.OnOfferBuyButtonClicked.Add(Take);
        BackButton = page.CloseButton;
        Require<FocusScope>().First = page.Offer.BuyButton.Button;
    }

    public override void CloseButton_OnClick() => Leave();

    void Take(SpecialOffer offer)
    {
        // A press on a hidden popup does nothing. Otherwise the popup leaves once the purchase is
        // done, without opening a page of prizes.
        if (!IsHidden) offer.Take(onSeen: Leave, showsAgain: false);
    }

    void Leave() => Hide(isNeedUnscaledDeltaTime: true);
}
