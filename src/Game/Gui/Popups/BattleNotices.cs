namespace Game;

/// <summary>Opens popups over a splash. Where the content has no such popup, a message says what is the matter.</summary>
public static class BattleNotices
{
    const float MessageSeconds = 1.6f;

    /// <param name="onClosed">Comes when the splash is on top again; after a message, at once.</param>
    public static void Open(Script splash, PopupType type, string? term = null, Action? onClosed = null)
    {
        // A popup takes a frame to load, in which its button can be pressed again.
        if (GUIManager.IsPopupOpen(type)) onClosed?.Invoke();
        else Show(splash, type, term, onClosed).Forget();
    }

    static async Task Show(Script splash, PopupType type, string? term, Action? onClosed)
    {
        try
        {
            if (GUIManager.HasPopup(type) && await GUIPopupManager.Instance!.ShowPopup(type, isNeedUnscaledDeltaTime: true) is { } popup)
                await Tasks.Until(() => popup.IsDestroyed, splash.LifeToken);
            else if (term is not null) GUIManager.ShowRefusal(Texts.Translate(term), MessageSeconds);
        }
        finally
        {
            if (splash.IsRunning) onClosed?.Invoke();
        }
    }
}
