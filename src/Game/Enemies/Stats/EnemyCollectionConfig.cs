namespace Game;

/// <summary>All kinds of enemies.</summary>
[Shared]
public sealed class EnemyCollectionConfig
{
    public List<TypeConfigPair> TypeConfigPairs = [];
}

/// <summary>A kind of enemy and what is authored for it.</summary>
public sealed class TypeConfigPair
{
    public ConcreteEnemyType Type;
    public IConfigStatsProvider Config = null!;
}
