using System.Diagnostics.CodeAnalysis;
using ActionKit;

namespace Game;

/// <summary>Keeps one pool for each kind of enemy in the battle.</summary>
public sealed class EnemyPooler : Script
{
    /// <summary>How many of a kind are made ahead of need; of a boss, one.</summary>
    public int PoolSize = 20;

    public List<EnemyPoolSizeOverride> EnemyPoolSizeOverrides = [];

    readonly Dictionary<ConcreteEnemyType, ObjectPool> pools = [];

    /// <summary>Each kind once: <see cref="SpawnDataExtensions.EnemyTypes"/> gives those of a timeline.</summary>
    public void Initialize(IEnumerable<EnemyTypeTemplatePair> pairs)
    {
        foreach (var (type, template) in pairs)
        {
            var pool = new SimplePool { Builder = template, Size = SizeOf(type), PrewarmOverFrames = true };
            Objects.Build(() => Objects.New($"{type}Pool").With(pool), Object);
            pool.Fill();
            pools.Add(type, pool);
        }
    }

    public ObjectPool GetPooler(ConcreteEnemyType type) => pools[type];

    public bool TryGetPooler(ConcreteEnemyType type, [NotNullWhen(true)] out ObjectPool? pool) => pools.TryGetValue(type, out pool);

    int SizeOf(ConcreteEnemyType type) =>
        EnemyPoolSizeOverrides.Find(entry => entry.EnemyType == type)?.PoolSize ?? (IsBoss(type) ? 1 : PoolSize);

    static bool IsBoss(ConcreteEnemyType type) => ServiceLocator.TryGetManager<EnemyCollectionManager>(out var enemies)
        && enemies.TryGetConfigProvider(type, out var kind) && kind.UnitType == EnemyUnitType.Boss;
}

public sealed record EnemyPoolSizeOverride(ConcreteEnemyType EnemyType, int PoolSize);

public readonly record struct EnemyTypeTemplatePair(ConcreteEnemyType Type, Template Template);
