using ActionKit;

namespace Game;

/// <summary>A popup that is empty until whoever opens it has told it what to show.</summary>
public interface IFilledByOpener;

/// <summary>The base of every popup. It enters, takes input once it has arrived, and destroys itself after it has left.</summary>
public class GUIPopup : Script
{
    /// <summary>Seconds that an entry or an exit takes as a rule.</summary>
    public const float DefaultDelay = 0.2f;

    public PopupType Type;

    /// <summary>Fills the window behind the panel.</summary>
    public Button? TouchBlocker;

    public Button? CloseButton;

    /// <summary>What the back key presses, where that is not the close button. With neither, the key does nothing.</summary>
    public Button? BackButton;

    public FeedbackPlayer[] ShowScreenPlayers = [];

    /// <summary>Played in reverse.</summary>
    public FeedbackPlayer[] HideScreenPlayers = [];

    public bool TouchBlockerCanClose;

    bool runsOnRealTime;

    /// <summary>It has begun to leave.</summary>
    public Signal<GUIPopup> OnBeforeDelayedHide { get; } = new();

    /// <summary>It has left, and is about to be destroyed.</summary>
    public Signal<GUIPopup> OnHide { get; } = new();

    /// <summary>True while it enters, and again from the moment it begins to leave.</summary>
    public bool IsHidden { get; private set; } = true;

    public void Show(float delay, bool isNeedUnscaledDeltaTime)
    {
        runsOnRealTime = isNeedUnscaledDeltaTime;
        SetButtons(interactable: false);
        foreach (var player in ShowScreenPlayers) player.Play();
        this.CallAfter(delay, isNeedUnscaledDeltaTime, () =>
        {
            SetButtons(interactable: true);
            IsHidden = false;
        });
    }

    /// <summary>Ignored, together with <paramref name="onFinished"/>, while <see cref="IsHidden"/>.</summary>
    /// <param name="isNeedUnscaledDeltaTime">A popup that entered on real time leaves on it in any case.</param>
    public void Hide(float delay = DefaultDelay, bool isNeedUnscaledDeltaTime = false, Action? onFinished = null)
    {
        if (IsHidden || IsDestroyed) return;
        IsHidden = true;
        if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics)) analytics.TrackPopupClose(Type.ToString());
        SetButtons(interactable: false);
        foreach (var player in HideScreenPlayers) player.PlayReverse();
        OnBeforeDelayedHide.Raise(this);
        this.CallAfter(delay, isNeedUnscaledDeltaTime || runsOnRealTime, () =>
        {
            Guard.Run(static finish => finish?.Invoke(), onFinished, context: this);
            OnHide.Raise(this);
            Objects.Destroy(Object);
        });
    }

    /// <summary>The back key was pressed while it lay on top. Like a finger, it does not reach under a cover.</summary>
    public virtual void GoBack()
    {
        if (!IsHidden && (BackButton ?? CloseButton) is { IsReachable: true } button && Intent.Accept(button)) button.OnClick(default);
    }

    /// <summary>The cross, the back key and a dimmer that may close it all come here.</summary>
    public virtual void CloseButton_OnClick() => Hide();

    /// <summary>The popup as what its opener fills. None, and an error, where it would stay empty.</summary>
    public T? ToFill<T>() where T : class
    {
        // Who knows it only as a popup has nothing to tell it.
        if (this is T popup && (typeof(T) != typeof(GUIPopup) || this is not IFilledByOpener)) return popup;
        Log.Error($"Popup {Type} has nothing to show: it is a {GetType().Name}, and its opener fills a {typeof(T).Name}");
        return null;
    }

    protected override void OnActivated()
    {
        if (CloseButton is not null) Listen(CloseButton.Clicked, CloseButton_OnClick);
        if (TouchBlockerCanClose && TouchBlocker is not null) Listen(TouchBlocker.Clicked, CloseButton_OnClick);
    }

    void SetButtons(bool interactable)
    {
        TouchBlocker?.Interactable = interactable;
        CloseButton?.Interactable = interactable;
    }
}
