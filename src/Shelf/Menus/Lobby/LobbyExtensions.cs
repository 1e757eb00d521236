namespace Game;

public static class LobbyExtensions
{
    /// <summary>Handlers for buttons that the lobby leaves to its two bars.</summary>
    extension(LobbyScreen lobby)
    {
        /// <summary>Leads to the equipment, where no battle starts; the big button opens the map instead.</summary>
        public void BattleButtonClicked() => lobby.OnEquipmentButtonPressed();

        public void OnEquipmentButtonPressed() => Navigation.GoTo(GameState.Equipment);
        public void RobotButtonClicked() => Navigation.GoTo(GameState.SelectVehicle);
        public void MoreCoinsButtonClicked() => Navigation.Open(PopupType.CoinsPopup);
        public void MoreGemsButtonClicked() => Navigation.Open(PopupType.GemsPopup);
        public void OnShopButtonPressed() => Navigation.Open(PopupType.ShopPopup);
        public void OnTalentsButtonPressed() => Navigation.Open(PopupType.TalentsPopup);
        public void OnEnergyButtonPressed() => Navigation.Open(PopupType.EnergyPopup);
        public void OnSettingsButtonPressed() => Navigation.Open(PopupType.SettingsPopup);
    }

    extension(BottomBarButton tab)
    {
        public void DeactivateButton() => tab.Require<TabLook>().IsChosen = false;
    }

    extension(ExtendedEquipmentGridFillableGroupElement cell)
    {
        public Sprite? GetCurrentEquipmentTypeIcon() => cell.TypeIcon?.Sprite;
    }
}
