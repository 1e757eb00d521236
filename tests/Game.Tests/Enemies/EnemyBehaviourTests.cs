/*
 * Exercises enemy abilities on small hand-built casts: rage, timed actions, deployed objects,
 * melee weapons and flocks. Each test wires its components through templates or pools, drives them
 * by damage, stats or input, and lets time pass with Play or Step before looking at the outcome.
 * What is shared is only the base fixture.
 */
using ActionKit;

namespace Game.Tests;

public class EnemyBehaviourTests : ProfileTest
{
    [Fact]
    public void A_full_rage_waits_then_lasts_ten_seconds_and_ends_with_its_life()
    {
        var rage = new Rage
        {
            RageActiveActions = [new ChangeDamageMultiplier { NewDamageMultiplier = 0.5f }, new ChangeMovementSpeed { MovementSpeedMultiplier = 2 }],
            RageDeactiveActions = [new ChangeDamageMultiplier(), new ChangeMovementSpeed { MovementSpeedMultiplier = 0.5f }],
        };
        var health = Cast.Spawn(() => Cast.Enemy(400).With(rage)).Health!;
        var walk = health.Require<MovementAbility>();

        // Losing 70 of 400 is enough to make rage available, and the 20 seconds after it show that
        // it waits for ActivateRage.
        health.Damage(70);
        Play(20);
        Assert.True(rage.IsRageCanActivate);
        rage.ActivateRage();
        // The two spans end at 9.9 s and 10.1 s, on either side of the ten seconds that rage
        // lasts.
        Play(9.9f);
        Assert.Equal((0.5f, 2 * walk.WalkSpeed), (health.DamageMultiplier, walk.MoveSpeed));
        Play(0.2f);
        Assert.Equal((1, walk.WalkSpeed), (health.DamageMultiplier, walk.MoveSpeed));

        // Death comes in mid-rage here, so the next life must find both multipliers undone and the
        // rage value at zero, without the ten seconds having run out.
        rage.ActivateRage();
        health.Kill();
        health.Object.Active = true;
        health.Revive();
        Assert.Equal((1, walk.WalkSpeed, 0), (health.DamageMultiplier, walk.MoveSpeed, rage.NormalizedRageValue));
    }

    [Fact]
    public void A_beat_carries_its_overshoot_over()
    {
        var beat = new AIActionDoEveryNSeconds { Delay = 0.5f };
        int beats = 0;
        beat.Action.Add(() => beats++);
        Cast.Spawn(() => Cast.Enemy().WithBrain(new BrainState("Beat", beat))).Brain!.UpdateInterval = 0.2f;
        Play(10.3f);
        // 10.3 s hold 20 whole delays of 0.5 s, and the beat at the start makes 21. The update
        // interval of 0.2 s does not divide the delay, so some beats come late and must not push
        // back those after them.
        Assert.Equal(21, beats);
    }

    [Fact]
    public void Deployed_things_take_their_slot_and_their_cost_until_they_die()
    {
        var pool = Objects.New("Pool").Add(new SimplePool { Builder = new(() => Cast.Enemy()), Size = 2 });
        var handler = Objects.New("Rat").Add(new RatEngineerConsumableHandler
        {
            ConsumableData = [new() { Pooler = pool, MaxCount = 2, Cost = 3 }],
        });
        // The health of 7 goes to the handler before anything is spawned, and the blow of 7 below
        // relies on it to kill in one hit.
        new ConsumableObjectApplier { Target = handler }.Apply(new ConsumableObjectData { Health = 7 });
        handler.SpawnConsumable(0);
        handler.SpawnConsumable(0);
        // Two at a cost of 3 make 6 and fill both slots. One death gives back its slot and its 3.
        Assert.Equal((6, false), (handler.GetCurrentConsumablesCost(), handler.CanSpawnConsumable(0)));

        pool.Objects[0].Require<Health>().Damage(7);
        Assert.Equal((3, true), (handler.GetCurrentConsumablesCost(), handler.CanSpawnConsumable(0)));
    }

    [Fact]
    public void A_melee_enemy_holds_one_weapon_with_the_damage_of_its_latest_life()
    {
        var hand = new WeaponHandler { InitialTemplate = new(() => Objects.New("Club").With(new MeleeWeapon())) };
        var enemy = Cast.Spawn(() => Cast.Enemy().With(hand));
        var appliers = new AbilityStatsApplierManager { Appliers = [new WeaponHandleMeleeApplier { Name = "Club", Target = hand }] };
        foreach (float damage in new[] { 4, 9 })
        {
            // Only the first entry may count: the second differs in the case of its name and would
            // show as 99, and the third has the right name but is another kind of data.
            appliers.Apply([Club("Club", damage), Club("club", 99), new MovementData { Name = "Club" }]);
            Step(2);
            // Inactive children are searched too, so a club of the former round that was merely
            // switched off would make Single fail.
            Assert.Equal(damage, Assert.Single(enemy.AllInChildren<MeleeWeapon>(inactiveToo: true)).MaxDamage);
        }

        static WeaponHandleMeleeData Club(string name, float damage) => new() { Name = name, DamageData = { Damage = damage } };
    }

    [Fact]
    public void A_flock_flies_as_a_wedge_of_members_with_its_tiers_health()
    {
        // Speed 0 keeps the members where they were placed, so their positions can be compared
        // exactly.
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
        // Rows of one, two and three stand at z 0, -1 and -2. The tuples sort by x and then by z,
        // which gives the order written here.
        Assert.Equal(
            [(-1, -2), (-0.5f, -1), (0, -2), (0, 0), (0.5f, -1), (1, -2)],
            members.Select(bat => (bat.Transform.Position.X, bat.Transform.Position.Z)).Order());
        Assert.All(members, bat => Assert.Equal(7, bat.Health!.Current));
    }
}
