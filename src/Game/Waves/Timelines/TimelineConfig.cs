/*
 * Forwards timeline queries to whichever source is set, so callers need not know its kind, and
 * adds the boss multipliers, which no source holds.
 */
namespace Game;

/// <summary>Which enemies come when in a location.</summary>
[Shared]
public sealed class TimelineConfig
{
    public ITimelineSource TimelineSource = new SingleTimeLineSource();
    public float BossStatsHealthMultiplier = 1;
    public float BossStatsDamageMultiplier = 1;

    public Multipliers BossMultipliers => new(BossStatsHealthMultiplier, BossStatsDamageMultiplier);

    /// <summary>
    /// Read from the finished spawn records, so replacements made by the source are already in it,
    /// and a kind and tier that come in several clips count once.
    /// </summary>
    public HashSet<EnemyTierType> GetEnemies() => [.. GetSpawnData().Select(clip => new EnemyTierType(clip.TierType, clip.EnemyType))];
    public List<SpawnData> GetSpawnData() => TimelineSource.GetSpawnData();
    public List<ActionData> GetActionData() => TimelineSource.GetActionData();
    public List<SpawnLootData> GetSpawnLootData() => TimelineSource.GetSpawnLootData();
    public List<WaveData> GetWaveData() => TimelineSource.GetWaveData();
    public List<CargoData> GetCargoData() => TimelineSource.GetCargoData();
}
