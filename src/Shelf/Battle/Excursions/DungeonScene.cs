/*
 * Assembles the dungeon scene in one pass: the shared excursion setup comes first, because the
 * entry point, camera and displays take their parts from it. The level generator and the enemy
 * pools work from the same plan input, so a kind that a room template brings gets its pool here.
 * Boss feedbacks are set before the displays are added, since DungeonHud appends to one of them,
 * and the boot object receives the finished entry point last.
 */
using Content;
using ActionKit;
using static Screens.BattleSetup;
using static Content.Feedbacks;

namespace Screens;

/// <summary>The dungeon: rooms that hang in the dark, laid out anew at each visit.</summary>
static class DungeonScene
{
    /// <summary>The enemies of a common kind that come at once.</summary>
    const int PoolSize = 14;

    public static void Build()
    {
        var setup = new ExcursionSetup();
        DungeonAir.Build(Passages.FirstLight);
        Objects.New("Ground").Holding(Field.Ground()).With(new Terrain { Obstacles = GameLayers.Obstacles });
        Place(new DungeonMusic { Track = "music/dungeon", BossTrack = "music/boss-graveyard" });

        var input = DungeonPlan.Input();
        var entry = Place(new RogueLikeEntryPoint
        {
            LevelManager = setup.Level, Excursion = setup.Excursion, EnemyLayer = GameLayers.Enemies,
            Generator = Place(new LevelGenerator { Input = input }),
            Poolers = Pools(input.RoomTemplates),
            SpawnPooler = Place(new SimplePool { Builder = SpawnMark.Template, Size = PoolSize }),
            CameraFollower = Place(new CameraFollower { GameCamera = EnemyStaging.BossCamera() }),
        });
        // Assigned after the initializer because Playing needs the entry point's own scene object.
        entry.BossSpawnFeedback = entry.Object.Playing(Sound("stone-grind", pitch: 0.5f), new CameraShakeFeedback(0.25f));
        entry.BossDeathFeedback = entry.Object.Playing(
            Burst(BattleEffects.Shockwave, Colour.White, scale: 1.4f, height: 0.5f), new CameraShakeFeedback(0.5f));
        Place(new RoomCamera { Camera = setup.Camera, Watch = Place(new RoomWatch { Dungeon = entry }) });
        DungeonHud.Add(setup, entry);
        Place(new GameSceneBoot { ManagersContainer = ExcursionScenes.DungeonManagers.Container, LevelEntryPoint = entry });
    }

    /// <summary>One for each kind that any of the rooms may bring.</summary>
    static PoolerDictionary Pools(RogueLikeRoomTemplates rooms)
    {
        var pools = Place(new PoolerDictionary());
        // Repeats across rooms and waves collapse, so a kind gets one pool of 14 here; a basic
        // room without a spawner throws.
        foreach (var type in rooms.Basics.SelectMany(room => room.Peek<EnemySpawner>()!.Waves)
            .SelectMany(wave => wave.WaveElements).Select(element => element.EnemyType).Distinct()) Add(type, PoolSize);
        foreach (var type in rooms.Bosses.Select(room => room.Peek<BossSpawner>()!.EnemyType).Distinct()) Add(type, size: 1);
        return pools;

        void Add(ConcreteEnemyType type, int size)
        {
            // First throws for a type missing from GameEnemies.All, so a kind must be listed there
            // before a room may bring it.
            var kind = GameEnemies.All.First(kind => kind.Type == type);
            var pool = new SimplePool { Builder = new(kind.Build), Size = size, PrewarmOverFrames = true };
            pools.Object.Holding(Objects.New($"{type}Pool").With(pool).With(new PoolerPair { EnemyType = type, Pooler = pool }));
        }
    }
}
