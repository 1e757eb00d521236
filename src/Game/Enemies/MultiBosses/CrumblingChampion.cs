using ActionKit;

namespace Game;

/// <summary>Makes an enemy fall into a ring of minions of its own tier when it dies.</summary>
public sealed class CrumblingChampion : Script
{
    /// <summary>Its objects are regular enemies.</summary>
    public ObjectPool ElementPooler = null!;

    public int SpawnCount;

    /// <summary>How far from it they appear.</summary>
    public float SpawnOffset;

    /// <summary>With which they fly apart.</summary>
    public float KnockbackForce;

    /// <summary>How they differ from their kind; a <see cref="CrumblingEnemyApplier"/> sets it.</summary>
    public CrumblingEnemyData MinionData = new() { HealthMultiplier = 1, SpeedMultiplier = 1 };

    readonly CrumbleRing ring = new();

    protected override void OnCreated() => Require<Health>().Died.Add(_ => Crumble());

    void Crumble()
    {
        // One that was only cleared away leaves nothing behind.
        if (Require<Health>().Killer == Killer.NonPlayer) return;
        for (int i = 0; i < SpawnCount && ElementPooler.Take() is { } minion; i++)
        {
            var (place, direction) = ring.PlaceOf(i, SpawnCount, Transform.Position, SpawnOffset);
            minion.Transform.Position = place;
            Release(minion.Require<SimpleEnemyInitializer>(), Require<EnemyTypeMarker>().Tier);
            minion.Get<CharacterMotor>()?.Impact(direction, KnockbackForce);
        }
    }

    // The battle's count of enemies hears of the revival, and enters the minion into the entity storage.
    void Release(SimpleEnemyInitializer minion, TierType tier)
    {
        var kind = ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(minion.Marker.Type);
        var config = ((EnemyStatsConfigProvider)kind).Config;
        var tierStats = config.GetStats(tier);
        var stats = new EnemyStats(tierStats.Stats) { Damage = MinionData.Damage };
        stats.Health *= MinionData.HealthMultiplier;
        stats.MovementSpeed *= MinionData.SpeedMultiplier;

        minion.Object.Active = true;
        minion.Health.Killer = Killer.Player;
        minion.Health.Revive();
        minion.Initialize(config.DamageType, stats, tierStats, tier);
        minion.Get<PooledObject>()?.NotifySpawnComplete();
    }
}

/// <summary>Gives a crumbling champion the numbers of its minions.</summary>
public sealed class CrumblingEnemyApplier : AbilityApplier<CrumblingEnemyData, CrumblingChampion>
{
    protected override void Write(CrumblingEnemyData data, CrumblingChampion part) => part.MinionData = data;
}
