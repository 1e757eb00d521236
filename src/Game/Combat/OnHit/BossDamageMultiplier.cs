/*
 * Looks up the enemy type's config only if the victim has both components; failing any test, the
 * factor is a neutral 1.
 */
using ActionKit;

namespace Game;

/// <summary>Multiplies hits on bosses.</summary>
public sealed class BossDamageMultiplier(float multiplier) : IHitMultiplier
{
    public float GetMultiplier(Health health) =>
        health.Get<BossType>() is not null && health.Get<EnemyTypeMarker>() is { } marker
        && ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(marker.Type) is BossStatsConfigProvider
            ? multiplier
            : 1;
}
