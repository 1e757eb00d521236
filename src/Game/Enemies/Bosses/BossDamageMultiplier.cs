using ActionKit;

namespace Game;

/// <summary>Multiplies hits on bosses, and on all else that can be shot of them.</summary>
public sealed class BossDamageMultiplier(float multiplier) : IHitMultiplier
{
    public float GetMultiplier(Health health) => health.Get<BossPart>() is not null || IsBoss(health) ? multiplier : 1;

    static bool IsBoss(Health health) =>
        health.Get<BossType>() is not null && health.Get<EnemyTypeMarker>() is { } marker
        && ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(marker.Type) is BossStatsConfigProvider;
}
