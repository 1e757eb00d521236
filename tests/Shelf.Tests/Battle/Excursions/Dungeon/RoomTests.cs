/*
 * Tests the basic room templates one by one, each built far from the laid-out dungeon and
 * destroyed before the next takes its place. One test sends real walkers from the spawn points to
 * a robot standing at each doorway. The other measures the gaps between obstacles and the solid
 * things around them.
 */
using ActionKit;
using Content;

namespace Shelf.Tests;

public class RoomTests : DungeonTest
{
    /// <summary>Clear of the dungeon that the scene has laid out.</summary>
    static readonly Vector3 FarAway = new(1000, 0, 1000);

    [Fact]
    public void From_every_spawn_point_of_every_room_a_walker_finds_the_robot_at_each_doorway()
    {
        // The robot is only a target here: it must not die from the walkers, nor shoot them before
        // they arrive.
        Robot.Health!.Immune = true;
        Robot.Ability<WeaponHandler>()!.Enabled = false;
        foreach (var template in DungeonPlan.Input().RoomTemplates.Basics)
        {
            var room = Objects.Create<RoomOutline>(template, position: FarAway);
            Terrain.Instance!.Area = null;
            // A walker starts at the open place nearest to its spawn point, and that place must
            // still lie in the room.
            var points = room.Require<EnemySpawner>().Waves.SelectMany(wave => wave.WaveElements)
                .Select(element => Terrain.NearestOpen(element.SpawnPoint.Position)).ToList();
            Assert.All(points, point => Assert.True(room.Covers(point)));

            foreach (var doorway in room.Plan.Doorways)
            {
                // The half puts the robot in the middle of the cell: cell (3, 0) gives (3.5, 0,
                // 0.5) times the cell size, counted from the room's place.
                Robot.Transform.Position = FarAway + new Vector3(doorway.Cell.X + 0.5f, 0, doorway.Cell.Y + 0.5f) * RoomPlan.CellSize;
                var walkers = points.ConvertAll(Walker);
                // FindAll asks about all walkers each time, which matters because Arrives also
                // switches off those that are there. A search that stopped at the first one still
                // walking would leave the others unchecked.
                PlayUntil(() => walkers.FindAll(walker => !Arrives(walker)).Count == 0, mostSeconds: 25);
            }
            Objects.DestroyNow(room.Object);
        }
    }

    [Fact]
    public void No_obstacle_leaves_a_gap_in_which_an_enemy_gets_stuck()
    {
        const float BroadestEnemy = 2;
        foreach (var template in DungeonPlan.Input().RoomTemplates.Basics)
        {
            var room = Objects.Create<RoomOutline>(template, position: FarAway);
            // Only solid walls count; triggers do not hold anyone up.
            var solids = room.AllInChildren<Collider>().Where(solid => !solid.IsTrigger && GameLayers.Walls.Has(solid.Object.Layer)).ToList();
            Assert.All(room.AllInChildren<Obstacle>(), obstacle =>
                Assert.All(solids.Where(solid => solid != obstacle.Body), other => Assert.True(Gap(obstacle.Body, other) > BroadestEnemy)));
            Objects.DestroyNow(room.Object);
        }
    }

    /// <summary>Goes to and fro between the two, each time to the nearest point.</summary>
    static float Gap(Collider one, Collider other)
    {
        // Each step takes the closest point to the last one on the other body, so for convex
        // shapes the pair draws together towards the shortest distance. Bodies that touch end near
        // 0 and fail the check.
        Vector3 here = one.Transform.Position, there = here;
        for (int i = 0; i < 20; i++)
        {
            there = other.ClosestPoint(here);
            here = one.ClosestPoint(there);
        }
        return Vector3.Distance(here, there);
    }

    static SceneObject Walker(Vector3 place)
    {
        // Built inactive and switched on only after it is placed, so that it does not begin the
        // chase from the wrong spot.
        var walker = EnemyBody.Build(Objects.New("Walker"), Colour.White, height: 1).Inactive().Chasing();
        walker.Transform.Position = place;
        walker.Active = true;
        return walker;
    }

    static bool Arrives(SceneObject walker)
    {
        // Within 2 units the walker is switched off, and the &= keeps it off, so it neither blocks
        // the others nor counts as missing later.
        walker.Active &= Vector3.Distance(walker.Transform.Position, Robot.Transform.Position) > 2;
        return !walker.Active;
    }
}
