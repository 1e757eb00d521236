using ActionKit;
using Content;
using Game;

namespace Harness;

/// <summary>A real battle in which one tier of one kind meets a robot that holds its fire and does not die.</summary>
public sealed class EnemyDuel : BattleTest
{
    /// <summary>When the timeline would bring the enemy by itself. Its wave lasts as long again.</summary>
    const float ClipStart = 600;

    /// <summary>Experience and levels are taken away this near to the robot: a choice of cards would stop the duel.</summary>
    const float PickupReach = 4;

    readonly EnemyKind kind;
    readonly TierType tier;
    bool bossCame;

    /// <param name="land">None for the kind's own.</param>
    public EnemyDuel(EnemyKind kind, TierType tier, string? land = null)
        : base(enter: false, catalogue: Bringing(kind, tier))
    {
        this.kind = kind;
        this.tier = tier;
        try
        {
            EnterBattle(land ?? kind.Land);
            Prepare();

            // With one object in the pool, every life after the first is a second-hand one.
            var pool = (SimplePool)Objects.First<EnemyPooler>()!.GetPooler(kind.Type);
            pool.Size = 1;
            pool.Clean();
            Run(1);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>A duel that has begun: that kind has come, on a field without obstacles unless they are kept.</summary>
    /// <param name="luck">Another number gives a duel in which chance falls otherwise.</param>
    public static EnemyDuel With(string kind, TierType tier = TierType.Tier1, bool keepsObstacles = false, int luck = 0)
    {
        var duel = new EnemyDuel(GameEnemies.All.Single(known => known.Name == kind), tier);
        if (!keepsObstacles) Objects.All<Obstacle>().ForEach(obstacle => obstacle.Sink());
        for (int i = 0; i < luck; i++) _ = Rand.Value;
        duel.Spawn();
        return duel;
    }

    /// <summary>The one that came last.</summary>
    public SceneObject Enemy { get; private set; } = null!;

    public bool IsHazard => Enemy.Require<EnemyTypeMarker>().IsHazard();
    public bool IsGone => !Enemy.Active || Enemy.Get<Health>() is { IsDead: true };

    /// <summary>That of its brain.</summary>
    public string? State => Enemy.Get<Brain>()?.State?.Name;

    /// <summary>How often the robot was hurt.</summary>
    public int Hits { get; private set; }

    /// <summary>The hits for which nobody got the credit, so that a defeat by them could not be explained.</summary>
    public int Anonymous { get; private set; }

    /// <summary>Called after every frame.</summary>
    public Action? Watch { get; set; }

    /// <summary>All that the robot could shoot: the enemy, its elements, its pieces and what it has set down.</summary>
    public static List<Health> Targets => Objects.All<Health>()
        .FindAll(health => !health.IsDead && GameLayers.Enemies.Has(health.Object.Layer) && health.Get<MultiBoss>() is null);

    public static List<GroundMark> Marks =>
        Objects.All<GroundMark>().FindAll(mark => mark.Visible && mark.Warns);

    /// <summary>The enemy and its parts that are objects of their own.</summary>
    public List<SceneObject> Bodies =>
        [.. Targets.Select(health => health.Object).Prepend(Enemy).Distinct().Where(body => body.Active)];

    public static bool Covers(GroundMark mark, Vector3 place) => new RedGround(mark).Covers(place);

    public static List<MeshView> MeshesOf(SceneObject body) =>
        [.. body.AllInChildren<MeshView>().Where(view => view is { Visible: true, Mesh: not null })];

    /// <summary>Brings it as a wave or madness would. A boss's first life comes from the timeline itself.</summary>
    public void Spawn()
    {
        var earlier = Standing();
        if (kind.IsBoss && !bossCame)
        {
            bossCame = true;
            Spawns.ElapsedTime = ClipStart;
            PlayUntil(() => Spawns.HasBoss);
        }
        else if (kind.IsBoss) Spawns.SpawnBoss(kind.Type, tier);
        else if (new EnemyTypeMarker { Type = kind.Type }.IsHazard()) Spawns.SpawnHazard(kind.Type, tier);
        else Spawns.SpawnEnemy(kind.Type, tier);
        Enemy = Standing().Except(earlier).First();
    }

    public void Run(float seconds) => RunUntil(() => false, seconds);

    /// <summary>Whether it happened in time.</summary>
    public bool RunUntil(Func<bool> done, float mostSeconds)
    {
        for (float left = mostSeconds; !done(); left -= FrameTime)
        {
            if (left <= 0) return false;
            Step();
            Robot.Health!.Current = Robot.Health.Maximum;
            foreach (var item in Objects.All<LevellingPickable>())
                if (Vector3.Distance(item.Transform.Position, Robot.Transform.Position) < PickupReach) item.Object.Active = false;
            Watch?.Invoke();
        }

        return true;
    }

    /// <summary>Waits for the first hit: standing, and then walking to and fro through the enemy, which comes again if it left.</summary>
    public bool Provoke(float standSeconds = 12, int passes = 16)
    {
        const float PassSeconds = 2;
        int before = Hits;
        RunUntil(() => Hits > before || IsGone, standSeconds);
        for (int pass = 0; pass < passes && Hits == before; pass++)
        {
            if (IsGone) Spawn();
            Hands.State.LeftStick = (Bodies[^1].Transform.Position - Robot.Transform.Position).Flat.Normalized.XZ;
            RunUntil(() => Hits > before, PassSeconds);
        }

        Hands.State.LeftStick = Vector2.Zero;
        return Hits > before;
    }

    /// <summary>Takes that share of its full health from everything that can be shot.</summary>
    public static void Shoot(float share)
    {
        foreach (var target in Targets) target.Damage(share * target.Maximum, Robot.Object, flickerSeconds: 0.12f);
    }

    /// <summary>Shoots in small steps until the enemy has no more than that share of its health, or has left.</summary>
    public bool WearDown(float share, float mostSeconds = 40) => RunUntil(() =>
    {
        if (IsGone || Enemy.Get<Health>() is { } health && health.Current <= share * health.Maximum) return true;
        Shoot(0.02f);
        return false;
    }, mostSeconds);

    /// <summary>Closes the game, starts it again and continues the battle. Gives the enemy that came back, if one did.</summary>
    public SceneObject? Resume()
    {
        RestartIntoBattle();
        Prepare();
        if (kind.IsBoss) PlayUntil(() => Spawns.HasBoss);
        return Standing() is [var back, ..] ? Enemy = back : null;
    }

    List<SceneObject> Standing() => [.. Objects.First<EnemyPooler>()!.GetPooler(kind.Type).Objects.Where(enemy => enemy.Active)];

    void Prepare()
    {
        const float Sturdy = 10_000;
        LetRobotFire(false);
        Robot.Health!.SetFull(Sturdy);
        Robot.Health!.Hit.Add(hit =>
        {
            Hits++;
            if (hit.Instigator is null) Anonymous++;
        });
    }

    /// <summary>The game's content, but every location has one long wave that knows only this enemy.</summary>
    static Catalogue Bringing(EnemyKind kind, TierType tier)
    {
        ISpawnSettings settings = kind.IsBoss ? new BossSpawnData() : new ContinuousSpawnData { TimeToSpawn = ClipStart };
        var wave = new TimelineChunkConfig
        {
            Enemies =
            [
                new(ClipStart, ClipStart + 1, kind.Type, settings, tier),
                new(2 * ClipStart, 2 * ClipStart + 1, ConcreteEnemyType.Spider, new MaintainSpawnData()),
            ],
        };
        var timeline = new TimelineConfig { TimelineSource = new MultiTimelineSource { TimelineChunks = [wave] } };
        return WithLocations(location => location with { Timeline = timeline });
    }
}
