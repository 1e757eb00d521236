namespace Game;

/// <summary>Gives the records of a timeline, in new lists.</summary>
public interface ITimelineSource : ITimelineSourceWithRate
{
    EnemyMultiplierRate EnemyMultipliers { get; }

    List<SpawnData> GetSpawnData();
    List<ActionData> GetActionData();
    List<WaveData> GetWaveData();
    List<CargoData> GetCargoData();
}

/// <summary>By how much intervals of the kind <see cref="TimeToSpawnSourceType.Rate"/> are divided.</summary>
public interface ITimelineSourceWithRate
{
    float StartRate { get; }
    float EndRate { get; }
}

public interface ITimelineSourceWithEnemyOverrides
{
    /// <summary>Who comes in the place of that enemy; itself when nobody does.</summary>
    EnemyTierType GetOverridenSpawnTypes(EnemyTierType enemy);
}

/// <summary>How much stronger than their kind the common enemies of a timeline are.</summary>
public sealed class EnemyMultiplierRate
{
    public float StartHealthMultiplier = 1;
    public float EndHealthMultiplier = 1;
    public float DamageMultiplier = 1;
}
