/*
 * Polls the window's orientation at intervals and raises a signal when it differs from the last
 * one seen.
 */
namespace Game;

/// <summary>Tells when the window has changed from upright to wide, or back.</summary>
public sealed class DeviceOrientationManager : Script
{
    /// <summary>Real seconds between two looks.</summary>
    const float UpdateTime = 0.25f;

    ScreenOrientation previous;
    float nextLook;

    public Signal<ScreenOrientation> OnOrientationChanged { get; } = new();

    [Dormant] public bool UpdateEnabled { get; set; } = true;
    public ScreenOrientation CurrentOrientation => Screen.Orientation;
    public bool IsPortrait => CurrentOrientation is ScreenOrientation.Portrait or ScreenOrientation.PortraitUpsideDown;

    /// <summary>
    /// Starts from the present orientation, so the first look raises nothing unless it has changed
    /// since.
    /// </summary>
    protected override void OnCreated() => (previous, nextLook) = (CurrentOrientation, Clock.RealNow + UpdateTime);

    protected override void OnFrame(float dt)
    {
        if (!UpdateEnabled || Clock.RealNow < nextLook) return;
        // Counts from now, so a long frame leads to one look, not several.
        nextLook = Clock.RealNow + UpdateTime;
        if (CurrentOrientation == previous) return;
        previous = CurrentOrientation;
        // A turn from Portrait to PortraitUpsideDown raises this too, though IsPortrait stays
        // true.
        OnOrientationChanged.Raise(previous);
    }
}
