namespace Game;

/// <summary>Gives all enemies of a unit type the same numbers, fitted to the robot's level or to the mission.</summary>
public sealed class RandomLocationInitializer(
    int robotLevelIndex, IEnemyStatsMultiplierSource multiplierSource, EnemyStatsMultipliersProgress timelineMultiplier,
    IBossTierStatsSourceProducer statsProducer) : DefaultLocationInitializer(timelineMultiplier, statsProducer)
{
    public override void InitializeBoss(SceneObject boss, ConcreteEnemyType type, TierType tier) =>
        base.InitializeBoss(boss, type, Enemies.GetBossTierOverride(robotLevelIndex));

    protected override EnemyStats CopyStats(EnemyUnitType unitType, EnemyTierStats tierStats)
    {
        var stats = new EnemyStats(Enemies.GetRandomLocationEnemyStats(unitType).TryMadnessAlteration());
        Multiply(stats, multiplierSource);
        return stats;
    }
}
