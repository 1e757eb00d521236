namespace Game;

/// <summary>Which enemies come in a location.</summary>
[Shared]
public sealed class TimelineConfig
{
    /// <summary>Every kind that it spawns.</summary>
    public List<ConcreteEnemyType> EnemyKinds = [];
}
