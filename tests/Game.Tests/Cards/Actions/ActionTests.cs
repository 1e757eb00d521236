/*
 * Runs single card actions on a shooter with no cards or battle around them, and checks the
 * numbers they leave behind. Begin prepares an action in the order it needs: id and base damage
 * first, then Initialize, then Apply. The tests then perform, upgrade or remove it. Actions that
 * use an existing weapon find it by the id "gun", which Begin gives the action and MarkedGun gives
 * the weapon.
 */
using ActionKit;

namespace Game.Tests;

public sealed class ActionTests : ShootingRange
{
    [Fact]
    public void More_health_keeps_the_robot_as_full_as_it_was()
    {
        var health = Shooter.Health!;
        health.Current = 50;
        // Ten percent of the initial 100 is added twice, which makes 120 and not 121. The robot
        // was half full, so he ends with 60.
        var action = Begin(new IncreaseMaxHealthAction { Modifications = [new() { PercentageIncrease = 10, FromInitial = true }] });

        action.Perform();
        action.Perform();

        Assert.Equal(120, health.Maximum);
        Assert.Equal(60, health.Current, 0.001f);
    }

    /// <summary>
    /// The radius starts at 5 with 20 percent: from the first value 5 + 1 + 1 = 7, from the current
    /// one 5 x 1.2 x 1.2 = 7.2. The speed starts at 4 with 25 percent: not additive it is 5 however
    /// often it is performed, additive it is 4 x 1.25 x 1.25 = 6.25.
    /// </summary>
    [Theory]
    [InlineData(true, 7, 5)]
    [InlineData(false, 7.2f, 6.25f)]
    public void A_second_level_counts_from_the_first_value_or_from_the_current_one(bool fromInitial, float radius, float speed)
    {
        AddManager(new EntityStorage());
        var (magnet, movement) = (Shooter.Object.Add(new CharacterAttractPickups { Radius = 5 }), Shooter.Require<MovementAbility>());
        movement.WalkSpeed = 4;
        var pull = Begin(new ImprovePickableAction { Modifications = [new() { PercentageIncrease = 20, FromInitial = fromInitial }] });
        var run = Begin(new IncreaseMaxSpeedAction { Modifications = [new() { IncreaseInPercent = 25, IsAdditive = !fromInitial }] });

        foreach (var action in new[] { pull, pull, run, run }) action.Perform();

        Assert.Equal(radius, magnet.Radius, 0.001f);
        Assert.Equal(speed, movement.MoveSpeed, 0.001f);
    }

    /// <summary>
    /// The robot has 40 of 100. Thirty percent of the initial health is 30, of the current 12 and
    /// of the lost 60 it is 18. Without a share the 30 are plain points and the source doesn't
    /// matter.
    /// </summary>
    [Theory]
    [InlineData(HealActionSourceType.Initial, true, 70)]
    [InlineData(HealActionSourceType.Current, true, 52)]
    [InlineData(HealActionSourceType.Lost, true, 58)]
    [InlineData(HealActionSourceType.Lost, false, 70)]
    public void Healing_takes_its_share_of_the_chosen_value(HealActionSourceType source, bool share, float expected)
    {
        Shooter.Health!.Current = 40;
        Begin(new HealAction { Modifications = [new() { HealValue = 30, HealthPercentage = share, HealSource = source }] }).Perform();
        Assert.Equal(expected, Shooter.Health.Current, 0.001f);
    }

    [Fact]
    public void A_weapon_is_scaled_once_however_often_its_top_level_is_picked()
    {
        var gun = MarkedGun();
        // The data's damage of 5 times the base of 2 gives 10. There is only one level, so the
        // second upgrade has nothing new to apply and must not scale the weapon again.
        var action = Begin(new UseWeaponAction
        {
            WeaponSelection = new ExistedWeaponSelection(),
            Modifications = [new() { WeaponData = new ProjectileWeaponData { Damage = 5 } }],
        });

        action.Upgrade();
        action.Upgrade();

        Assert.Equal(10, gun.Damage);
    }

