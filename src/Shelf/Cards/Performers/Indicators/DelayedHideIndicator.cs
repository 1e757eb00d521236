namespace Game;

/// <summary>Stays a little after it was told to hide, unless it is shown again meanwhile.</summary>
public sealed class DelayedHideIndicator : Script
{
    /// <summary>Seconds.</summary>
    public float Delay;

    float? hidesAt;

    public void Show()
    {
        hidesAt = null;
        Object.Active = true;
    }

    public void Hide()
    {
        if (IsRunning) hidesAt ??= Clock.Now + Delay;
    }

    protected override void OnFrame(float dt)
    {
        if (Clock.Now >= hidesAt) Object.Active = false;
    }

    protected override void OnDeactivated() => hidesAt = null;
}
