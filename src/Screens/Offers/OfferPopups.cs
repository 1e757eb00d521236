namespace Screens;

/// <summary>Offers: bundles, chains, savings, no advertisements.</summary>
static class OfferPopups
{
    public static PopupList All => new()
    {
        [PopupType.SpecialOfferPopup] = ChainDialogs.Page,
        [PopupType.CheinOfferPopup] = ChainDialogs.Greeting,
        [PopupType.UIElementDescriptionPopup] = ChainDialogs.Description,
        [PopupType.TreasureGemsOfferPopup] = TreasureDialog.Build,
        [PopupType.FullscreenSpecialOfferPopup] = BundleCards.Fullscreen,
        [PopupType.FragmentsOfHeroesOfferPopup] = FragmentsDialog.Build,
        [PopupType.RobotPopup] = RobotCardsDialog.Build,
    };
}
