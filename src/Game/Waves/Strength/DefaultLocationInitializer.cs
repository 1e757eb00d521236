/*
 * Finds the config of a type, takes the numbers of the tier, and hands them to the initializer
 * component on the spawned object, if it has one. Common enemies are scaled by the battle's
 * progress at the moment they spawn; a subclass can replace the starting numbers or the boss's
 * tier.
 */
namespace Game;

/// <summary>Gives enemies the numbers of their own kind, raised by how far the battle has come.</summary>
public class DefaultLocationInitializer(EnemyStatsMultipliersProgress timelineMultiplier, IBossTierStatsSourceProducer statsProducer)
    : ILocationInitializer
{
    protected static EnemyCollectionManager Enemies => ServiceLocator.GetManager<EnemyCollectionManager>();

    public void InitializeEnemy(SceneObject enemy, ConcreteEnemyType type, TierType tier)
    {
        var provider = Provider<EnemyStatsConfigProvider>(type);
        var tierStats = provider.Config.GetStats(tier);
        var stats = CopyStats(provider.UnitType, tierStats);
        // Champions and bosses skip only this step; what CopyStats has multiplied stays. With
        // health rates of 1 and 3, an enemy spawned at half the battle gets double health.
        if (provider.UnitType is not (EnemyUnitType.Champion or EnemyUnitType.Boss)) Multiply(stats, timelineMultiplier);
        enemy.Get<IEnemyInitializer>()?.Initialize(provider.Config.DamageType, stats, tierStats, tier);
    }

    public virtual void InitializeBoss(SceneObject boss, ConcreteEnemyType type, TierType tier)
    {
        var config = Provider<BossStatsConfigProvider>(type).Config;
        boss.Get<IBossInitializer>()?.Initialize(statsProducer.Produce(config.GetBossTierStats(tier)));
    }

    /// <summary>A hazard keeps the numbers of its template.</summary>
    public void InitializeHazard(SceneObject hazard, ConcreteEnemyType type, TierType tier) { }

    /// <summary>
    /// Must return a new object, because Multiply writes into it and the config's numbers serve
    /// later spawns too.
    /// </summary>
    protected virtual EnemyStats CopyStats(EnemyUnitType unitType, EnemyTierStats tierStats) => new(tierStats.Stats);

    protected static void Multiply(EnemyStats stats, IEnemyStatsMultiplierSource source)
    {
        var by = source.GetMultipliers();
        stats.Health *= by.HealthMultiplier;
        stats.MovementSpeed *= by.MovementsSpeedMultiplier;
        stats.Damage *= by.DamageMultiplier;
    }

    static T Provider<T>(ConcreteEnemyType type) where T : class => Enemies.GetConfigProvider(type) as T
        ?? throw new ContentException($"{nameof(EnemyCollectionConfig)}, {type}: expected a {typeof(T).Name}.");
}
