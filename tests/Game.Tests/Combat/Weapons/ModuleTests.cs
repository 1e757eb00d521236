/*
 * Checks the modules that a weapon record fits to a gun: bursts at death, second weapons,
 * projectile parameters, paths, trails and reversal. Each test builds a gun, fits modules, fires,
 * lets time play and then looks at the projectiles in flight or at objects found by name.
 * Projectiles come back from a pool, so several tests fire again and demand the same instance, to
 * show that nothing of its former life or former gun clings to it. Two tests also measure
 * allocations, after some play that warms things up.
 */
using ActionKit;

namespace Game.Tests;

public class ModuleTests : ArmedRange
{
    /// <summary>
    /// Builds a new module at each read, so a test may change the one it holds without touching
    /// another test's.
    /// </summary>
    static SpawnShardsOnProjectileDeath Burst => new() { RoundSpawnInvoker = Shards, Count = 4, DamageMultiplier = 0.5f };

    [Fact]
    public void A_dying_projectile_bursts_once_however_often_an_inactive_weapon_was_configured()
    {
        var gun = Gun(() => Bullet().As(out TouchDamage tip).With(new RecursiveProjectileDamageApplier { DamageOnTouch = tip }));
        gun.Object.Active = false;
        // Three levels are fitted while the gun is switched off, so a search for an existing
        // invoker that passes over inactive children would add a second and a third. The count
        // below therefore includes inactive ones.
        for (int level = 0; level < 3; level++) Fit(gun, Burst);
        gun.Object.Active = true;
        gun.Transform.Rotation = Quaternion.FromYaw(45);

        Fire(gun);
        Play(0.5f);
        var (parent, place) = (Flying[0], Flying[0].Transform.Position);
        // Changed in flight, so the shards must read the damage at the parent's death: 20 * 0.5
        // gives their maximum of 10.
        parent.Touch!.MaxDamage = 20;
        parent.Health!.Kill();

        Assert.Single(gun.AllInChildren<RoundSpawnProjectileInvoker>(inactiveToo: true));
        // Four shards stand 90 degrees apart, starting from the parent's own yaw of 45 and turning
        // downwards: 45, -45, -135, then -225, which reads as 135.
        Assert.Equal([45, -45, -135, 135], Flying.Select(shard => MathF.Round(shard.Direction.Yaw)));
        Assert.All(Flying, shard => Assert.Equal((5, 10), (shard.Touch!.MinDamage, shard.Touch.MaxDamage)));
        Assert.All(Flying, shard => Near(place, shard.Transform.Position));
    }

    [Fact]
    public void An_expired_projectile_sets_nothing_off_then_or_in_its_next_life()
    {
        var gun = Fit(Gun(), Burst);
        Fire(gun);
        var bullet = Flying[0];
        // Long enough for the lifetime to run out. Expiry is not death, so no shards may appear.
        Play(2.5f);
        Assert.Empty(Flying);

        Fire(gun);
        Assert.Same(bullet, Flying[0]);
        bullet.Health!.Kill();
        // Exactly four: a burst left over from the expired flight would add to those of this
        // death.
        Assert.Equal(4, Flying.Count);
    }

    [Fact]
    public void A_projectile_takes_nothing_of_one_gun_to_another()
    {
        // Both guns are built on one template, which lets the second gun receive the very
        // projectile that the first has used.
        var bullets = new Template(Bullet);
        var (fancy, plain) = (Mount<ProjectileWeapon>(() => GunOf(bullets)), Mount<ProjectileWeapon>(() => GunOf(bullets)));
        Fire(Fit(fancy, Burst, new ReverseDirectionProjectileModule { DistanceToReverse = 4 }, new ScreenBounceProjectileModule()));
        var bullet = Flying[0];
        Play(1.5f);

        Fire(plain);
        Play(1.5f);

        Assert.Same(bullet, Assert.Single(Flying));
        // At 10 units a second, 1.5 s straight ahead gives 15. Had the reversal at distance 4
        // stayed on, the projectile would have turned back long before.
        Assert.Equal(15, bullet.Transform.Position.Z, 0.3f);
        Assert.False(bullet.Require<ScreenBorderBouncingProjectile>().Enabled);
        bullet.Health!.Kill();
        Assert.Empty(Flying);
    }

