namespace Game;

/// <summary>What a button of the lobby does: it leads somewhere, and clicks.</summary>
static class Navigation
{
    public static GameState State
    {
        get => ServiceLocator.GetManager<ApplicationManager>().CurrentGameState;
        set => ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = value;
    }

    public static void GoTo(GameState state)
    {
        State = state;
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    public static void Open(PopupType popup)
    {
        GUIManager.ShowPopupOnce(popup);
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    public static bool IsOpen(PopupType popup) => GUIPopupManager.InstanceIfExist?.HasOpenedPopup(popup) == true;

    /// <summary>Opens a popup that has something to be told. One that is open already, or does not exist, is passed over.</summary>
    public static async Task Show<T>(PopupType popup, Action<T> tell)
    {
        if (GUIManager.HasPopup(popup) && !IsOpen(popup) && await GUIManager.ShowPopup(popup) is T shown) tell(shown);
    }
}
