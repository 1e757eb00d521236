using Newtonsoft.Json;

namespace Game;

/// <summary>
/// What the saves of all game modes hold, as <see cref="SavedBattle"/> writes it. The fields are the keys of the saved text, in the order
/// of their numbers: each mode has its own keys in between.
/// </summary>
public abstract class BattleSaveData : IEnemySpawnContextDataSource
{
    /// <summary>How many elements of the timeline are spent.</summary>
    [JsonProperty(Order = 1)] public int ElementNumber;

    [JsonProperty(Order = 2)] public float ElapsedTime;
    [JsonProperty(Order = 3)] public float LastElapsedSaveTime;
    [JsonProperty(Order = 6)] public string? CameraSaveData;
    [JsonProperty(Order = 7)] public List<EnemySaveData> EnemiesSaveData = [];
    [JsonProperty(Order = 8)] public List<PickableSaveData> PickablesSaveData = [];
    [JsonProperty(Order = 10)] public string? BoosterSaveData;

    /// <summary>None in the saves of earlier versions.</summary>
    [JsonProperty(Order = 13)] public List<FieldLootSaveData>? FieldLootSaveData;

    /// <summary>The middle of a boss's arena. None without a boss, and in the saves of earlier versions.</summary>
    [JsonProperty(Order = 14)] public Vector3? Arena;

    /// <summary>Whether that arena stands upright. None in the saves of earlier versions.</summary>
    [JsonProperty(Order = 15)] public bool? IsArenaUpright;

    /// <summary>Whether its pickups have flown in. Earlier versions saved an arena only after that.</summary>
    [JsonProperty(Order = 16)] public bool? IsArenaTidy;

    /// <summary>The wave, or the leg of an escort; -1 before the first.</summary>
    [Within(-1, short.MaxValue)] public abstract int StageIndex { get; set; }

    public int InitElementNumber => ElementNumber;
    public float InitElapsedTime => ElapsedTime;
    public float ClockAtSave => Math.Max(ElapsedTime, LastElapsedSaveTime);
    public List<EnemySaveData> RemainingEnemies => EnemiesSaveData;

    public void Capture(TimelineSaveData timeline) =>
        (ElementNumber, ElapsedTime, StageIndex, EnemiesSaveData) = timeline;
}
