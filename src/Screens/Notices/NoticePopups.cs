/*
 * Pairs each popup type of this group with the method that builds it; the entries are method
 * references, so no popup is built when the list is made.
 */
namespace Screens;

/// <summary>Questions and short notices, which any screen may open.</summary>
static class NoticePopups
{
    /// <summary>
    /// Each read makes a new list, as this is a getter and not a stored value.
    /// </summary>
    public static PopupList All => new()
    {
        [PopupType.ConfirmPopup] = ConfirmPopup.Build,
        [PopupType.ClosingPopup] = ClosingPopup.Build,
        [PopupType.LostSavesPopup] = LostSavesPopup.Build,
        [PopupType.NotEnoughGemsPopup] = NotEnoughGemsPopup.Build,
        [PopupType.NotEnoughCoinsPopup] = NotEnoughCoinsPopup.Build,
        [PopupType.ErrorNetworkPopup] = ErrorNetworkPopup.Build,
        [PopupType.NoAdvertisingPopup] = NoAdvertisingPopup.Build,
        [PopupType.ArcadeInfoPopup] = ArcadeInfoPopup.Build,
        [PopupType.ForceShieldInfoPopup] = ForceShieldInfoPopup.Build,
    };
}
