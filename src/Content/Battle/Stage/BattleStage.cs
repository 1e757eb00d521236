/*
 * Builds the fixed objects of a battle scene in its constructor and hands them references to one
 * another. Each component gets an object of its own through Place, and the ones that other code
 * needs are kept as properties. The enemy spawn context, the states manager and the camera are
 * single instances shared by many of the others. The entry point comes last, because it takes
 * nearly all the rest.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>The components that the areas of a battle scene wire to one another. Each stands in the scene already.</summary>
public sealed class BattleStage
{
    public BattleStage()
    {
        BattleCamera.Main();
        // The switcher must get the same two distances as BattleCamera.FollowingByShape. Require
        // then picks the camera component off the object, since the other components refer to that
        // and not to the object.
        Camera = BattleCamera.Following()
            .With(new CameraOrientationSwitcher { PortraitDistance = BattleCamera.Distance, LandscapeDistance = BattleCamera.WideDistance })
            .Require<VirtualCamera>();
        Input = Place(new InputManager());
        Game = Place(new GameManager());
        Hud = Place(new HudManager());
        Level = Place(new LevelManager { PlayerCamera = Camera });
        // Must stay above everything that takes Spawns, as States must above its users: a property
        // read before it is assigned would hand over null.
        Spawns = Place(new EnemySpawnContext());
        States = Place(new GameplayStatesManager { Config = BattleStates.Config });
        Outcome = Place(new ArcadeModeContext { GameplayStatesManager = States, SpawnContext = Spawns });
        WaveResult = Place(new WaveResultController { SpawnContext = Spawns, StatesManager = States });

        // Kept in a local, like the madness controller, so that the saver and the entry point
        // below receive the same instance.
        var cameraRestorer = Place(new CameraStateRestorer { Camera = Camera });
        var madness = Place(new MadnessController { SpawnContext = Spawns, GameplayStatesManager = States });
        Saver = Place(new MadnessLevelSaver
        {
            SpawnContext = Spawns, CameraRestorer = cameraRestorer, EnemiesLayers = GameLayers.Enemies, MadnessController = madness,
        });
        // The Place calls inside this initializer run before the entry point itself is placed, so
        // its object is created after those of its parts.
        Entry = Place(new MadnessEntryPoint
        {
            MadnessController = madness,
            MadnessEnforcer = MadnessStaging.Enforcer(Spawns, Input),
            LevelManager = Level,
            SpawnContext = Spawns,
            EnemyPooler = Place(EnemyStaging.Pooler()),
            LootSpawner = EnemyStaging.Loot(Spawns),
            EnemyRespawn = Place(new EnemyRespawn { MaxDistanceToPlayer = 30, RespawnDistance = 21 }),
            BorderPlacer = Place(new BossBorderPlacer
            {
                SpawnContext = Spawns, BossAreaHalfSize = BossFence.HalfSize, TurnsWithWindow = true,
            }),
            CameraActionInvoker = Place(new CameraActionInvoker { SpawnContext = Spawns, Camera = Camera }),
            StateManager = States,
            PopupChainContainer = Place(new PopupChainsContainer()),
            ArcadeModeContext = Outcome,
            WaveResultController = WaveResult,
            LevelSaver = Saver,
            CameraStateRestorer = cameraRestorer,
            LocationRoot = Objects.New("LocationRoot"),
        });
    }

    /// <summary>The one that follows the robot.</summary>
    public VirtualCamera Camera { get; }
    public InputManager Input { get; }
    public GameManager Game { get; }
    public HudManager Hud { get; }
    public LevelManager Level { get; }
    public EnemySpawnContext Spawns { get; }
    public GameplayStatesManager States { get; }
    public ArcadeModeContext Outcome { get; }
    public WaveResultController WaveResult { get; }
    public LevelSaver Saver { get; }
    public ArcadeEntryPoint Entry { get; }

    /// <summary>It comes with the robot's sticks; the HUD adds the skill's.</summary>
    public InputReseterOnBossSpawn? InputReseter { get; set; }

    /// <summary>Puts a component into the scene, on an object of its own.</summary>
    public static T Place<T>(T component) where T : Component
    {
        // The name comes from the type known at the call, not from the property that receives it:
        // Saver is declared as LevelSaver, yet its object is called MadnessLevelSaver.
        Objects.New(typeof(T).Name).With(component);
        return component;
    }
}
