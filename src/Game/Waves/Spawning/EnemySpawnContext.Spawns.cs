using ActionKit;

namespace Game;

/// <summary>Puts enemies and bosses on the field.</summary>
public sealed partial class EnemySpawnContext
{
    EnemyPooler pooler = null!;
    IBattleGround ground = null!;
    ISpawnOrigin origin = null!;
    ILocationInitializer initializer = null!;
    BossHerald? herald;

    public Signal<ConcreteEnemyType, TierType, SceneObject> OnBossInitialized { get; } = new();
    [Dormant] public Signal<SceneObject> OnBossSpawned { get; } = new();
    [Dormant] public Signal<SceneObject> OnBossDead { get; } = new();

    /// <summary>While it is set, the clock stands still.</summary>
    public bool HasBoss { get; set; }

    /// <param name="front">None for the way that is usual in the location, which also serves where that side has no room.</param>
    /// <param name="index">Of the enemy in its group.</param>
    public void SpawnEnemy(ConcreteEnemyType type, TierType tier, SpawnFront? front = null, int index = 0)
    {
        var place = front is { } side ? FrontSearch.Find(ground, origin.GetSpawnOrigin(), side, index) : null;
        Spawn(type, tier, place is { } found ? Terrain.NearestOpen(found) : PointOf(ground.EnemyPointSelector), InitializeEnemy);
    }

    public void SpawnHazard(ConcreteEnemyType type, TierType tier) =>
        Spawn(type, tier, PointOf(ground.EnemyPointSelector), initializer.InitializeHazard);

    public void SpawnBoss(ConcreteEnemyType type, TierType tier)
    {
        HasBoss = true;
        var place = herald?.Place ?? PointOf(ground.BossPointSelector);
        herald = null;
        Spawn(type, tier, place, InitializeBoss);
    }

    /// <summary>Clears the field for a boss by a shock wave from where he will come. False while it is still running.</summary>
    public bool HeraldBoss()
    {
        herald ??= new(PointOf(ground.BossPointSelector));
        return herald.Pass();
    }

    public void Spawn(ConcreteEnemyType type, TierType tier, Vector3 position, Action<SceneObject, ConcreteEnemyType, TierType>? initialize)
    {
        var enemy = pooler.GetPooler(type).Take() ?? throw new ContentException($"{pooler}: expected the pool of {type} to grow.");
        enemy.Transform.Position = position;
        enemy.Active = true;
        if (enemy.Get<Health>() is { } health)
        {
            health.Killer = Killer.Player;
            health.Revive();
        }
        initialize?.Invoke(enemy, type, tier);
        enemy.Get<PooledObject>()?.NotifySpawnComplete();
    }

    /// <summary>All but the bosses.</summary>
    public void KillEnemies() => CommonEnemies.Kill();

    Vector3 PointOf(IPointSelector selector) => Terrain.NearestOpen(selector.GetSpawnPoint(origin.GetSpawnOrigin()));

    void InitializeEnemy(SceneObject enemy, ConcreteEnemyType type, TierType tier)
    {
        initializer.InitializeEnemy(enemy, type, tier);
        enemy.Get<Emergence>()?.ShowIfSeen();
    }

    void InitializeBoss(SceneObject boss, ConcreteEnemyType type, TierType tier)
    {
        initializer.InitializeBoss(boss, type, tier);
        if (savedBosses.Remove(type, out var saved)) boss.Get<IStateRestorer>()?.Restore(saved.DataJson);

        boss.Require<Health>().Died.Add(HandleOnBossDead);
        // On the random land the robot's level has given him another tier.
        OnBossInitialized.Raise(type, boss.Require<EnemyTypeMarker>().Tier, boss);
        OnBossSpawned.Raise(boss);
        LevelBus.Raise(new BossArrived(boss));
    }

    void HandleOnBossDead(Health health)
    {
        HasBoss = false;
        health.Died.Remove(HandleOnBossDead);
        OnBossDead.Raise(health.Object);
        LevelBus.Raise(new BossFell(health.Object));
    }
}
