/*
 * Stages fights at chosen distances. Meeting spawns an enemy, sets it at an offset from the robot
 * and lets a moment pass; the test then steers with the left stick or holds things in place
 * through the watch. Stick and watch stay as they were set until they are set again, which is why
 * tests put the stick back to zero before the next step. StaysOnOpenGround serves as a watch
 * wherever something else moves the robot.
 */
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>What makes each of the city's kinds and the werewolf special, and that a robot which is moved stays on open ground.</summary>
public class CityEnemyTests
{
    static Character Robot => BattleTest.Robot;
    static Vector3 Place => Robot.Transform.Position;

    [Fact]
    public void A_zombie_keeps_to_its_file_until_it_is_almost_level_with_the_robot()
    {
        using var duel = Meeting("zombie", at: new(8, 0, 16));
        duel.RunUntil(() => duel.Enemy.Transform.Position.Z - Place.Z < 5, 10);
        // It began 8 to the side and may have drifted in by 2 at most while coming from 16 ahead
        // to 5.
        Assert.InRange(duel.Enemy.Transform.Position.X - Place.X, 6, 8);
        Assert.True(duel.RunUntil(() => duel.Hits > 0, 8));
    }

    [Theory, InlineData(7.5f, 5), InlineData(3.5f, 0.5f)]
    public void A_hook_pulls_the_robot_towards_its_thrower_and_stops_short_of_it(float distance, float leastPull)
    {
        using var duel = Meeting("fat-zombie", at: new(0, 0, distance));
        var start = Place;
        Assert.True(duel.RunUntil(() => duel.Hits > 0, 3));
        duel.Run(0.9f);
        // From 7.5 away the pull must be between 4 and 5.5, and from 3.5 between 0.4 and 1.5. The
        // upper bound keeps the robot 2 short of where the thrower stood.
        Assert.InRange(Place.Z - start.Z, 0.8f * leastPull, distance - 2);
        Assert.Equal(1, duel.Hits);
    }

