/*
 * Checks that fire rate and spread follow how long the carrier has moved or stood still, by
 * playing stretches of walking and idling and reading the gun after each.
 */
using ActionKit;

namespace Game.Tests;

public class FireRateTests : EffectsTest
{
    [Fact]
    public void The_rate_of_fire_follows_movement_without_a_jump()
    {
        var robot = Gunner();
        robot.Object.Add(new MovementControllableFireRate
        {
            WeaponHandlers = [robot.Require<WeaponHandler>()], MaxMovementTime = 2, MaxIdleTime = 1, UpdateInterval = 0,
            MultiplierCurve = Curve.Linear((0, 1), (1, 0.5f)), SpreadCurve = Curve.Linear((0, 0), (1, 10)),
        });
        var (legs, gun) = (robot.Require<MovementAbility>(), (ProjectileWeapon)Held(robot));
        legs.Acceleration = legs.Deceleration = 0;
        // Spread is ten times the share of MaxMovementTime: full after 3 s, 0.4 after 0.6 s idle,
        // then 0.4 / 2 more makes 0.6.
        foreach (var (speed, seconds, spread) in new[] { (1, 3f, 10f), (0, 0.6f, 4), (1, 0.4f, 6) })
        {
            legs.Direction = Vector3.Right * speed;
            Play(seconds);
            Assert.Equal(spread, gun.Spread.Y, tolerance: 0.4f);
            Assert.Equal(1 / (1 - gun.Spread.Y / 20), gun.FireRateMultiplier, 3);
        }
    }
}
