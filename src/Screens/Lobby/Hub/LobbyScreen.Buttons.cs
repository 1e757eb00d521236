/*
 * Gives the lobby's buttons their handlers, which hold no state and only pass a target to
 * Navigation. GoTo changes the game state, for the equipment and the robot selection; Open shows a
 * popup over the lobby.
 */
using static Screens.Navigation;

namespace Screens;

// The buttons that only lead somewhere.
public sealed partial class LobbyScreen
{
    /// <summary>Leads to the equipment, where no battle starts; the big button opens the map instead.</summary>
    public void BattleButtonClicked() => OnEquipmentButtonPressed();

    /// <summary>
    /// BattleButtonClicked ends here too, so a change to this target moves both buttons.
    /// </summary>
    public void OnEquipmentButtonPressed() => GoTo(GameState.Equipment);
    public void RobotButtonClicked() => GoTo(GameState.SelectVehicle);
    /// <summary>
    /// The popups opened from here on get no data from the lobby. One that must be set up first
    /// needs a callback, as the offers pass to ShowPopupOnce.
    /// </summary>
    public void OnLandsButtonPressed() => Open(PopupType.LandsPopup);
    public void MoreCoinsButtonClicked() => Open(PopupType.CoinsPopup);
    public void MoreGemsButtonClicked() => Open(PopupType.GemsPopup);
    public void OnShopButtonPressed() => Open(PopupType.ShopPopup);
    public void OnTalentsButtonPressed() => Open(PopupType.TalentsPopup);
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
}
