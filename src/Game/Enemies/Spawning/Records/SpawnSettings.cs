namespace Game;

/// <summary>How the enemies of a clip come. <c>IsDelayed</c> and <c>BurstCount</c> belong to the format, but nothing reads them.</summary>
public interface ISpawnSettings
{
    SpawnType Type { get; }
}

/// <summary>Some enemies at every interval.</summary>
public sealed class ContinuousSpawnData : ISpawnSettings
{
    public bool IsDelayed;
    public int SpawnCount = 1;
    public float TimeToSpawn;

    /// <summary>Spawns only while fewer than <see cref="MaintainCount"/> of the kind live.</summary>
    public bool NeedMaintain;

    public int MaintainCount;
    public TimeToSpawnSourceType TimeToSpawnSourceType;

    public SpawnType Type => SpawnType.Continuous;
}

/// <summary>One enemy a frame while too few of the kind live.</summary>
public sealed class MaintainSpawnData : ISpawnSettings
{
    public bool IsDelayed;
    public int RequiredEnemyCount;

    public SpawnType Type => SpawnType.Maintain;
}

/// <summary>As many groups, spread over the clip, as each has enemies.</summary>
public sealed class BurstSpawnData : ISpawnSettings
{
    public bool IsDelayed;
    public int EnemiesCount;
    public int BurstCount;

    public SpawnType Type => SpawnType.Burst;
}

/// <summary>A boss, and the enemies that keep coming while it lives.</summary>
public sealed class BossSpawnData : ISpawnSettings
{
    public bool IsDelayed;
    public bool HasAdditionalEnemy;
    public ConcreteEnemyType AdditionalEnemyType;
    public TierType AdditionalEnemyTierType;
    public float AdditionalEnemyTimeToSpawn;
    public TimeToSpawnSourceType AdditionalTimeToSpawnSourceType;
    public bool NeedMaintain;
    public int MaintainCount;

    public SpawnType Type => SpawnType.Boss;
}
