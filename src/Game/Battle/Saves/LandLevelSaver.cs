using Newtonsoft.Json;

namespace Game;

/// <summary>Saves the battle of a land.</summary>
public sealed class LandLevelSaver : ArcadeLevelSaver
{
    protected override BattleSaveData NewRecord() => new LandLevelSaveData();
}

/// <summary>How the battle of a land stood. Its own key is written before the inherited ones.</summary>
public sealed class LandLevelSaveData : ArcadeLevelSaveData, IMadnessSaveData
{
    public List<MadnessModifier> ModifierSaveData = [];

    /// <summary>What a newcomer's first battle has still to teach. No key once that is nothing.</summary>
    [JsonProperty(Order = 11)] public List<PopupType>? Lessons;

    List<MadnessModifier> IMadnessSaveData.Modifiers { get => ModifierSaveData; set => ModifierSaveData = value; }
}

/// <summary>The record of a mode that madness can befall.</summary>
interface IMadnessSaveData
{
    /// <summary>In the order in which they were applied.</summary>
    List<MadnessModifier> Modifiers { get; set; }
}