    [Fact]
    public void Revenge_returns_the_latest_hit_first_whatever_was_healed_and_leaves_a_built_in_weapon_alone()
    {
        var gun = MarkedGun();
        var action = Begin(new UseRevengeWeaponAction
        {
            WeaponSelection = new ExistedWeaponSelection(),
            Modifications = [new() { ReturnDamagePercent = 0.5f, WeaponData = new ProjectileWeaponData { Damage = 1 } }],
        });
        Shooter.Health!.Damage(10);
        Shooter.Health.Heal(10);
        Shooter.Health.Damage(6);

        // Each shot adds half of one remembered hit to its own damage, 1 x 2: the latest hit of 6
        // gives 3 + 2 = 5, the earlier one of 10 gives 5 + 2 = 7, and with none left 2 remains.
        foreach (float expected in new[] { 5, 7, 2 })
        {
            action.Perform();
            Assert.Equal(expected, gun.Damage);
        }
        action.Remove();
        // Gives a delayed destruction a frame to happen before the weapon is looked at.
        Step();
        Assert.True(gun.IsLive());
    }

    [Fact]
    public void A_card_that_is_taken_again_finds_its_performer_again_and_fires_once()
    {
        var gun = MarkedGun();
        gun.Object.Add(new QuickPerformInputHandler
        {
            AbilityPerformer = new ProjectileWeaponAbilityPerformer
            {
                Weapon = gun, ShotStrategy = new ProjectileFollowPathStrategy(),
                MaxDistanceStrategy = new ConstMaxDistance { MaxDistance = 5 },
            },
        });
        // Makes a new action each time, so the card taken again is another object that works on
        // the same gun and performer.
        QuickPerformWeaponAction Card() => new()
        {
            UseQuickPerform = true, WeaponSelection = new ExistedWeaponSelection(),
            Modifications = [new() { WeaponData = new ProjectileWeaponData() }],
        };

        var first = Begin(Card());
        first.Remove();
        var second = Begin(Card());
        // The removed action is performed on purpose: nothing may fly, or the second one would
        // seem to fire twice.
        first.Perform();
        Step(5);
        Assert.Empty(Flying);

        second.Perform();
        Step(5);
        Assert.Single(Flying);
    }

    /// <summary>
    /// The lob goes straight up at distance 0 and flattens to 60 degrees at the greatest distance,
    /// 8, beyond which it stays there. Half way it is 72.5, not the 75 of an even slope.
    /// </summary>
    [Theory]
    [InlineData(0, 90)]
    [InlineData(4, 72.5f)]
    [InlineData(8, 60)]
    [InlineData(20, 60)]
    public void A_lob_is_flatter_the_farther_it_goes(float distance, float elevation)
    {
        var gun = Gun();
        var lob = new ChangeTargetFollowingProjectileStrategy { TargetPooler = gun.Pool, DamageAreaRadius = 4 };
        lob.Initialize(new ConstMaxDistance { MaxDistance = 8 }, gun);

        lob.Perform(new(distance, 0, 0));

        Assert.Equal(90 - elevation, Vector3.Angle(gun.DefaultDirection, Vector3.Up), 0.05f);
    }

    [Fact]
    public void A_mark_that_is_shown_again_forgets_that_it_was_to_hide()
    {
        var mark = Objects.New("Mark").Add(new DelayedHideIndicator { Delay = 1 });
        mark.Hide();
        Play(0.5f);
        // The first hide would be due at 1 second, and this comes at 0.5. By 1.5 it would have
        // struck, had showing not called it off.
        mark.Show();
        Play(1);
        Assert.True(mark.Object.Active);

        mark.Hide();
        Play(1.1f);
        Assert.False(mark.Object.Active);
    }

    /// <summary>
    /// Not every action needs an id or a base damage, so each is given only to those that can take
    /// it, and before Initialize, which may already use them.
    /// </summary>
    IAbilityAction Begin(IAbilityAction action)
    {
        (action as IAbilityIdRequired)?.SetId("gun");
        (action as IBaseStatsScalable)?.SetBaseDamageSource(new SingleDataBaseStatsSource(new() { Damage = 2 }));
        action.Initialize(Shooter, level: 1);
        action.Apply();
        return action;
    }

    ProjectileWeapon MarkedGun()
    {
        var gun = Gun();
        gun.Object.Add(new WeaponAbilityMarker { AbilityId = "gun", Weapon = gun });
        return gun;
    }
}
