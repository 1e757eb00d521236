using ActionKit;

namespace Game;

/// <summary>The living enemies of a battle, for as long as it is subscribed.</summary>
public sealed class EntityCounter(LayerSet layers) : IBusListener<LifeEvent>
{
    readonly Dictionary<ConcreteEnemyType, int> counts = [];

    public event Action? OnCountChanged;

    public List<Health> AliveEntities { get; } = [];
    public int Count => AliveEntities.Count;

    public int CountByType(ConcreteEnemyType type) => counts.GetValueOrDefault(type);

    public void Subscribe() => LevelBus.Add(this);
    public void Unsubscribe() => LevelBus.Remove(this);

    public void OnBusEvent(LifeEvent e)
    {
        var entity = e.Health.Object;
        if (entity.Get<IgnoreEntityCounter>() is not null || entity.Get<EnemyTypeMarker>() is not { } marker) return;

        bool lives = e.Kind == LifeEventKind.Revive;
        // An arriving boss leaves its layer for a while; a death then must still count, or the wave would never end.
        if (lives == AliveEntities.Contains(e.Health) || lives && !layers.Has(entity.Layer)) return;
        if (lives) AliveEntities.Add(e.Health);
        else AliveEntities.Remove(e.Health);
        counts[marker.type] = CountByType(marker.type) + (lives ? 1 : -1);
        OnCountChanged?.Invoke();

        if (!ServiceLocator.TryGetManager<EntityStorage>(out var storage)) return;
        if (lives) storage.AddEntity(entity);
        else storage.RemoveEntity(entity);
    }
}

/// <summary>Keeps its object out of the count, so that no wave waits for it.</summary>
public sealed class IgnoreEntityCounter : Component;
