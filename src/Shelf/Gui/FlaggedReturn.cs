/*
 * Chooses the game state and popup that follow a transition from the debug manager's flags.
 * Transition passes Cut on as a callback, so the flags are read when that runs, not when the
 * transition is requested.
 */
namespace Game;

/// <summary>The way back by the flags of the <see cref="DebugManager"/>.</summary>
public static class FlaggedReturn
{
    extension(TransitionManager transitions)
    {
        public void Transition(TransitionSettings? transition, float startDelay) => transitions.Transition(transition, startDelay, Cut);
    }

    /// <summary>
    /// The first matching arm wins, so their order is a priority: with IsSelectScreen and
    /// IsTrophyPopup both set, the vehicle selection opens without a popup. With no flag set, the
    /// lobby opens with the shop.
    /// </summary>
    static (GameState State, PopupType Popup) Destination(DebugManager from) => from switch
    {
        { IsOfferFromVehicle: true } or { IsSelectScreen: true } => (GameState.SelectVehicle, PopupType.None),
        { IsTrophyPopup: true } => (GameState.Lobby, PopupType.TrophyPopup),
        { IsSeasonPassPopup: true } => (GameState.Lobby, PopupType.SeasonPopup),
        { IsMissionPopup: true } => (GameState.Lobby, PopupType.MissionsPopup),
        { IsOfferFromShopPopup: true } => (GameState.Lobby, PopupType.None),
        { IsChestForAdsPopup: true } => (GameState.Lobby, PopupType.ChestForAdsPopup),
        { IsMonthRewardPopup: true } => (GameState.Lobby, PopupType.RewardMonthPopup),
        { IsCardsReward: true } or { IsNoPopup: true } => (GameState.Lobby, PopupType.None),
        _ => (GameState.Lobby, PopupType.ShopPopup),
    };

    static void Cut()
    {
        var (state, popup) = Destination(DebugManager.Current);
        ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = state;
        if (popup != PopupType.None) GUIManager.ShowPopupOnce(popup);
    }
}
