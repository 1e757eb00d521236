namespace Game;

/// <summary>Keeps an arriving boss out of all harm and aim until the camera has returned to the robot.</summary>
public sealed class PostBossInitializer : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public BossCameraFollow CameraFollow = null!;

    readonly BossGrace grace = new();

    protected override void OnActivated()
    {
        Listen(grace.Protect, h => SpawnContext.OnBossSpawned += h, h => SpawnContext.OnBossSpawned -= h);
        Listen(CameraFollow.OnSpawnCameraFollowed, grace.End);
    }
}
