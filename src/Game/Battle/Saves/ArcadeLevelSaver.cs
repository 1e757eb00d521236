using Newtonsoft.Json;

namespace Game;

/// <summary>Saves a battle on a walled field.</summary>
public class ArcadeLevelSaver : LevelSaver
{
    protected override BattleSaveData NewRecord() => new ArcadeLevelSaveData();
}

/// <summary>How an arcade battle stood.</summary>
public class ArcadeLevelSaveData : BattleSaveData
{
    [JsonProperty(Order = 4), Within(-1, short.MaxValue)] public int CurrentWave;

    public override int StageIndex { get => CurrentWave; set => CurrentWave = value; }
}
