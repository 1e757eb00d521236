using ActionKit;

namespace Game;

/// <summary>Shows a boss for a while when it comes, changes and dies, through a camera of its own.</summary>
public sealed class BossCameraFollow : Script, IBusListener<BossArrived>, IBusListener<BossTurned>, IBusListener<BossFell>
{
    /// <summary>
    /// The robot, which fights on while a boss changes, stays in the picture: that leans towards it by this share of the way.
    /// </summary>
    const float TowardsRobot = 0.4f;

    /// <summary>Aims above a boss who changes, so that his head stays clear of the bar at the top.</summary>
    const float HeadRoom = 2.5f;

    /// <summary>Above and below that of the robot's camera.</summary>
    const int CameraFollowPriority = 20, DefaultCameraPriority = -1;

    public VirtualCamera Camera = null!;

    /// <summary>How long it stays on a boss that appears or dies.</summary>
    public float SpawnSeconds = 2, DeathSeconds = 3;

    /// <summary>How long it stays on a boss that changes.</summary>
    public float TurnSeconds = 0.8f;

    float spawnLeft, turnLeft, deathLeft;

    /// <summary>The stay is over; the camera leaves next.</summary>
    public Signal OnSpawnCameraFollowed { get; } = new();

    /// <inheritdoc cref="OnSpawnCameraFollowed"/>
    public Signal OnDeathCameraFollowed { get; } = new();

    public void OnBusEvent(BossArrived e) =>
        Follow(e.Boss.InChildren<FocusPoint>()?.Transform ?? e.Boss.Transform, SpawnSeconds, out spawnLeft);

    public void OnBusEvent(BossTurned e)
    {
        if (deathLeft > 0) return;
        Transform.Position =
            Vector3.Lerp(e.Middle, LevelManager.Player?.Transform.Position ?? e.Middle, TowardsRobot) + Vector3.Up * HeadRoom;
        Follow(Transform, TurnSeconds, out turnLeft);
    }

    public void OnBusEvent(BossFell e)
    {
        turnLeft = 0;
        Follow(e.Boss.Transform, DeathSeconds, out deathLeft);
    }

    protected override void OnActivated()
    {
        Leave();
        this.ListenToBus();
    }

    protected override void OnDeactivated()
    {
        spawnLeft = turnLeft = deathLeft = 0;
        Leave();
    }

    protected override void OnFrame(float dt)
    {
        CountDown(ref spawnLeft, dt, OnSpawnCameraFollowed);
        CountDown(ref turnLeft, dt);
        CountDown(ref deathLeft, dt, OnDeathCameraFollowed);
    }

    void CountDown(ref float left, float dt, Signal? over = null)
    {
        if (left <= 0 || (left -= dt) > 0) return;
        over?.Raise();
        Leave();
    }

    void Follow(Transform target, float seconds, out float left)
    {
        left = MathF.Max(seconds, float.Epsilon);
        (Camera.FollowTarget, Camera.Priority) = (target, CameraFollowPriority);
        Camera.Snap();
    }

    void Leave()
    {
        if (Camera.IsLive()) (Camera.FollowTarget, Camera.Priority) = (null, DefaultCameraPriority);
    }
}
