namespace Game;

/// <summary>A living enemy or boss in the run save.</summary>
public struct EnemySaveData
{
    public TierType Tier;
    public ConcreteEnemyType Type;
    /// <summary>From its <see cref="IStateRestorer"/>.</summary>
    public string DataJson;
}
