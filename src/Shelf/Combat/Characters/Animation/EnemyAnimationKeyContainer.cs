using ActionKit;

namespace Game;

/// <summary>Enemies of one kind and tier share their animator parameters.</summary>
public sealed class EnemyAnimationKeyContainer : AnimatorKeyContainer
{
    static readonly Dictionary<(ConcreteEnemyType, TierType), string> keys = [];

    /// <summary>Unset, the one on its object.</summary>
    public EnemyTypeMarker? EnemyTypeMarker;

    // Asked at every spawn, so each key is spelt only once.
    public override string GetCharacterAnimatorKey()
    {
        var marker = EnemyTypeMarker ??= Require<EnemyTypeMarker>();
        var kind = (marker.Type, marker.Tier);
        return keys.TryGetValue(kind, out string? key) ? key : keys[kind] = $"Character.{marker.Type}.{marker.Tier}";
    }
}
