namespace Game;

/// <summary>One showing of one popup in a chain: it shows the popup, and tells when that has gone.</summary>
public interface IChainPopupElement
{
    Signal<GameplayStatesType> OnChainElementClosed { get; }

    void SetState(GameplayStatesType type);

    /// <summary>Gives none for a popup that stands in the scene.</summary>
    Task<GUIPopup?> Show();

    void StartListeningForHide();
    void StopListeningForHide();
}
