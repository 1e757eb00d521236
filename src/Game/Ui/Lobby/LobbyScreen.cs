namespace Game;

/// <summary>The screen over the garage, from which everything else is reached.</summary>
public sealed class LobbyScreen : GUIScreen
{
    public void OnLandsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.LandsPopup);

    public void OnSettingsButtonPressed()
    {
        if (GUIPopupManager.Instance?.HasOpenedPopup(PopupType.SettingsPopup) != false) return;
        GUIManager.ShowPopup(PopupType.SettingsPopup).Forget();
        UIEffectManager.PlayClickDefaultButtonEffects();
    }
}
