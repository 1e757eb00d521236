/*
 * Checks add-ons that change a fighter from outside: weapon appliers, the ally configurator, the
 * damager of stragglers, contact switches and a fire rate tied to movement. Most tests build the
 * objects, attach the component, call it or run the clock, and compare health or weapon values.
 * Enemies start with 100 health, so the expected health shows the damage directly. Several steps
 * are done twice on purpose, because repeating them must not lose or double a value.
 */
using ActionKit;

namespace Game.Tests;

public class CombatAddOnTests : EffectsTest
{
    /// <summary>
    /// The initializer must be given the gun's own pool, so As fetches it from the object that Gun
    /// has just built.
    /// </summary>
    static SceneObject EnemyGun() => Gun().As(out SimplePool pool).With(new ProjectileWeaponInitializer { Pooler = pool });

    [Theory, InlineData(false), InlineData(true)]
    public void An_enemy_fires_with_its_newest_values_and_keeps_one_gun(bool lasting)
    {
        var (shooter, target) = (Gunner(EnemyGun), Enemy(z: 3));
        var applier = shooter.Object.Add(lasting ? new WeaponHandleLastingProjectileApplier() : new WeaponHandleProjectileApplier());
        applier.HandleWeapon = shooter.Require<WeaponHandler>();
        // Before any Apply the data already reports 1, the damage that Shot puts on its
        // TouchDamage.
        Assert.Equal(1, ((WeaponHandleProjectileData)applier.GetAbilityData()).DamageData.Damage);
        foreach (float damage in new[] { 3, 7 })
        {
            // Both appliers receive the lasting record, but only the lasting one acts on its
            // repeat values. The second pass, with damage 7, must replace the 3 of the first.
            applier.Apply(new WeaponHandleLastingProjectileData
            {
                DamageData = { Damage = damage }, ProjectileSpeed = 200, ProjectilesPerShot = 1, TimeBetweenUses = 4,
                ApplyDamageOverTime = true, Repeats = 2, DurationBetweenRepeats = 0.2f,
            });
            Step(2);
        }
        Fire(Held(shooter), thenWait: 1);

        // One hit of 7 leaves 93. With two repeats, 0.2 s apart and so within the second of
        // waiting, it is 100 - 3 × 7 = 79.
        Assert.Equal(lasting ? 79 : 93, target.Health!.Current);
        // Inactive objects are counted too, so a gun left behind and merely switched off would
        // fail here, as would a spare projectile below.
        Assert.Equal(4, Assert.Single(shooter.AllInChildren<Weapon>(inactiveToo: true)).TimeBetweenUses);
        Assert.Single(shooter.AllInChildren<Projectile>(inactiveToo: true));
    }

    [Fact]
    public void A_gun_that_a_boss_changes_to_keeps_its_timing()
    {
        var (boss, target) = (Gunner(EnemyGun), Enemy(z: 3));
        var handler = boss.Require<WeaponHandler>();
        boss.Object.Add(new WeaponHandleMultibossProjectileApplier { HandleWeapon = handler })
            .Apply(new WeaponHandleProjectileData { DamageData = { Damage = 9 }, ProjectileSpeed = 200, TimeBetweenUses = 4 });
        handler.ChangeWeapon(new Template(EnemyGun));
        Fire(Held(boss));
        // The damage of 9 carries over to the new gun, but the time between uses is the 0.2 that
        // Gun sets, not the 4 from the data.
        Assert.Equal((91, 0.2f), (target.Health!.Current, Held(boss).TimeBetweenUses));
    }

    [Fact]
    public void An_ally_is_shaped_by_a_clone_of_its_record_and_templates_stay_as_they_are()
    {
        Template gun = new(Gun);
        var record = new CharacterData
        {
            CharacterSizeScale = 1.5f, Health = 40, MovementSpeed = 3, Weapondata = new ProjectileWeaponData { Damage = 2 },
            AdditionalModules = [new SphereTargetScanModule { Radius = 7 }, new TargetAttractorModule()],
        };
        var data = record.Clone();
        // Only the clone gets the base damage: 2 × 10 = 20 for the ally's gun, while the record
        // keeps 2.
        data.SetBaseStats(new(Damage: 10));
        // The ally is spawned inactive, so that it is configured before it first becomes active.
        var ally = Cast.Spawn(() => Cast.Player()
            .With(new WeaponHandler { InitialTemplate = gun }).With(new TargetInRadiusDecision()).Inactive());
        new SimpleCharacterConfigurator().Configure(ally, data);
        ally.Object.Active = true;
        Step();

        Assert.Equal((1.5f, 40, 3), (ally.Transform.LocalScale.Y, ally.Health!.Current, ally.Require<MovementAbility>().MoveSpeed));
        // The radius of 7 travels from the scan module in the record to the decision on the body.
        Assert.Equal((20, 7), (Held(ally).Damage, ally.Require<TargetInRadiusDecision>().Radius));
        // Peek reads the weapon in the template, whose damage must still be 0 after the ally's gun
        // was changed.
        Assert.Equal((2, 0), (record.Weapondata.Damage, gun.Peek<Weapon>()!.Damage));
    }

