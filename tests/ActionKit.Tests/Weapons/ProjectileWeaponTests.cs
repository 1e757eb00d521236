/*
 * Checks what a ProjectileWeapon gives its shots as they spawn, such as direction, place and
 * damage, and that a reused shot starts afresh. xUnit makes a new instance for every test case, so
 * each has its own gun, which Fire taps to get the shots of the next step. The garbage test builds
 * a whole shooter instead.
 */
using static ActionKit.Tests.ShootingRange;

namespace ActionKit.Tests;

public class ProjectileWeaponTests : EngineTest
{
    readonly ProjectileWeapon gun = Mount(new() { TimeBetweenUses = 0.1f });

    /// <summary>
    /// The outer shots lie on the edges of the spread, so 40 gives -20 to 20. At 360 the edges
    /// would coincide, so three shots stand 120 apart and not 180.
    /// </summary>
    [Theory]
    [InlineData(40, new[] { 0 })]
    [InlineData(40, new[] { -20, 0, 20 })]
    [InlineData(360, new[] { 0, 120, -120 })]
    public void An_even_spread_fans_out_round_the_direction(float spread, int[] yaws)
    {
        (gun.Spread, gun.ProjectilesPerShot) = (new(0, spread, 0), yaws.Length);
        Assert.Equal(yaws, Fire().Select(shot => Maths.RoundToInt(shot.Direction.Yaw)));
    }

    [Fact]
    public void Side_by_side_shots_start_in_a_row_across_the_weapon()
    {
        (gun.SideBySide, gun.SpawnOffset, gun.ProjectilesPerShot, gun.Transform.Forward) = (true, new(2, 0, 0), 3, Vector3.Right);
        Assert.Equal([2, 0, -2], Fire().Select(shot => Maths.RoundToInt(shot.Transform.Position.Z)));
    }

    [Fact]
    public void A_spawn_listener_may_move_and_restart_a_shot_which_keeps_its_load_and_sweeps_nothing_on_the_jump()
    {
        // The jump to (0, 1.5, 6) passes z 2 at a height of about 0.83, inside the first target,
        // whose top is at 1.
        var (between, below) = (Target(0, 2), Target(0, 6));
        (gun.Damage, gun.DefaultDirection) = (33, Vector3.Down);
        gun.ProjectileSpawned.Add(shot =>
        {
            shot.Object.Active = false;
            shot.Transform.Position = new(0, 1.5f, 6);
            shot.Object.Active = true;
        });
        gun.Tap();
        Play(1);
        Assert.Equal((0, 33), (between.Lost(), below.Lost()));
    }

    [Fact]
    public void A_reused_shot_keeps_nothing_of_its_last_life()
    {
        var target = Target(0, 3);
        (gun.Damage, gun.Piercing, gun.PierceDrop, gun.ProjectileScale) = (50, true, 0.5f, 3);
        (gun.OverrideKnockback, gun.HitMultipliers) = (true, [new CriticalHitMultiplier(1, 2)]);
        var shot = Fire()[0];
        (shot.Speed, shot.Require<PooledObject>().Lifetime) = (900, 0.3f);
        // A piercing shot flies on after its hit, so the lifetime of 0.3 s has to end it before
        // the next one is fired.
        Play(1);
        Assert.Equal(100, target.Lost());

        (gun.OverridesDamage, gun.Piercing, gun.OverrideKnockback, gun.ProjectileScale, gun.HitMultipliers) = (false, false, false, 1, []);
        Assert.Same(shot, Fire()[0]);
        Play(1);
        // Without the weapon's damage the shot's own 10 counts again, on top of the 100 from 50
        // doubled.
        Assert.Equal(110, target.Lost());
        Assert.True(shot.Health!.IsDead);
        Assert.Equal((150, 4, Vector3.One), (shot.Speed, shot.Require<PooledObject>().Lifetime, shot.Transform.LocalScale));
        Assert.Equal(KnockbackStyle.None, shot.Touch!.Knockback);
    }

    [Fact]
    public void Aiming_shooting_hitting_and_reloading_make_no_garbage_once_warm()
    {
        var target = Target(3, 4);
        target.Current = 1e6f;
        var handler = Shooter(
            () => Gun(new()
            {
                TimeBetweenUses = 0.05f, UsesMagazine = true, MagazineSize = 9, ReloadTime = 0.2f, AutoReload = true,
                Muzzles = [new("MuzzleL", "ShootL")], ProjectilesPerShot = 3, Spread = new(0, 9, 0),
            }),
            new SteerableAutoAim { InputDirection = new(3, 4) });
        Step();
        handler.InputStart();
        Play(5);

        var health = target.Current;
        Assert.Equal(0, Garbage.Of(() => Play(5)));
        // Shows that the weapon went on firing and hitting while the garbage was counted.
        Assert.True(target.Current < health - 1000);
    }

    /// <summary>
    /// The shots appear in the step after the tap. The listener stays on the gun and fills its old
    /// list on later calls too, so the caller gets a copy.
    /// </summary>
    List<Projectile> Fire()
    {
        List<Projectile> shots = [];
        gun.ProjectileSpawned.Add(shots.Add);
        gun.Tap();
        Step();
        return [.. shots];
    }
}
