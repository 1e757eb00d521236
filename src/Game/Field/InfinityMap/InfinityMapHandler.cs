using ActionKit;

namespace Game;

/// <summary>
/// Lays the chunks of an endless map round the player, hides those that are left behind, and shows them again. Which chunk lies
/// where follows from the map's seed alone, so a continued run finds the ground that it left.
/// </summary>
public sealed class InfinityMapHandler : Script, IFixedUpdatable, IBusListener<LevelEvent>
{
    public const string HandlePointName = "HandlePoint";

    /// <summary>Seeds and hashes are drawn from the first up to the second, without that.</summary>
    const int MinRandom = 1, MaxRandom = 1_000_000;

    /// <summary>Seconds between two looks at where the player is.</summary>
    const float GridCheckInterval = 0.15f;

    /// <summary>By the place in the world that a chunk belongs to, always a multiple of the chunks' size.</summary>
    readonly Dictionary<Cell, LocationChunk> cachedChunks = [], usedChunks = [];

    InfinityMapLocationFacade facade = null!;

    /// <summary>The middle of the shown chunks.</summary>
    Transform handlePoint = null!;

    Boundary currentBoundary;
    UpdateService? service;
    int updateIndex, xHash, zHash;
    float gridCheckTimer;
    bool isInitialized;

    /// <summary>That of a saved run; a fresh one draws its own.</summary>
    public int MapSeed { get; set; }

    Cell Middle => new(Origin(handlePoint.Position.X, facade.ChunkSize.X), Origin(handlePoint.Position.Z, facade.ChunkSize.Y));

    public void Initialize(InfinityMapLocationFacade location)
    {
        facade = location;
        handlePoint = Objects.New(HandlePointName).Transform;
        if (MapSeed == 0) MapSeed = Rand.Range(MinRandom, MaxRandom);

        var chance = new Random(MapSeed);
        (xHash, zHash) = (chance.Next(MinRandom, MaxRandom), chance.Next(MinRandom, MaxRandom));
        FillAround();
        FollowPlayer();
        isInitialized = true;
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind is not (LevelEventKind.SpawnComplete or LevelEventKind.PlayerInitialized) || !isInitialized) return;
        FollowPlayer();
        UpdateGrid();
    }

    public void CustomFixedUpdate(float fixedDeltaTime)
    {
        if (!isInitialized || (gridCheckTimer += fixedDeltaTime) < GridCheckInterval) return;
        gridCheckTimer = 0;
        UpdateGrid();
    }

    public int GetChunkSeed(int x, int z) => unchecked(MapSeed ^ (x * xHash) ^ (z * zHash));

    /// <summary>From the place that a chunk belongs to, to its middle: an even number of chunks has no middle one.</summary>
    public static Vector3 GetChunkOffset(Cell chunkSize, Cell visibleSize) =>
        new(visibleSize.X % 2 == 0 ? chunkSize.X / 2f : 0, 0, visibleSize.Y % 2 == 0 ? chunkSize.Y / 2f : 0);

    protected override void OnActivated() => updateIndex = (service = ServiceLocator.GetManager<UpdateService>()).Register(this);
    protected override void OnDeactivated() => service.Live()?.Unregister(this, updateIndex);

    protected override void OnStarted() => LevelBus.Add(this);
    protected override void OnDestroyed() => LevelBus.Remove(this);

    /// <summary>The multiple of the size that is nearest to a coordinate.</summary>
    static int Origin(float value, int size) => size * Maths.RoundToInt(value / size);

    void FollowPlayer()
    {
        if (LevelManager.Player is not { } player) return;
        handlePoint.Object.SetParent(player.Object);
        handlePoint.LocalPosition = Vector3.Zero;
    }

    void UpdateGrid()
    {
        if (!currentBoundary.IsInside(handlePoint.Position.X, handlePoint.Position.Z)) FillAround();
    }

    void FillAround()
    {
        var (middle, size, visible) = (Middle, facade.ChunkSize, facade.VisibleChunksSize);
        var half = new Vector2(size.X, size.Y) / 2;
        currentBoundary = new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);

        HashSet<Cell> activated = [];
        for (int i = 0; i < visible.X; i++)
        {
            for (int j = 0; j < visible.Y; j++)
            {
                var key = middle + new Cell((i - visible.X / 2) * size.X, (j - visible.Y / 2) * size.Y);
                activated.Add(key);
                if (!usedChunks.ContainsKey(key)) usedChunks.Add(key, Show(key));
            }
        }
        foreach (var key in usedChunks.Keys.Except(activated).ToList())
        {
            usedChunks[key].SetActive(false);
            usedChunks.Remove(key);
        }
    }

    LocationChunk Show(Cell key)
    {
        if (!cachedChunks.TryGetValue(key, out var chunk)) return cachedChunks[key] = CreateChunk(key);
        chunk.SetActive(true);
        return chunk;
    }

    LocationChunk CreateChunk(Cell key)
    {
        int variant = new Random(GetChunkSeed(key.X, key.Y)).Next(facade.ChunkVariants.Count);
        var place = new Vector3(key.X, facade.SpawnHeight, key.Y) + GetChunkOffset(facade.ChunkSize, facade.VisibleChunksSize);
        var ground = facade.Ground;
        var chunk = Objects.Create<LocationChunk>(
            facade.ChunkVariants[variant], ground.Object, ground.Transform.PointToWorld(place));

        // Its things block cells of the world, so it must stand in its place by now.
        chunk.Initialize();
        ground.AddLocationChunk(chunk);
        return chunk;
    }
}
