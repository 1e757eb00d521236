/*
 * Registers the builders of the pass popups by type. Reading the list makes a new one, and its
 * indexer appends, so a type entered twice would stand in it twice.
 */
namespace Screens;

/// <summary>The passes, with their offers.</summary>
static class PassPopups
{
    public static PopupList All => new()
    {
        [PopupType.IslandPassPopup] = IslandPassPopup.Build,
        [PopupType.EscortPassPopup] = EscortPassPopup.Build,
        [PopupType.IslandPassOfferPopup] = IslandPassOfferPopup.Build,
        [PopupType.EscortPassOfferPopup] = EscortPassOfferPopup.Build,
    };
}
