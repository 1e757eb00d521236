/*
 * Picks one of two framing distances by the device's orientation, once on activation and again at
 * each reported change until deactivation.
 */
namespace Game;

/// <summary>Keeps the camera on its object at the distance that suits the window's shape.</summary>
public sealed class CameraOrientationSwitcher : Script
{
    public float PortraitDistance, LandscapeDistance;

    DeviceOrientationManager? manager;

    public void UpdateCameraDistance(bool portrait) => Get<Framing>()?.Distance = portrait ? PortraitDistance : LandscapeDistance;

    protected override void OnActivated()
    {
        manager = ServiceLocator.GetManager<DeviceOrientationManager>();
        manager.OnOrientationChanged += HandleOrientationChanged;
        // Sets the distance at once, without waiting for a first change.
        HandleOrientationChanged(manager.CurrentOrientation);
    }

    protected override void OnDeactivated() => manager?.OnOrientationChanged -= HandleOrientationChanged;

    /// <summary>
    /// Asks the manager and ignores the argument, so the manager must be assigned first.
    /// </summary>
    void HandleOrientationChanged(ScreenOrientation orientation) => UpdateCameraDistance(manager!.IsPortrait);
}
