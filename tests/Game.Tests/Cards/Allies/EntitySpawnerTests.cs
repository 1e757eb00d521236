/*
 * Checks how an entity spawner places, recycles, times out and removes its entities, using an
 * empty scene and one drone template. The component type given to the spawner decides what it
 * hands back, so the same template serves for a type that it has and for one that it lacks.
 */
namespace Game.Tests;

public class EntitySpawnerTests : EngineTest
{
    static readonly Template Drone = new(() => Objects.New("Drone").With(new Light()).With(new CargoTransformReceiver { AbilityId = "a" }));

    [Fact]
    public void Entities_stand_evenly_round_a_circle_until_their_time_is_up()
    {
        var spawner = Spawner<Light>(recycle: false);
        var drones = spawner.SpawnEntities(Vector3.Zero, count: 3, lifeTime: 1, radius: 2);

        // Three drones stand 120 degrees apart, starting at +Z: 2 · sin 120° = 1.732 and 2 · cos
        // 120° = -1.
        Vector3[] expected = [new(0, 0, 2), new(1.732f, 0, -1), new(-1.732f, 0, -1)];
        Assert.Equal(expected, drones.Select(drone => drone.Transform.Position), (a, b) => Vector3.Distance(a, b) < 0.001f);
        Assert.Equal("[DroneSpawner]Drone", drones[0].Object.Parent!.Name);
        Play(1.1f);
        Assert.Empty(Objects.All<Light>());
        // The template carries no MeshView, so the result is empty instead of an error.
        Assert.Empty(Spawner<MeshView>(recycle: false).SpawnEntities(Vector3.Zero, 3, 1, 2));
    }

    /// <summary>
    /// The second summons comes at 0.7 seconds and the last count at 1.4. By then the first life of
    /// one second is over, and just the three of the second summons remain, whether they are new or
    /// recycled.
    /// </summary>
    [Theory]
    [InlineData(false, 6)]
    [InlineData(true, 3)]
    public void A_second_summons_joins_the_first_or_gives_it_a_new_life(bool recycle, int together)
    {
        var spawner = Spawner<Light>(recycle);
        spawner.SpawnEntities(Vector3.Zero, 3, lifeTime: 1, radius: 2);
        Play(0.7f);
        spawner.SpawnEntities(Vector3.Zero, 3, lifeTime: 1, radius: 2);

        Assert.Equal(together, Objects.All<Light>().Count);
        Play(0.7f);
        Assert.Equal(3, Objects.All<Light>().Count);
    }

    [Fact]
    public void An_entity_stands_where_the_anchor_looks_unless_a_cargo_carries_it()
    {
        var spawner = Spawner<Light>(recycle: true);
        // Turned by 90 degrees about Y, the anchor looks along +X, so a radius of 2 puts the drone
        // at X = 2.
        var anchor = Objects.New("Anchor").Turned(0, 90, 0).Transform;
        var drone = spawner.SpawnEntitiesOnCargo(Vector3.Zero, anchor, 1, lifeTime: 9, radius: 2, alignWithSight: true).Single();
        Assert.Equal(2, drone.Transform.Position.X, 0.001f);

        var seat = Objects.New("Seat").At(5, 1, 5);
        seat.Add(new CargoTransformEmitter { AttachmentPlacements = [seat.Transform], DefaultPlacement = anchor });
        spawner.SpawnEntitiesOnCargo(Vector3.Zero, anchor, 1, lifeTime: 9, radius: 2, alignWithSight: true);
        // The seat is moved inside the assertion, and its single child must follow, which proves
        // that the drone is attached and not merely placed there.
        Assert.Equal(new Vector3(6, 1, 5), seat.At(6, 1, 5).Children.Single().Transform.Position);

        spawner.Remove();
        Step();
        Assert.True(drone.IsDestroyed);
    }

    static EntitySpawner<T> Spawner<T>(bool recycle) where T : Component
    {
        var spawner = new EntitySpawner<T>();
        spawner.Initialize(Drone, recycle);
        return spawner;
    }
}
