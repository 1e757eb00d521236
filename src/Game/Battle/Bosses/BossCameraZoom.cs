namespace Game;

/// <summary>Widens the robot's view for the fight with a boss, and narrows it again afterwards.</summary>
public sealed class BossCameraZoom : Script
{
    /// <summary>Seconds.</summary>
    const float ZoomDuration = 1;

    public VirtualCamera Camera = null!;
    public BossCameraFollow BossCameraFollow = null!;
    public float CameraFovMultiplier = 1.25f;

    ZoomAction? zoom;
    float elapsed;

    /// <summary>The field of view that it will return to; none outside a boss fight.</summary>
    public float? UsualFieldOfView { get; private set; }

    protected override void OnCreated()
    {
        BossCameraFollow.OnSpawnCameraFollowed.Add(Widen);
        BossCameraFollow.OnDeathCameraFollowed.Add(Narrow);
    }

    protected override void OnFrame(float dt)
    {
        elapsed += dt;
        zoom?.Process(dt, ZoomDuration - elapsed);
        if (elapsed >= ZoomDuration) zoom = null;
    }

    void Widen() => ZoomTo((UsualFieldOfView ??= Camera.FieldOfView) * CameraFovMultiplier);

    void Narrow()
    {
        ZoomTo(UsualFieldOfView ?? Camera.FieldOfView);
        UsualFieldOfView = null;
    }

    void ZoomTo(float fieldOfView)
    {
        (zoom, elapsed) = (new(new ZoomData { EndFovValue = fieldOfView }, 0, ZoomDuration), 0);
        zoom.Initialize(Camera);
    }
}
