namespace Game;

/// <summary>Changes the camera at every tick of its window.</summary>
public interface ICameraAction
{
    float Start { get; }
    float End { get; }

    void Initialize(VirtualCamera camera);

    /// <param name="left">Seconds from now to its end.</param>
    void Process(float deltaTime, float left);
}

/// <summary>
/// Goes evenly from the field of view that the camera had when it was given. In a battle that is continued in its midst, it has only the
/// rest of its time for that.
/// </summary>
public sealed class ZoomAction(ZoomData data, float start, float end) : ICameraAction
{
    VirtualCamera camera = null!;
    float initial, elapsed;

    public float Start => start;
    public float End => end;

    public void Initialize(VirtualCamera camera) => (this.camera, initial) = (camera, camera.FieldOfView);

    public void Process(float deltaTime, float left)
    {
        elapsed += deltaTime;
        camera.FieldOfView = Maths.Lerp(initial, data.EndFovValue, left > 0 ? elapsed / (elapsed + left) : 1);
    }
}

/// <summary>Holds the camera at one heading.</summary>
public sealed class InstantlyRotateAction(InstantlyRotateData data, float start, float end) : ICameraAction
{
    VirtualCamera camera = null!;

    public float Start => start;
    public float End => end;

    public void Initialize(VirtualCamera camera) => this.camera = camera;
    public void Process(float deltaTime, float left) => camera.Yaw = data.EndAngle;
}

/// <summary>Turns a timeline's records into the actions that play them.</summary>
public static class CameraActionConverter
{
    /// <summary>Records of unknown kinds are left out.</summary>
    public static List<ICameraAction> ToCameraActions(this IEnumerable<ActionData> records) =>
        [.. records.Where(record => Enum.IsDefined(record.Type)).Select(ToCameraAction)];

    static ICameraAction ToCameraAction(ActionData record) => record.Action is ZoomData zoom
        ? new ZoomAction(zoom, record.Start, record.End)
        : new InstantlyRotateAction((InstantlyRotateData)record.Action, record.Start, record.End);
}
