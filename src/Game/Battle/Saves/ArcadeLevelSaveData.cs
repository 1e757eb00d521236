namespace Game;

/// <summary>What the spawn context needs to take up a saved battle.</summary>
public interface IEnemySpawnContextDataSource
{
    int InitElementNumber { get; }
    float InitElapsedTime { get; }
    List<EnemySaveData> RemainingEnemies { get; }
}

/// <summary>What the saves of all game modes hold, under whatever keys.</summary>
public interface IBattleSaveData : IEnemySpawnContextDataSource
{
    float LastSaveTime { get; }
    /// <summary>The wave, or the leg of an escort.</summary>
    int StageIndex { get; }
    string? Camera { get; }
    string? Boosters { get; }
    List<PickableSaveData> Pickables { get; }
}

/// <summary>How an arcade battle stood. The fields are the keys of the saved text, in their order.</summary>
public class ArcadeLevelSaveData : IBattleSaveData
{
    /// <summary>How many elements of the timeline are spent.</summary>
    public int ElementNumber;
    public float ElapsedTime;
    public float LastElapsedSaveTime;

    /// <summary>-1 before the first wave.</summary>
    [Within(-1, short.MaxValue)] public int CurrentWave;
    public string? CameraSaveData;
    public List<EnemySaveData> EnemiesSaveData = [];
    public List<PickableSaveData> PickablesSaveData = [];
    public string? BoosterSaveData;

    public int InitElementNumber => ElementNumber;
    public float InitElapsedTime => ElapsedTime;
    public List<EnemySaveData> RemainingEnemies => EnemiesSaveData;
    public float LastSaveTime => LastElapsedSaveTime;
    public int StageIndex => CurrentWave;
    public string? Camera => CameraSaveData;
    public string? Boosters => BoosterSaveData;
    public List<PickableSaveData> Pickables => PickablesSaveData;
}
