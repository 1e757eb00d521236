namespace Game;

/// <summary>Keeps a queue of popups for each gameplay state, and shows them one after the other.</summary>
public sealed class PopupChainsContainer : Script
{
    /// <summary>Real seconds between two popups of one chain.</summary>
    const float DelayBetweenShows = 0.2f;

    readonly Dictionary<GameplayStatesType, Chain> chains = [];

    public void AddExistingPopup(Action? show, ExistingPopup popup, GameplayStatesType state) =>
        Add(new ExistingPopupElement(show, popup), state);

    public void AddGUIPopup(Func<Task<GUIPopup?>>? show, GameplayStatesType state) => Add(new GUIPopupElement(show), state);

    /// <summary>With the popup on screen; -1 for a state under which none was ever asked for.</summary>
    public int GetPopupChainLength(GameplayStatesType state) => chains.TryGetValue(state, out var chain) ? chain.Waiting.Count : -1;

    /// <summary>Shows the next popup of the state, if its turn has come.</summary>
    public void ShowChain(GameplayStatesType state)
    {
        if (!chains.TryGetValue(state, out var chain) || chain.OnScreen is not null || Clock.RealNow < chain.NextShow) return;
        if (chain.Waiting.TryPeek(out chain.OnScreen)) Show(chain.OnScreen, state).Forget();
    }

    public void HandlePopupClosed(GameplayStatesType state)
    {
        if (!chains.TryGetValue(state, out var chain) || chain.OnScreen is not { } element) return;
        element.StopListeningForHide();
        element.OnChainElementClosed.Remove(HandlePopupClosed);
        chain.OnScreen = null;
        chain.Waiting.Dequeue();
        if (chain.Waiting.Count > 0) chain.NextShow = Clock.RealNow + DelayBetweenShows;
    }

    void Add(IChainPopupElement element, GameplayStatesType state)
    {
        element.SetState(state);
        if (!chains.TryGetValue(state, out var chain)) chains[state] = chain = new();
        chain.Waiting.Enqueue(element);
    }

    async Task Show(IChainPopupElement element, GameplayStatesType state)
    {
        element.OnChainElementClosed.Add(HandlePopupClosed);
        try
        {
            await element.Show();
            if (chains[state].OnScreen == element) element.StartListeningForHide();
        }
        catch (Exception error)
        {
            // Nobody could close a popup that never came, and time would stand still for good.
            if (!IsDestroyed) Log.Exception(error);
            if (chains[state].OnScreen == element) HandlePopupClosed(state);
        }
    }

    sealed class Chain
    {
        public readonly Queue<IChainPopupElement> Waiting = [];
        public IChainPopupElement? OnScreen;
        public float NextShow;
    }
}
