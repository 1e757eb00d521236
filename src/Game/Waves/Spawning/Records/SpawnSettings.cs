namespace Game;

/// <summary>How the enemies of a clip come.</summary>
public interface ISpawnSettings
{
    SpawnType Type { get; }
}

/// <summary>What every way has.</summary>
public abstract class SpawnSettings : ISpawnSettings
{
    [Dormant] public bool IsDelayed;

    public abstract SpawnType Type { get; }
}

/// <summary>Some enemies at every interval.</summary>
public sealed class ContinuousSpawnData : SpawnSettings
{
    public int SpawnCount = 1;
    public float TimeToSpawn;

    /// <summary>Spawns only while fewer than <see cref="MaintainCount"/> of the kind live.</summary>
    public bool NeedMaintain;

    public int MaintainCount;
    public TimeToSpawnSourceType TimeToSpawnSourceType;

    /// <summary>Each time they come from the next of these, or as the location has it if there is none.</summary>
    public SpawnFront[] Fronts = [];

    public override SpawnType Type => SpawnType.Continuous;
}

/// <summary>One enemy a frame while too few of the kind live.</summary>
public sealed class MaintainSpawnData : SpawnSettings
{
    public int RequiredEnemyCount;

    public override SpawnType Type => SpawnType.Maintain;
}

/// <summary>So many enemies as the clip begins, and again after each of so many equal parts of it.</summary>
public sealed class BurstSpawnData : SpawnSettings
{
    public int EnemiesCount;
    [Dormant] public int BurstCount;

    public override SpawnType Type => SpawnType.Burst;
}

/// <summary>A boss, and the enemies that keep coming while it lives.</summary>
public sealed class BossSpawnData : SpawnSettings
{
    public bool HasAdditionalEnemy;
    public ConcreteEnemyType AdditionalEnemyType;
    public TierType AdditionalEnemyTierType;
    public float AdditionalEnemyTimeToSpawn;
    [Dormant] public TimeToSpawnSourceType AdditionalTimeToSpawnSourceType;
    public bool NeedMaintain;
    public int MaintainCount;

    public override SpawnType Type => SpawnType.Boss;
}
