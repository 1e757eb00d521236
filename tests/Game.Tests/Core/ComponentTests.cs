/*
 * Checks that a spawner takes an object from its pool, activates it and places it under the spawn
 * point.
 */
using ActionKit;

namespace Game.Tests;

public sealed class ComponentTests : EngineTest
{
    [Fact]
    public void A_spawner_places_a_pooled_object_and_bears_a_dry_pool()
    {
        var point = Objects.New("Point").At(1, 2, 3).Turned(0, 90, 0);
        var pool = Objects.New("Pool").Add(new SimplePool { Template = Objects.New("Spark").Inactive(), Size = 1, MayGrow = false });
        var spawner = pool.Object.Add(new PoolableObjectSpawner { Pooler = pool, SpawnPoint = point.Transform, Scale = new(2) });

        spawner.SpawnPoolableObject();
        // The pool holds one object and may not grow, so this call finds nothing and must pass
        // without an exception.
        spawner.SpawnPoolableObject();

        var spark = Assert.Single(point.Children);
        Assert.True(spark.Active);
        Assert.Equal((new(1, 2, 3), new(2)), (spark.Transform.Position, spark.Transform.LocalScale));
        // The point is turned by 90 degrees, but the spark keeps facing along Z.
        Assert.Equal(1, spark.Transform.Forward.Z, tolerance: 0.001);
    }
}
