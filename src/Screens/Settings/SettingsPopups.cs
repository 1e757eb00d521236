namespace Screens;

/// <summary>The settings, and what else serves the player rather than the game.</summary>
static class SettingsPopups
{
    public static PopupList All => new()
    {
        [PopupType.SettingsPopup] = SettingsPopup.InLobby,
        [PopupType.SettingsInGamePopup] = SettingsPopup.InBattle,
        [PopupType.LanguageSettingsPopup] = LanguageSettingsPopup.Build,
        [PopupType.RateUsPopup] = RateUsPopup.Build,
        [PopupType.CheatScreenPopup] = CheatScreenPopup.Build,
    };
}
