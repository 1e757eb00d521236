using Newtonsoft.Json;

namespace Game;

/// <summary>Saves a battle on an endless map, with the seed that the map grows from.</summary>
public sealed class InfinityMapLevelSaver : LevelSaver
{
    public InfinityMapHandler InfinityMapHandler = null!;
    public MadnessController MadnessController = null!;

    protected override BattleSaveData NewRecord() => new InfinityMapLevelSaveData
    {
        MapSeed = InfinityMapHandler.MapSeed,
        ModifierSaveData = [.. MadnessController.GetAppliedModifiers()],
    };
}

/// <summary>How a battle on an endless map stood.</summary>
public sealed class InfinityMapLevelSaveData : BattleSaveData
{
    [JsonProperty(Order = 9), Within(-1, short.MaxValue)] public int CurrentWave;
    [JsonProperty(Order = 11)] public int MapSeed;

    /// <summary>In the order in which they were applied.</summary>
    [JsonProperty(Order = 12)] public List<MadnessModifier> ModifierSaveData = [];

    public override int StageIndex { get => CurrentWave; set => CurrentWave = value; }
}
