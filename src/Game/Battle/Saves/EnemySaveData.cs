namespace Game;

/// <summary>One living enemy in a saved battle.</summary>
public struct EnemySaveData
{
    public TierType Tier;
    public ConcreteEnemyType Type;
    /// <summary>What its <see cref="IStateRestorer"/> gave.</summary>
    public string DataJson;
}
