/*
 * Answers timeline queries from one Timeline, read without an offset, and from waves and cargo
 * listed by hand. Those two lists are copied at each call, so a caller may add or remove entries
 * without changing the fields.
 */
namespace Game;

/// <summary>One timeline, with its boundaries written out.</summary>
public sealed class SingleTimeLineSource : ITimelineSource
{
    public Timeline Timeline = new();
    public List<WaveData> Waves = [];
    public List<CargoData> Cargo = [];

    public float StartRate { get; set; } = 1;
    public float EndRate { get; set; } = 1;
    public EnemyMultiplierRate EnemyMultipliers { get; set; } = new();

    public List<SpawnData> GetSpawnData() => Timeline.GetSpawnData();
    public List<ActionData> GetActionData() => Timeline.GetActionData();
    public List<SpawnLootData> GetSpawnLootData() => Timeline.GetSpawnLootData();
    public List<WaveData> GetWaveData() => [.. Waves];
    public List<CargoData> GetCargoData() => [.. Cargo];
}
