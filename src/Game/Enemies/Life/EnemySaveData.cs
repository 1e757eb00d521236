namespace Game;

/// <summary>A living enemy or boss in the run save.</summary>
public struct EnemySaveData : ISavedState
{
    public TierType Tier;
    public ConcreteEnemyType Type;

    /// <summary>From its <see cref="IStateRestorer"/>.</summary>
    public string DataJson;

    /// <summary>Whoever it is, it has its health; a boss of several bodies has them too.</summary>
    public readonly string? FindFault() =>
        ISavedState.FaultIn<EnemyStateRestorer.SaveData>(DataJson) ?? ISavedState.FaultIn<MultiBossStateRestorer.SaveData>(DataJson);
}
