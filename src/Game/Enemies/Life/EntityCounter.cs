using ActionKit;

namespace Game;

/// <summary>The living enemies of a battle, for as long as it is subscribed.</summary>
public sealed class EntityCounter(LayerSet layers) : IBusListener<LifeEvent>
{
    readonly Dictionary<ConcreteEnemyType, int> counts = [];

    public Signal OnCountChanged { get; } = new();

    public List<Health> AliveEntities { get; } = [];
    public int Count => AliveEntities.Count;

    public int CountByType(ConcreteEnemyType type) => counts.GetValueOrDefault(type);

    public void Subscribe() => LevelBus.Add(this);
    public void Unsubscribe() => LevelBus.Remove(this);

    public void OnBusEvent(LifeEvent e)
    {
        var entity = e.Health.Object;
        if (entity.Get<IgnoreEntityCounter>() is not null || entity.Get<EnemyTypeMarker>() is not { } marker) return;

        // A death counts on any layer: an arriving boss leaves its own for a while, and the wave would never end.
        if (e.Kind == LifeEventKind.Death) Remove(e.Health, marker.Type);
        else if (layers.Has(entity.Layer)) Add(e.Health, marker.Type);
    }

    void Add(Health enemy, ConcreteEnemyType type)
    {
        if (AliveEntities.Contains(enemy)) return;
        AliveEntities.Add(enemy);
        counts[type] = CountByType(type) + 1;
        OnCountChanged.Raise();
        if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.AddEntity(enemy.Object);
    }

    void Remove(Health enemy, ConcreteEnemyType type)
    {
        if (!AliveEntities.Remove(enemy)) return;
        counts[type] = CountByType(type) - 1;
        OnCountChanged.Raise();
        if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.RemoveEntity(enemy.Object);
    }
}

/// <summary>Keeps its object out of the count, so that no wave waits for it.</summary>
public sealed class IgnoreEntityCounter : Component;
