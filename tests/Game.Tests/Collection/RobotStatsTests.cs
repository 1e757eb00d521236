/*
 * Checks how a robot's values are put together from its level, base stats, talents, equipment and
 * star abilities, and how they reach its gun. The constructor registers managers with small
 * hand-made tables, so that the expected numbers can be worked out by hand. A test then adds
 * talents, items or ability slots through the helpers and reads the result from a stat, a
 * configured weapon or a cloned record.
 */
namespace Game.Tests;

public class RobotStatsTests : ShootingRange
{
    const RobotNameType Rocky = RobotNameType.Rocky;

    /// <summary>
    /// Two levels are enough to tell first from last. In CommonStats the numbers are health, speed,
    /// damage, time between shots, magazine size and reload time; the base stats multiply damage by
    /// 1 at the first level and by 1.5 after it.
    /// </summary>
    readonly VehicleManager vehicles = new()
    {
        StatsConfig = new()
        {
            Robots = [new(Rocky) { Levels = [new(new(100, 5, 10, 0.5f, 6, 1)), new(new(200, 6, 20, 0.4f, 8, 2))] }],
            BaseStatsList = [new(1), new(1.5f)],
        },
    };

    public RobotStatsTests()
    {
        AddManager(vehicles);
        AddManager(new ViewStatsManager { Config = new() { HealthViewData = new() { ViewFormat = new(10) } } });
        AddManager(new EquipmentManager
        {
            Config = new()
            {
                AllRightHandWeapons = [new() { Id = "cannon", AdditionalDamage = 0.5f }],
                AllBodyEquipments = [new() { Id = "hull", AdditionalHealth = 0.3f }],
            },
        });
        // A talent is worth 0.1 per level here, so level 2 means 20 percent.
        var talents = Enum.GetValues<TalentType>()
            .ToDictionary(type => type, _ => new TalentData { LevelsCount = 9, AdditionalValuePerLevel = 0.1f });
        AddManager(new TalentsManager { Config = new() { Talents = talents } });
        GiveAbilities();
        Controller<LoadedLevelModelController>().SetRobot(Rocky);
    }

    static RobotsModelController Robots => Controller<RobotsModelController>();

    [Fact]
    public void A_bare_robot_has_the_values_of_its_level_and_the_last_level_stands_for_all_beyond()
    {
        Assert.Equal(new CommonStats(100, 5, 10, 0.5f, 0, 0), Rocky.GetCurrentCommonStats());
        Assert.Equal((0, 0.01f, 2), (Value(StatType.Armor), Value(StatType.CriticalChance), Value(StatType.CriticalDamage)));

        for (int i = 0; i < 4; i++) Robots.IncreaseRobotLevel();
        // Four raises lead to level 5, past both tables, so their last entries hold: damage is 20
        // * 1.5 = 30. Magazine and reload stay 0 here, as they are taken from the run's level
        // instead.
        Assert.Equal(new CommonStats(200, 6, 30, 0.4f, 0, 0), Rocky.GetCurrentCommonStats());
    }

    [Fact]
    public void Percentages_raise_the_level_and_items_add_a_share_of_the_first_level()
    {
        Robots.IncreaseRobotLevel();
        Learn(TalentType.RobotHealth, 2);
        Wear(EquipmentType.Body, "hull");
        Wear(EquipmentType.RightHandWeapon, "cannon");
        // An unknown id must be passed over, leaving speed at the 6 of the level.
        Wear(EquipmentType.Motion, "no such item");
        GiveAbilities([Percent(AbilityBonusCategory.Health, 10), Plain(AbilityBonusCategory.Health, 7)]);

        // Talent and ability percentages are summed first: 200 * (1 + 0.2 + 0.1) = 260. The hull
        // adds 0.3 of the first level's 100, not of 200, and the plain bonus 7, which makes 297.
        Assert.Equal(200 * 1.3f + 30 + 7, Value(StatType.Health), 0.001f);
        // Damage is 20 * 1.5 = 30 plus the cannon's 0.5 of the first level's 10, so 35.
        Assert.Equal((35, 6), (Value(StatType.Damage), Value(StatType.Speed)));
    }

    [Fact]
    public void Each_star_unlocks_the_next_ability()
    {
        GiveAbilities(
            [Percent(AbilityBonusCategory.FireRate, 10), Plain(AbilityBonusCategory.Armor, 5)],
            [Plain(AbilityBonusCategory.CritDamage, 0.5f), Percent(AbilityBonusCategory.CritChance, 150)],
            [Percent(AbilityBonusCategory.Armor, 20)]);
        // The first slot is open without a star. Its 10 percent shortens the time between shots,
        // 0.5 * 0.9 = 0.45, while its plain armor bonus leaves the stat at 0.
        Assert.Equal((0.45f, 0, 2), (Value(StatType.RateOfFire), Value(StatType.Armor), Value(StatType.CriticalDamage)));

        Robots.IncreaseAbilityStars(Rocky, 1);
        // One star opens the second slot but not the third with its armor. A percentage of
        // critical chance is added as points: 0.01 + 1.5 = 1.51.
        Assert.Equal((0, 2.5f, 1.51f), (Value(StatType.Armor), Value(StatType.CriticalDamage), Value(StatType.CriticalChance)));
    }

