/*
 * Field lays out the ground, the walls and one object that carries the level, the input, the pool
 * of chasers and this script. OnStarted subscribes to the level's events and starts the level.
 * From then on OnFrame fills gaps in the crowd from the pool, renews the player's health and sets
 * stick and trigger. A death comes back through OnBusEvent, which raises both the kill count and
 * the number of missing chasers, so the next frames replace the loss.
 */
using ActionKit;

namespace Benchmarks;

/// <summary>Plays a battle of the real kit: works the player's stick and trigger, and replaces every chaser that dies.</summary>
sealed class Siege : Script, IBusListener<LifeEvent>
{
    const float CircleRadius = 5, PlayerSpeed = 4, ShotsPerSecond = 10, Sight = 12;
    const float ShotSpeed = 15, ShotRadius = 0.2f, ShotDamage = 10, ShotLifetime = 1;
    const float ChaserRadius = 0.45f, ChaserSpeed = 2.5f, ChaserHealth = 30, TouchDamagePerSecond = 5;
    const float InnerRing = 8, OuterRing = 25;
    const int ShotLayer = 16;

    /// <summary>
    /// Chasers still owed to the field. It starts at the full crowd, so the first frames with a
    /// player fill the ring by the same path that later replaces the dead.
    /// </summary>
    int missing;

    public int Kills { get; private set; }

    protected override int Order => FrameOrder.Input;

    public static SceneObject Field(int chasers, int walls)
    {
        Cast.Ground();
        for (int i = 0; i < walls; i++)
        {
            // The ring starts at 8 and a wall reaches at most about 2.55 from its middle, so its
            // nearest corner stays some 5.45 from the centre, outside the player's circle of 5.
            var place = OnTheRing();
            Cast.Wall(place.X, place.Z, width: Rand.Range(1f, 5f), depth: 1).Turned(0, Rand.Range(0f, 180f), 0);
        }

        var entry = Objects.New("Entry").At(CircleRadius, 0).Add<Checkpoint>();
        return Objects.New("Siege")
            .With(new LevelManager { PlayerTemplates = [new(Player)], InitialSpawnPoint = entry })
            .With(new InputManager())
            .With(new SimplePool { Builder = new(Chaser), Size = chasers, MayGrow = false })
            .With(new Siege { missing = chasers });
    }

    public void OnBusEvent(LifeEvent e)
    {
        // Shots carry a Health too, but no character. Without this test their deaths would count
        // as kills and call for chasers that nobody lost.
        if (e.Kind == LifeEventKind.Death && e.Health.Character is not null) (Kills, missing) = (Kills + 1, missing + 1);
    }

    protected override void OnStarted()
    {
        LevelBus.Add(this);
        Run(Require<LevelManager>().Initialise());
    }

    protected override void OnFrame(float dt)
    {
        // The pool holds just as many chasers as the field wants and may not grow, so Take can
        // come back empty while the dead have yet to return. The loop then stops with the rest
        // still in missing, and the next frame tries again.
        for (; missing > 0 && Require<SimplePool>().Take() is { } chaser; missing--)
        {
            // Placed before it is switched on, so that it does not wake where its last life ended.
            chaser.Transform.Position = OnTheRing();
            chaser.Active = true;
            chaser.Require<Health>().Revive();
            chaser.Require<PooledObject>().NotifySpawnComplete();
        }

        var player = LevelManager.Player!;
        player.Health!.Initialise();

        var input = Require<InputManager>();
        var outwards = player.Transform.Position.XZ;
        // The pull back grows with the distance from the circle. On it, at (5, 0), the stick
        // points along the tangent (0, 1); at (7, 0) the pull is (-2, 0) and the stick becomes
        // about (-0.89, 0.45).
        var backToCircle = outwards.Normalized * CircleRadius - outwards;
        input.SetMovement((new Vector2(-outwards.Y, outwards.X).Normalized + backToCircle).Normalized);
        if (player.Require<CharacterAutoAim>().Target is null) input.ReleaseShoot();
        else input.PressShoot();
    }

    static Vector3 OnTheRing() => Vector3.FromYaw(Rand.Range(0f, 360f)) * Rand.Range(InnerRing, OuterRing);

    static SceneObject Player()
    {
        var player = Cast.Robot()
            .With(new CharacterAutoAim { Radius = Sight, TargetLayers = Cast.Enemies })
            .With(new WeaponHandler { InitialTemplate = new(Gun) });
        player.Require<MovementAbility>().WalkSpeed = PlayerSpeed;
        return player;
    }

    static SceneObject Gun() => Objects.New("Gun")
        .With(new SimplePool { Builder = new(Shot) })
        .With(new ProjectileWeapon { TimeBetweenUses = 1 / ShotsPerSecond, Damage = ShotDamage });

    static SceneObject Shot() => Objects.New("Shot").OnLayer(ShotLayer)
        .With(new SphereCollider { Radius = ShotRadius, IsTrigger = true })
        .With(new TouchDamage { TargetLayers = Cast.Enemies })
        .With(new Health())
        .With(new Projectile { Speed = ShotSpeed * Projectile.SpeedUnit, ObstacleLayers = Cast.Walls })
        .With(new PooledObject { Lifetime = ShotLifetime });

    static SceneObject Chaser()
    {
        var bite = new TouchDamage { TargetLayers = Cast.Players, InvincibilityDuration = 1 };
        bite.SetDamage(TouchDamagePerSecond);
        // A radius of 50 covers the farthest start: a chaser at 25 and a player on the opposite
        // side of the circle are 30 apart.
        var seesPlayer = new TargetInRadiusDecision { Radius = 2 * OuterRing, TargetLayers = Cast.Players };
        var chaser = Cast.Enemy(ChaserHealth, ChaserRadius)
            .With(bite)
            .WithBrain(new BrainState("Detect").When(seesPlayer, "Chase"), new BrainState("Chase", new MoveToTargetAction()));
        chaser.Require<MovementAbility>().WalkSpeed = ChaserSpeed;
        return chaser;
    }
}
