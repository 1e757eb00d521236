namespace Game;

/// <summary>How the enemies of a clip come. <c>IsDelayed</c> and <c>BurstCount</c> belong to the format, but nothing reads them.</summary>
public interface ISpawnSettings
{
    SpawnType Type { get; }
}

/// <summary>Some enemies at every interval.</summary>
public sealed class ContinuousSpawnData : ISpawnSettings
{
    [Dormant] public bool IsDelayed;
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
    [Dormant] public bool IsDelayed;
    [Dormant] public int RequiredEnemyCount;

    public SpawnType Type => SpawnType.Maintain;
}

/// <summary>As many groups, spread over the clip, as each has enemies.</summary>
public sealed class BurstSpawnData : ISpawnSettings
{
    [Dormant] public bool IsDelayed;
    [Dormant] public int EnemiesCount;
    [Dormant] public int BurstCount;

    public SpawnType Type => SpawnType.Burst;
}

/// <summary>A boss, and the enemies that keep coming while it lives.</summary>
public sealed class BossSpawnData : ISpawnSettings
{
    [Dormant] public bool IsDelayed;
    public bool HasAdditionalEnemy;
    public ConcreteEnemyType AdditionalEnemyType;
    public TierType AdditionalEnemyTierType;
    public float AdditionalEnemyTimeToSpawn;
    [Dormant] public TimeToSpawnSourceType AdditionalTimeToSpawnSourceType;
    public bool NeedMaintain;
    public int MaintainCount;

    public SpawnType Type => SpawnType.Boss;
}
