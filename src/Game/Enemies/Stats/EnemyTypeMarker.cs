using ActionKit;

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

    /// <summary>Hazards are to all effects, and some kinds to a few.</summary>
    public static bool IsImmune(Character target, StatusEffectType type) =>
        target.Get<EnemyTypeMarker>() is { } marker && ServiceLocator.TryGetManager(out EnemyCollectionManager? enemies)
        && (marker.IsHazard() || !enemies.GetConfigProvider(marker.Type).GetFullResistance().CanApplyEffect(type));
}
