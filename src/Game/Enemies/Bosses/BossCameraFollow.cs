using ActionKit;

namespace Game;

/// <summary>Shows a boss for a while when it comes, changes and dies, through a camera of its own.</summary>
public sealed class BossCameraFollow : Script, IBusListener<BossTurned>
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
    public EnemySpawnContext SpawnContext = null!;

    /// <summary>How long it stays on a boss that appears or dies.</summary>
    public float SpawnSeconds = 2, DeathSeconds = 3;

    /// <summary>How long it stays on a boss that changes.</summary>
    public float TurnSeconds = 0.8f;

    float spawnLeft, turnLeft, deathLeft;

    /// <summary>The stay is over; the camera leaves next.</summary>
    public Signal OnSpawnCameraFollowed { get; } = new();

    /// <inheritdoc cref="OnSpawnCameraFollowed"/>
    public Signal OnDeathCameraFollowed { get; } = new();

    public void OnBusEvent(BossTurned e)
    {
        if (deathLeft > 0) return;
        Transform.Position =
            Vector3.Lerp(e.Middle, LevelManager.Player?.Transform.Position ?? e.Middle, TowardsRobot) + Vector3.Up * HeadRoom;
        Follow(Transform, TurnSeconds, out turnLeft);
    }

    protected override void OnActivated()
    {
        Leave();
        LevelBus.Add(this);
        Listen(ShowArrival, h => SpawnContext.OnBossSpawned += h, h => SpawnContext.OnBossSpawned -= h);
        Listen(ShowDeath, h => SpawnContext.OnBossDead += h, h => SpawnContext.OnBossDead -= h);
    }

    protected override void OnDeactivated()
    {
        spawnLeft = turnLeft = deathLeft = 0;
        Leave();
        LevelBus.Remove(this);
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

    void ShowArrival(SceneObject boss) => Follow(boss.InChildren<FocusPoint>()?.Transform ?? boss.Transform, SpawnSeconds, out spawnLeft);

    void ShowDeath(SceneObject boss)
    {
        turnLeft = 0;
        Follow(boss.Transform, DeathSeconds, out deathLeft);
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
