/*
 * Tests that an enemy's gun takes its values from ability data. Each test applies the data through
 * an applier, fires at a target three units away and works out from the health it has left which
 * damage was used. Targets begin with 100 health.
 */
using ActionKit;

namespace Game.Tests;

public class ProjectileApplierTests : EffectsTest
{
    /// <summary>
    /// The initializer must be given the pool of the very gun it sits on, so the pool is caught
    /// while the gun is being built.
    /// </summary>
    static SceneObject EnemyGun() => Gun().As(out SimplePool pool).With(new ProjectileWeaponInitializer { Pooler = pool });

    [Theory, InlineData(false), InlineData(true)]
    public void An_enemy_fires_with_its_newest_values_and_keeps_one_gun(bool lasting)
    {
        var (shooter, target) = (Gunner(EnemyGun), Enemy(z: 3));
        var applier = shooter.Object.Add(lasting ? new WeaponHandleLastingProjectileApplier() : new WeaponHandleProjectileApplier());
        applier.HandleWeapon = shooter.Require<WeaponHandler>();
        // Before anything was applied, the applier reports a damage of 1.
        Assert.Equal(1, ((WeaponHandleProjectileData)applier.GetAbilityData()).DamageData.Damage);
        foreach (float damage in new[] { 3, 7 })
        {
            // Both appliers get the data with the repeats, but only the lasting one may make use
            // of them.
            applier.Apply(new WeaponHandleLastingProjectileData
            {
                DamageData = { Damage = damage }, ProjectileSpeed = 200, ProjectilesPerShot = 1, TimeBetweenUses = 4,
                ApplyDamageOverTime = true, Repeats = 2, DurationBetweenRepeats = 0.2f,
            });
            Step(2);
        }
        Fire(Held(shooter), thenWait: 1);

        // The newest damage is 7. One hit leaves 93; with two repeats of 7 it is 100 - 21 = 79.
        Assert.Equal(lasting ? 79 : 93, target.Health!.Current);
        Assert.Equal(4, Assert.Single(shooter.AllInChildren<Weapon>(inactiveToo: true)).TimeBetweenUses);
        // Projectiles at rest in a pool are inactive and count as well, so the pool of a replaced
        // gun may not stay behind.
        Assert.Single(shooter.AllInChildren<Projectile>(inactiveToo: true));
    }

    [Fact]
    public void A_gun_that_a_boss_changes_to_keeps_its_timing()
    {
        var (boss, target) = (Gunner(EnemyGun), Enemy(z: 3));
        var handler = boss.Require<WeaponHandler>();
        // Applied before the change of weapons, so the applier has to remember the damage for the
        // next gun.
        boss.Object.Add(new WeaponHandleMultibossProjectileApplier { HandleWeapon = handler })
            .Apply(new WeaponHandleProjectileData { DamageData = { Damage = 9 }, ProjectileSpeed = 200, TimeBetweenUses = 4 });
        handler.ChangeWeapon(new Template(EnemyGun));
        Fire(Held(boss));
        // The new gun hits for 9 but keeps its own 0.2 seconds instead of the 4 in the data.
        Assert.Equal((91, 0.2f), (target.Health!.Current, Held(boss).TimeBetweenUses));
    }
}
