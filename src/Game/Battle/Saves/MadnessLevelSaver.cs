namespace Game;

/// <summary>Saves the battle of a land with the modifiers that madness has drawn so far.</summary>
public sealed class MadnessLevelSaver : ArcadeLevelSaver
{
    public MadnessController MadnessController = null!;

    protected override BattleSaveData NewRecord() =>
        new MadnessLevelSaveData { ModifierSaveData = [.. MadnessController.GetAppliedModifiers()] };
}

/// <summary>How the battle of a land stood. Its own key is written before the inherited ones.</summary>
public sealed class MadnessLevelSaveData : ArcadeLevelSaveData
{
    /// <summary>In the order in which they were applied.</summary>
    public List<MadnessModifier> ModifierSaveData = [];
}
