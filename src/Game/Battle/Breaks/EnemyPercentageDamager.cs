using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Wears down the enemies that are left when a stage's time is over, a few at a time and each in its turn.</summary>
public sealed class EnemyPercentageDamager : Script
{
    /// <summary>A share of the enemy's maximum health, from 0 to 1.</summary>
    const float DamagePercentage = 0.1f;

    /// <summary>Enemies hurt in each round.</summary>
    const int TargetsCount = 4;

    /// <summary>Seconds before each round.</summary>
    const float WaitDuration = 1;

    public EnemySpawnContext SpawnContext = null!;

    protected override void OnActivated()
    {
        Listen(SpawnContext.OnStageEnded, Begin);
        Listen(SpawnContext.OnStageChanged, StopAll);
    }

    protected override void OnDeactivated() => StopAll();

    void Begin()
    {
        StopAll();
        Run(WearDown(SpawnContext.EntityCounter.AliveEntities));
    }

    IEnumerator WearDown(List<Health> alive)
    {
        var pause = Wait.Seconds(WaitDuration);
        for (int next = 0; SpawnContext.HasEnemies;)
        {
            yield return pause;
            for (int left = Math.Min(alive.Count, TargetsCount); left > 0 && alive.Count > 0; left--, next++)
            {
                var enemy = alive[next %= alive.Count];
                enemy.Damage(enemy.Maximum * DamagePercentage);
            }
        }
    }
}
