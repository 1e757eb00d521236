/*
 * Checks how an enemy's numbers come out of the configured tables once time, tier and robot level
 * have been applied. The constructor loads one small table of enemies into the manager. Each test
 * then has a location initializer set up the same scene object, whose receiver component keeps
 * what it was handed. The two initializers share the progress, which reads the elapsed time from
 * the context.
 */
using static Game.ConcreteEnemyType;

namespace Game.Tests;

public class EnemyStrengthTests : ProfileTest
{
    readonly MultipliedBossTierStatsSourceProducer producer = new(new(3, 2));
    readonly DamageOnTouchData bite = new() { Damage = 5 };
    readonly EnemySpawnContext context = new() { EndTime = 100 };
    readonly EnemyStatsMultipliersProgress progress;
    readonly Receiver enemy = Objects.New("Enemy").Add<Receiver>();

    public EnemyStrengthTests()
    {
        // Health grows from 1x to 3x over the context's 100 seconds, while damage is doubled from
        // the start.
        progress = new(context, new() { StartHealthMultiplier = 1, EndHealthMultiplier = 3, DamageMultiplier = 2 });
        var common = new EnemyConfig { TierStatsList = [new() { BaseStats = { Health = 10, MovementSpeed = 2, Damage = 4 } }] };
        var champion = new EnemyStatsConfigProvider { Config = common, UnitType = EnemyUnitType.Champion };
        var boss = new BossConfig
        {
            TierStatsList = [new() { StatsConfig = { Stats = { Abilities = [bite], DamageMultiplier = 1.5f } } }, new() { Tier = TierType.Tier2 }],
        };
        var config = new EnemyCollectionConfig
        {
            TypeConfigPairs =
            [
                new() { Type = Spider, Config = new EnemyStatsConfigProvider { Config = common } },
                new() { Type = ChampionSpider, Config = champion },
                new() { Type = SpiderLord, Config = new BossStatsConfigProvider { Config = boss } },
            ],
            RandomLocationUnitStats = [new(EnemyUnitType.Minion, new() { Health = 7, MovementSpeed = 1, Damage = 1 })],
            RandomLocationEnemyMultipliers = [new(10, 3, 5)],
            RandomLocationBossTierOverrides = [new(2, TierType.Tier2)],
        };
        // The initializers are not given the table, so the manager must have finished loading it
        // before a test asks for an enemy.
        Finish(AddManager(new EnemyCollectionManager { Config = config }).InitializeAsync());
    }

    /// <summary>
    /// At 50 of 100 seconds the factor is 2, so health 10 becomes 20; at 150 it stays at 3, which
    /// gives 30. The champion keeps its plain 10 and 4.
    /// </summary>
    [Theory, InlineData(Spider, 0, 10, 8), InlineData(Spider, 50, 20, 8), InlineData(Spider, 150, 30, 8)]
    [InlineData(ChampionSpider, 50, 10, 4)]
    public void Common_enemies_grow_with_the_clock_and_the_table_stays(ConcreteEnemyType type, float time, float health, float damage)
    {
        context.ElapsedTime = time;
        // The second pass would compound the factors if the first had written into the shared
        // table: 10 would become 20, then 40.
        for (int i = 0; i < 2; i++) new DefaultLocationInitializer(progress, producer).InitializeEnemy(enemy.Object, type, TierType.Tier1);
        Assert.Equal((health, 2, damage), enemy.Stats);
    }

    [Fact]
    public void A_boss_gets_multiplied_abilities_of_its_own()
    {
        new DefaultLocationInitializer(progress, producer).InitializeBoss(enemy.Object, SpiderLord, TierType.Tier1);
        // The ability's damage is 5 x 1.5 x 2 = 15, while the configured bite must still read 5.
        Assert.Equal((300, 15, 5), (enemy.Boss!.GetHealth(), ((DamageOnTouchData)enemy.Boss.GetAbilities()[0]).Damage, bite.Damage));
    }

    [Fact]
    public void A_random_location_goes_by_unit_type_and_robot_level()
    {
        var initializer = new RandomLocationInitializer(4, new RandomLocationEnemyStatsMultiplierSource(4), progress, producer);
        initializer.InitializeEnemy(enemy.Object, Spider, TierType.Tier1);
        initializer.InitializeBoss(enemy.Object, SpiderLord, TierType.Tier1);
        // Health is 7 x 10 and speed 1 x 3; damage is 1 x 5, doubled by the progress to 10.
        Assert.Equal((70, 3, 10), enemy.Stats);
        // Tier1 was asked for, but the override entry replaces it for a robot of level 4.
        Assert.Equal(TierType.Tier2, enemy.Boss!.GetTier());
    }

    sealed class Receiver : Component, IEnemyInitializer, IBossInitializer
    {
        public (float Health, float Speed, float Damage) Stats { get; private set; }
        public IBossTierStatsSource? Boss { get; private set; }

        public void Initialize(IBossTierStatsSource source) => Boss = source;

        public void Initialize(EnemyDamageType damageType, EnemyStats stats, EnemyTierStats tierStats, TierType tier) =>
            Stats = (stats.Health, stats.MovementSpeed, stats.Damage);
    }
}
