/*
 * Tests the battlefields: their plans on paper, then the lands with walkers, spawns, leaps, shots
 * and the camera in them. The plan test works on looks and chunks alone, without entering a
 * battle. The others call EnterAlone first, which leaves the robot immune, unarmed and without
 * opponents, then place what they need and let time run until a goal is reached or the time is up.
 * Field, Area and SpawnWalker read the land that was entered, so they are of use only after that.
 */
using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>
/// No battle is entered beforehand, because each test chooses its own land.
/// </summary>
public class FieldTests() : BattleTest(enter: false)
{
    /// <summary>The lands', the escorts' and that of the sphere base.</summary>
    static readonly Dictionary<string, Func<LandLook>> Walled =
        new([.. GameLocations.Looks, .. EscortFields.Looks, new("outpost", () => OutpostPlace.Night)]);

    public static TheoryData<string> Lands => [.. GameLocations.Lands];

    /// <summary>A plan for each walled field, and those of the chunks.</summary>
    public static TheoryData<string, int> Plans =>
    [
        .. Walled.Keys.Select(place => (place, 0)),
        .. StormDesertPlace.Storm.Chunks.Select((_, number) => (GameLocations.Endless, number)),
    ];

    /// <summary>Close behind the middle of a long wall of the abbey.</summary>
    static readonly Vector3 BehindWall = new(-20, 0, 14.5f);

    /// <summary>
    /// Looked up on each use, so it belongs to the land entered last.
    /// </summary>
    static BattleGround Field => Objects.First<BattleGround>()!;

    /// <summary>The field, or what is shown of one without an end.</summary>
    static Bounds Area => Field.OpenGround ?? Objects.All<LocationChunk>().Select(chunk => new Bounds(chunk.Transform.Position, default))
        .Aggregate((all, middle) => all.Including(middle));

    [Theory, MemberData(nameof(Plans))]
    public void A_plan_leaves_a_way_round_every_obstacle_and_room_at_the_start_or_along_the_road(string field, int chunk)
    {
        const float StartRoom = 6, RoadRoom = CargoBody.Radius + 2;
        // The chunks' key is not among the walled fields, so look is null for them and the plan is
        // taken by chunk number. The null tells the two cases apart from here on.
        var look = Walled.GetValueOrDefault(field)?.Invoke();
        var plan = look?.Plan ?? StormDesertPlace.Storm.Chunks[chunk].Plan;
        var half = look is null ? new Vector2(EndlessLook.ChunkSize / 2) : new(look.Half.X, look.Half.Y);
        // The next chunk leaves the other half of the gap.
        float atEdge = look is null ? FieldPlan.NarrowestGap / 2 : FieldPlan.NarrowestGap;
        // Faults are gathered instead of asserted one by one, so a failure lists all the places to
        // mend in a plan.
        List<string> tight = [];
        foreach (var (kind, spot) in plan.Obstacles)
        {
            // Gaps are measured from points on the rim, not from the middle, so that long and
            // turned obstacles count with their real outline.
            var rim = RimOf(kind, spot);
            if (rim.Any(point => Vector2.GreaterThanAny(Vector2.Abs(point), half - new Vector2(atEdge))))
                tight.Add($"{spot.Point} and the edge");
            tight.AddRange(
                from other in plan.Obstacles
                where other.Spot != spot && rim.Any(point => other.Kind.Distance(other.Spot, point) < FieldPlan.NarrowestGap)
                select $"{spot.Point} and {other.Spot.Point}");
        }
        if (look?.Road is { } road)
            tight.AddRange(road.Way.Where(point => plan.RoomAt(point) < RoadRoom).Select(point => $"the road at {point}"));
        Assert.True(tight.Count == 0, string.Join("; ", tight));

        // The robot starts in a field's middle, and where four chunks meet.
        Vector2[] starts = look is null ? [half, -half, new(half.X, -half.Y), new(-half.X, half.Y)] : [default];
        Assert.All(look?.Road is null ? starts : [], start => Assert.True(plan.RoomAt(start) > StartRoom));
    }

