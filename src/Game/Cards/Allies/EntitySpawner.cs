using ActionKit;

namespace Game;

/// <summary>Summons several pooled things of one template at once, each for a limited time.</summary>
public sealed class EntitySpawner<T> where T : Component
{
    const int PoolSize = 3;

    bool recycleActive;

    internal SimplePool Pooler { get; private set; } = null!;

    /// <param name="recycleActive">Entities that are still out are summoned anew instead of being joined by more.</param>
    public void Initialize(Template template, bool recycleActive)
    {
        this.recycleActive = recycleActive;
        Pooler = Objects.New($"[{template.Name}Spawner]{template.Name}")
            .Add(new SimplePool { Builder = template, Size = PoolSize, NestUnderSelf = true });
        Pooler.Fill();
    }

    /// <summary>Evenly round a circle.</summary>
    public T[] SpawnEntities(Vector3 spawnPosition, int count, float lifeTime, float radius) =>
        SpawnEntities(spawnPosition, anchor: null, count, lifeTime, radius, alignWithSight: false);

    /// <param name="alignWithSight">All stand at one point instead, the way the anchor faces.</param>
    public T[] SpawnEntities(Vector3 spawnPosition, Transform? anchor, int count, float lifeTime, float radius, bool alignWithSight) =>
        Spawn(spawnPosition, alignWithSight ? anchor : null, count, lifeTime, radius, onCargo: false);

    /// <summary>Allies with a <see cref="CargoTransformReceiver"/> ride on the cargo; the others are placed as usual.</summary>
    public T[] SpawnEntitiesOnCargo(
        Vector3 spawnPosition, Transform? anchor, int count, float lifeTime, float radius, bool alignWithSight) =>
        Spawn(spawnPosition, alignWithSight ? anchor : null, count, lifeTime, radius, onCargo: true);

    /// <summary>The first lies towards +z, the others follow clockwise.</summary>
    public Vector3 GetPositionOnCircle(Vector3 spawnPosition, int index, int count, float radius) =>
        spawnPosition + Vector3.FromYaw(360f / count * index) * radius;

    /// <summary>Destroys the pool and all its entities, wherever they ride.</summary>
    public void Remove()
    {
        if (!Pooler.IsLive()) return;
        Pooler.Clean();
        Objects.Destroy(Pooler.Object);
    }

    T[] Spawn(Vector3 centre, Transform? sight, int count, float lifeTime, float radius, bool onCargo)
    {
        T[] entities = [.. Pooler.Take(count, recycleActive).Select(taken => taken.Get<T>()).OfType<T>()];
        for (int i = 0; i < entities.Length; i++)
        {
            var entity = entities[i].Object;
            var pooled = entity.Require<PooledObject>();
            entity.Active = false;
            pooled.Lifetime = lifeTime;

            var place = sight.IsLive() ? centre + sight.Forward * radius : GetPositionOnCircle(centre, i, count, radius);
            bool rides = onCargo && entity.Get<CargoTransformReceiver>()?.AlignToParent() == true;
            if (!rides) entity.Transform.Position = Terrain.NearestOpen(place);
            entity.Active = true;
            pooled.NotifySpawnComplete();
        }
        return entities;
    }
}
