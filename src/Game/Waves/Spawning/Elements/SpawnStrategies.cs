namespace Game;

/// <summary>What an element spawns.</summary>
public interface ISpawnStrategy
{
    ConcreteEnemyType EnemyType { get; }

    void Initialize(EnemySpawnContext context);
    void Spawn();
}

/// <summary>So many enemies of one kind at once.</summary>
/// <param name="fronts">Each time they come from the next of these, or as the location has it if there is none.</param>
public sealed class MultipleEnemySpawnStrategy(ConcreteEnemyType type, TierType tier, int count, SpawnFront[] fronts) : ISpawnStrategy
{
    EnemySpawnContext context = null!;
    int next;

    public ConcreteEnemyType EnemyType => type;

    public void Initialize(EnemySpawnContext context) => this.context = context;

    public void Spawn()
    {
        SpawnFront? front = fronts.Length > 0 ? fronts[next++ % fronts.Length] : null;
        for (int i = 0; i < count; i++) context.SpawnEnemy(type, tier, front, i);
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
