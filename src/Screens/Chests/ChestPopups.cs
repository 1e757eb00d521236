namespace Screens;

/// <summary>Chests and what they hold.</summary>
static class ChestPopups
{
    public static PopupList All => new()
    {
        [PopupType.ChestLootPopup] = ChestLootPopup.Build,
        [PopupType.ChestDescriptionPopup] = ChestDecriptionPopup.Build,
        [PopupType.SingleCardsPopup] = SingleCardsPopup.Build,
        [PopupType.AdsCheinForChestPopup] = ChestForAdsPopup.Build,
    };
}
