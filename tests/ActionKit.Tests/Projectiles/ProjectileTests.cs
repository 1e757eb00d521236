/*
 * Checks how shots in flight meet targets, walls, the ground and markers, many of them at 30 and
 * 144 frames a second, since a hit must not depend on the frame length. The tests build a scene
 * with the ShootingRange helpers, fire, let time run with Play or Step, and then read what the
 * targets lost or where the shot died. Listeners on ProjectileSpawned are added before the tap, or
 * they would miss the shot.
 */
using static ActionKit.Tests.ShootingRange;

namespace ActionKit.Tests;

public class ProjectileTests : EngineTest
{
    public static TheoryData<int> FrameRates => [30, 144];

    [Theory, MemberData(nameof(FrameRates))]
    public void None_of_200_fast_shots_passes_through_its_target(int frames)
    {
        const int Count = 200;
        // Walked only once, by ToList, as another walk would draw new distances. Neighbours stand
        // 1.8 degrees and at least 1.25 units apart, so a shot can meet only its own target.
        var directions = Enumerable.Range(0, Count).Select(i => Vector3.FromYaw(360f * i / Count) * Rand.Range(40f, 60f));
        var targets = directions.Select(at => Target(at.X, at.Z, radius: 0.25f)).ToList();
        var gun = Mount(new() { ProjectilesPerShot = Count, Spread = new(0, 360, 0) }, () => new() { Speed = 4000 });
        gun.Tap();
        Play(1, 1f / frames);
        Assert.All(targets, target => Assert.Equal(10, target.Lost()));
    }

    [Theory]
    [InlineData(30, 9000)]
    [InlineData(144, 60)]
    public void A_piercing_shot_weakens_from_the_nearest_target_on_and_ends_in_the_last(int frames, float speed)
    {
        // Out of order, so that creation order cannot pass for distance. The targets at 3, 5 and 7
        // take 40, 20 and 10; after two passes the third hit ends the shot.
        Health[] targets = [Target(0, 9), Target(0, 3), Target(0, 7), Target(0, 5)];
        var gun = Mount(new() { Damage = 40, Piercing = true, PierceCount = 2, PierceDrop = 0.5f }, () => new() { Speed = speed });
        float diedAt = 0;
        gun.ProjectileSpawned.Add(shot => shot.Health!.Died.Add(dead => diedAt = dead.Transform.Position.Z));
        gun.Tap();
        Play(3, 1f / frames);

        Assert.Equal([0, 40, 10, 20], targets.Select(ShootingRange.Lost));
        // 7 less the target's radius of 0.5 and the shot's of 0.1.
        Assert.Equal(6.4f, diedAt, 0.01f);
    }

    [Theory, MemberData(nameof(FrameRates))]
    public void A_thin_wall_ends_a_piercing_shot(int frames)
    {
        var (before, behind) = (Target(0, 4), Target(0, 6));
        Wall(5);
        Mount(new() { Piercing = true, PierceCount = 9 }, () => new() { Speed = 9000 }).Tap();
        Play(1, 1f / frames);
        Assert.Equal((10, 0), (before.Lost(), behind.Lost()));
    }

    [Fact]
    public void A_muzzle_that_pokes_through_a_wall_hits_nothing_behind_it()
    {
        var behind = Target(0, 8);
        // Between the shooter at 0 and its muzzle at 1, so the muzzle is already beyond the wall.
        Wall(0.7f);
        var handler = Shooter(() => Gun(new() { Muzzles = [new("MuzzleL")] }));
        Step();
        handler.InputStart();
        Play(2);
        Assert.Equal(0, behind.Lost());
    }

    [Fact]
    public void A_shot_that_something_else_moves_hits_what_it_is_moved_through()
    {
        var target = Target(5, 0);
        var shot = Objects.Build(() => Shot(new Projectile { OwnMovement = false }).At(0, 0.5f));
        Step(2);
        // The shot touches the target at 5 in no frame, so the hit has to come from the path
        // between the two positions.
        shot.Transform.Position += new Vector3(10, 0, 0);
        Step();
        Assert.Equal(10, target.Lost());
    }

    [Theory, MemberData(nameof(FrameRates))]
    public void A_thrown_shot_dies_where_the_parabola_meets_the_ground(int frames)
    {
        var gun = Mount(new(), () => new BallisticProjectile { LaunchForce = 12 });
        var landed = Vector3.Zero;
        gun.Transform.Position = new(0, 5, 0);
        gun.ProjectileSpawned.Add(shot => shot.Health!.Died.Add(dead => landed = dead.Transform.Position));
        gun.Tap();
        Play(2, 1f / frames);
        // A fall of 5 takes sqrt(10 / 9.81) = 1.01 s, which carries the shot 12.1 forward. At 30
        // frames a second it flies 0.4 in each, so the landing must be found within the frame.
        Assert.Equal(0, Vector3.Distance(new(0, 0, 12 * MathF.Sqrt(2 * 5 / 9.81f)), landed), 0.02f);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(15)]
    public void A_lob_comes_down_on_its_target(float distance)
    {
        var target = Target(distance, 0, radius: 0.3f);
        var handler = Shooter(() => Gun(new() { Elevation = 50, Muzzles = [new("MuzzleR")] }, () => new BallisticProjectile()));
        Step();
        handler.AimAt(target.Transform);
        handler.CurrentWeapon!.Tap();
        Play(3);
        Assert.Equal(10, target.Lost());
    }

    [Fact]
    public void A_lob_without_a_target_still_goes_up()
    {
        var gun = Mount(new() { Elevation = 50 }, () => new BallisticProjectile());
        gun.Tap();
        Step(5);
        Assert.True(Objects.First<BallisticProjectile>()!.Velocity.Y > 0);
    }

    [Theory, MemberData(nameof(FrameRates))]
    public void A_homing_shot_ends_on_its_marker_and_in_its_next_life_finds_a_target_itself(int frames)
    {
        var target = Target(-1, 0.5f, radius: 0.2f);
        var marker = Objects.New("Marker").At(6, 0, 3).Add(new SphereCollider { IsTrigger = true });
        var gun = Mount(new() { DefaultDirection = Vector3.Up }, () => new HomingProjectile { Speed = 300, TurnSpeed = 90 });
        // Named, because Remove needs an equal delegate and a second lambda would not be one.
        void Mark(Projectile shot) => ((HomingProjectile)shot).SetTarget(marker);
        gun.ProjectileSpawned.Add(Mark);
        gun.Tap();
        Play(3, 1f / frames);
        var used = gun.Pool.Objects[0];
        Assert.True(used.Require<Health>().IsDead);
        Assert.Equal(0, Vector3.Distance(marker.Transform.Position, used.Transform.Position), 0.01f);

        gun.ProjectileSpawned.Remove(Mark);
        gun.Tap();
        Play(3, 1f / frames);
        // Counts both lives, so the first shot, bound for the marker, must have spared the target.
        Assert.Equal(10, target.Lost());
    }
}
