namespace Game;

/// <summary>Gives the records of a timeline, in new lists.</summary>
public interface ITimelineSource : ITimelineSourceWithRate
{
    EnemyMultiplierRate EnemyMultipliers { get; }

    List<SpawnData> GetSpawnData();
    List<ActionData> GetActionData();
    List<SpawnLootData> GetSpawnLootData();
    List<WaveData> GetWaveData();
    List<CargoData> GetCargoData();
}

/// <summary>By how much intervals of the kind <see cref="TimeToSpawnSourceType.Rate"/> are divided.</summary>
public interface ITimelineSourceWithRate
{
    float StartRate { get; }
    float EndRate { get; }
}

/// <summary>A source that puts enemies of its own in the place of those that its clips name.</summary>
public interface ITimelineSourceWithEnemyOverrides
{
    /// <summary>Who comes in the place of that enemy; itself when nobody does.</summary>
    EnemyTierType GetOverriddenSpawnTypes(EnemyTierType enemy);
}