    [Fact]
    public void A_percentage_is_listed_in_the_units_of_its_stat_and_so_are_an_empty_slot_and_a_locked_bonus()
    {
        Learn(TalentType.RobotHealth, 2);
        GiveAbilities([], [Percent(AbilityBonusCategory.Health, 10)]);
        var health = RobotStatsContext.GetStat(StatType.Health);

        var lines = health.StatsSources
            .Where(source => source is not IOptionalStatSource optional || optional.CanShow(Rocky))
            .Select(source => health.GetStatSourceViewData(health.GetStatViewData(Rocky), source, Rocky));

        // The view multiplies by 10: health 100 shows as 1000, and the talent's 20 percent as 20
        // health, so 200. The ability in the second slot lacks its star and is listed as 0.
        Assert.Equal([1000, 0, 200, 0], lines.Select(line => MathF.Round(line.Value * line.ViewFormat.Multiplier)));
    }

    /// <summary>
    /// The count comes from the record when no bonus is open (3), from the bonus when the record
    /// does not pierce (2), and from both when it does (3 + 2 = 5).
    /// </summary>
    [Theory]
    [InlineData(0, false, false, 3)]
    [InlineData(1, false, true, 2)]
    [InlineData(1, true, true, 5)]
    public void The_robots_gun_takes_its_damage_its_rate_and_an_unlocked_pierce_bonus(int stars, bool pierces, bool piercing, int count)
    {
        GiveAbilities(
            [Percent(AbilityBonusCategory.FireRate, 10)],
            [Plain(AbilityBonusCategory.Pierce, 2), Percent(AbilityBonusCategory.Speed, 40)]);
        Robots.IncreaseAbilityStars(Rocky, stars);
        var gun = Gun();

        Configure(gun, new ProjectileWeaponData
        {
            IsRobotWeapon = true, Damage = 2, TimeBetweenUses = 1, PiercingEnabled = pierces, PiercingTargetCount = 3,
        });

        // The record's numbers act as factors: damage is 2 * 10, and the time of 1 is shortened by
        // 10 percent. The speed bonus of the second slot must not touch the rate.
        Assert.Equal((20, 0.9f, piercing, count), (gun.Damage, gun.TimeBetweenUses, gun.Piercing, gun.PierceCount));
    }

    [Fact]
    public void A_magazine_comes_on_top_of_that_of_the_runs_level()
    {
        Controller<LoadedLevelModelController>().GetLevelData().RobotLevel = 40;
        var gun = Gun();
        Configure(gun, new ProjectileWeaponData { UseCurrentRobotMagazine = true, MagazineSize = 3, ReloadTime = -0.5f });
        // Level 40 falls back to the last entry, with magazine 8 and reload 2, giving 8 + 3 = 11
        // and 2 - 0.5 = 1.5. The saved level, still 1, plays no part.
        Assert.Equal((11, 11, 1.5f), (gun.MagazineSize, gun.Loaded, gun.ReloadTime));
    }

    [Fact]
    public void Base_damage_and_talent_scale_a_clone_and_its_modules_but_never_the_record()
    {
        Learn(TalentType.AbilityDamage, 5);
        var second = new OneMoreWeaponModule { UseWeaponInvokerTemplate = "any", WeaponData = new MeleeWeaponData { Damage = 4 } };
        var record = new ProjectileWeaponData { Damage = 10, AdditionalModules = [second] };

        var clone = record.Clone();
        clone.ApplyBaseStats(new(2));

        // Both factors apply, 2 * 1.5 = 3, also to the weapon nested in the module. The modules
        // must therefore be copied with the clone, whereas the status effects are shared with the
        // record.
        Assert.Equal((30, 12), (clone.Damage, Assert.IsType<OneMoreWeaponModule>(clone.AdditionalModules[0]).WeaponData.Damage));
        Assert.Equal((10, 4), (record.Damage, second.WeaponData.Damage));
        Assert.Same(record.StatusEffects, clone.StatusEffects);
    }

    static float Value(StatType type) => RobotStatsContext.GetStat(type).GetValue(Rocky);
    static AbilityBonus Percent(AbilityBonusCategory category, float value) => new(category, value, IsPercentage: true, "");
    static AbilityBonus Plain(AbilityBonusCategory category, float value) => new(category, value, IsPercentage: false, "");
    static void Learn(TalentType talent, int level) => Controller<TalentsModelController>().GetTalentData(talent).Level = level;

    static void Wear(EquipmentType slot, string id) =>
        Controller<EquipmentModelController>().GetData().EquipedItems.Add(new() { Id = id, EquipmentType = slot });

    /// <summary>
    /// Replaces the whole ability table at each call. One array is one slot, in the order the stars
    /// open them; an empty array is a slot without bonuses.
    /// </summary>
    void GiveAbilities(params AbilityBonus[][] slots) => vehicles.AbilitiesConfig =
        new() { Robots = { [Rocky] = new(Rocky, [.. slots.Select(bonuses => new RobotAbility { Bonuses = bonuses })]) } };
}
