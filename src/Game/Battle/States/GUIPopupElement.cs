namespace Game;

/// <summary>The entry in a chain for a popup that the popup manager opens.</summary>
public sealed class GUIPopupElement(Func<Task<GUIPopup?>>? showGUI) : IChainPopupElement
{
    GameplayStatesType state;
    GUIPopup? popup;
    CancellationTokenRegistration destruction;

    public Signal<GameplayStatesType> OnChainElementClosed { get; } = new();

    public void SetState(GameplayStatesType type) => state = type;

    public async Task<GUIPopup?> Show() => popup = showGUI is null ? null : await showGUI();

    /// <summary>A popup that is no longer wanted when its turn comes, or is destroyed without hiding, counts as closed.</summary>
    public void StartListeningForHide()
    {
        if (!popup.IsLive())
        {
            CustomDebug.Log($"[GameState] A popup of {state} did not open.");
            Close(popup);
            return;
        }
        popup.OnHide.Add(Close);
        destruction = popup.LifeToken.Register(() => Close(popup));
    }

    public void StopListeningForHide()
    {
        popup?.OnHide.Remove(Close);
        destruction.Unregister();
    }

    void Close(GUIPopup? hidden) => OnChainElementClosed.Raise(state);
}
