namespace Screens;

/// <summary>Chests and what they hold.</summary>
static class ChestPopups
{
    public static PopupList All => new()
    {
        [PopupType.ChestLootPopup] = ChestOpeningDialog.Build,
        [PopupType.ChestDescriptionPopup] = ChestDescriptionDialog.Build,
        [PopupType.SingleCardsPopup] = SingleCardDialog.Build,
        [PopupType.AdsCheinForChestPopup] = MegaChestDialog.Build,
    };
}
