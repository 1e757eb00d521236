using ActionKit;

namespace Game;

/// <summary>Puts loot near the robot while the battle's clock is inside one of the timeline's loot windows.</summary>
public sealed class LootSpawner : Script, IBusListener<LevelEvent>
{
    /// <summary>From the robot: where a player sees it, and gets to it before the crowd closes in.</summary>
    const float Nearest = 8, Farthest = 16;

    public EnemySpawnContext SpawnContext = null!;
    public LootConfigDictionary Kinds = null!;
    public LootPoolersContainer Poolers = null!;

    List<SpawnLootObject> windows = [];
    IPointSelector points = null!;
    bool robotHasSpawned;

    public void Initialize(IBattleGround ground, IEnumerable<SpawnLootData> records)
    {
        points = ground.EnemyPointSelector;
        windows = [.. records.OrderBy(data => data.Start).ThenBy(data => data.End - data.Start).Select(data => new SpawnLootObject(data))];
    }

    /// <summary>For a continued battle: what stood on the field stands there again, and no window gives twice.</summary>
    public void Resume(IEnumerable<FieldLootSaveData> standing, float clockAtSave)
    {
        foreach (var loot in standing)
            if (windows.MinBy(window => MathF.Abs(window.Data.Start - loot.WindowStart)) is { } origin) Spawn(origin.Data, loot.Position);
        foreach (var window in windows)
            if (window.Data.Start <= clockAtSave) window.LastSpawnTime = UpdateService.CurrentTime;
    }

    public void OnBusEvent(LevelEvent e) => robotHasSpawned |= e.Kind == LevelEventKind.SpawnComplete;

    protected override void OnCreated()
    {
        LevelBus.Add(this);
        SpawnContext.OnTimerTicked.Add(Tick);
    }

    protected override void OnDestroyed()
    {
        LevelBus.Remove(this);
        SpawnContext.OnTimerTicked.Remove(Tick);
    }

    void Tick(float time, float endTime)
    {
        if (!robotHasSpawned) return;
        for (int i = 0; i < windows.Count && time >= windows[i].Data.Start;)
        {
            if (time > windows[i].Data.End) windows.RemoveAt(i);
            else SpawnIfDue(windows[i++]);
        }
    }

    void SpawnIfDue(SpawnLootObject window)
    {
        if (UpdateService.CurrentTime - window.LastSpawnTime < window.Data.Interval || LevelManager.Player is not { } robot) return;
        window.LastSpawnTime = UpdateService.CurrentTime;
        Spawn(window.Data, points.GetSpawnPoint(robot.Transform.Position, Nearest, Farthest));
    }

    void Spawn(SpawnLootData window, Vector3 place)
    {
        var loot = Poolers.GetPooledLoot(window.LootType);
        loot.Initialize(Kinds.GetLootDataProvider(window.LootType), window.Loot);
        (loot.WindowStart, loot.Transform.Position) = (window.Start, place);
        loot.Object.Active = true;
    }

    sealed class SpawnLootObject(SpawnLootData data)
    {
        /// <summary>By the engine's time, which runs on while the battle's clock is held. A window spawns as it opens.</summary>
        public float LastSpawnTime = float.NegativeInfinity;

        public SpawnLootData Data => data;
    }
}
