/*
 * Fires a pooled projectile past two targets and checks that a DamageZoneConnector hands the
 * weapon's damage to each TouchDamage, scaled by that zone's factor, on the first flight and again
 * on the second.
 */
namespace ActionKit.Tests;

public class DamageZoneConnectorTests : EngineTest
{
    [Fact]
    public void The_weapons_damage_reaches_each_zone_times_its_factor_also_in_a_reused_shot()
    {
        var gun = ShootingRange.Mount(new ProjectileWeapon { TimeBetweenUses = 0.1f, Damage = 20 });
        gun.Pool.Builder = new(ShotWithHalo);
        gun.Pool.Size = 1;
        var (struck, grazed) = (ShootingRange.Target(0, 10), ShootingRange.Target(1.5f, 5));

        gun.Tap();
        Play(1);
        Assert.Equal((20, 5), (struck.Lost(), grazed.Lost()));

        gun.Damage = 40;
        gun.Tap();
        Play(1);
        // Losses add up over both flights: 20 + 40 = 60 at the tip and 5 + 40 * 0.25 = 15 at the
        // halo.
        Assert.Equal((60, 15), (struck.Lost(), grazed.Lost()));
        Assert.Single(gun.Pool.Objects);
    }

    static SceneObject ShotWithHalo() => ShootingRange.Shot(new Projectile()).As(out TouchDamage tip)
        .Holding(Objects.New("Halo").At(1.5f, 0).With(new SphereCollider { IsTrigger = true })
            .With(new TouchDamage { TargetLayers = tip.TargetLayers }).As(out TouchDamage halo))
        .With(new DamageZoneConnector { Zones = [new(tip), new(halo, 0.25f)] });
}
