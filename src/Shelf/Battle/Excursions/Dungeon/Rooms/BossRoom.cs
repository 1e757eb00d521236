using ActionKit;

namespace Game;

/// <summary>The last room, shut until all others are cleared. The camera turns to its boss when that comes and when it dies.</summary>
public sealed class BossRoom : EnemyRoom
{
    public BossSpawner BossSpawner = null!;

    /// <summary>How long the camera stays on the boss.</summary>
    public Cooldown SpawnTimer = new(), DeathTimer = new();

    // The entry point brings these along.
    public FeedbackPlayer? SpawnFeedback, DeathFeedback;
    public BossBar? BossBar;
    public CameraFollower? CameraFollower;

    readonly BossGrace grace = new();

    public override Spawner Spawner => BossSpawner;

    public void Unlock()
    {
        OpenDoors();
        // One of many open gates: an arrow leads to it.
        BossSpawner.SpawnPoint.Object.GetOrAdd<PointedObject>();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        ShutDoors();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(BossSpawner.OnBossSpawned, Introduce);
        Listen(BossSpawner.OnDied, Mourn);
        Listen(SpawnTimer.StateChanged, BeginFight);
    }

    protected override void OnFrame(float dt)
    {
        SpawnTimer.Tick(dt);
        DeathTimer.Tick(dt);
    }

    void Introduce(Character boss, BossItem item)
    {
        grace.Protect(boss.Object);
        SpawnFeedback?.PlayAt(boss.Transform.Position);
        var healthBar = boss.Object.GetOrAdd<CharacterHealthBar>();
        BossBar?.SetupBoss(item.Name, healthBar);
        healthBar.Initialise();
        BossBar?.SetBossBarActive(true);
        Show(boss.Object.InChildren<FocusPoint>()?.Transform ?? boss.Transform, SpawnTimer);
    }

    void BeginFight(CooldownState state)
    {
        if (state == CooldownState.Stopped) grace.End();
    }

    void Mourn(SceneObject boss)
    {
        DeathFeedback?.PlayAt(boss.Transform.Position);
        BossBar?.SetBossBarActive(false);
        Show(boss.Transform, DeathTimer);
    }

    void Show(Transform target, Cooldown timer)
    {
        timer.Initialise();
        if (CameraFollower is not null) CameraFollower.Follow(target, timer);
        else timer.Start();
    }
}
