namespace Screens;

/// <summary>Nothing but the choice of language, which its <see cref="LanguageButton"/>s make.</summary>
public sealed class LanguageSettingsPopup : GUIPopup
{
    public void OnBackButtonClicked() => HideWithClick();
}
