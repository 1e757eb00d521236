/*
 * Each handler opens one popup through the statically imported Navigation.Open and checks nothing
 * first, so any condition on an offer has to be kept by whatever shows its button.
 */
using static Game.Navigation;

namespace Game;

// The buttons that only lead somewhere.
public sealed partial class LobbyScreen
{
    public void OnLandsButtonPressed() => Open(PopupType.LandsPopup);
    public void OnRewardsButtonPressed() => Open(PopupType.RewardMonthPopup);
    public void OnQuestButtonPressed() => Open(PopupType.QuestPopup);
    public void OnSquadButtonPressed() => Open(PopupType.SquadPopup);
    public void OnSevenDaysButtonPressed() => Open(PopupType.SevenDaysMainPopup);
    public void OnIslandPassButtonPressed() => Open(PopupType.IslandPassPopup);
    public void OnAutoModeButtonPressed() => Open(PopupType.AutoModePopup);
    public void OnLotteryButtonPressed() => Open(PopupType.LotteryPopup);
    public void OnPiggyBankButtonPressed() => Open(PopupType.PiggyBankOfferPopup);
    /// <summary>
    /// UpdateNoAdsUI shows MegaChest only while this same popup type exists; change the two
    /// together.
    /// </summary>
    public void OnAdsCheinClicked() => Open(PopupType.AdsCheinForChestPopup);
    public void OnCollectionButtonPressed() => Open(PopupType.CollectionPopup);
}
