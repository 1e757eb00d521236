using ActionKit;

namespace Game;

/// <summary>Answers the arrival and the death of every boss.</summary>
public class BossFeedbacks : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public FeedbackPlayer? BossSpawned, BossDead;

    protected override void OnActivated()
    {
        SpawnContext.OnBossSpawned += Greet;
        SpawnContext.OnBossDead += Mourn;
    }

    protected override void OnDeactivated()
    {
        SpawnContext.OnBossSpawned -= Greet;
        SpawnContext.OnBossDead -= Mourn;
    }

    void Greet(SceneObject boss) => BossSpawned?.PlayAt(boss.Transform.Position);
    void Mourn(SceneObject boss) => BossDead?.PlayAt(boss.Transform.Position);
}
