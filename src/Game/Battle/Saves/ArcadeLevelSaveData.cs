namespace Game;

/// <summary>What the spawn context needs to take up a saved battle.</summary>
public interface IEnemySpawnContextDataSource
{
    int InitElementNumber { get; }
    float InitElapsedTime { get; }
    List<EnemySaveData> RemainingEnemies { get; }
}

/// <summary>How an arcade battle stood. The fields are the keys of the saved text, in their order.</summary>
public class ArcadeLevelSaveData : IEnemySpawnContextDataSource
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
}
