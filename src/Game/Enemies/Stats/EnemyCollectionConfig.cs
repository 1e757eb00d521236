namespace Game;

/// <summary>All kinds of enemies, and how strong they are on the random land.</summary>
[Shared]
public sealed class EnemyCollectionConfig
{
    public List<TypeConfigPair> TypeConfigPairs = [];

    /// <summary>One for each level of the robot; the last serves all higher ones.</summary>
    public List<EnemyMultipliers> RandomLocationEnemyMultipliers = [];

    public List<BossTierTypeOverride> RandomLocationBossTierOverrides = [];
    public List<UnitEnemyStats> RandomLocationUnitStats = [];
}

/// <summary>A kind of enemy and what is authored for it.</summary>
public sealed class TypeConfigPair
{
    public ConcreteEnemyType Type;
    public IConfigStatsProvider Config = null!;
}

/// <summary>Factors on the numbers of a regular enemy.</summary>
public readonly record struct EnemyMultipliers(float HealthMultiplier, float MovementsSpeedMultiplier, float DamageMultiplier);

/// <summary>The tier of bosses from that level of the robot on.</summary>
public sealed record BossTierTypeOverride(int RobotLevelIndex, TierType TierType);

/// <summary>The numbers that all enemies of one unit type share.</summary>
public sealed record UnitEnemyStats(EnemyUnitType UnitType, EnemyStats Stats);
