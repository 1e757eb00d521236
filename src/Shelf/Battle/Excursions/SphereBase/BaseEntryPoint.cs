using ActionKit;
using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Raises the base and sends the enemies that come for it. It is held when none come any more, and lost with its shield.</summary>
public sealed class BaseEntryPoint : LevelEntryPoint
{
    /// <summary>For which the ruin is seen before the defeat is announced.</summary>
    const float FallSeconds = 2;

    public SphereBase Base = null!;
    public SphereBaseConfig Config = new();
    public TimelineConfig Timeline = new();
    public TilemapLocation Location = null!;
    public EnemySpawnContext SpawnContext = null!;
    public EnemyPooler EnemyPooler = null!;
    public Excursion Excursion = null!;

    public override Task Enter()
    {
        Base.Initialize(Config.BaseData);
        Base.Shield?.Health?.Died.Add(_ => Fall());

        var elements = Timeline.GetSpawnData().ToSpawnElements(Timeline.TimelineSource);
        InitializePoolers(elements, EnemyPooler);
        InitializeSpawn(
            SpawnContext, elements, EnemyPooler, Location, GetStrength(SpawnContext, Timeline),
            new FixedSpawnOrigin(Base.Transform.Position));
        SpawnContext.OnSpawnEnded.Add(Hold);
        return Excursion.Begin();
    }

    public override void PostEnter() => PoolRegistry.RemoveDestroyed();

    void Fall()
    {
        if (Excursion.IsOver) return;
        Excursion.Lose(after: FallSeconds);
        Excursion.LevelManager.PlayerCamera?.FollowTarget = Base.Transform;
    }

    void Hold()
    {
        SpawnContext.KillEnemies();
        Excursion.Win();
    }
}