    [Theory, MemberData(nameof(Lands))]
    public void A_walker_gets_round_every_obstacle_and_nothing_is_put_into_one(string land)
    {
        EnterAlone(land);
        var walker = SpawnWalker();
        // Two chunks of a kind have the same.
        foreach (var (index, obstacle) in Objects.All<Obstacle>().DistinctBy(obstacle => obstacle.Transform.LocalPosition).Index())
        {
            // The middle of an obstacle is the hardest place to ask from: the nearest open point
            // must lie outside it.
            var middle = obstacle.Transform.Position;
            Assert.True(IsOpen(Terrain.NearestOpen(middle)), $"Left in the obstacle at {middle}.");

            // Square to its long side, with the robot close behind it: the way on which nothing slides off.
            float half = obstacle.Body is BoxCollider box ? box.Size.Z / 2 : ((CapsuleCollider)obstacle.Body).Radius;
            // The yaw of 180 * index changes sides from one obstacle to the next. Each of the two
            // stands 1 beyond the face, so they begin at least 2 apart, and coming within 1.5
            // takes a real walk.
            var across = Quaternion.FromYaw(180 * index) * obstacle.Transform.Forward * (half * obstacle.Transform.LocalScale.X + 1);
            (Robot.Transform.Position, walker.Position) = (middle + across, middle - across);
            PlayUntil(() => Vector3.Distance(walker.Position, Robot.Transform.Position) < 1.5f, mostSeconds: 10);
        }
    }

    [Theory, MemberData(nameof(Lands))]
    public void Wherever_the_robot_is_enemies_and_the_boss_appear_on_open_ground_apart_from_it(string land)
    {
        EnterAlone(land);
        var area = Area;
        // A grid of 9 by 9 points covers the area: i % 9 is the column, i / 9 the row, and
        // dividing by 8 makes the last of each fall on the far edge. Thus i = 0 is Min and i = 80
        // is Max.
        for (int i = 0; i < 9 * 9; i++)
        {
            var robot = Terrain.NearestOpen(area.Min + area.Size * new Vector3(i % 9, 0, i / 9) / 8);
            var (enemy, boss) = (PointOf(Field.EnemyPointSelector), PointOf(Field.BossPointSelector));
            Assert.InRange(Vector3.Distance(robot, enemy), 7, 26);
            Assert.InRange(Vector3.Distance(robot, boss), 3, 17);
            // A point may be free of obstacles and still lie outside the location, so both are
            // asked.
            Assert.All([enemy, boss], point => Assert.True(Field.IsInsideLocation(Cell.At(point)) && IsOpen(point)));

            Vector3 PointOf(IPointSelector selector) => Terrain.NearestOpen(selector.GetSpawnPoint(robot));
        }
    }

    [Fact]
    public void A_whole_crowd_comes_round_the_walls_of_a_ruin()
    {
        EnterAlone("forest-2");
        Robot.Transform.Position = BehindWall;
        var crowd = Enumerable.Range(0, 150).Select(_ => SpawnWalker()).ToList();
        PlayUntil(() =>
        {
            // The condition also does work: a walker within 2 of the robot is switched off and no
            // longer blocks those behind it. The &= cannot switch one on again, so the wait ends
            // when all 150 have arrived.
            foreach (var walker in crowd) walker.Object.Active &= Vector3.Distance(walker.Position, Robot.Transform.Position) > 2;
            return crowd.TrueForAll(walker => !walker.Object.Active);
        }, mostSeconds: 25);
    }