    [Theory]
    [InlineData(0, "123456789")]
    [InlineData(2, "369")]
    public void A_second_weapon_sits_out_that_many_shots(int count, string joined)
    {
        var gun = Fit(Gun(), new OneMoreWeaponModule
        {
            UseWeaponInvokerTemplate = SecondGun, UseAfterShotCount = count, WeaponData = new ProjectileWeaponData(),
        });
        // The handler captures the variable and not its value, so it writes the number of the shot
        // under way when the second weapon fires. With a count of 2, two shots are sat out and the
        // third is joined: 3, 6, 9.
        var (shot, seen) = (0, "");
        gun.InChildren<UseWeaponInvoker>()!.UseWeapon.Shot.Add(_ => seen += shot);

        for (shot = 1; shot <= 9; shot++)
        {
            Fire(gun);
            // The number moves on only after these frames, so a second weapon that fires a little
            // later is still logged under the right shot.
            Step(3);
        }
        Assert.Equal(joined, seen);
    }

    [Fact]
    public void The_next_levels_projectile_parameters_spare_the_shots_in_the_air()
    {
        var gun = Gun(() => Bullet().As(out SphereCollider area).Holding(Objects.New("Look").As(out var look))
            .With(new ProjectileVisualScaler
            {
                SourceCollider = area, Target = look.Transform, NormalizedRadius = 2, FollowX = true, FollowZ = true,
            }));
        gun.Object.Add(new ProjectileParametersInitializer());

        Fire(Fit(gun, new ProjectileParametersModule { Speed = 50, Lifetime = 5, DamageSphereRadius = 1 }));
        // A speed of -1 leaves the 50 of the level before in force, while lifetime and radius are
        // replaced. The first shot is already flying and has to keep its radius of 1 and its
        // lifetime of 5.
        Fire(Fit(gun, new ProjectileParametersModule { Speed = -1, Lifetime = 1, DamageSphereRadius = 3 }));

        Assert.Equal([(50, 1), (50, 3)], Flying.Select(shot => (shot.Speed, shot.Require<SphereCollider>().Radius)));
        // Radius 3 over the normalized radius 2 gives 1.5 on the two axes that are followed; Y
        // keeps its 1.
        Assert.Equal(new(1.5f, 1, 1.5f), Flying[1].Object.Find("Look")!.Transform.LocalScale);
        Play(1.5f);
        Assert.Single(Flying);
    }

    [Fact]
    public void A_path_begins_at_the_nearest_enemy_and_its_end_is_the_projectiles_death()
    {
        Dummy(0, -8);
        Dummy(0, 6);
        var path = new ProjectilePathFollowModule { MaxScanDistance = 10, Follower = new SidestepFollower { Steps = 5 } };
        // The beam has no speed of its own, so only the path can move it.
        var gun = Fit(PathGun(() => Objects.New("Beam").With(new Health()).With(new Projectile { Speed = 0 })), Burst, path);

        Fire(gun);
        PlayUntil(() => Named("Shard").Count > 0);

        // The path starts at the dummy at 6, which is nearer than the one at -8, and five
        // sidesteps take it to X = 5. Shards at that spot show that the end of the path killed the
        // beam there.
        Near(new(5, MuzzleHeight, 6), Named("Shard")[0].Transform.Position);
        Assert.Empty(Objects.All<PathFollowRunner>());
    }

