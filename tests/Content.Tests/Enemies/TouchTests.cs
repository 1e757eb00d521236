/*
 * Checks for each land that a robot of the level expected there survives what its enemies deal.
 * Touches are read from enemies really spawned in battle; other blows are weighed without a fight,
 * by letting the land's strength initialise a Scales object in place of each enemy.
 * LandLevels.Reach comes before the battle is entered, as the robot's level depends on it.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class TouchTests() : BattleTest(enter: false)
{
    public static TheoryData<string> Lands => [.. LandLevels.ByLocation.Keys];

    [Theory, MemberData(nameof(Lands))]
    public void No_touch_of_a_common_enemy_takes_more_than_a_quarter_of_a_robot_that_has_just_come_to_its_land(string land)
    {
        LandLevels.Reach(land);
        EnterBattle(land, LandLevels.RobotFor(land));
        foreach (var (tier, type) in EntryPointExtensions.GetTimeline(land).GetEnemies())
            if (!IsBoss(type)) Spawns.SpawnEnemy(type, tier);

        // Inactive parts are searched too, so a touch that is switched on only during an attack is
        // also measured.
        var touches = Objects.All<EnemyTypeMarker>().SelectMany(enemy => enemy.AllInChildren<TouchDamage>(inactiveToo: true)
            .Select(touch => (enemy.Type, enemy.Tier, Share: touch.MaxDamage / Robot.Health!.Maximum)));
        Assert.All(touches, touch => Assert.InRange(touch.Share, 0, 0.25f));
    }

    [Theory, MemberData(nameof(Lands))]
    public void No_blow_fells_a_whole_robot_that_has_just_come_to_the_land(string land)
    {
        LandLevels.Reach(land);
        SurvivesAnyBlow(land, EntryPointExtensions.GetStrength);
    }

    [Theory, MemberData(nameof(Lands))]
    public void No_blow_fells_a_whole_robot_that_has_just_come_to_the_Rift(string land)
    {
        // The Rift is tried with the progress of the last land in the table, whichever land
        // supplies the enemies.
        LandLevels.Reach(LandLevels.ByLocation.Keys.Last());
        int level = Controller<RobotsModelController>().GetGlobalLevel();
        SurvivesAnyBlow(land, (spawns, timeline) => EntryPointExtensions.GetRandomStrength(spawns, timeline, level - 1));
    }

    /// <summary>Asks for the frailest robot, whose health has room for the hardest blow and a little more.</summary>
    static void SurvivesAnyBlow(string land, Func<EnemySpawnContext, TimelineConfig, ILocationInitializer> strengthOf)
    {
        EnterBattle(land, RobotNameType.Jackie);
        var timeline = EntryPointExtensions.GetTimeline(land);
        var strength = strengthOf(Spawns, timeline);
        Assert.All(timeline.GetEnemies(), enemy =>
        {
            // Each enemy gets scales of its own, so no blow is carried over to the next.
            var scales = Objects.New($"{enemy}").Add<Scales>();
            if (IsBoss(enemy.EnemyType)) strength.InitializeBoss(scales.Object, enemy.EnemyType, enemy.TierType);
            else strength.InitializeEnemy(scales.Object, enemy.EnemyType, enemy.TierType);
            // The hardest blow must leave a tenth: with 200 health, 180 passes and 181 fails.
            Assert.InRange(scales.HardestBlow / Robot.Health!.Maximum, 0, 0.9f);
        });
    }

    static bool IsBoss(ConcreteEnemyType type) =>
        Assets.Load<IConfigStatsProvider>(GameEnemies.All.Single(kind => kind.Type == type).Table).UnitType == EnemyUnitType.Boss;

    /// <summary>Stands in for an enemy, and weighs what it would strike with.</summary>
    sealed class Scales : Component, IEnemyInitializer, IBossInitializer
    {
        public float HardestBlow { get; private set; }

        /// <summary>
        /// A common enemy has a damage of its own beside its abilities, and the larger counts; a
        /// boss is weighed by abilities alone.
        /// </summary>
        public void Initialize(EnemyDamageType damageType, EnemyStats stats, EnemyTierStats tierStats, TierType tier) =>
            HardestBlow = MathF.Max(stats.Damage, Hardest(stats.Abilities));

        public void Initialize(IBossTierStatsSource source) => HardestBlow = Hardest(source.GetAbilities());

        /// <summary>
        /// A dash counts with its strongest variant, so a touch of 8 and dashes of 5 and 12 give
        /// 12. Abilities of other types weigh 0, and DefaultIfEmpty makes an empty list 0 where Max
        /// would throw.
        /// </summary>
        static float Hardest(List<AbilityData> abilities) => abilities.Select(ability => ability switch
        {
            DamageOnTouchData touch => touch.Damage,
            AttackData attack => attack.DamageData.Damage,
            DashVariantsData dash => dash.DashVariants.Max(variant => variant.DashDamage),
            ConsumableObjectData thing => thing.Damage,
            CrumblingEnemyData pieces => pieces.Damage,
            _ => 0,
        }).DefaultIfEmpty().Max();
    }
}
