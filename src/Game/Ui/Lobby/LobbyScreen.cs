namespace Game;

/// <summary>The screen over the garage, from which everything else is reached.</summary>
public sealed class LobbyScreen : GUIScreen
{
    /// <summary>Takes the equipped robot to the farthest land that is open.</summary>
    public void OnPlayButtonPressed()
    {
        var (application, lands) = (ServiceLocator.GetManager<ApplicationManager>(), ServiceLocator.GetManager<LandsManager>());
        string? location = lands.GetLandsData().SkipLast(1).LastOrDefault(lands.IsLandOpen)?.LocationId;
        if (!application.CanSwitchToLocation(location)) return;

        CurrentRun.Controller.SetRobot(GarageManager.EquippedRobot);
        application.SwitchToLocation(location, needResetLevelData: true).Forget();
        application.CurrentGameState = GameState.Game;
    }

    public void OnSettingsButtonPressed()
    {
        if (GUIPopupManager.Instance?.HasOpenedPopup(PopupType.SettingsPopup) != false) return;
        GUIManager.ShowPopup(PopupType.SettingsPopup).Forget();
        UIEffectManager.PlayClickDefaultButtonEffects();
    }
}
