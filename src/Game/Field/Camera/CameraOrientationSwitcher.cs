namespace Game;

/// <summary>Keeps the camera on its object at the distance that suits the window's shape.</summary>
public sealed class CameraOrientationSwitcher : Script
{
    public float PortraitDistance, LandscapeDistance;

    public void UpdateCameraDistance(bool portrait) => Get<Framing>()?.Distance = portrait ? PortraitDistance : LandscapeDistance;

    protected override void OnActivated()
    {
        var window = ServiceLocator.GetManager<DeviceOrientationManager>();
        Listen(window.OnOrientationChanged, (ScreenOrientation _) => Follow());
        Follow();

        void Follow() => UpdateCameraDistance(window.IsPortrait);
    }
}
