using static Game.Navigation;

namespace Game;

// The buttons that only lead somewhere. Those of the counters and of the tabs belong to their bars.
public sealed partial class LobbyScreen
{
    /// <summary>To the equipment; where there is no such screen, straight to the map.</summary>
    public void BattleButtonClicked()
    {
        if (GUIManager.HasScreen(ScreenType.EquipmentSelectScreen)) GoTo(GameState.Equipment);
        else OnLandsButtonPressed();
    }

    public void RobotButtonClicked() => GoTo(GameState.SelectVehicle);
    public void OnLandsButtonPressed() => Open(PopupType.LandsPopup);
    public void OnEnergyButtonPressed() => Open(PopupType.EnergyPopup);
    public void OnSettingsButtonPressed() => Open(PopupType.SettingsPopup);
    public void OnRewardsButtonPressed() => Open(PopupType.RewardMonthPopup);
    public void OnQuestButtonPressed() => Open(PopupType.QuestPopup);
    public void OnSquadButtonPressed() => Open(PopupType.SquadPopup);
    public void OnSevenDaysButtonPressed() => Open(PopupType.SevenDaysMainPopup);
    public void OnIslandPassButtonPressed() => Open(PopupType.IslandPassPopup);
    public void OnAutoModeButtonPressed() => Open(PopupType.AutoModePopup);
    public void OnLotteryButtonPressed() => Open(PopupType.LotteryPopup);
    public void OnPiggyBankButtonPressed() => Open(PopupType.PiggyBankOfferPopup);
    public void OnAdsCheinClicked() => Open(PopupType.AdsCheinForChestPopup);
    public void OnCollectionButtonPressed() => Open(PopupType.CollectionPopup);

    /// <summary>Rewards that the player has put off come first; then the road, or without one the profile in the settings.</summary>
    public void OnProfileButtonPressed()
    {
        if (HasUncollectedTrophyRewards) Open(PopupType.ProfileIncreasePopup);
        else if (GUIManager.HasPopup(PopupType.SquadPopup)) OnSquadButtonPressed();
        else OnSettingsButtonPressed();
    }
}
