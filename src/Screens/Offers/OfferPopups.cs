namespace Screens;

/// <summary>Offers that come and go: bundles, the robots' chains and cards, the treasure.</summary>
static class OfferPopups
{
    public static PopupList All => new()
    {
        [PopupType.SpecialOfferPopup] = SpecialOfferPopup.Build,
        [PopupType.ChainOfferPopup] = ChainOfferPopup.Build,
        [PopupType.UIElementDescriptionPopup] = UIElementDescriptionPopup.Build,
        [PopupType.TreasureGemsOfferPopup] = TreasureGemsOfferPopup.Build,
        [PopupType.FullscreenSpecialOfferPopup] = FullscreenSpecialOfferPopup.Build,
        [PopupType.FragmentsOfHeroesOfferPopup] = FragmentsOfHeroesOfferPopup.Build,
        [PopupType.RobotsPopup] = RobotsPopup.Build,
    };
}
