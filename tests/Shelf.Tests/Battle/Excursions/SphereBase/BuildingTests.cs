/*
 * Checks how buildings take points, rise in level and pass the effect on to a shield, to further
 * buildings or to spawned units. The constructor sets up a crystal store and a robot of the player
 * kind; raising a PointsEvent fills the store. NewBase makes a base with a trigger around it,
 * Visit and Leave move the robot in and out of that trigger, and Play lets the payments run. Tests
 * that are not about payment call Upgrade directly and need no visitor.
 */
using ActionKit;

namespace Shelf.Tests;

public class BuildingTests : ProfileTest
{
    readonly CrystalManager crystals;
    readonly SceneObject visitor;

    public BuildingTests()
    {
        AddManager(new UpdateService());
        crystals = Objects.New("Crystals").Add(new CrystalManager());
        // The robot waits 100 units away, far outside the base's trigger radius of 2, so nothing
        // is paid before Visit.
        visitor = Objects.New("Robot").At(100, 0)
            .With(new Health()).With(new Character { Kind = CharacterKind.Player }).With(new SphereCollider { Radius = 0.5f });
    }

    /// <summary>
    /// With 25 stored, payments of 10, 10 and the remaining 5 fall short of 30, so the level stays
    /// 0 and the 25 stay in the building. With 40, three payments of 10 reach the price: the level
    /// becomes 1, the building's points return to 0 and 10 stay in the store.
    /// </summary>
    [Theory]
    // Paid in tens; the last ten are never there.
    [InlineData(25, 30, 0, 25, 0)]
    [InlineData(40, 30, 1, 0, 10)]
    [InlineData(0, 30, 0, 0, 0)]
    public void A_visitor_pays_until_the_building_rises_or_nothing_is_left(int stored, int price, int level, int paid, int left)
    {
        // Two entries stand for levels 0 and 1, so one rise reaches the top and the second price
        // is never charged.
        var building = NewBase(new SphereBaseUpgrade { PointsForUpgrade = price }, new SphereBaseUpgrade { PointsForUpgrade = price });
        LevelBus.Raise(new PointsEvent(stored));
        Visit(building);
        Play(3);
        Assert.Equal((level, paid, left), (building.CurrentLevel, building.Points, crystals.StoredPoints));
    }

    [Fact]
    public void Leaving_keeps_what_was_paid_and_a_building_at_its_top_takes_nothing()
    {
        var building = NewBase(new SphereBaseUpgrade { PointsForUpgrade = 30 }, new SphereBaseUpgrade());
        LevelBus.Raise(new PointsEvent(100));
        Visit(building);
        // After the wait of 0.3 s, payments fall at about 0.3 and 0.5 s; the third would come at
        // 0.7 s. Stopping at 0.65 s therefore leaves exactly 20 paid.
        Play(0.65f);
        Leave(building);
        Play(2);
        Assert.Equal((20, 80), (building.Points, crystals.StoredPoints));

        // The 20 already paid still count, so this visit takes only 10 more (80 to 70) and lifts
        // the building to its top. The visit after it must leave the 70 alone.
        Visit(building);
        Play(3);
        Leave(building);
        Visit(building);
        Play(3);
        Assert.Equal((1, 70), (building.CurrentLevel, crystals.StoredPoints));
    }

    [Fact]
    public void A_larger_shield_keeps_the_share_that_is_left_and_never_shrinks()
    {
        // Half of the health is left (50 of 100), so a maximum of 150 gives 75, and a size of 9
        // gives a radius of 4.5. The third entry offers only 60, less than the present maximum, so
        // 75 of 150 stays.
        var building = NewBase(
            new SphereBaseUpgrade { SphereHealth = 100, SphereSize = 8 }, new SphereBaseUpgrade { SphereHealth = 150, SphereSize = 9 },
            new SphereBaseUpgrade { SphereHealth = 60 });
        var health = building.Shield!.Health!;
        health.Current = 50;
        building.Upgrade();
        Assert.Equal((75, 150, 4.5f), (health.Current, health.Maximum, building.Shield.Collider!.Radius));
        building.Upgrade();
        Assert.Equal((75, 150), (health.Current, health.Maximum));
    }

