namespace Game;

/// <summary>Says how much stronger an enemy that spawns now is than its kind.</summary>
public interface IEnemyStatsMultiplierSource
{
    EnemyMultipliers GetMultipliers();
}

/// <summary>Enemies grow tougher as the battle's clock runs.</summary>
public sealed class EnemyStatsMultipliersProgress(EnemySpawnContext context, EnemyMultiplierRate rate) : IEnemyStatsMultiplierSource
{
    public EnemyMultipliers GetMultipliers() =>
        new(Maths.Lerp(rate.StartHealthMultiplier, rate.EndHealthMultiplier, context.Progress), 1, rate.DamageMultiplier);
}

/// <summary>On the random land, enemies grow with the robot's level.</summary>
public sealed class RandomLocationEnemyStatsMultiplierSource(int robotLevelIndex) : IEnemyStatsMultiplierSource
{
    public EnemyMultipliers GetMultipliers() => ServiceLocator.GetManager<EnemyCollectionManager>().GetEnemyMultipliers(robotLevelIndex);
}
