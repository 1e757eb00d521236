using ActionKit;

namespace Game;

/// <summary>The base of every full screen outside a battle.</summary>
public class GUIScreen : Script
{
    /// <summary>Seconds of game time.</summary>
    const float HideDelay = 0.2f;

    [Dormant] public ScreenType Type;
    public FeedbackPlayer[] ShowScreenPlayers = [];

    /// <summary>Played in reverse.</summary>
    public FeedbackPlayer[] HideScreenPlayers = [];

    bool isHidden = true;

    public bool IsOpen { get; private set; }

    /// <summary>It has been created and is about to be shown.</summary>
    [Dormant]
    public virtual void OpenAnimationStart() { }

    /// <summary>It is shown and takes presses, though its players may still run.</summary>
    public virtual void OpenAnimationEnd() => IsOpen = true;

    /// <summary>A switch to another screen begins.</summary>
    [Dormant]
    public virtual void CloseAnimationStart() { }

    /// <summary>It begins to hide.</summary>
    public virtual void CloseAnimationEnd() => IsOpen = false;

    /// <summary>The back key was pressed with no popup above it.</summary>
    public virtual void AndroidBackButtonPressed() { }

    /// <summary>Ignored, together with <paramref name="onShow"/>, while it is open.</summary>
    public void Show(Action? onShow = null)
    {
        if (IsOpen) return;
        Object.Active = true;
        LetReact(true);
        isHidden = false;
        foreach (var player in ShowScreenPlayers) player.Play();
        onShow?.Invoke();
    }

    /// <summary>Ignored, together with <paramref name="onHide"/>, while it is hidden or hiding.</summary>
    public void Hide(Action? onHide = null)
    {
        if (isHidden) return;
        isHidden = true;
        LetReact(false);
        foreach (var player in HideScreenPlayers) player.PlayReverse();
        this.CallAfter(HideDelay, unscaled: false, () =>
        {
            onHide?.Invoke();
            Object.Active = false;
        });
    }

    /// <summary>A press on a screen that is being left would open its popup over the next one.</summary>
    void LetReact(bool reacts) => Object.GetOrAdd<UiGroup>().Interactable = reacts;
}
