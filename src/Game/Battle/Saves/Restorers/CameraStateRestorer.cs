namespace Game;

/// <summary>Keeps how far the timeline has zoomed and turned the camera.</summary>
public sealed class CameraStateRestorer : StateRestorer<CameraStateRestorer.SaveData>
{
    public VirtualCamera Camera = null!;

    public sealed class SaveData : ISavedState
    {
        public float Fov;

        /// <summary>Degrees about the vertical axis.</summary>
        public float Angle;

        public string? FindFault() => Fov is > 0 and < 180 ? null : "expected a field of view.";
    }

    // A boss that comes back widens the view once more, so its zoom stays out of the save.
    protected override SaveData Capture() =>
        new() { Fov = Objects.First<BossCameraZoom>()?.UsualFieldOfView ?? Camera.FieldOfView, Angle = Camera.Yaw };

    protected override void Apply(SaveData saved) => (Camera.FieldOfView, Camera.Yaw) = (saved.Fov, saved.Angle);
}
