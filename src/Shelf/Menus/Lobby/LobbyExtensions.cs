namespace Game;

public static class LobbyExtensions
{
    /// <summary>Handlers for buttons that the lobby leaves to its two bars.</summary>
    extension(LobbyScreen lobby)
    {
        /// <summary>Leads to the equipment, where no battle starts; the big button opens the map instead.</summary>
        public void BattleButtonClicked() => lobby.OnEquipmentButtonPressed();

        public void OnEquipmentButtonPressed() => Navigation.State = GameState.Equipment;
        public void RobotButtonClicked() => Navigation.State = GameState.SelectVehicle;
        public void MoreCoinsButtonClicked() => GUIManager.ShowPopupOnce(PopupType.CoinsPopup);
        public void MoreGemsButtonClicked() => GUIManager.ShowPopupOnce(PopupType.GemsPopup);
        public void OnShopButtonPressed() => GUIManager.ShowPopupOnce(PopupType.ShopPopup);
        public void OnTalentsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.TalentsPopup);
        public void OnEnergyButtonPressed() => GUIManager.ShowPopupOnce(PopupType.EnergyPopup);
        public void OnSettingsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.SettingsPopup);
    }

    extension(BottomBarButton tab)
    {
        public void DeactivateButton() => tab.Require<TabLook>().IsChosen = false;
    }

    extension(InventoryCell cell)
    {
        public Sprite? GetCurrentEquipmentTypeIcon() => cell.TypeIcon?.Sprite;
    }
}
