using ActionKit;

namespace Game;

/// <summary>Shows a boss for a while when it comes and when it dies, through a camera of its own.</summary>
public sealed class BossCameraFollow : Script
{
    public VirtualCamera Camera = null!;
    public EnemySpawnContext SpawnContext = null!;
    /// <summary>Above and below that of the robot's camera.</summary>
    public int CameraFollowPriority = 20, DefaultCameraPriority = -1;
    /// <summary>How long it stays on the boss.</summary>
    public float SpawnSeconds = 2, DeathSeconds = 3;

    float spawnLeft, deathLeft;

    /// <summary>The stay is over; the camera leaves next.</summary>
    public Signal OnSpawnCameraFollowed { get; } = new();

    /// <inheritdoc cref="OnSpawnCameraFollowed"/>
    public Signal OnDeathCameraFollowed { get; } = new();

    protected override void OnActivated()
    {
        Leave();
        SpawnContext.OnBossSpawned += ShowArrival;
        SpawnContext.OnBossDead += ShowDeath;
    }

    protected override void OnDeactivated()
    {
        spawnLeft = deathLeft = 0;
        Leave();
        SpawnContext.OnBossSpawned -= ShowArrival;
        SpawnContext.OnBossDead -= ShowDeath;
    }

    protected override void OnFrame(float dt)
    {
        CountDown(ref spawnLeft, dt, OnSpawnCameraFollowed);
        CountDown(ref deathLeft, dt, OnDeathCameraFollowed);
    }

    void CountDown(ref float left, float dt, Signal over)
    {
        if (left <= 0 || (left -= dt) > 0) return;
        over.Raise();
        Leave();
    }

    void ShowArrival(SceneObject boss) => Follow(boss.InChildren<FocusPoint>()?.Transform ?? boss.Transform, SpawnSeconds, out spawnLeft);

    void ShowDeath(SceneObject boss) => Follow(boss.Transform, DeathSeconds, out deathLeft);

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
