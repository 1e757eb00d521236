using static Screens.BattleSetup;

namespace Screens;

/// <summary>What a battle scene needs for its enemies: their bars and numbers, and the staging of a boss.</summary>
public static class EnemyStaging
{
    /// <summary>The pool of a kind of fodder. It is filled in a battle's quiet first seconds, not in one busy frame.</summary>
    const int HordePoolSize = 320;

    /// <summary>The boss's camera stands lower and nearer than the robot's.</summary>
    const float BossPitch = 44, BossDistance = 24;

    /// <summary>Seconds of quiet between the last of a boss and the victory.</summary>
    const float AfterDeath = 0.9f;

    /// <summary>The hits with the smallest and the largest number, in base damages. A plain shot is about 10.</summary>
    const float LightHit = 5, HeavyHit = 50;

    public static EnemyPooler Pooler() => new()
    {
        EnemyPoolSizeOverrides =
        [
            .. GameEnemies.All.Where(kind => kind.IsFodder).Select(kind => new EnemyPoolSizeOverride(kind.Type, HordePoolSize)),
            .. MadnessStaging.HazardPoolSizes,
        ],
    };

    /// <summary>The manager, with the canvas for all that floats over the fighters.</summary>
    public static SceneObject HealthBars() => Objects.New(nameof(HealthBarManager))
        .Holding(Ui.Canvas("Gauges", GameLayers.GaugeOrder, navigable: false).Holding(
            BattleGauges.DamageNumbers()
                .With(new DamageTextScaler
                {
                    MinGauge = LightHit, MaxGauge = HeavyHit, MinScale = 0.95f, MaxScale = 1.4f, MaxColor = Theme.Gold,
                }),

            // Over the numbers: none may hide how much health is left.
            Ui.Box("Bars").Stretched().With(new UiGroup { TakesTouches = false }).As(out var bars)))
        .With(new HealthBarManager
        {
            Canvas = bars,
            LabelTemplate = new(BattleGauges.HealthLabel),
            CrowdPoolSize = HordePoolSize,
            TurnSeconds = BossBody.RoarSeconds,
            HealthBarProperties =
            [
                new(new(BattleGauges.PlayerBar), HealthBarTarget.Player),
                new(new(BattleGauges.EnemyBar), HealthBarTarget.Enemy, ShowOnFull: false),
                new(new(BattleGauges.AllyBar), HealthBarTarget.Ally),
            ],
        });

    /// <summary>Places the spawner of the timeline's drop chests, with its kinds and pools.</summary>
    public static LootSpawner Loot(EnemySpawnContext spawns)
    {
        var usualDrops = new DropLootProvider(Assets.Load<LootDropConfig>(GameTables.ChestDrops));
        return Place(new LootSpawner
        {
            SpawnContext = spawns,
            Kinds = Place(new LootConfigDictionary { Connectors = [new(LootType.DropChest, new(DropChest.Build), usualDrops)] }),
            Poolers = Place(new LootPoolersContainer()),
        });
    }

    /// <summary>It waits until it is given a boss to follow.</summary>
    public static VirtualCamera BossCamera() => Objects.New("BossCamera").Turned(BossPitch, 0, 0)
        .With(new Framing { Distance = BossDistance, Offset = Vector3.Up })
        .Add(new VirtualCamera { FieldOfView = BattleCamera.FieldOfView, Priority = -1 });

    public static BossCameraFollow AddBossStaging(this BattleSetup setup)
    {
        var follow = Place(new BossCameraFollow
        {
            Camera = BossCamera(), SpawnSeconds = BossBody.ArrivalSeconds, DeathSeconds = BossBody.DeathSeconds,
        });
        setup.Outcome.BossDeathTime = BossBody.DeathSeconds + AfterDeath;
        Place(new BossSweep());
        Place(new StrayPickups { Delay = BossFence.RisesAfter });
        var moment = Place(new ExistingPopup { ManualHide = true });
        Place(new BossFarewell
        {
            SpawnContext = setup.Spawns, StatesManager = setup.States, Moment = moment,
            BurstsAfter = BossBody.BurstsAt * BossBody.DeathSeconds,
        });
        Place(new BossTurn
        {
            SpawnContext = setup.Spawns, StatesManager = setup.States, Moment = moment, PosesAfter = BossBody.PoseAt * BossBody.RoarSeconds,
        });
        Place(new RobotOutOfShot
        {
            Outcome = setup.Outcome,
            ArrivalSeconds = follow.SpawnSeconds, TurnSeconds = follow.TurnSeconds, DeathSeconds = follow.DeathSeconds,
        });
        Place(new BossEntranceShelter { CameraFollow = follow });
        Place(new BossCameraZoom { Camera = setup.Camera, BossCameraFollow = follow, CameraFovMultiplier = BattleCamera.BossZoom });
        var bosses = Place(new BossFeedbacks());
        bosses.BossHeralded = bosses.Object.Playing(
            new BurstFeedback(BattleEffects.Herald) { Offset = 0.3f * Vector3.Up }, Feedbacks.Sound("slam", volume: 1.5f, pitch: 0.5f),
            new CameraShakeFeedback(0.6f));
        bosses.BossSpawned = bosses.Object.Playing(
            Feedbacks.Sound("stone-grind", volume: 1.3f, pitch: 0.5f), new CameraShakeFeedback(0.25f));
        bosses.BossDead = bosses.Object.Playing(Feedbacks.Sound("critical-hit", volume: 1.5f, pitch: 0.6f), new CameraShakeFeedback(0.5f));
        return follow;
    }
}
