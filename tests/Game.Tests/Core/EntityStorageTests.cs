/*
 * Checks the storage of entities and the physics queries that draw on it. The constructor
 * registers a storage with the service locator for each test, and PhysicsHelper answers from
 * there. Entity creates and adds an object on a given layer, and Within asks for a sphere around
 * the origin.
 */
namespace Game.Tests;

public sealed class EntityStorageTests : EngineTest
{
    const int Enemies = 13, LastLayer = 31;

    readonly EntityStorage storage = Objects.New("Storage").Add<EntityStorage>();

    public EntityStorageTests() => ServiceLocator.Register(storage);

    [Fact]
    public void A_sphere_finds_the_asked_layers_up_to_its_surface_oldest_first()
    {
        // The first lies exactly on the surface and still counts, while 5.01 is outside. It is
        // also the older one, so it takes the only slot although the other is nearer.
        var (rim, near) = (Entity(5), Entity(1, LastLayer));
        Entity(5.01f);
        Entity(0, layer: 2);

        Assert.Equal([rim, near], Within(5));
        Assert.Equal([rim], Within(5, slots: 1));
    }

    [Fact]
    public void An_entity_is_found_where_its_parent_has_carried_it()
    {
        var (entity, carrier) = (Entity(1), Objects.New("Carrier"));
        entity.Object.SetParent(carrier);
        Assert.Equal([entity], Within(2));

        carrier.Transform.Position = new(0, 0, 9);
        Assert.Empty(Within(2));
    }

    [Fact]
    public void One_removal_undoes_all_additions()
    {
        var (twice, other) = (Entity(0), Entity(0));
        storage.AddEntity(twice.Object);
        // Added twice but removed once: no second entry may remain.
        storage.RemoveEntity(twice.Object);

        Assert.Equal([other], Within(1));
    }

    [Fact]
    public void A_walk_skips_nobody_when_those_it_meets_die_and_sees_newcomers_only_after_a_reset()
    {
        Transform[] crowd = [Entity(0), Entity(1), Entity(2), Entity(3)];
        var walk = storage.GetEntitiesIterator(LayerSet.All);
        var newcomer = Entity(4);

        List<Transform> met = [];
        while (walk.GetNext(out var entity))
        {
            met.Add(entity);
            storage.RemoveEntity(entity.Object);
            // Each step removes the entity just met, and the first step also one that is still
            // ahead. The walk must leave out number 2 and still reach number 3, although the list
            // shrinks under it.
            storage.RemoveEntity(crowd[2].Object);
        }

        Assert.Equal([crowd[0], crowd[1], crowd[3]], met);
        walk.Reset();
        Assert.True(walk.GetNext(out var first));
        Assert.Same(newcomer, first);
    }

    [Fact]
    public void A_box_finds_the_colliders_it_touches()
    {
        // The box reaches 1 from the origin, and this sphere spans 1 to 3, so they just touch. The
        // next one begins at 2, and the entity at the centre has no collider and is not found.
        var touching = Entity(2).Object.With(new SphereCollider { Radius = 1 });
        Entity(3).Object.Add(new SphereCollider { Radius = 1 });
        Entity(0);

        Assert.Equal([touching.Transform], PhysicsHelper.GetOverlappingColliders(new(Vector3.Zero, new(2)), LayerSet.All));
    }

    [Fact]
    public void Without_a_storage_nothing_is_found_and_old_hits_are_forgotten()
    {
        // Filled beforehand, so the test shows that a query without a storage also clears old
        // results.
        Transform?[] buffer = [Entity(0)];
        Objects.DestroyNow(storage);

        Assert.Equal(0, PhysicsHelper.OverlapSphere(Vector3.Zero, 1, buffer, LayerSet.All));
        Assert.Null(buffer[0]);
        Assert.Empty(PhysicsHelper.GetOverlappingColliders(default, LayerSet.All));
    }

    static Transform?[] Within(float radius, int slots = 8)
    {
        var buffer = new Transform?[slots];
        // Cuts the buffer to the number of hits, so unused slots never reach the comparison.
        return buffer[..PhysicsHelper.OverlapSphere(Vector3.Zero, radius, buffer, LayerSet.Of(Enemies, LastLayer))];
    }

    Transform Entity(float x, int layer = Enemies)
    {
        var entity = Objects.New("Entity").OnLayer(layer).At(x, 0);
        storage.AddEntity(entity);
        return entity.Transform;
    }
}