    [Fact]
    public void A_path_lets_go_of_a_projectile_that_has_died()
    {
        var gun = Fit(PathGun(Bullet), new ProjectilePathFollowModule { Follower = new SidestepFollower { Steps = 30 } });
        Fire(gun);
        var bullet = Flying[0];
        bullet.Health!.Kill();
        // Without a follower the next shot flies plainly. It reuses the same bullet while the old
        // path of 30 steps would still have steps to go, so any sideways drift means that the path
        // never let go.
        gun.InChildren<PathFollowerInvoker>()!.SetPathFollower(null);

        Fire(gun);
        Play(1);

        Assert.Same(bullet, Assert.Single(Flying));
        Assert.Equal(0, bullet.Transform.Position.X);
    }

    [Fact]
    public void A_path_makes_no_garbage_on_its_way_and_serves_shot_after_shot()
    {
        Dummy(0, 6);
        var path = new ProjectilePathFollowModule { MaxScanDistance = 9, Follower = new SpiralPathFollower { TimeToPass = 1 } };
        var gun = Fit(PathGun(() => Objects.New("Beam").With(new Health()).With(new Projectile { Speed = 0 })), path);
        long garbage = 0;

        for (int shot = 0; shot < 3; shot++)
        {
            Fire(gun);
            var beam = Assert.Single(Flying);
            Step(2);
            // Overwritten by each shot, so only the third counts, when the first two have warmed
            // up whatever is made once. The two steps before it keep the start of the path out of
            // the measurement.
            garbage = Garbage.Of(() => Play(0.25f));
            PlayUntil(() => beam.Health!.IsDead);
            // The spiral ends 10 beyond its start, which is the dummy at 6.
            Near(new(0, MuzzleHeight, 16), beam.Transform.Position);
        }
        Assert.Equal(0, garbage);
    }

    [Fact]
    public void A_trail_by_distance_stays_as_dense_when_its_shot_slows_down()
    {
        var trail = new SpawnDamageableWhileProjectileAliveModule
        {
            SpawnInvokerTemplate = Trail, DistanceBasedSpawn = true, SpawnDistance = 3,
            SpawnData = new()
            {
                Spawner = new RandomSpawnerBehaviour { SpawnCount = 1 },
                DamageSpotBehaviour = new AreaDamageBehaviour { TargetLayerMask = LayerSet.None, Radius = 1, Duration = 9, Interval = 99 },
            },
        };

        Fire(Fit(Gun(), trail));
        Play(1);
        Flying[0].Speed /= 2;
        Play(1.5f);

        // Spots laid by time would come 1.5 apart once the speed is halved. Rounding to the
        // nearest 3 absorbs what the shot travels past the mark within a frame.
        Assert.Equal([3, 6, 9, 12], Objects.All<DamageSpot>().Select(spot => 3 * MathF.Round(spot.Transform.Position.Z / 3)).Order());
    }

    [Fact]
    public void Shards_that_spawn_on_the_ground_set_out_at_the_locations_height()
    {
        AddManager(new ProjectileRedirectManager { HeightAboveGround = 1 });
        var burst = Burst;
        burst.SpawnOnGround = true;

        Fire(Fit(Gun(), burst));
        Flying[0].Health!.Kill();

        Assert.Equal([2.5f, 2.5f, 2.5f, 2.5f], Flying.Select(shard => shard.Transform.Position.Y));
    }

    [Fact]
    public void Bursting_boomerangs_make_no_garbage_once_warm()
    {
        var gun = Fit(Gun(), Burst, new ReverseDirectionProjectileModule { DistanceToReverse = 6 }, new ScreenBounceProjectileModule());
        var counter = gun.Object.Add(new ProjectilesActiveCounter());
        // Health this large outlasts the steady fire, so hits go on through warm-up and
        // measurement alike.
        Dummy(0, 4).Current = float.MaxValue;
        gun.TimeBetweenUses = 0.1f;
        gun.InputStart();
        Play(10);

        Assert.Equal(0, Garbage.Of(() => Play(3)));
        Assert.NotEmpty(Named("Shard"));
        // Shards are in the air as well, but the counter must match the gun's own bullets alone.
        Assert.Equal(Named("Bullet").Count, counter.SpawnedProjectilesCount);
    }
}
