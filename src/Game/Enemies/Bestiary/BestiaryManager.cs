/*
 * Keeps a kill count and a mastery level in the player's profile for each pair of tier and enemy
 * type, and turns them into rewards. New kills arrive through the listener that InitializeAsync
 * sets up. Older values are moved in from the player prefs, those with a tier by MigrateAsync and
 * those without by InitializeAsync. Opening an entry raises its level from -1 to 0, and from then
 * on the level is also the index of the next step in its unit's upgrade list.
 */
namespace Game;

/// <summary>Counts the player's kills, and pays for getting to know each enemy.</summary>
public sealed class BestiaryManager : Script, ISaveMigratable, IAsyncInitializable
{
    public const string SourceName = "Bestiary";

    const string KillCountKeyPostfix = "_killCount", MasteryLevelKeyPostfix = "_masteryLevel";
    const int Unopened = -1;

    public BestiaryManagerConfig Config = new();

    Dictionary<EnemyUnitType, UnitMasteryLevelUpgradeCount> units = [];
    EnemyKillListener? killListener;

    public int FirstOpenEnemyKillGoldCount => Config.FirstOpenEnemyKillGoldCount;
    public AssetRef<Template> HeaderReference => Config.HeaderPrefab;
    public AssetRef<Template> GridGroupReference => Config.GridGroupPrefab;

    public static BestiaryEnemyKillsModelController Kills => PlayerProfile.GetModelController<BestiaryEnemyKillsModelController>();
    static EnemyCollectionManager Enemies => ServiceLocator.GetManager<EnemyCollectionManager>();

    /// <summary>
    /// Has to run before InitializeAsync: this overwrites a count while that one adds to it, so the
    /// reverse order could lose the untiered kills.
    /// </summary>
    public Task MigrateAsync(CancellationToken token)
    {
        foreach (var type in Enum.GetValues<ConcreteEnemyType>())
        {
            foreach (var tier in Enum.GetValues<TierType>())
            {
                int? count = TakeLegacy($"{type}{tier}{KillCountKeyPostfix}", 0);
                int? level = TakeLegacy($"{type}{tier}{MasteryLevelKeyPostfix}", Unopened);
                // Null only when both keys are missing; if just one exists, the record keeps its
                // own value for the other.
                if ((count ?? level) is null) continue;
                var record = Kills.GetMasteryKill(new(tier, type));
                record.KillCount.Count = count ?? record.KillCount.Count;
                record.MasteryLevel = level ?? record.MasteryLevel;
                Kills.MarkAsDirty();
            }
        }
        return Task.CompletedTask;
    }

    public Task InitializeAsync()
    {
        // On a second initialisation the earlier listener has to go first, or a kill would be
        // counted twice.
        killListener?.Disable();
        killListener = new(Config.EnemyLayer, (_, type, tier) => AddEnemyKill(new(tier, type), 1));
        killListener.Enable();

        // From before there were tiers.
        foreach (var type in Enum.GetValues<ConcreteEnemyType>())
            if (TakeLegacy($"{type}{KillCountKeyPostfix}", 0) is { } count) AddEnemyKill(new(TierType.Tier1, type), count);

        // Throws if two entries share a unit type. Before the first run the table is empty, and
        // lookups by unit type throw.
        units = Config.UnitMasteryLevelUpgradeCountList.ToDictionary(unit => unit.UnitType);
        return Task.CompletedTask;
    }

    /// <summary>
    /// In the random land a boss rises with the robot's level, and never comes in a lower tier again. So his higher tiers count for it too.
    /// </summary>
    public int GetEnemyKillCount(EnemyTierType enemy) => Enemies.GetConfigProvider(enemy.EnemyType) is BossStatsConfigProvider boss
        ? boss.Config.TierStatsList.Where(entry => entry.Tier >= enemy.TierType).Sum(entry => CountOf(enemy with { TierType = entry.Tier }))
        : CountOf(enemy);

    /// <summary>-1 until its entry is opened.</summary>
    public int GetEnemyKillMasteryLevel(EnemyTierType enemy) => Kills.GetMasteryKill(enemy).MasteryLevel;

