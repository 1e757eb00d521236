namespace Screens;

/// <summary>The components that the areas of a battle scene wire to one another. Each stands in the scene already.</summary>
public abstract class BattleSetup
{
    protected BattleSetup()
    {
        BattleCamera.Main();
        Camera = BattleCamera.FollowingByShape().Require<VirtualCamera>();
        Input = Place(new InputManager());
        Place(new GameManager());
        Hud = Place(new HudManager());
        Level = Place(new LevelManager { PlayerCamera = Camera });
        Spawns = Place(new EnemySpawnContext());
        States = Place(new GameplayStatesManager { Config = BattleStates.Config });
        Outcome = Place(new BattleOutcome
        {
            GameplayStatesManager = States, SpawnContext = Spawns, WinPlayer = Fireworks.Build(),
            HeroShot = Place(new HeroShot { Camera = HeroCamera(), Pose = "Salute" }),
        });
        if (Finale.IsHere) (Outcome.WinPlayer, Outcome.DelayedExitTime) = (Fireworks.Build(Finale.Rockets), Finale.Seconds);
        WaveResult = Place(new WaveResultController { SpawnContext = Spawns, StatesManager = States });
        Place(new CameraStateRestorer { Camera = Camera });
        Madness = Place(new MadnessController { SpawnContext = Spawns, GameplayStatesManager = States });
        Boosters = BoosterChoicePopup.Offer(States);
        Border = Place(new BossBorderPlacer { TurnsWithWindow = true });
    }

    /// <summary>The one that follows the robot.</summary>
    public VirtualCamera Camera { get; }

    public InputManager Input { get; }
    public HudManager Hud { get; }
    public LevelManager Level { get; }
    public EnemySpawnContext Spawns { get; }
    public GameplayStatesManager States { get; }
    public BattleOutcome Outcome { get; }
    public WaveResultController WaveResult { get; }
    public MadnessController Madness { get; }
    public BoosterController Boosters { get; }
    public BossBorderPlacer Border { get; }

    /// <summary>Each mode has its own saver and its own entry point.</summary>
    public LevelSaver Saver { get; protected init; } = null!;

    public BattleEntryPoint Entry { get; protected init; } = null!;

    /// <summary>None where nothing is escorted.</summary>
    public CargoHolder? Cargo { get; protected init; }

    /// <summary>The term of what the player is told at the start.</summary>
    public virtual string Goal => "hud.goal";

    /// <summary>It comes with the robot's sticks; the HUD adds the skill's.</summary>
    public InputResetterOnBossSpawn? InputResetter { get; set; }

    /// <summary>Shows on the upper edge how the battle stands.</summary>
    public virtual SceneObject BuildProgress() => LevelTimerController.Build(Spawns);

    /// <summary>Places whatever the banner speaks for.</summary>
    public virtual void Announce(AlertView banner)
    {
        Place(new FinishThemAlertInvoker(Spawns, banner));
        Place(new WaveChangeSequence
        {
            SpawnContext = Spawns,
            GameplayStatesManager = States,
            WaveResultController = WaveResult,
            Banner = new WaveBanner(banner),
        });
    }

    /// <summary>Places a mode's entry point, with what the modes have in common.</summary>
    protected T PlaceEntry<T>(T entry) where T : BattleEntryPoint
    {
        entry.LevelManager = Level;
        entry.SpawnContext = Spawns;
        entry.EnemyPooler = Place(EnemyStaging.Pooler());
        entry.LootSpawner = EnemyStaging.Loot(Spawns);
        entry.CameraActionInvoker = Place(new CameraActionInvoker { SpawnContext = Spawns, Camera = Camera });
        entry.StateManager = States;
        entry.PopupChainContainer = Place(new PopupChainsContainer());
        entry.Outcome = Outcome;
        entry.LevelSaver = Boosters.LevelSaver = Saver;
        Saver.SpawnContext = Spawns;
        entry.LocationRoot = Objects.New("LocationRoot");
        return Place(entry);
    }

    /// <summary>Places the entry of a battle of waves on a land, with what madness and a boss need.</summary>
    protected T PlaceLandEntry<T>(T entry) where T : LandEntryPoint
    {
        entry.MadnessController = Madness;
        entry.MadnessEnforcer = MadnessStaging.Enforcer(Spawns, Input);
        entry.EnemyRespawn = Place(new EnemyRespawn { MaxDistanceToPlayer = 25, RespawnDistance = 24 });
        entry.BorderPlacer = Border;
        entry.WaveResultController = WaveResult;
        return PlaceEntry(entry);
    }

    /// <summary>Puts a component into the scene, on an object of its own.</summary>
    public static T Place<T>(T component) where T : Component
    {
        Objects.New(typeof(T).Name).With(component);
        return component;
    }

    /// <summary>So near that the robot is twice as large as in the fight; it stands below the headline.</summary>
    static VirtualCamera HeroCamera() => Objects.New("HeroCamera").Turned(40, 0, 0)
        .With(new Framing { Distance = 17, Offset = 2 * Vector3.Up })
        .Add(new VirtualCamera { FieldOfView = BattleCamera.FieldOfView, Priority = -1 });
}
