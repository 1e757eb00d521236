namespace Game;

/// <summary>Covers the game, takes the player back to where they came from, and uncovers it again; all in real time.</summary>
public sealed class TransitionManager : Script
{
    /// <summary>Carries a <see cref="Game.Transition"/>.</summary>
    public Template TransitionTemplate = null!;

    public Signal OnTransitionBegin { get; } = new();

    /// <summary>The cover is closed, and the state is about to change.</summary>
    public Signal OnTransitionCutPointReached { get; } = new();

    public Signal OnTransitionEnd { get; } = new();

    public bool RunningTransition { get; private set; }

    /// <summary>Refused while another runs.</summary>
    public void Transition(TransitionSettings? transition, float startDelay)
    {
        if (transition is null || RunningTransition) Log.Error("You have to assing a transition.");
        else Play(transition, startDelay).Forget();
    }

    static (GameState State, PopupType Popup) Destination(DebugManager from) => from switch
    {
        { IsOfferFromVehicle: true } or { IsSelectScreen: true } => (GameState.SelectVehicle, PopupType.None),
        { IsSquadPopup: true } => (GameState.Lobby, PopupType.SquadPopup),
        { IsSeasonPassPopup: true } => (GameState.Lobby, PopupType.SeasonPopup),
        { IsMissionPopup: true } => (GameState.Lobby, PopupType.QuestPopup),
        { IsOfferFromShopPopup: true } => (GameState.Lobby, PopupType.None),
        { IsChestCheinPopup: true } => (GameState.Lobby, PopupType.AdsCheinForChestPopup),
        { IsMonthRewardPopup: true } => (GameState.Lobby, PopupType.RewardMonthPopup),
        { IsCardsReward: true } or { IsNoPopup: true } => (GameState.Lobby, PopupType.None),
        _ => (GameState.Lobby, PopupType.ShopPopup),
    };

    static void Cut()
    {
        var (state, popup) = Destination(ServiceLocator.GetManager<DebugManager>());
        ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = state;
        if (popup != PopupType.None) GUIManager.ShowPopupOnce(popup);
    }

    async Task Play(TransitionSettings settings, float startDelay)
    {
        RunningTransition = true;
        Transition? cover = null;
        try
        {
            await Tasks.RealDelay(startDelay, LifeToken);
            OnTransitionBegin.Raise();
            cover = Objects.Create<Transition>(TransitionTemplate);
            cover.Begin(settings);
            await Tasks.RealDelay(settings.Adjusted(settings.TransitionTime), LifeToken);

            OnTransitionCutPointReached.Raise();
            Cut();
            await Tasks.RealDelay(settings.Adjusted(settings.TransitionTime), LifeToken);

            cover.OnSceneLoad();
            await Tasks.RealDelay(settings.DestroyTime, LifeToken);
            OnTransitionEnd.Raise();
        }
        catch
        {
            // The cover survives scenes and managers: left standing, it would hide the game for good.
            Objects.Destroy(cover?.Object);
            throw;
        }
        finally
        {
            RunningTransition = false;
        }
    }
}
