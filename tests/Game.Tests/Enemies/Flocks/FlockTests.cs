/*
 * Checks that one shot of a flock's weapon places six members as a wedge and gives each the health
 * of the flock's tier. The enemy holds a swarm that is both pool and weapon; Initialize hands over
 * the stats before InputStart fires, and the members are looked at four steps later.
 */
using ActionKit;

namespace Game.Tests;

public class FlockTests : ProfileTest
{
    [Fact]
    public void A_flock_flies_as_a_wedge_of_members_with_its_tiers_health()
    {
        var bats = new Template(() => Objects.New("Bat").With(new Health()).With(new Projectile { Speed = 0 }));
        var swarm = new Template(() => Objects.New("Swarm").With(new SimplePool { Builder = bats, Size = 6 })
            .With(new ProjectileWeapon { ProjectilesPerShot = 6 }));
        var flock = Cast.Spawn(() => Cast.Enemy().With(new WeaponHandler { InitialTemplate = swarm })
            .With(new FlockElementsPlacer()).With(new FlockInitializer()));
        Step();
        flock.Require<FlockInitializer>().Initialize(EnemyDamageType.DamageOnTouch, new() { Health = 7 }, new(), TierType.Tier1);
        flock.Require<WeaponHandler>().CurrentWeapon!.InputStart();
        Step(4);

        var members = Objects.All<Projectile>().ToList();
        // Each row is one longer than the one ahead of it, 1 + 2 + 3 = 6, centred on x 0 with
        // neighbours 1 apart.
        Assert.Equal(
            [(-1, -2), (-0.5f, -1), (0, -2), (0, 0), (0.5f, -1), (1, -2)],
            members.Select(bat => (bat.Transform.Position.X, bat.Transform.Position.Z)).Order());
        Assert.All(members, bat => Assert.Equal(7, bat.Health!.Current));
    }
}