    [Theory]
    [InlineData(ConcreteEnemyType.Golem), InlineData(ConcreteEnemyType.FireMage), InlineData(ConcreteEnemyType.ChampionSpider)]
    public void A_fallen_tree_shelters_from_no_striker_shooter_or_dasher(ConcreteEnemyType type)
    {
        EnterAlone(FirstLand);
        // EnterAlone made the robot immune, and here its loss of health is the proof of a hit.
        Robot.Health!.Immune = false;
        var log = ForestPlace.Noon.Plan.SpotsOf(ForestObstacles.FallenTree.Mesh).First();
        // The robot stands 1.5 from the log's middle on one side and the enemy is put 5 away on
        // the other, so the trunk lies between them.
        Robot.Transform.Position = log.Point.OnGround + Vector3.FromYaw(log.Yaw) * 1.5f;
        Spawns.SpawnEnemy(type, TierType.Tier1);
        // The search finds the enemy just spawned, because the field was cleared on entering.
        Objects.First<EnemyTypeMarker>()!.Transform.Position = log.Point.OnGround - Vector3.FromYaw(log.Yaw) * 5;

        float health = Robot.Health.Current;
        PlayUntil(() => Robot.Health.Current < health, mostSeconds: 15);
    }

    [Fact]
    public void A_leap_goes_over_a_wall_and_lands_where_it_said()
    {
        EnterAlone("forest-2");
        Robot.Transform.Position = BehindWall;
        var leap = new LeapToTargetAction();
        // The leaper stays inactive until it has its place and the events have their listeners, so
        // the announcement of the leap cannot be missed.
        var leaper = EnemyBody.Build(Objects.New("Leaper"), Colour.White, height: 1).Inactive()
            .WithBrain(EnemyBrains.Seeking(then: "Leap"), new BrainState("Leap", leap));
        Vector3? announced = null, landed = null;
        leap.LeapStarted.Add(point => announced = point);
        leap.Landed.Add(() => landed = leaper.Transform.Position);
        (leaper.Transform.Position, leaper.Active) = (BehindWall - Vector3.Forward * 6, true);

        PlayUntil(() => landed is not null, mostSeconds: 5);
        // The goal is announced at the start of the leap and compared with the place of landing;
        // half a unit of drift is allowed.
        Assert.InRange(Vector3.Distance(announced!.Value, landed!.Value), 0, 0.5f);
    }

    [Fact]
    public void A_pilot_walks_round_a_wall_to_what_lies_behind_it()
    {
        EnterAlone("forest-2");
        Robot.Transform.Position = BehindWall;
        // The magnet lies 7 beyond the robot's place, on the other side of the wall. Getting 4
        // that way is enough, so the test does not depend on the moment of picking it up.
        Objects.First<PickableItemsManager>()!.SpawnDrop([PickableItemType.XpMagnet], BehindWall - Vector3.Forward * 7);
        Pilot.PlayUntil(() => Robot.Transform.Position.Z < BehindWall.Z - 4, mostSeconds: 10);
    }

    [Theory, MemberData(nameof(Lands))]
    public void No_view_of_a_field_shows_more_scenery_than_a_software_renderer_bears(string land)
    {
        // The rest of a frame belongs to the crowd.
        const int MostTriangles = 14_000;
        EnterAlone(land);
        Screen.Resize(1280, 720);
        var (area, sighting) = (Area, new Sighting());
        foreach (var place in (Vector3[])[area.Centre, area.Min, area.Max, area.Min with { X = area.Max.X }])
        {
            Robot.Transform.Position = Terrain.NearestOpen(place);
            // The camera gets a second to follow the robot to its new place before the view is
            // counted.
            Play(1);
            sighting.Look(Camera.Main!, Atmosphere.Current.ToSun);
            // The lower bound of 1 keeps an empty view from passing as a cheap one.
            Assert.InRange(sighting.Opaque.Sum(view => view.Mesh!.TriangleCount), 1, MostTriangles);
        }
    }

