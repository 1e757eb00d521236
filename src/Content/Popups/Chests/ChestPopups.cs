using Game;

namespace Content;

/// <summary>Chests and what they hold.</summary>
static class ChestPopups
{
    public static PopupList All => new()
    {
        [PopupType.SingleCardsPopup] = SingleCardDialog.Build,
    };
}
