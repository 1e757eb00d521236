using ActionKit;

namespace Game;

/// <summary>Brings the one boss of its room.</summary>
public sealed class BossSpawner : Spawner
{
    public BossItem BossItem = new();
    public ConcreteEnemyType EnemyType;
    public Transform SpawnPoint = null!;

    bool isSpawned;

    public Signal<Character, BossItem> OnBossSpawned { get; } = new();

    protected override bool CanSpawn => !isSpawned;
    protected override int CurrentSpawnCount => 1;

    public override int GetEnemiesCount() => 1;

    protected override void NextSpawn() { }

    protected override void Spawn()
    {
        isSpawned = true;

        // Dormant: only the developer's level loader writes it.
        int playerLevel = CustomPlayerPrefs.GetInt(GamePrefs.PLAYER_LEVEL_MAP, 1);
        var boss = Poolers[EnemyType].Take()!;
        boss.Transform.Position = SpawnPoint.Position;
        boss.Active = true;
        boss.Require<Health>().Revive();
        boss.Require<IBossInitializer>().Initialize(new RoomBossStats(BossItem, EnemyType, playerLevel));
        OnBossSpawned.Raise(boss.Require<Character>(), BossItem);
        boss.Require<PooledObject>().NotifySpawnComplete();
    }
}

/// <summary>
/// The boss of a room fights with the room's own numbers, and looks like that tier of its kind which suits the player's level.
/// </summary>
sealed class RoomBossStats(BossItem item, ConcreteEnemyType type, int playerLevel)
    : BossTierStatsSource(TierFor(item, type, playerLevel), item.GetCurrentBossLevelStats(playerLevel))
{
    /// <summary>The item's first range of levels stands for the first tier, and so on.</summary>
    static BossTierStats TierFor(BossItem item, ConcreteEnemyType type, int playerLevel)
    {
        int level = item.BossLevels.FindIndex(range => range.MinPlayerLevel <= playerLevel && playerLevel <= range.MaxPlayerLevel);
        var kind = ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(type) as BossStatsConfigProvider
            ?? throw new ContentException($"{nameof(BossSpawner)}, {type}: expected a boss.");
        return kind.Config.GetBossTierStats(TierType.Tier1 + Math.Max(0, level));
    }
}
