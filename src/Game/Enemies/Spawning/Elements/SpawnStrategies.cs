/*
 * Wraps a spawn request in an object that is first given its context by Initialize and then run by
 * Spawn, so a caller can hold either kind as ISpawnStrategy.
 */
namespace Game;

/// <summary>What an element spawns.</summary>
public interface ISpawnStrategy
{
    ConcreteEnemyType EnemyType { get; }

    void Initialize(EnemySpawnContext context);
    void Spawn();
}

/// <summary>So many enemies of one kind at once.</summary>
public sealed class MultipleEnemySpawnStrategy(ConcreteEnemyType type, TierType tier, int count) : ISpawnStrategy
{
    /// <summary>
    /// Null until Initialize runs, so Spawn must come after it.
    /// </summary>
    EnemySpawnContext context = null!;

    public ConcreteEnemyType EnemyType => type;

    public void Initialize(EnemySpawnContext context) => this.context = context;

    public void Spawn()
    {
        // All calls run within one Spawn; a count of zero or less spawns nothing.
        for (int i = 0; i < count; i++) context.SpawnEnemy(type, tier);
    }
}

/// <summary>One boss.</summary>
public sealed class BossSpawnStrategy(ConcreteEnemyType type, TierType tier) : ISpawnStrategy
{
    EnemySpawnContext context = null!;

    public ConcreteEnemyType EnemyType => type;

    public void Initialize(EnemySpawnContext context) => this.context = context;
    public void Spawn() => context.SpawnBoss(type, tier);
}
