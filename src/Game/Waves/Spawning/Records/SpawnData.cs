namespace Game;

/// <summary>One stretch of time in which one kind of enemy comes. Times are seconds of battle time.</summary>
public sealed record SpawnData
{
    public SpawnType Type;
    public ConcreteEnemyType EnemyType;
    public TierType TierType;
    public double StartTime;
    public double EndTime;

    /// <summary>Only of a published timeline: its <see cref="Settings"/>, as text.</summary>
    public string? DataJson;

    /// <summary>Those of its <see cref="Type"/>.</summary>
    public ISpawnSettings Settings { get => field ??= Read(); init; }

    ISpawnSettings Read() => Type switch
    {
        SpawnType.Continuous => CompactJson.Read<ContinuousSpawnData>(DataJson) ?? new(),
        SpawnType.Maintain => CompactJson.Read<MaintainSpawnData>(DataJson) ?? new(),
        SpawnType.Burst => CompactJson.Read<BurstSpawnData>(DataJson) ?? new(),
        SpawnType.Boss => CompactJson.Read<BossSpawnData>(DataJson) ?? new(),
        _ => throw new ArgumentOutOfRangeException(nameof(Type), Type, $"Expected a {nameof(SpawnType)}."),
    };
}

public enum SpawnType { Continuous = 0, Maintain = 1, Burst = 2, Boss = 3 }

public enum TimeToSpawnSourceType
{
    Const = 0,

    // Dormant.
    Rate = 1,
}