    [Fact]
    public void Each_level_of_the_base_adds_its_buildings_and_lets_the_others_rise()
    {
        // A turret with n upgrade entries ends at level n - 1, so 2 and 3 entries give top levels
        // of 1 and 2. Both fit under the limits of 1 and 5 that the base sets at its own levels.
        var building = NewBase(
            new SphereBaseUpgrade { BuildingsMaxLevel = 1, Buildings = [Turret(levels: 2)] },
            new SphereBaseUpgrade { BuildingsMaxLevel = 5, Buildings = [Turret(levels: 3)] });
        Assert.Equal([1], building.Buildings.Select(one => one.MaxLevel));
        building.Upgrade();
        Assert.Equal([1, 2], building.Buildings.Select(one => one.MaxLevel));

        var turret = building.Buildings[1];
        turret.Upgrade();
        // One gun stands for each level reached so far, and just the newest is active. The third
        // gun does not exist yet, although the turret has three entries.
        Assert.Equal([false, true], turret.Object.Children.Select(gun => gun.Active));
        // The base stands at the origin, so the turret's position equals its Offset.
        Assert.Equal(new Vector3(2, 0, 0), turret.Transform.Position);
    }

    [Fact]
    public void A_spawner_sends_its_units_at_a_beat()
    {
        var unit = new Template(() => Objects.New("Unit").With(new Health()));
        var pool = new Template(() => Objects.New("Pool").With(new SimplePool { Builder = unit }));
        var spawner = Objects.New("Spawner").Add(new SpawnerBuilding());
        spawner.Initialize(new SpawnerBuildingData
        {
            Upgrades = [new() { ObjectsCount = 3, Cooldown = 5, Pooler = pool }],
        });
        // Counting by name leaves out the visitor, which has a Health too.
        int Units() => Objects.All<Health>().Count(health => health.Object.Name == "Unit");
        // With a cooldown of 5, nothing is out at 4.9 s. At 9.9 s the first beat has sent 3 units,
        // and at 10.1 s the second makes it 6.
        Play(4.9f);
        Assert.Equal(0, Units());
        Play(5);
        Assert.Equal(3, Units());
        Play(0.2f);
        Assert.Equal(6, Units());
    }

    [Fact]
    public void Data_follows_the_class_of_its_template()
    {
        BuildingContainer turret = Turret(levels: 2), changed = Turret(levels: 2);
        changed.BuildingTemplate = new(() => Objects.New("Spawner").With(new SpawnerBuilding()));
        var data = turret.BuildingData;
        // OnUpdate compares each container's data with the class that its template builds. The
        // turret already matches and keeps the same data object; the changed one holds turret data
        // for a spawner, so it gets new data and a new BuildingType.
        new SphereBaseData { Upgrades = [new() { Buildings = [turret, changed] }] }.OnUpdate();
        Assert.Same(data, turret.BuildingData);
        Assert.IsType<SpawnerBuildingData>(changed.BuildingData);
        Assert.Equal(typeof(SpawnerBuilding).FullName, changed.BuildingType);
    }

    static BuildingContainer Turret(int levels) => new()
    {
        BuildingTemplate = new(() => Objects.New("Turret").With(new TurretBuilding())), BuildingType = typeof(TurretBuilding).FullName!,
        Offset = new(2, 0, 0),
        BuildingData = new TurretBuildingData
        {
            Upgrades = [.. Enumerable.Repeat(new TurretUpgrade { TurretObject = new(() => Objects.New("Gun")) }, levels)],
        },
    };

    /// <summary>It takes ten points at a time.</summary>
    static SphereBase NewBase(params SphereBaseUpgrade[] upgrades)
    {
        var sphere = Objects.New("Base").With(new SphereCollider { IsTrigger = true, Radius = 2 }).Add(new SphereBase());
        sphere.Initialize(new SphereBaseData
        {
            TimeBeforeConsuming = 0.3f, TimeBetweenUpdate = 0.2f, ConsumePoints = 10, Upgrades = [.. upgrades],
            Sphere = new(() =>
            {
                // The collider is created inside the factory because the shield object and its
                // SphereShield must share one instance, and each shield built needs its own.
                var rim = new SphereCollider();
                return Objects.New("Shield").With(new Health()).With(rim).With(new SphereShield { Collider = rim });
            }),
        });
        return sphere;
    }

    /// <summary>
    /// This only moves the robot; the caller must let time pass before the building can take
    /// anything.
    /// </summary>
    void Visit(Building building) => visitor.Transform.Position = building.Transform.Position;

    void Leave(Building building)
    {
        // The step after the move lets the game see the robot outside. Without it, a Leave
        // followed at once by a Visit would put the robot back before the building could notice.
        visitor.Transform.Position = new(100, 0, 0);
        Step(1);
    }
}
