/*
 * Checks three separate battle components on objects put together by hand, by playing time forward
 * and looking at the state they reach.
 */
using ActionKit;

namespace Game.Tests;

public class BehaviourTests : ProfileTest
{
    [Theory, InlineData(false, 2), InlineData(true, 3)]
    public void A_danger_zone_lasts_longer_when_it_has_caught_somebody(bool caught, float seconds)
    {
        var (health, touch) = (new Health(), new TouchDamage());
        Objects.New("Zone").With(health).With(touch)
            .With(new DetectableArea { ActivationTime = 1, WaitTime = 1, DelayIfDetected = 1, Health = health, DamageOnTouch = touch });
        Play(1.5f);
        if (caught) touch.HitDamageable.Raise(health);
        // Stops 0.1 seconds before the expected end, and the next step goes 0.1 past it. For 2
        // seconds that is 1.5 + 0.4 = 1.9, still alive, and then 2.1, dead. A catch adds the delay
        // of 1 to the activation and the wait of 1 each, which makes 3.
        Play(seconds - 1.6f);
        Assert.False(health.IsDead);
        Play(0.2f);
        Assert.True(health.IsDead);
    }

    [Fact]
    public void Pointer_ids_are_used_again()
    {
        var pointers = AddManager(new PointersManager());
        var (first, second) = (Pointed(), Pointed());
        first.Enabled = false;
        var third = Pointed();
        // Switching off the first gives its id 1 back, and the third takes it while the second
        // keeps 2.
        Assert.Equal((2, 1), (second.Id, third.Id));
        Assert.Equal([second, third], pointers.PointedObjects);

        static PointedObject Pointed() => Objects.New("Boss").Add(new PointedObject());
    }

    [Fact]
    public void An_upper_body_faces_its_target_and_else_rests()
    {
        var enemy = Cast.Spawn(() => Cast.Enemy(), x: 4, z: 4);
        var top = Objects.New("Top").With(new WeaponAutoAim { TargetLayers = Cast.Enemies });
        top.Add(new TopPartRobotRotationObserver { AutoAimRoot = top });
        Play(0.5f);
        // The enemy stands equally far along x and z, which is a yaw of 45 degrees from the
        // origin.
        Assert.Equal(45, top.Transform.Forward.Yaw, 0.1f);
        enemy.Health!.Kill();
        Step();
        Assert.Equal(0, top.Transform.Forward.Yaw, 0.1f);
    }
}
