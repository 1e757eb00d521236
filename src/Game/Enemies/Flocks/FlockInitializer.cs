/*
 * Initialize passes the tier to the placer and the damage to the weapon, and keeps the stats, from
 * which each member gets its health as the weapon spawns it.
 */
using ActionKit;

namespace Game;

/// <summary>Gives each member of a flock the health of its tier.</summary>
public sealed class FlockInitializer : FlockPart, IEnemyInitializer
{
    EnemyStats? stats;

    public void Initialize(EnemyDamageType damageType, EnemyStats stats, EnemyTierStats tierStats, TierType tier)
    {
        var placer = Require<FlockElementsPlacer>();
        placer.TierStats = tierStats;
        placer.Tier = tier;
        this.stats = stats;
        Character.InitializeDamage(damageType, stats);
    }

    protected override void OnMemberSpawned(Projectile member)
    {
        // Before the first Initialize there are no stats, and a member keeps the health it has.
        if (stats is null || member.Health is not { } health) return;
        health.SetFull(stats.Health);
        health.Revive();
    }
}
