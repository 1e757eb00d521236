/*
 * Waits for the two signals of BossCameraFollow, raised when its stay on an arriving or a dying
 * boss is over, and starts a ZoomAction that OnFrame drives for ZoomDuration seconds.
 */
namespace Game;

/// <summary>Widens the robot's view for the fight with a boss, and narrows it again afterwards.</summary>
public sealed class BossCameraZoom : Script
{
    public VirtualCamera Camera = null!;
    public BossCameraFollow BossCameraFollow = null!;
    public float CameraFovMultiplier = 1.25f;
    /// <summary>Seconds.</summary>
    public float ZoomDuration = 1;

    ZoomAction? zoom;
    float elapsed;

    protected override void OnCreated()
    {
        // From a field of view of 60 this aims at 60 * 1.25 = 75, and the division below leads
        // from 75 back to 60.
        BossCameraFollow.OnSpawnCameraFollowed.Add(() => ZoomTo(Camera.FieldOfView * CameraFovMultiplier));
        BossCameraFollow.OnDeathCameraFollowed.Add(() => ZoomTo(Camera.FieldOfView / CameraFovMultiplier));
    }

    protected override void OnFrame(float dt)
    {
        zoom?.Process(dt);
        // Comes after Process, so that the zoom still gets the frame in which its time runs out.
        if ((elapsed += dt) >= ZoomDuration) zoom = null;
    }

    void ZoomTo(float fieldOfView)
    {
        (zoom, elapsed) = (new(new ZoomData { EndFovValue = fieldOfView }, 0, ZoomDuration), 0);
        zoom.Initialize(Camera);
    }
}
