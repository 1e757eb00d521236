using System.Collections;

namespace Game;

/// <summary>The tabs that lead from one screen of the lobby to another. It takes one press, and the next when that has led back.</summary>
public sealed class BottomBar : Script
{
    /// <summary>Real seconds after it appears before it takes a press.</summary>
    const float DelayToActive = 0.2f;

    public List<Button> NavigateButtons = [];

    /// <summary>The tab of the screen that it stands on.</summary>
    public BottomBarButton? Home;

    public bool CanNavigate { get; private set; }

    public void LobbyButtonClicked() => Navigate(GameState.Lobby);
    public void RobotButtonClicked() => Navigate(GameState.SelectVehicle);
    public void OnEquipmentButtonPressed() => Navigate(GameState.Equipment);
    public void OnLandsButtonPressed() => Navigate(Navigation.State, PopupType.LandsPopup);
    public void OnTalentsButtonPressed() => Navigate(GameState.Lobby, PopupType.TalentsPopup);
    public void OnShopButtonPressed() => Navigate(GameState.Lobby, PopupType.ShopPopup);

    public void SetButtonsInteraction(bool canNavigate)
    {
        CanNavigate = canNavigate;
        foreach (var button in NavigateButtons) button.Interactable = canNavigate;
    }

    protected override void OnActivated()
    {
        SetButtonsInteraction(false);
        Run(WakeAfter(Wait.RealSeconds(DelayToActive)));
    }

    protected override void OnDeactivated() => StopAll();

    void Navigate(GameState state, PopupType popup = PopupType.None)
    {
        if (!CanNavigate) return;
        bool stays = state == Navigation.State;
        if (stays && popup == PopupType.None) return;

        SetButtonsInteraction(false);
        Navigation.GoTo(state);
        if (popup != PopupType.None) GUIManager.ShowPopupOnce(popup);
        if (stays) Run(WakeAfter(Wait.Until(() => !GUIManager.IsPopupOpen(popup))));
    }

    IEnumerator WakeAfter(Wait wait)
    {
        yield return wait;
        Home?.ActivateButton();
        SetButtonsInteraction(true);
    }
}
