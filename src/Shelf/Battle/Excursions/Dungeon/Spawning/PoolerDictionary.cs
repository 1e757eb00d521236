using ActionKit;

namespace Game;

/// <summary>Finds the pool of a kind of enemy among the <see cref="PoolerPair"/> components below it.</summary>
public sealed class PoolerDictionary : Component
{
    readonly Dictionary<ConcreteEnemyType, ObjectPool> poolers = [];

    public ObjectPool this[ConcreteEnemyType type] => poolers.GetValueOrDefault(type)
        ?? throw new ContentException($"{this}: expected a {nameof(PoolerPair)} for {type}.");

    public void Build()
    {
        poolers.Clear();
        foreach (var pair in Object.AllInChildren<PoolerPair>()) poolers.Add(pair.EnemyType, pair.Pooler);
    }
}

public sealed class PoolerPair : Component
{
    public ConcreteEnemyType EnemyType;
    public ObjectPool Pooler = null!;
}
