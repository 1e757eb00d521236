namespace Screens;

/// <summary>Nothing but the choice of language, which its <see cref="LanguageButton"/>s make.</summary>
[Dormant]
public sealed class LanguageSettingsPopup : GUIPopup
{
    public static SceneObject Build()
    {
        var content = SettingsPopup.Section(LanguageButton.All());
        return Ui.Popup(PopupType.LanguageSettingsPopup, "settings.language", content, new LanguageSettingsPopup());
    }
}
