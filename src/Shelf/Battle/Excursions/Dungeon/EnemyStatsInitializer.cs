using ActionKit;

namespace Game;

/// <summary>Writes a record of stats into the enemies of a dungeon's wave.</summary>
public class EnemyStatsInitializer
{
    public EnemyStats Stats = new();

    EnemyConfig? config;
    ObjectPool? pool;

    public void Initialize(EnemyConfig configuration, ObjectPool enemies) => (config, pool) = (configuration, enemies);

    /// <summary>Does nothing before <see cref="Initialize"/>.</summary>
    public void InitializeEnemy(Character enemy)
    {
        if (pool is null) return;

        enemy.Health?.SetFull(Stats.Health);
        if (ServiceLocator.TryGetManager(out HealthBarManager? bars)) bars.AssignProgressBar(enemy);
        enemy.Ability<MovementAbility>()?.WalkSpeed = Stats.MovementSpeed;
        if (config is not null) enemy.InitializeDamage(config.DamageType, Stats);
        enemy.Get<AbilityStatsApplierManager>()?.Apply(Stats.Abilities);
    }
}
