/*
 * Checks that the robot stays invulnerable while either a shelter or a boss's grace holds it. The
 * second Dispose must not take away the grace's hold, and only the last release ends the
 * protection.
 */
namespace Game.Tests;

public class RobotShelterTests : TimelineTest
{
    [Fact]
    public void A_boss_that_arrives_while_another_is_seen_off_keeps_the_robot_safe()
    {
        var farewell = new RobotShelter();
        var grace = new BossGrace();
        grace.Protect(Dummy(ConcreteEnemyType.SpiderLord));
        farewell.Dispose();
        farewell.Dispose();
        Assert.True(Robot.Health!.Invulnerable);

        farewell = new RobotShelter();
        grace.End();
        Assert.True(Robot.Health.Invulnerable);

        farewell.Dispose();
        Assert.False(Robot.Health.Invulnerable);
    }
}
