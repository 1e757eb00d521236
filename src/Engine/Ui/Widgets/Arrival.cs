namespace Engine;

/// <summary>Each time it is shown, its object grows into place with a little overshoot, in unscaled time.</summary>
public sealed class Arrival : Script
{
    /// <summary>The frame that builds a popup is a long one, and must not swallow its arrival.</summary>
    const float LongestStep = 1f / 20;

    public float FromScale = 0.8f, Seconds = 0.2f;

    /// <summary>Fades in meanwhile; it may lie above the object, to take a dimmer along.</summary>
    public UiGroup? Fading;

    float progress = 1;

    // Only once a frame is to be drawn: whoever measures the fresh object finds it at its true size.
    protected override void OnActivated() => progress = 0;

    protected override void OnStarted() => Show();

    protected override void OnDeactivated()
    {
        if (progress >= 1) return;
        progress = 1;
        Show();
    }

    protected override void OnLateFrame(float dt)
    {
        if (progress >= 1) return;
        progress = Seconds > 0 ? progress + MathF.Min(Clock.RealDelta, LongestStep) / Seconds : 1;
        Show();
    }

    void Show()
    {
        Transform.LocalScale = new(progress >= 1 ? 1 : float.Lerp(FromScale, 1, Ease.OutBack.At(progress)));

        // Half faded, its parts show through each other; so that is over early.
        Fading?.Alpha = Ease.OutQuad.At(2 * progress);
    }
}