    [Fact]
    public void Enemies_of_one_kind_and_tier_share_their_animator_parameters()
    {
        Objects.New("Setter").Add<CharacterAnimatorSetter>();
        var sets = Array.ConvertAll([TierType.Tier1, TierType.Tier1, TierType.Tier2], tier =>
        {
            var enemy = Cast.Spawn(() => Content.EnemyBody.Spider()
                .With(new EnemyTypeMarker { Tier = tier }).With(new EnemyAnimationKeyContainer()));
            enemy.ExternalAnimatorSet = true;
            // The parameters are read only after Revive, with the setter already in the scene.
            enemy.Health!.Revive();
            return enemy.AnimatorParameters!;
        });
        Assert.Same(sets[0], sets[1]);
        Assert.NotSame(sets[0], sets[2]);
        Assert.Contains(AnimatorKeys.Walking, sets[2]);
    }

    [Fact]
    public void Stragglers_are_worn_down_in_turn_until_the_stage_changes()
    {
        var context = Objects.New("Spawner").Add<EnemySpawnContext>();
        var alive = context.EntityCounter.AliveEntities;
        alive.AddRange(Enumerable.Range(0, 10).Select(i => Enemy(x: 2 * i).Health!));
        context.Object.Add(new EnemyPercentageDamager { SpawnContext = context });
        context.NotifyStageEnding();
        Play(3.2f);
        context.NotifyStageChanged();
        Play(2);
        // Twelve hits of 10 fall in the 3.2 s: one round over all ten enemies, then the first two
        // again. The 2 s after the stage change add none.
        Assert.Equal([80, 80, 90, 90, 90, 90, 90, 90, 90, 90], alive.Select(health => health.Current));
    }

    [Fact]
    public void Switching_twice_and_living_twice_lose_nothing()
    {
        var (source, target) = (Objects.New("Flask").Add<TouchDamage>(), Objects.New("Puddle").Add<TouchDamage>());
        var contact = source.Object.Add(new DisableContact { TargetArea = source });
        contact.DisableContacts();
        // A second disabling must not remember None as the state to restore, or the contacts would
        // stay off below.
        contact.DisableContacts();
        Assert.Equal(ContactKinds.None, source.Contacts);
        contact.ReenableContacts();
        contact.ReenableContacts();
        Assert.Equal(ContactKinds.All, source.Contacts);

        var transfer = source.Object.Add(new TransferDamageArea { Source = source, Target = target });
        transfer.TransferDamage();
        source.SetDamage(25);
        transfer.TransferDamage();
        // By now the source holds 0, and this call must not overwrite the 25 that the target has
        // just received.
        transfer.TransferDamage();
        Assert.Equal((0, 25, true), (source.MaxDamage, target.MinDamage, target.Repeats));
    }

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
        // Moving for 3 s fills the share to 1, its limit, for a spread of 10. Idling for 0.6 of 1
        // s takes it down to 0.4, so 4, and moving for 0.4 of 2 s adds 0.2, so 6. The share goes
        // on from where it was at each change.
        foreach (var (speed, seconds, spread) in new[] { (1, 3f, 10f), (0, 0.6f, 4), (1, 0.4f, 6) })
        {
            legs.Direction = Vector3.Right * speed;
            Play(seconds);
            Assert.Equal(spread, gun.Spread.Y, tolerance: 0.4f);
            // Spread is 10 × share, and the curve shortens the time between shots to 1 - share /
            // 2, which is 1 - spread / 20. The rate is its inverse: a spread of 4 gives 1 / 0.8 =
            // 1.25.
            Assert.Equal(1 / (1 - gun.Spread.Y / 20), gun.FireRateMultiplier, 3);
        }
    }
}
