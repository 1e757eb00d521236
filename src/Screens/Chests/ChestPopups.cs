/*
 * Pairs each chest popup's type with the method that builds it; the methods are passed uncalled,
 * so listing builds nothing.
 */
namespace Screens;

/// <summary>Chests and what they hold.</summary>
static class ChestPopups
{
    public static PopupList All => new()
    {
        [PopupType.ChestLootPopup] = ChestLootPopup.Build,
        [PopupType.ChestDescriptionPopup] = ChestDescriptionPopup.Build,
        [PopupType.SingleCardsPopup] = SingleCardsPopup.Build,
        [PopupType.ChestForAdsPopup] = ChestForAdsPopup.Build,
    };
}
