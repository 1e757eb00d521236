/*
 * Lays chunks end to end and answers queries by walking them through Placed, whose running offset
 * turns a chunk's own times into times of the whole timeline. Spawn records also pass through the
 * override table, so callers see the enemies that really come. Nothing is cached: a change to
 * TimelineChunks or EnemyOverrides shows in the next call.
 */
namespace Game;

/// <summary>Chunks laid end to end, one wave each, with the enemies that a land puts in the place of theirs.</summary>
public sealed class MultiTimelineSource : ITimelineSource, ITimelineSourceWithEnemyOverrides
{
    public List<TimelineChunkConfig> TimelineChunks = [];
    public Dictionary<ConcreteEnemyType, Dictionary<TierType, EnemyTierType>> EnemyOverrides = [];

    public float StartRate { get; set; } = 1;
    public float EndRate { get; set; } = 1;
    public EnemyMultiplierRate EnemyMultipliers { get; set; } = new();

    public List<SpawnData> GetSpawnData() => [.. Placed().SelectMany(wave => wave.Chunk.GetSpawnData(wave.Offset)).Select(Overridden)];

    public List<ActionData> GetActionData() => [.. Placed().SelectMany(wave => wave.Chunk.GetActionData(wave.Offset))];

    public List<SpawnLootData> GetSpawnLootData() => [.. Placed().SelectMany(wave => wave.Chunk.GetSpawnLootData(wave.Offset))];

    /// <summary>
    /// EndTime is the moment at which the chunk begins: lengths of 60, 90 and 30 seconds give 0, 60
    /// and 150.
    /// </summary>
    public List<WaveData> GetWaveData() => [.. Placed()
        .Select((wave, index) => new WaveData { EndTime = wave.Offset, WaveType = wave.Chunk.WaveType, NeedSkip = index == 0 })];

    public List<CargoData> GetCargoData()
    {
        CustomDebug.LogError("MultiTimelineSource does not support cargo data");
        return [];
    }

    /// <summary>
    /// A missing enemy type and a missing tier both fall back to the enemy itself. The lookup is
    /// made once, so a replacement is not replaced in turn.
    /// </summary>
    public EnemyTierType GetOverriddenSpawnTypes(EnemyTierType enemy) =>
        EnemyOverrides.GetValueOrDefault(enemy.EnemyType)?.GetValueOrDefault(enemy.TierType, enemy) ?? enemy;

    SpawnData Overridden(SpawnData clip)
    {
        var (tier, type) = GetOverriddenSpawnTypes(new(clip.TierType, clip.EnemyType));
        return clip with { EnemyType = type, TierType = tier };
    }

    IEnumerable<(TimelineChunkConfig Chunk, float Offset)> Placed()
    {
        float offset = 0;
        foreach (var chunk in TimelineChunks)
        {
            yield return (chunk, offset);
            offset += chunk.Duration;
        }
    }
}
