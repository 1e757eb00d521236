namespace Screens;

/// <summary>The lobby's own popups, and the settings.</summary>
static class LobbyPopups
{
    public static PopupList All => new()
    {
        [PopupType.ContinueGamePopup] = ContinueDialog.Build,
        [PopupType.SettingsPopup] = SettingsDialog.InLobby,
        [PopupType.RateUsPopup] = RatingDialog.Build,
        [PopupType.SettingsInGamePopup] = SettingsDialog.InBattle,
        [PopupType.LanguageSettingsPopup] = SettingsDialog.LanguagesAlone,
        [PopupType.TutorialInfoPopup] = TutorialInfoPopup.Build,
        [PopupType.CheatPopup] = CheatDialog.Build,
    };
}
