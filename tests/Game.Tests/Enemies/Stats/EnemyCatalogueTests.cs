/*
 * Checks how tiers are looked up and how stats are strengthened. Lookups fall back to a default
 * instead of failing. Madness and multipliers work on copies, so the tests also read the source
 * tables afterwards.
 */
namespace Game.Tests;

public class EnemyCatalogueTests : ProfileTest
{
    /// <summary>
    /// Levels -1 and 4 are below both thresholds and give Tier1. Level 12 passes 5 and 10, and the
    /// higher one decides. Of the two entries for level 5 the first in the list wins, hence Tier2.
    /// </summary>
    [Theory, InlineData(-1, TierType.Tier1), InlineData(4, TierType.Tier1), InlineData(5, TierType.Tier2), InlineData(12, TierType.Tier4)]
    public void The_boss_tier_is_that_of_the_highest_level_reached(int level, TierType tier) => Assert.Equal(tier, new EnemyCollectionManager
    {
        Config = { RandomLocationBossTierOverrides = [new(10, TierType.Tier4), new(5, TierType.Tier2), new(5, TierType.Tier3)] },
    }.GetBossTierOverride(level));

    [Fact]
    public void A_missing_tier_is_the_first_and_a_hidden_one_still_fights()
    {
        EnemyTierStats first = new() { Tier = TierType.Tier2 }, hidden = new() { Tier = TierType.Tier3, IgnoreInBestiary = true };
        var kind = new EnemyStatsConfigProvider { Config = { TierStatsList = [first, hidden] } };

        // Tier4 is not in the list, so the first entry stands in for it, although that one is
        // Tier2.
        Assert.Same(first, kind.Config.GetStats(TierType.Tier4));
        Assert.Same(hidden, kind.Config.GetStats(TierType.Tier3));
        // The hidden tier is left out of the bestiary only; the line above still finds its stats.
        Assert.Equal([new(TierType.Tier2)], kind.GetBestiaryEnemies(ConcreteEnemyType.Imp).TierEnemies);
    }

    [Fact]
    public void Madness_strengthens_copies_and_leaves_the_tables()
    {
        var (enemy, boss) = (new EnemyTierStats { BaseStats = { Health = 10, Damage = 5, MovementSpeed = 2 } }, new BossStatsConfig());
        AddManager(new MadnessManager { IsMadnessOn = true });

        // Madness adds a fifth to health and damage, 10 to 12 and 5 to 6, and leaves the speed at
        // 2.
        Assert.Equal((12, 6, 2), (enemy.Stats.Health, enemy.Stats.Damage, enemy.Stats.MovementSpeed));
        Assert.Equal(120, boss.GetStats().Health, 0.01f);
        // The figures underneath are as before, so reading the stats again cannot add a second
        // fifth.
        Assert.Equal((10, 100), (enemy.BaseStats.Health, boss.Stats.Health));
    }

    [Fact]
    public void Multiplied_abilities_share_nothing_with_the_tables()
    {
        var by = new Multipliers(HealthMultiplier: 3, DamageMultiplier: 2);
        var dashes = new DashVariantsData { DashVariants = [new() { DashDamage = 5 }] };
        var gun = new WeaponHandleLastingProjectileData { DamageData = { Damage = 5 }, Repeats = 4 };

        var shots = Assert.IsType<WeaponHandleLastingProjectileData>(gun.CloneWithMultipliers(by));
        var turret = (ConsumableObjectData)new ConsumableObjectData { Damage = 1, Health = 1 }.CloneWithMultipliers(by);
        // Damage doubles and health triples, while the repeats are no strength and stay at 4.
        Assert.Equal((10, 4, 2, 3), (shots.DamageData.Damage, shots.Repeats, turret.Damage, turret.Health));
        Assert.Equal(10, ((DashVariantsData)dashes.CloneWithMultipliers(by)).DashVariants[0].DashDamage);
        // Both hold their damage in a nested object. A shallow copy would share it and turn these
        // fives into tens.
        Assert.Equal((5, 5), (dashes.DashVariants[0].DashDamage, gun.DamageData.Damage));
    }
}
