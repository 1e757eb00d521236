using ActionKit;

namespace Game;

/// <summary>Keeps an arriving boss out of all harm and aim until the camera has returned to the robot.</summary>
public sealed class PostBossInitializer : Script
{
    const int DefaultLayer = 0;

    public EnemySpawnContext SpawnContext = null!;
    public BossCameraFollow CameraFollow = null!;

    Health? boss;
    int ownLayer;

    protected override void OnActivated()
    {
        SpawnContext.OnBossSpawned += Protect;
        CameraFollow.OnSpawnCameraFollowed.Add(Expose);
    }

    protected override void OnDeactivated()
    {
        SpawnContext.OnBossSpawned -= Protect;
        CameraFollow.OnSpawnCameraFollowed.Remove(Expose);
    }

    void Protect(SceneObject arrived)
    {
        Expose();
        (boss, ownLayer) = (arrived.Require<Health>(), arrived.Layer);
        (boss.Invulnerable, arrived.Layer) = (true, DefaultLayer);
    }

    void Expose()
    {
        if (boss.IsLive()) (boss.Invulnerable, boss.Object.Layer) = (false, ownLayer);
        boss = null;
    }
}
