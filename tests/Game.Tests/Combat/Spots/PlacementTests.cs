/*
 * Checks where spawners put damage spots, how a drift moves them, and how a volley record is read
 * and cloned. Places runs a placement directly against a fresh spawner's pool and returns the
 * positions, with no frame played, so nothing has moved yet. The drift test goes through the
 * spawner's own Spawn instead, because the movement belongs to the volley. Positions are measured
 * from the origin unless an offset is passed.
 */
namespace Game.Tests;

public class PlacementTests : SpotTest
{
    [Fact]
    public void Mirrored_spots_lie_opposite_each_other_in_the_ring_round_the_spawn_point()
    {
        Vector3 centre = new(10, 1, -4);
        var ring = new RandomSpawnerBehaviour { SpawnCount = 4, MinSpawnDistance = 2, MaxSpawnDistance = 3, MirrorEvenTargets = true };

        var ways = Places(ring, centre).ConvertAll(place => place - centre);

        Assert.Equal(4, ways.Count);
        Assert.All(ways, way => Assert.True(way.Y == 0 && way.Length() is >= 2 and <= 3));
        // Spots are mirrored in pairs of neighbours in the list, 0 with 1 and 2 with 3, so each
        // pair adds up to zero. The pairs themselves differ.
        Assert.Equal(0, (ways[0] + ways[1]).Length() + (ways[2] + ways[3]).Length(), 0.001f);
        Assert.NotEqual(ways[0], ways[2]);
    }

    [Theory]
    [InlineData(false, 3, 0)]
    [InlineData(true, 2, 3)]
    public void Each_target_gets_one_spot_and_the_last_may_get_all_the_rest(bool single, int exact, int scattered)
    {
        // The enemy at 0.5 is nearer than the minimum of 2, so its spot is pushed out to 2. The
        // one at -30 lies beyond the maximum of 8 and gets none.
        Vector3[] wanted = [new(2, 0, 0), new(0, 0, 5), new(-4, 0, 0)];
        _ = (Enemy(0.5f), Enemy(0, 5), Enemy(-4), Enemy(0, -30));

        var misses = Places(AtTargets(5, single)).ConvertAll(place => wanted.Min(target => Vector3.Distance(place, target)));

        Assert.Equal(5, misses.Count);
        Assert.Equal(exact, misses.Count(miss => miss < 0.001f));
        // With a single target allowed, two spots are exact and the last target takes the
        // remaining three, scattered within 0.2 of it. Otherwise three are exact and the other two
        // fall elsewhere.
        Assert.Equal(scattered, misses.Count(miss => miss is >= 0.001f and <= 0.2f));
    }

    [Fact]
    public void A_target_straight_above_gets_its_spot_at_the_spawn_point()
    {
        // There is no horizontal direction in which to push the spot out to the minimum distance,
        // so it has to stay put.
        Enemy(0).Transform.Position = new(0, 3, 0);
        Assert.Equal([Vector3.Zero], Places(AtTargets(1, single: false)));
    }

    [Fact]
    public void A_drift_begins_with_the_volley_and_leaves_a_spot_alone_in_its_next_life()
    {
        Step();
        var here = new RandomSpawnerBehaviour { SpawnCount = 1 };
        var drift = new RandomMovement { MovementSpeed = 5, MovementTime = 9 };
        var (drifting, still) = (Spawner(), Spawner());
        drifting.Spawn(new() { Spawner = here, ContinuesBehaviour = drift, DamageSpotBehaviour = Area(0.2f) }, Vector3.Zero);
        var spot = Objects.First<DamageSpot>()!;
        // No frame has been played since Spawn, yet the spot has already moved, by at most one
        // frame's distance.
        Assert.InRange(spot.Transform.Position.Length(), 0.0001f, 5 * FrameTime);

        Play(0.5f);
        // The first spot's life of 0.2 is over, but its drift was set for 9 seconds. The still
        // spawner goes first so that it picks up the spent spot; neither the old drift nor the new
        // volley's may move it.
        still.Spawn(new() { Spawner = here, DamageSpotBehaviour = Area(5) }, Vector3.Zero);
        drifting.Spawn(new() { Spawner = here, ContinuesBehaviour = drift, DamageSpotBehaviour = Area(5) }, Vector3.Zero);
        Play(0.5f);

        Assert.True(spot.Object.Active);
        Assert.Equal(Vector3.Zero, spot.Transform.Position);
    }

    [Fact]
    public void A_record_loads_by_its_kinds_and_its_clone_shares_nothing()
    {
        const string Json = """
            { "Damage": 2, "Spawner": { "kind": "TargetSpawnerBehaviour", "SpawnCount": 3, "TargetLayerMask": [13] },
              "DamageSpotBehaviour": { "kind": "RecursiveDamage", "Duration": 4, "LayerMask": [13], "TargetsCount": 5, "Radius": 2,
                "DamageDealer": { "kind": "ShockDamageDealer", "StunDuration": 0.5 } } }
            """;
        var record = ConfigJson.Read<DamageVolley>(Json, "spots");

        var clone = record.Clone();
        // Base stats multiply: 2 * 7 = 14 in the clone, while the record keeps its 2.
        clone.ApplyBaseStats(new() { Damage = 7 });

        var chain = Assert.IsType<RecursiveDamage>(clone.DamageSpotBehaviour);
        Assert.Equal((2, 14, 4, 5), (record.Damage, clone.Damage, chain.Duration, chain.TargetsCount));
        Assert.Equal(3, Assert.IsType<TargetSpawnerBehaviour>(clone.Spawner).SpawnCount);
        Assert.NotSame(((RecursiveDamage)record.DamageSpotBehaviour!).DamageDealer, Assert.IsType<ShockDamageDealer>(chain.DamageDealer));
        // A missing radius must fail on reading, with the field named in the message, instead of
        // passing as zero.
        string faulty = Json.Replace("\"Radius\": 2,", "");
        var fault = Assert.Throws<ContentException>(() => ConfigJson.Read<DamageVolley>(faulty, "spots"));
        Assert.Contains("Radius", fault.Message);
    }

    static TargetSpawnerBehaviour AtTargets(int count, bool single) => new()
    {
        SpawnCount = count, TargetLayerMask = Cast.Enemies, MinSpawnDistance = 2, MaxSpawnDistance = 8,
        AllowSingleTarget = single, SingleTargetOffsetRadius = 0.2f,
    };

    static List<Vector3> Places(ISpawnerBehaviour placement, Vector3 offset = default)
    {
        List<DamageSpot> placed = [];
        var spawner = Spawner();
        placement.Spawn(spawner.Pooler, spawner.Transform, offset, placed);
        return placed.ConvertAll(spot => spot.Transform.Position);
    }
}