    [Fact]
    public void The_lane_of_a_hook_follows_the_robot_and_then_locks_in_time_to_step_off_it()
    {
        using var duel = Meeting("fat-zombie", at: new(0, 0, 6));
        duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 2);
        // A jump aside while the lane still follows: 0.6 seconds later it must cover the new
        // place. The run that comes after it has to be enough to get clear.
        Robot.Transform.Position += Vector3.Right * 3;
        duel.Run(0.6f);
        Assert.Contains(EnemyDuel.Marks, mark => EnemyDuel.Covers(mark, Place));
        duel.Hands.State.LeftStick = Vector2.UnitX;
        duel.Run(0.5f);
        duel.Hands.State.LeftStick = Vector2.Zero;
        duel.Run(1.5f);
        Assert.Equal(0, duel.Hits);
    }

    [Fact]
    public void A_hook_thrown_over_an_obstacle_does_not_pull_the_robot_into_it()
    {
        using var duel = Meeting("fat-zombie", at: new(0, 0, 6), clearsField: false);
        duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 2);
        // The obstacle nearest to the origin is taken, with robot and thrower 4 to either side, so
        // that the hook has to cross it.
        var middle = Objects.All<Obstacle>().MinBy(obstacle => obstacle.Transform.Position.Length())!.Transform.Position;
        Robot.Transform.Position = middle - Vector3.Forward * 4;
        duel.Enemy.Transform.Position = middle + Vector3.Forward * 4;
        duel.Run(0.2f);
        // Set only after both have been moved, so it judges the pull and not the placing.
        duel.Watch = StaysOnOpenGround;
        Assert.True(duel.RunUntil(() => duel.Hits > 0, 3));
        duel.Run(1);
    }

    [Fact]
    public void The_nail_gun_speeds_up_on_a_standing_robot_and_cannot_follow_one_that_circles()
    {
        using var duel = Meeting("zombie-shooter", at: new(0, 0, 6));
        List<float> shots = [];
        duel.Enemy.Require<WeaponHandler>().CurrentWeapon!.Shot.Add(_ => shots.Add(Clock.Now));
        duel.Run(8);
        // The last gap between shots must be less than half of the first; the times are printed if
        // it is not.
        Assert.True(shots[^1] - shots[^2] < (shots[1] - shots[0]) / 2, string.Join(" ", shots));
        Assert.InRange(duel.Hits, 5, shots.Count);

        (int hits, int fired) = (duel.Hits, shots.Count);
        // Straight across would be 90 degrees from the line to the enemy. At 87, worked out anew
        // each frame, the robot circles and leans in a little, so it does not drift outwards.
        duel.Watch = () => duel.Hands.State.LeftStick = Vector3.FromYaw((duel.Enemy.Transform.Position - Place).Yaw + 87).XZ;
        duel.Run(7);
        Assert.True(shots.Count > fired + 5);
        Assert.Equal(hits, duel.Hits);
    }

    [Fact]
    public void Whirls_lift_the_robot_for_a_second_and_then_leave_it_its_feet_however_often_they_hit()
    {
        using var duel = Meeting("whirl", at: new(0, 0, 2));
        for (int i = 0; i < 3; i++) duel.Spawn();
        var whirls = Objects.All<StunCharacterInAir>();
        // With so short a pause between touches, only the whirls' own rule can keep the robot on
        // its feet.
        foreach (var whirl in whirls) whirl.DamageOnTouch.InvincibilityDuration = 0.2f;
        // Holds the whirls at the robot, so that the pause between two lifts cannot come from
        // their having lost it.
        duel.Watch = () => whirls.ForEach(whirl => whirl.Transform.Position = Place.Flat + Vector3.Forward * 0.5f);

        Assert.True(duel.RunUntil(() => !Robot.CanMove && Place.Y > 1, 2));
        Assert.True(duel.RunUntil(() => Robot.CanMove, 1.1f));
        // Though still touched, the robot must be free for 2.8 seconds, and the next line wants it
        // lifted again within one more.
        Assert.False(duel.RunUntil(() => !Robot.CanMove, 2.8f));
        Assert.True(duel.RunUntil(() => !Robot.CanMove, 1));

        // The shot falls while the robot is in the air, and it must still come down and be able to
        // walk.
        EnemyDuel.Shoot(1);
        duel.Run(1.5f);
        Assert.True(Robot.CanMove);
        Assert.InRange(Place.Y, -0.1f, 0.2f);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_robot_that_steers_as_it_falls_comes_down_on_open_ground(bool atTheBorder)
    {
        using var duel = Meeting("whirl", at: new(0, 0, 20), clearsField: false);
        // The walls to steer into are either the right border or the four obstacles nearest to the
        // origin.
        Vector3[] walls = atTheBorder
            ? [Vector3.Right * Terrain.Instance!.Area!.Value.Max.X]
            : [.. Objects.All<Obstacle>().Select(obstacle => obstacle.Transform.Position).OrderBy(at => at.Length()).Take(4)];
        foreach (var wall in walls)
        {
            Robot.Transform.Position = Terrain.NearestOpen(wall - Vector3.Right * 0.5f);
            // Keeps the whirl on the robot until it lifts it; the watch set after that also lets
            // the whirl go.
            duel.Watch = () => duel.Enemy.Transform.Position = Place.Flat;
            Assert.True(duel.RunUntil(() => !Robot.CanMove, 6));
            duel.Hands.State.LeftStick = (wall - Place).Flat.Normalized.XZ;
            duel.Watch = StaysOnOpenGround;
            duel.Run(2.5f);
            Assert.InRange(Place.Y, -0.1f, 0.2f);
            duel.Hands.State.LeftStick = Vector2.Zero;
        }
    }

    [Fact]
    public void The_cadaver_leads_a_running_robot_swells_at_half_health_and_takes_its_pools_with_it()
    {
        using var duel = Meeting("cadaver");
        var (lob, body) = (duel.Enemy.Require<ThrowObjectAction>(), duel.Enemy.Require<CharacterMotor>());
        float radius = body.Radius, lead = 0;
        // Zero stands for nothing thrown yet, which the run below waits on.
        lob.Thrown.Add((point, _) => lead = point.X - Place.X);
        duel.RunUntil(() => lob.IsUnderWay, 10);
        duel.Hands.State.LeftStick = Vector2.UnitX;
        duel.RunUntil(() => lead != 0, 1);
        Assert.InRange(lead, 3, 6);
        Assert.True(duel.RunUntil(() => duel.Hits > 0, 1.3f));
        duel.Hands.State.LeftStick = Vector2.Zero;

        duel.WearDown(0.45f);
        Assert.True(duel.RunUntil(() => body.Radius > 1.4f * radius, 8));
        Assert.True(duel.RunUntil(() => lob.IsUnderWay, 8));
        duel.Run(2);
        Assert.Contains(lob.Pool!.Objects, sack => sack.Active);
        EnemyDuel.Shoot(1);
        duel.Run(0.1f);
        // The sacks must vanish with the cadaver, not only when their own time is up.
        Assert.DoesNotContain(lob.Pool.Objects, sack => sack.Active);

        duel.Run(8);
        duel.Spawn();
        // This is still the motor of the first cadaver, so its swelling must be gone after the new
        // spawn.
        Assert.Equal(radius, body.Radius);
    }

    [Theory, InlineData(3.5f, 1), InlineData(-3.5f, 0)]
    public void The_standing_werewolf_claws_what_is_before_it_and_not_what_is_behind(float ahead, int hits)
    {
        using var duel = Meeting("werewolf");
        duel.WearDown(0.45f);
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Exists(mark => mark.Object.Name == "Arc"), 20));
        // The centre leaves room for the robot both before and behind the werewolf.
        duel.Enemy.Transform.Position = Terrain.Instance!.Area!.Value.Centre.Flat;
        var spot = duel.Enemy.Transform.Position + duel.Enemy.Require<OrientationAbility>().Forward * ahead;
        duel.Watch = () => Robot.Transform.Position = spot;
        // A piece of the moon that is still falling would leave the robot safe from the claws.
        using (new RobotShelter()) duel.Run(0.7f);
        // Read after the sheltered wait, so that only the claws count.
        int before = duel.Hits;
        duel.Run(0.6f);
        Assert.Equal(hits, duel.Hits - before);
    }

    /// <summary>
    /// On open ground the nearest open place is the robot's own, so the distance is close to 0;
    /// inside an obstacle it is larger.
    /// </summary>
    static void StaysOnOpenGround() => Assert.InRange((Terrain.NearestOpen(Place, radius: 0.3f) - Place).Length(), 0, 0.05f);

    /// <param name="at">From the robot; a boss comes where it comes.</param>
    static EnemyDuel Meeting(string name, Vector3? at = null, bool clearsField = true)
    {
        var duel = EnemyDuel.With(name, keepsObstacles: !clearsField);
        if (at is { } offset) duel.Enemy.Transform.Position = Place.Flat + offset;
        duel.Run(0.05f);
        return duel;
    }
}