    public void AddEnemyKill(EnemyTierType enemy, int killCount) => Kills.AddEnemyKills(enemy, killCount);

    public void IncreaseMasteryLevel(EnemyTierType enemy)
    {
        // Checks no upper limit; TryIncreaseMasteryLevel does that through Reached before it calls
        // this.
        Kills.GetMasteryKill(enemy).MasteryLevel++;
        Kills.MarkAsDirty();
    }

    /// <summary>Opens the entry of a newly met enemy; the caller pays for that.</summary>
    public bool TryCollectIsNewEnemyKill(EnemyTierType enemy)
    {
        if (!IsNew(enemy)) return false;
        IncreaseMasteryLevel(enemy);
        return true;
    }

    /// <summary>Pays for the next level, if its kills are reached.</summary>
    public bool TryIncreaseMasteryLevel(EnemyTierType enemy)
    {
        // One level per call: with steps at 10 and 50 kills, an entry at level 0 with 60 kills
        // pays the first reward, then the second, and a third call returns false.
        if (Reached(enemy) is not { } level) return false;
        Prizes.Give(new Prize.Coins(level.Reward), SourceName);
        IncreaseMasteryLevel(enemy);
        return true;
    }

    public bool TryGetUnitMasteryKillCount(EnemyUnitType unitType, int levelIndex, out int killCount)
    {
        var level = LevelOf(unitType, levelIndex);
        killCount = level?.KillCount ?? -1;
        return level is not null;
    }

    public bool CanCollectKillElement(EnemyTierType enemy) => IsNew(enemy) || Reached(enemy) is not null;

    public (bool Visible, bool Collectable) CanInteractWithKillElement(EnemyTierType enemy) =>
        (GetEnemyKillCount(enemy) > 0 || GetEnemyKillMasteryLevel(enemy) != Unopened, CanCollectKillElement(enemy));

    public int GetUnitMaxKillCountLevel(EnemyUnitType unitType) => units[unitType].UpgradeEnemyKillList.Count;

    public string GetUnitLocalizedName(EnemyUnitType unitType) => Texts.Translate(units[unitType].UnitNameKey);

    public bool HasNewCollectItems() => Enemies.TypeConfigPairs
        .Where(pair => pair.Config.UnitType != EnemyUnitType.None)
        .Select(pair => pair.Config.GetBestiaryEnemies(pair.Type))
        .Any(kind => kind.TierEnemies.Any(tier => CanCollectKillElement(new(tier.TierType, kind.EnemyType))));

    protected override void OnDestroyed() => killListener?.Disable();

    static int CountOf(EnemyTierType enemy) => Kills.GetMasteryKill(enemy).KillCount.Count;

    /// <summary>
    /// Null means that the key was absent, unlike a stored 0. Deleting the key keeps the next start
    /// from adding the same kills again.
    /// </summary>
    static int? TakeLegacy(string key, int fallback)
    {
        if (!CustomPlayerPrefs.HasKey(key)) return null;
        int value = CustomPlayerPrefs.GetInt(key, fallback);
        CustomPlayerPrefs.DeleteKey(key);
        return value;
    }

    bool IsNew(EnemyTierType enemy) => GetEnemyKillMasteryLevel(enemy) == Unopened && GetEnemyKillCount(enemy) > 0;

    /// <summary>
    /// Null for index -1 as well as past the end of the list, so neither an unopened entry nor a
    /// finished one has a next level.
    /// </summary>
    MasteryEnemyKill? LevelOf(EnemyUnitType unitType, int index) => units[unitType].UpgradeEnemyKillList.ElementAtOrDefault(index);

    MasteryEnemyKill? Reached(EnemyTierType enemy)
    {
        var next = LevelOf(Enemies.GetConfigProvider(enemy.EnemyType).UnitType, GetEnemyKillMasteryLevel(enemy));
        // A comparison with null is false, so without a next level the result is null whatever the
        // count.
        return GetEnemyKillCount(enemy) >= next?.KillCount ? next : null;
    }
}
