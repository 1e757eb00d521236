using Newtonsoft.Json;

namespace Game;

/// <summary>Saves a battle on an endless map.</summary>
public sealed class InfinityMapLevelSaver : LevelSaver
{
    protected override BattleSaveData NewRecord() => new InfinityMapLevelSaveData();
}

/// <summary>How a battle on an endless map stood.</summary>
public sealed class InfinityMapLevelSaveData : BattleSaveData, IMadnessSaveData
{
    [JsonProperty(Order = 9), Within(-1, short.MaxValue)] public int CurrentWave;

    /// <summary>From which the map grows.</summary>
    [JsonProperty(Order = 11)] public int MapSeed;

    [JsonProperty(Order = 12)] public List<MadnessModifier> ModifierSaveData = [];

    public override int StageIndex { get => CurrentWave; set => CurrentWave = value; }
    List<MadnessModifier> IMadnessSaveData.Modifiers { get => ModifierSaveData; set => ModifierSaveData = value; }
}
