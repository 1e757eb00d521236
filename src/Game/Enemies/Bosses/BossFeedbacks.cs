using ActionKit;

namespace Game;

/// <summary>Answers the arrival and the death of every boss.</summary>
public class BossFeedbacks : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public FeedbackPlayer? BossSpawned, BossDead;

    protected override void OnActivated()
    {
        Listen(Greet, h => SpawnContext.OnBossSpawned += h, h => SpawnContext.OnBossSpawned -= h);
        Listen(Mourn, h => SpawnContext.OnBossDead += h, h => SpawnContext.OnBossDead -= h);
    }

    void Greet(SceneObject boss) => BossSpawned?.PlayAt(boss.Transform.Position);
    void Mourn(SceneObject boss) => BossDead?.PlayAt(boss.Transform.Position);
}
