namespace Game;

/// <summary>What the spawn context needs to take up a saved battle.</summary>
public interface IEnemySpawnContextDataSource
{
    int InitElementNumber { get; }
    float InitElapsedTime { get; }

    /// <summary>The wave, or the leg of an escort; -1 before the first.</summary>
    int StageIndex { get; }

    /// <summary>Later than the clock that the battle goes on from, if something is to be met again.</summary>
    float ClockAtSave { get; }

    List<EnemySaveData> RemainingEnemies { get; }
}

/// <summary>Where the timeline of a battle stands.</summary>
/// <param name="ElementNumber">How many of its elements are spent.</param>
/// <param name="StageIndex">The wave, or the leg of an escort; -1 before the first.</param>
public readonly record struct TimelineSaveData(int ElementNumber, float ElapsedTime, int StageIndex, List<EnemySaveData> Enemies);
