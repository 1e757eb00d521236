namespace Game;

/// <summary>Saves a battle on an endless map, with the seed that the map grows from.</summary>
public sealed class InfinityMapLevelSaver : LevelSaver
{
    public InfinityMapHandler InfinityMapHandler = null!;
    public MadnessController MadnessController = null!;

    protected override LevelSaveData Collect() => LevelSaverExtensions.GetLevelSaveData(CompactJson.Write(new InfinityMapLevelSaveData
    {
        ElementNumber = SpentElements,
        ElapsedTime = SpawnContext.ElapsedTime,
        LastElapsedSaveTime = LastElapsedTimeSave,
        CameraSaveData = CameraRestorer.GetData(),
        EnemiesSaveData = Enemies,
        PickablesSaveData = LevelSaverExtensions.GetPickableSaveData(),
        CurrentWave = SpawnContext.CurrentStageIndex,
        BoosterSaveData = BoosterRestorer.GetData(),
        MapSeed = InfinityMapHandler.MapSeed,
        ModifierSaveData = [.. MadnessController.GetAppliedModifiers()],
    }));
}

/// <summary>How a battle on an endless map stood. The fields are the keys of the saved text, in their order.</summary>
public sealed class InfinityMapLevelSaveData : IBattleSaveData
{
    /// <summary>How many elements of the timeline are spent.</summary>
    public int ElementNumber;
    public float ElapsedTime;
    public float LastElapsedSaveTime;
    public string? CameraSaveData;
    public List<EnemySaveData> EnemiesSaveData = [];
    public List<PickableSaveData> PickablesSaveData = [];

    /// <summary>-1 before the first wave.</summary>
    [Within(-1, short.MaxValue)] public int CurrentWave;
    public string? BoosterSaveData;
    public int MapSeed;

    /// <summary>In the order in which they were applied.</summary>
    public List<MadnessModifier> ModifierSaveData = [];

    public int InitElementNumber => ElementNumber;
    public float InitElapsedTime => ElapsedTime;
    public List<EnemySaveData> RemainingEnemies => EnemiesSaveData;
    public float LastSaveTime => LastElapsedSaveTime;
    public int StageIndex => CurrentWave;
    public string? Camera => CameraSaveData;
    public string? Boosters => BoosterSaveData;
    public List<PickableSaveData> Pickables => PickablesSaveData;
}
