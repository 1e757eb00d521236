/*
 * Checks the fenced arena that rises around a boss: it must fit the screen, hold the robot, the
 * boss and the drops, push obstacles aside and return unchanged after a restart. BringBoss spawns
 * the boss in the current battle and plays on for 4.5 seconds, while tests that need the boss of a
 * certain land or a saved fight use ReachBoss. The bounds are read from OpenGround or from the
 * terrain's area once the fence stands.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class ArenaTests : BattleTest, IBusListener<BossHeralded>
{
    /// <summary>
    /// Holds a place only after the test has joined LevelBus and HeraldBoss has run.
    /// </summary>
    Vector3 announced;

    void IBusListener<BossHeralded>.OnBusEvent(BossHeralded e) => announced = e.Place;

    [Theory, InlineData(540, 960), InlineData(540, 1200), InlineData(1280, 720), InlineData(1680, 720)]
    public void The_whole_arena_is_in_the_picture(int width, int height)
    {
        Screen.Resize(width, height);
        var location = Objects.First<TilemapLocation>()!;
        // Starts from the far corner of the field, where the arena cannot simply be centred on the
        // robot.
        Robot.Transform.Position = new(location.MaxX, 0, location.MaxZ);
        BringBoss();

        var arena = location.OpenGround!.Value;
        Assert.True(location.GetBossBorder().IsSet);
        Assert.All([arena.Min, arena.Max], corner =>
        {
            var seen = Camera.Main!.WorldToViewport(corner);
            // The picture runs from 0 to 1 in both directions, so a corner beyond its edge falls
            // out of this range.
            Assert.InRange(seen.X, 0, 1);
            Assert.InRange(seen.Y, 0, 1);
        });
    }

    [Theory, InlineData(29, 0), InlineData(0, -19), InlineData(-24, 24)]
    public void A_boss_is_fenced_in_with_the_robot_however_far_it_ran_since_he_was_announced(float x, float z)
    {
        // Starts half the run to the other side, for example at x -14.5 for a run of 29, which
        // leaves room for it on the field.
        Robot.Transform.Position = Terrain.NearestOpen(new(-x / 2, 0, -z / 2));
        Spawns.SpawnEnemy(ConcreteEnemyType.Spider, default);
        LevelBus.Add(this);
        Spawns.HeraldBoss();
        Robot.Transform.Position = Terrain.NearestOpen(announced + new Vector3(x, 0, z));
        BringBoss();

        var arena = Objects.First<TilemapLocation>()!.OpenGround!.Value;
        // A place equals its own clamp only if it already lies between the two corners, which
        // checks x and z in one go.
        Assert.All([Robot.Transform.Position.XZ, Objects.First<BossType>()!.Transform.Position.XZ],
            place => Assert.Equal(place, Vector2.Clamp(place, arena.Min.XZ, arena.Max.XZ)));
    }

    [Fact]
    public void The_arena_is_cleared_of_obstacles_and_the_rest_of_the_field_keeps_its_own()
    {
        BringBoss();
        var arena = Objects.First<TilemapLocation>()!.OpenGround!.Value;
        var standing = Physics.InSphere(arena.Centre, radius: 200, GameLayers.Obstacles);
        // At least one obstacle must be left and at least one must be gone, so neither an empty
        // field nor an untouched one passes.
        Assert.InRange(standing.Count, 1, ForestPlace.Noon.Plan.Obstacles.Count - 1);
        Assert.DoesNotContain(standing, obstacle => obstacle.Bounds.Intersects(arena));
    }

    [Theory, InlineData(FirstLand, -1, -1), InlineData(FirstLand, 1, 1), InlineData(GameLocations.Endless, 1, -1)]
    public void A_fence_rises_again_where_it_stood_and_nothing_within_is_lost(string land, float x, float z)
    {
        LandLevels.Reach(land);
        EnterBattle(land);
        Robot.Health!.Immune = true;
        ReachBoss();
        Play(5);
        var arena = Terrain.Instance!.Area!.Value;
        Objects.First<PickableItemsManager>()!.SpawnDrop([.. Enumerable.Repeat(PickableItemType.Heal, 4)], arena.Centre);
        // A hundred units lead far past the fence, and NearestOpen brings the robot back to the
        // open place nearest to that, in a corner or at an edge.
        Robot.Transform.Position = Terrain.NearestOpen(arena.Centre + new Vector3(100 * x, 0, 100 * z), 0.5f);
        LetRobotFire(false);
        Play(1);
        // Counted after the second has passed, so that a medkit picked up in that time is not
        // taken for a lost one.
        int medkits = Objects.All<HealthPickable>().Count;

        // The second visit shows that a fence that was itself restored is saved again in the same
        // place. The restarts use a wide window, whose shape must not change the arena.
        for (int visit = 0; visit < 2; visit++)
        {
            // It rose in an upright window.
            RestartIntoBattle(change: options => options with { ScreenSize = (960, 540) });
            Robot.Health!.Immune = true;
            LetRobotFire(false);
            PlayUntil(() => States.CurrentLivingBoss is not null);
            Play(5);
            Assert.Equal((arena, medkits), (Terrain.Instance!.Area!.Value, Objects.All<HealthPickable>().Count));
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Nothing_is_across_the_fence_that_stood_where_an_obstacle_had_sunk(bool isDown)
    {
        Robot.Health!.Immune = true;
        ReachBoss();
        Play(5);
        // As if the fence had risen through it.
        var fence = Objects.First<BossBorderPlacer>()!;
        // Takes the obstacle farthest to the right and puts the arena half its width to the left,
        // so that the fence runs right through it. With a half width of 10 and an obstacle at x
        // 25, the centre would be 15 and the edge 25.
        var place = Objects.All<Obstacle>(inactiveToo: true).MaxBy(obstacle => obstacle.Transform.Position.X)!.Transform.Position;
        (fence.Arena, fence.IsUpright) = (place - new Vector3(fence.BossAreaHalfSize.X, 0, 0), false);
        Objects.First<PickableItemsManager>()!.SpawnDrop([PickableItemType.Bomb, PickableItemType.Heal], place);
        foreach (var item in Objects.All<PickableItem>()) item.Transform.Position = place;
        // A little to the right of the obstacle, which is just outside the fence.
        Robot.Transform.Position = place + 0.4f * Vector3.Right;
        Robot.Health.Immune = false;
        if (isDown) Robot.Health.Kill();

        RestartIntoBattle();
        // A robot that was down comes back to the screen of its defeat, and needs gems for the
        // revival before the fight can go on.
        if (isDown)
        {
            Till.Wallet.SetGems(100);
            PlayUntil(() => Objects.First<Deathsplash>() is not null);
            Play(1);
            Press("hud.revive");
        }
        PlayUntil(() => States.CurrentLivingBoss is not null);
        Robot.Health!.Immune = true;
        LetRobotFire(false);
        Play(5);
        var arena = Objects.First<TilemapLocation>()!.OpenGround!.Value;
        // The robot, the boss and both items must all have been brought inside, although they were
        // saved on the line of the fence or beyond it.
        Assert.All([Robot, Objects.First<BossType>()!, .. Objects.All<PickableItem>()], (Component thing) =>
            Assert.Equal(thing.Transform.Position.XZ, Vector2.Clamp(thing.Transform.Position.XZ, arena.Min.XZ, arena.Max.XZ)));
    }

    [Theory, InlineData(1, 1), InlineData(1, 0), InlineData(0, 1)]
    public void A_boss_that_presses_the_robot_into_a_corner_does_not_hold_it_there(float x, float z)
    {
        BringBoss();
        var (corner, boss) = (Objects.First<TilemapLocation>()!.OpenGround!.Value.Min, Objects.First<BossType>()!.Require<CharacterMotor>());
        Robot.Transform.Position = Terrain.NearestOpen(corner);
        // Three units in along both axes, so the boss stands across the way out of the corner.
        boss.Transform.Position = Terrain.NearestOpen(corner + Vector3.One.Flat * 3, boss.Radius);
        Play(1);

        Hands.State.LeftStick = new(x, z);
        Play(2);
        // Farther than the boss is wide, plus two units: with a radius of 1.5 that is 5. A robot
        // still pinned behind him would not get there.
        Assert.InRange(Vector3.Distance(Robot.Transform.Position, corner), 2 * boss.Radius + 2, float.MaxValue);
    }

    [Fact]
    public void The_last_furnace_leaps_at_a_robot_that_stays_in_a_corner_of_the_field()
    {
        const string Land = "inferno-2";
        LandLevels.Reach(Land);
        EnterBattle(Land);
        Robot.Health!.Immune = true;
        var corner = Robot.Transform.Position = Terrain.NearestOpen(Terrain.Instance!.Area!.Value.Max);
        Pilot.Steers = false;
        ReachBoss();
        LetRobotFire(false);
        PlayUntil(() => Objects.All<MultiBossEnemyElement>() is [{ Health.Invulnerable: false }, ..], mostSeconds: 20);
        // Deals each of the others exactly the health it has left, so that a single furnace
        // remains.
        foreach (var furnace in Objects.All<MultiBossEnemyElement>().Skip(1)) furnace.Health.Damage(furnace.Health.Current);

        var last = Objects.All<MultiBossEnemyElement>().Find(furnace => !furnace.Health.IsDead)!;
        // The wait itself is the check. The robot is put back into the corner each time, so the
        // distance can only shrink when the furnace comes.
        PlayUntil(() =>
        {
            Robot.Transform.Position = corner;
            return Vector3.Distance(last.Transform.Position, corner) < 3;
        }, mostSeconds: 20);
    }

    [Fact]
    public void A_boss_stops_the_robot_but_only_until_the_player_steers_another_way()
    {
        // The stick is held the same way all through the arrival, so the robot has to stand still
        // despite it; only the new direction below sets it free.
        Hands.State.LeftStick = Vector2.UnitX;
        Play(0.2f);
        BringBoss();
        Assert.Equal(Vector3.Zero, Robot.Controller!.Velocity);

        Hands.State.LeftStick = Vector2.One;
        Play(0.2f);
        Assert.NotEqual(Vector3.Zero, Robot.Controller.Velocity);
    }

    static void BringBoss()
    {
        // Keeps the robot alive through the arrival, so that a test does not end with its defeat.
        Robot.Health!.Immune = true;
        SpawnBoss();
        Play(4.5f);
    }
}
