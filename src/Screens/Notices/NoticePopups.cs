namespace Screens;

/// <summary>Questions and short notices, which any screen may open.</summary>
static class NoticePopups
{
    public static PopupList All => new()
    {
        [PopupType.ConfirmPopup] = ConfirmDialog.Build,
        [PopupType.NotEnoughGemsPopup] = NoticeDialogs.NotEnoughGems,
        [PopupType.NotEnoughCoinsPopup] = NoticeDialogs.NotEnoughCoins,
        [PopupType.NoNetwork] = NoticeDialogs.NoNetwork,
        [PopupType.NoAdvertisingPopup] = NoticeDialogs.NoAdvertising,
        [PopupType.AdventureInfoPopup] = NoticeDialogs.AboutBattles,
        [PopupType.ForceShieldPopup] = NoticeDialogs.AboutShield,
    };
}
