namespace Game;

/// <summary>The entry in a chain for a popup that stands in the scene.</summary>
public sealed class ExistingPopupElement(Action? showPopup, ExistingPopup popup) : IChainPopupElement
{
    GameplayStatesType state;

    public Signal<GameplayStatesType> OnChainElementClosed { get; } = new();

    public void SetState(GameplayStatesType type) => state = type;

    public Task<GUIPopup?> Show()
    {
        // A popup with nothing to offer may close inside the call that shows it.
        StartListeningForHide();
        showPopup?.Invoke();
        return Task.FromResult<GUIPopup?>(null);
    }

    public void StartListeningForHide()
    {
        StopListeningForHide();
        popup.OnHide.Add(Close);
    }

    public void StopListeningForHide() => popup.OnHide.Remove(Close);

    void Close() => OnChainElementClosed.Raise(state);
}
