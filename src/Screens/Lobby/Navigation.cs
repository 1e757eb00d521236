namespace Screens;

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
}
