namespace Game;

/// <summary>Says what an enemy, a boss or a hazard is.</summary>
public sealed class EnemyTypeMarker : Component
{
    public ConcreteEnemyType Type;

    /// <summary>Written at every spawn.</summary>
    public TierType Tier;
}

public static class EnemyTypeMarkerExtensions
{
    public static bool IsHazard(this EnemyTypeMarker marker) => marker.Type
        is ConcreteEnemyType.StormHazard or ConcreteEnemyType.Nemesis or ConcreteEnemyType.SniperHazard or ConcreteEnemyType.WormHazard;
}
