namespace Game;

/// <summary>How an escort stood. The fields are the keys of the saved text, in their order.</summary>
public sealed class EscortLevelSaveData : IBattleSaveData
{
    /// <summary>How many elements of the timeline are spent.</summary>
    public int ElementNumber;
    public float ElapsedTime;
    public float LastElapsedSaveTime;

    /// <summary>The leg; -1 before the first.</summary>
    [Within(-1, short.MaxValue)] public int CurrentSplineIndex;
    public float CurrentCargoHealth;
    public string? CameraSaveData;
    public List<EnemySaveData> EnemiesSaveData = [];
    public List<PickableSaveData> PickablesSaveData = [];
    /// <summary>The coins and gems picked up so far.</summary>
    public List<LootSaveData> LootSaveData = [];
    public string? BoosterSaveData;

    public int InitElementNumber => ElementNumber;
    public float InitElapsedTime => ElapsedTime;
    public List<EnemySaveData> RemainingEnemies => EnemiesSaveData;
    public float LastSaveTime => LastElapsedSaveTime;
    public int StageIndex => CurrentSplineIndex;
    public string? Camera => CameraSaveData;
    public string? Boosters => BoosterSaveData;
    public List<PickableSaveData> Pickables => PickablesSaveData;
}
