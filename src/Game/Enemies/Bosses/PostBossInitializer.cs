namespace Game;

/// <summary>Keeps an arriving boss out of all harm and aim until the camera has returned to the robot.</summary>
public sealed class PostBossInitializer : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public BossCameraFollow CameraFollow = null!;

    readonly BossGrace grace = new();

    protected override void OnActivated()
    {
        SpawnContext.OnBossSpawned += grace.Protect;
        CameraFollow.OnSpawnCameraFollowed.Add(grace.End);
    }

    protected override void OnDeactivated()
    {
        SpawnContext.OnBossSpawned -= grace.Protect;
        CameraFollow.OnSpawnCameraFollowed.Remove(grace.End);
    }
}
