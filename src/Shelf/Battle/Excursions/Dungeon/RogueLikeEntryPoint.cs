using ActionKit;

namespace Game;

/// <summary>Generates a dungeon, puts its rooms to work and brings in the robot.</summary>
public sealed class RogueLikeEntryPoint : LevelEntryPoint, IBusListener<LevelEvent>
{
    public LevelGenerator Generator = null!;
    public LevelManager LevelManager = null!;
    public PoolerDictionary Poolers = null!;

    /// <summary>A pool of <see cref="EnemySpawnPoint"/> markers.</summary>
    public ObjectPool SpawnPooler = null!;

    public BossBar? BossBar;
    public FeedbackPlayer? BossSpawnFeedback, BossDeathFeedback;
    public CameraFollower? CameraFollower;
    public Excursion Excursion = null!;

    /// <summary>Characters on these layers count as enemies.</summary>
    public LayerSet EnemyLayer;

    /// <summary>Without it, what strikes a whole area would find no enemy there.</summary>
    EntityCounter? enemies;

    Checkpoint? spawnCheckpoint;
    BossRoomUnlocker? unlocker;

    /// <summary>The object whose children are the rooms and corridors; none before <see cref="Enter"/>.</summary>
    public SceneObject? RoomsRoot { get; private set; }

    public override Task Enter()
    {
        Generator.Seed = Rand.Range(0, int.MaxValue);
        RoomsRoot = Generator.Generate();
        LevelManager.InitialSpawnPoint = spawnCheckpoint = RoomsRoot.InChildren<EntranceRoom>()?.InChildren<Checkpoint>();

        Poolers.Build();
        foreach (var spawner in RoomsRoot.AllInChildren<Spawner>()) (spawner.Poolers, spawner.SpawnPooler) = (Poolers, SpawnPooler);
        if (RoomsRoot.InChildren<BossRoom>() is { } bossRoom)
        {
            bossRoom.SpawnFeedback = BossSpawnFeedback;
            bossRoom.DeathFeedback = BossDeathFeedback;
            bossRoom.BossBar = BossBar;
            bossRoom.CameraFollower = CameraFollower;
            bossRoom.OnRoomCleared.Add(() => Excursion.Win(after: bossRoom.DeathTimer.Consumption));
        }
        unlocker = new(RoomsRoot);
        return Excursion.Begin();
    }

    public override void PostEnter() => PoolRegistry.RemoveDestroyed();

    public void OnBusEvent(LevelEvent e)
    {
        if (LevelManager.Players is not [var robot, ..]) return;
        if (e.Kind == LevelEventKind.PlayerDeath) spawnCheckpoint?.Transform.Position = robot.Transform.Position;
        if (e.Kind is LevelEventKind.SpawnComplete or LevelEventKind.RespawnComplete) robot.Object.GetOrAdd<RoomVisitor>();
    }

    protected override void OnActivated()
    {
        this.ListenToBus();
        (enemies = new(EnemyLayer)).Subscribe();
    }

    protected override void OnDeactivated() => enemies?.Unsubscribe();

    protected override void OnDestroyed() => unlocker?.Dispose();
}
