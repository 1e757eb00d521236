using ActionKit;

namespace Game;

/// <summary>Keeps a pool for each kind of pickup and scatters them where enemies die or the battle asks for them.</summary>
public sealed partial class PickableItemsManager : Script, IBusListener<LifeEvent>, IBusListener<PickableSpawnEvent>
{
    /// <summary>Kept from walls and obstacles, so that an item does not hop into one.</summary>
    const float DropRoom = 1;

    /// <summary>Made ahead of need. Nearly every enemy leaves a crystal.</summary>
    const int PoolSize = 10, CrystalPoolSize = 150;

    /// <summary>Degrees by which chance may turn a drop.</summary>
    const float RandomTurn = 60, FullTurn = 360;

    public PickableConfig Config = new();

    readonly Dictionary<PickableItemType, SimplePool> pools = [];
    readonly List<PickableItemType> rolled = [];

    /// <summary>What the dead will leave once their bodies have gone.</summary>
    readonly List<(CharacterDropPickableOnDeath Body, PickableItemType[] Items, float Due)> awaited = [];

    /// <summary>Every kill also leaves a kamikaze bomb.</summary>
    public bool EnableSuicideBombing { get; set; }

    /// <param name="pickablesSaveData">What lay on the field of a resumed run.</param>
    public void Initialize(IEnumerable<PickableSaveData>? pickablesSaveData = null)
    {
        foreach (var reference in Config.PickableReferences) AddPool(AssetLoaderService.GetSceneObjectAsset(reference));
        if (pickablesSaveData is not null) Restore(pickablesSaveData);
    }

    /// <summary>Still inactive; none for a type without a pool.</summary>
    public PickableItem? GetPickableItem(PickableItemType type) => pools.GetValueOrDefault(type)?.Take()?.Get<PickableItem>();

    /// <summary>The items face evenly spaced directions, in which they hop away.</summary>
    public void SpawnDrop(IReadOnlyList<PickableItemType> types, Vector3 spawnPoint)
    {
        if (types.Count == 0) return;

        spawnPoint = Terrain.NearestOpen(spawnPoint, DropRoom);
        float step = FullTurn / types.Count, yaw = step + (Config.RandomSpawn ? Rand.Range(0, RandomTurn) : 0);
        for (int i = 0; i < types.Count; i++)
        {
            if (GetPickableItem(types[i]) is not { } item) continue;
            yaw += step;
            item.Transform.Position = spawnPoint;
            item.Transform.Rotation = Quaternion.FromYaw(yaw);
            Release(item.Object);
        }
    }

    public void Restore(IEnumerable<PickableSaveData> pickablesSaveData)
    {
        foreach (var saved in pickablesSaveData)
        {
            if (GetPickableItem(saved.Type) is not { } item || item.Get<IStateRestorer>() is not { } restorer) continue;
            restorer.Restore(saved.Data);
            Release(item.Object);
        }
    }

    /// <summary>For the run save: what the dead have yet to leave, as if it lay there already.</summary>
    public IEnumerable<PickableSaveData> GetAwaited() => awaited.SelectMany(drop => drop.Items.Select((item, i) => new PickableSaveData
    {
        Type = item,
        Data = CompactJson.Write(new PickableStateRestorer.SaveData
        {
            Position = Terrain.NearestOpen(drop.Body.SpawnPoint, DropRoom), Rotation = new(0, i * FullTurn / drop.Items.Length, 0),
        }),
    }));

    public void OnBusEvent(LifeEvent e)
    {
        if (e.Kind != LifeEventKind.Death || !Config.CanSpawnOnDeath || e.Health.Killer == Killer.NonPlayer) return;
        if (!Config.TargetLayerMask.Has(e.Health.Object.Layer) || e.Health.Get<CharacterDropPickableOnDeath>() is not { } table) return;

        if (e.Health.RemovalDelay > 0) DropLater(table, e.Health.RemovalDelay);
        else Drop(table);
    }

    public void OnBusEvent(PickableSpawnEvent e) => SpawnDrop(ConvertItemDataToTypes(e.TypesToSpawn), e.SpawnPoint);

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnFrame(float dt)
    {
        for (int i = awaited.Count - 1; i >= 0; i--)
        {
            var (body, items, due) = awaited[i];
            if (due > UpdateService.CurrentTime) continue;
            awaited.RemoveAt(i);
            SpawnDrop(items, body.SpawnPoint);
        }
    }

    /// <summary>What lay there at once would shine on a body that takes its time to burst.</summary>
    void DropLater(CharacterDropPickableOnDeath table, float delay)
    {
        // Drawn now, or whoever closes the window would draw again.
        PickableItemType[] items = [.. GetPossibleDrop(table)];
        if (EnableSuicideBombing) items = [.. items, PickableItemType.BombKamikaze];
        if (items.Length > 0) awaited.Add((table, items, UpdateService.CurrentTime + delay));
    }

    void Drop(CharacterDropPickableOnDeath table)
    {
        SpawnDrop(GetPossibleDrop(table), table.SpawnPoint);
        if (EnableSuicideBombing) SpawnDrop([PickableItemType.BombKamikaze], table.SpawnPoint);
    }

    void AddPool(Template template)
    {
        if (template.Peek<PickableItemTypeMarker>() is not { } marker || pools.ContainsKey(marker.Type)) return;

        int size = marker.Type == PickableItemType.XP ? CrystalPoolSize : PoolSize;
        var pool = new SimplePool { Builder = template, Size = size, PrewarmOverFrames = true };
        pools[marker.Type] = Objects.New($"[Pooler] {template.Name}", Object).Add(pool);
        pool.Fill();
    }

    /// <summary>Puts the item on the field, where magnets find it until it returns to its pool.</summary>
    static void Release(SceneObject item)
    {
        item.Active = true;
        item.Get<PooledObject>()?.NotifySpawnComplete();
        item.GetOrAdd<ListedPickable>().List();
    }
}
