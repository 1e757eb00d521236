namespace Game;

/// <summary>One stretch of time in which one kind of enemy comes. Times are seconds of battle time.</summary>
public sealed record SpawnData
{
    public SpawnType Type;
    public ConcreteEnemyType EnemyType;
    public TierType TierType;
    public double StartTime;
    public double EndTime;

    /// <summary>The <see cref="ISpawnSettings"/> of its <see cref="Type"/>.</summary>
    public string? DataJson;
}

public enum SpawnType { Continuous = 0, Maintain = 1, Burst = 2, Boss = 3 }

public enum TimeToSpawnSourceType
{
    Const = 0,

    // Dormant.
    Rate = 1,
}
