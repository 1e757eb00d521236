namespace Game;

/// <summary>A popup that wants to know when it lies over a battle.</summary>
public interface IBattlePopup
{
    void SetIsGameplayContext(bool isGameplay);
}

/// <summary>Opens popups over a splash, on real time.</summary>
public static class BattleNotices
{
    /// <param name="onClosed">Comes when the splash is on top again.</param>
    public static void Open(Script splash, PopupType type, Action? onClosed = null)
    {
        // A popup takes a frame to load, in which its button can be pressed again.
        if (GUIManager.IsPopupOpen(type)) onClosed?.Invoke();
        else Show(splash, type, onClosed).Forget();
    }

    static async Task Show(Script splash, PopupType type, Action? onClosed)
    {
        try
        {
            if ((await GUIManager.ShowPopup(type))?.ToFill<GUIPopup>() is not { } popup) return;
            (popup as IBattlePopup)?.SetIsGameplayContext(true);
            await Tasks.Until(() => popup.IsDestroyed, splash.LifeToken);
        }
        finally
        {
            if (splash.IsRunning) onClosed?.Invoke();
        }
    }
}
