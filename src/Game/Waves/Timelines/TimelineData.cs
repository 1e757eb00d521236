namespace Game;

/// <summary>A location's timeline as a server publishes it. The fields are the keys of its JSON.</summary>
public sealed class TimelineData : ITimelineSource
{
    [Dormant] public float StartTimeRate = 1, EndTimeRate = 1;
    public List<SpawnData> SpawnDataList = [];
    public List<WaveData> WaveDataList = [];
    public List<CargoData> CargoDataList = [];
    public List<ActionData> ActionDataList = [];
    public List<SpawnLootData> SpawnLootDataList = [];

    public float StartRate => StartTimeRate;
    public float EndRate => EndTimeRate;
    public EnemyMultiplierRate EnemyMultipliers { get; private set; } = new();

    public List<SpawnData> GetSpawnData() => [.. SpawnDataList];
    public List<WaveData> GetWaveData() => [.. WaveDataList];
    public List<CargoData> GetCargoData() => [.. CargoDataList];
    public List<ActionData> GetActionData() => [.. ActionDataList];
    public List<SpawnLootData> GetSpawnLootData() => [.. SpawnLootDataList];

    /// <summary>It says who comes when; how strong they are stays as authored.</summary>
    public TimelineConfig InPlaceOf(TimelineConfig authored)
    {
        EnemyMultipliers = authored.TimelineSource.EnemyMultipliers;
        return new()
        {
            TimelineSource = this,
            BossStatsHealthMultiplier = authored.BossStatsHealthMultiplier,
            BossStatsDamageMultiplier = authored.BossStatsDamageMultiplier,
        };
    }
}
