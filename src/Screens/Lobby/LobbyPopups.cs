namespace Screens;

/// <summary>What opens in the lobby by itself, or beside a feature of the garage.</summary>
static class LobbyPopups
{
    public static PopupList All => new()
    {
        [PopupType.ContinueGamePopup] = ContinueGamePopup.Build,
        [PopupType.TutorialInfoPopup] = TutorialInfoPopup.Build,
    };
}
