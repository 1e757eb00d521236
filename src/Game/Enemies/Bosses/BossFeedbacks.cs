/*
 * Plays one feedback for each event at the spot where it happens: the herald comes over the level
 * bus with its place, arrival and death come from SpawnContext with the boss's object.
 */
using ActionKit;

namespace Game;

/// <summary>Answers the shock wave before a boss, his arrival and his death.</summary>
public class BossFeedbacks : Script, IBusListener<BossHeralded>
{
    public EnemySpawnContext SpawnContext = null!;
    /// <summary>
    /// Each may stay unset; its event then passes without a feedback.
    /// </summary>
    public FeedbackPlayer? BossHeralded, BossSpawned, BossDead;

    public void OnBusEvent(BossHeralded e) => BossHeralded?.PlayAt(e.Place);

    protected override void OnActivated()
    {
        LevelBus.Add(this);
        Listen(Greet, h => SpawnContext.OnBossSpawned += h, h => SpawnContext.OnBossSpawned -= h);
        Listen(Mourn, h => SpawnContext.OnBossDead += h, h => SpawnContext.OnBossDead -= h);
    }

    /// <summary>
    /// Listen was handed its own way to unsubscribe, so just the bus is left here.
    /// </summary>
    protected override void OnDeactivated() => LevelBus.Remove(this);

    void Greet(SceneObject boss) => BossSpawned?.PlayAt(boss.Transform.Position);
    void Mourn(SceneObject boss) => BossDead?.PlayAt(boss.Transform.Position);
}