    [Fact]
    public void A_heap_of_barrels_breaks_under_the_robot_and_its_shots_and_stops_nothing()
    {
        EnterAlone(FirstLand);
        var things = Objects.All<BreakableObject>();
        Robot.Transform.Position = things[0].Transform.Position;
        Play(0.2f);
        // A broken heap has its whole form off and its broken form on. The last heap is still
        // whole, so only the one under the robot gave way.
        Assert.Equal((false, true, true), (things[0].Origin.Active, things[0].Breakable.Active, things[^1].Origin.Active));
        // The robot was put into the middle of the heap and must still be there: a solid heap
        // would have pushed it out.
        Assert.Equal(0, Vector2.Distance(things[0].Transform.Position.XZ, Robot.Transform.Position.XZ), 0.01f);

        var gun = (ProjectileWeapon)Robot.Ability<WeaponHandler>()!.CurrentWeapon!;
        // The shot starts 3 short of the last heap and 1 above the ground, and flies forward into
        // it. It must still be active after the heap breaks.
        var shot = gun.SpawnProjectile(things[^1].Transform.Position + new Vector3(0, 1, -3), 0, 1)!;
        shot.Require<Projectile>().SetDirection(Vector3.Forward, Quaternion.Identity);
        PlayUntil(() => things[^1].Breakable.Active, mostSeconds: 1);
        Assert.True(shot.Active);
    }

    [Fact]
    public void At_the_edge_of_the_field_the_robot_keeps_clear_of_the_gauges()
    {
        EnterAlone(FirstLand);
        Screen.Resize(1280, 720);
        foreach (var corner in (Vector3[])[Field.OpenGround!.Value.Min, Field.OpenGround.Value.Max])
        {
            Robot.Transform.Position = Terrain.NearestOpen(corner);
            Play(2);
            var seen = Camera.Main!.WorldToViewport(Robot.Transform.Position);
            // Keeping to the middle three fifths of the picture leaves a fifth free at each side,
            // even with the robot in a corner.
            Assert.All([seen.X, seen.Y], share => Assert.InRange(share, 0.2f, 0.8f));
        }
    }

    /// <summary>
    /// The sphere of radius 0.5 is raised by half a unit, so it rests on the ground and tests room
    /// for a body 1 wide.
    /// </summary>
    static bool IsOpen(Vector3 point) => !Physics.AnyInSphere(point + Vector3.Up / 2, 0.5f, GameLayers.Obstacles);

    static void EnterAlone(string land)
    {
        EnterBattle(land);
        // Taken before the field is cleared and used after it: the object is then on but the
        // component off, so no enemies come by themselves while a test can still call SpawnEnemy.
        var spawns = Spawns;
        ClearField();
        (spawns.Enabled, spawns.Object.Active) = (false, true);
        Robot.Health!.Immune = true;
        Robot.Ability<WeaponHandler>()!.Enabled = false;
    }

    /// <summary>A plain chaser, whatever kinds the land has.</summary>
    static Transform SpawnWalker()
    {
        // Built inactive and switched on only at its place, so it does not start its chase from
        // the origin.
        var walker = EnemyBody.Build(Objects.New("Walker"), Colour.White, height: 1).Inactive().Chasing();
        walker.Transform.Position = Terrain.NearestOpen(Field.EnemyPointSelector.GetSpawnPoint(Robot.Transform.Position));
        walker.Active = true;
        return walker.Transform;
    }

    /// <summary>
    /// Gives 72 points, one for each 5 degrees. A round kind uses the directions as they are. For a
    /// box, dividing by the larger coordinate moves them onto a square, so (0.71, 0.71) becomes the
    /// corner (1, 1). Half size, scale, yaw and place are applied after that, as the square must be
    /// formed before it is stretched and turned.
    /// </summary>
    static Vector2[] RimOf(ObstacleKind kind, Spot spot) =>
    [
        .. Enumerable.Range(0, 72).Select(i => Vector3.FromYaw(5 * i).XZ)
            .Select(way => kind.IsRound ? way : way / MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)))
            .Select(way => spot.Point + (Quaternion.FromYaw(spot.Yaw) * (way * kind.Half * spot.Scale).OnGround).XZ),
    ];
}
