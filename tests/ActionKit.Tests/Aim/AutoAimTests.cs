/*
 * Checks which target the aiming components choose, when they drop it and what they turn. The
 * tests set up targets and a gun with the ShootingRange helpers, advance time with Step or Play,
 * and then read the aim or the damage done. A target is expected only after a frame has run.
 */
using static ActionKit.Tests.ShootingRange;

namespace ActionKit.Tests;

public class AutoAimTests : EngineTest
{
    [Theory]
    [InlineData("dead")]
    [InlineData("inactive")]
    [InlineData("parked")]
    public void The_nearest_target_is_lost_at_once_and_the_next_taken_in_the_next_frame(string fate)
    {
        var (far, near) = (Target(6, 0), Target(0, -3));
        // The long interval keeps the regular scan out of the next frames, so the quick change of
        // target must come from losing the first.
        var aim = new CharacterAutoAim { TimeBetweenScans = 5 };
        Shooter(() => Gun(new()), aim);
        Step();
        Assert.Same(near.Transform, aim.Target);

        // Keeps the killed target's object active, so that "dead" tests death alone and not the
        // inactive case.
        near.DeactivateOnDeath = false;
        if (fate == "dead") near.Kill();
        if (fate == "inactive") near.Object.Active = false;
        if (fate == "parked") near.Object.Layer = 0;
        // Read with no frame in between: the loss must show at once, the replacement only after
        // the next Step.
        Assert.Null(aim.Target);
        Step();
        Assert.Same(far.Transform, aim.Target);
    }

    [Fact]
    public void Steering_prefers_what_lies_that_way_and_turns_only_the_top()
    {
        // The second target is three times as far away but only about 9 degrees off the input
        // direction, so distance alone would pick the wrong one.
        var (near, pointedAt) = (Target(0, 2), Target(6, 1));
        var aim = new SteerableAutoAim { InputDirection = new(1, 0), Indicator = Objects.New("Indicator") };
        var handler = Shooter(() => Gun(new()), aim);
        var top = aim.TopPart = handler.Object.Find("Top")!.Transform;
        Step();
        Assert.Same(pointedAt.Transform, aim.Target);

        // Neither target lies to the left, so there is nothing to aim at, yet the top, weapon and
        // indicator still turn to -90.
        aim.InputDirection = new(-1, 0);
        Play(0.3f);
        Assert.Null(aim.Target);
        Assert.All([top, handler.CurrentWeapon!.Transform, aim.Indicator.Transform], part => Assert.Equal(-90, part.Forward.Yaw, 0.1f));
        Assert.Equal(0, handler.Character.Model!.Transform.Forward.Yaw);

        // Without input the choice falls back to the nearest target.
        aim.InputDirection = Vector2.Zero;
        Step();
        Assert.Same(near.Transform, aim.Target);
        Assert.False(aim.Indicator.Active);
    }

    /// <summary>
    /// A sight angle of 30 leaves 15 degrees to each side: 14 is inside, 16 outside on either side.
    /// </summary>
    [Theory]
    [InlineData(14, true)]
    [InlineData(16, false)]
    [InlineData(-16, false)]
    public void Steering_takes_targets_up_to_half_the_sight_angle_to_each_side(float degrees, bool isTaken)
    {
        var way = Quaternion.FromYaw(degrees) * Vector3.Forward;
        var target = Target(5 * way.X, 5 * way.Z);
        var aim = new SteerableAutoAim { SightAngle = 30, InputDirection = new(0, 1) };
        Shooter(() => Gun(new()), aim);
        Step();
        Assert.Equal(isTaken ? target.Transform : null, aim.Target);
    }

    [Fact]
    public void A_weapon_that_nobody_holds_aims_by_itself()
    {
        var target = Target(-4, -4);
        var gun = Mount(new());
        gun.Object.Add(new WeaponAutoAim { TargetLayers = LayerSet.Of(TargetLayer) });
        gun.Tap();
        Play(1);
        // The damage of the single tap shows that the gun had turned to the target, which stands
        // diagonally behind it.
        Assert.Equal(10, target.Lost());
    }
}
