using Game;
using static Content.BattleStage;

namespace Content;

/// <summary>The battle on a walled field. Each area adds its objects with one line; the managers come with the boot.</summary>
static class ArcadeScene
{
    /// <summary>Seconds for which the enemies stand frozen round a robot that was revived.</summary>
    const float HeadStart = 3;

    public static void Build()
    {
        var stage = new BattleStage();
        Place(new GameSceneBoot { ManagersContainer = GameManagers.Battle.Container, LevelEntryPoint = stage.Entry });

        // Enemies and waves.
        stage.AddBossStaging();
        Place(new BossSpawnLevelSaver { SpawnContext = stage.Spawns, LevelSaver = stage.Saver });

        // The robot, its sticks and its pickups.
        var setUp = Place(new CharacterLevelInitializer { RobotsConfig = Assets.Load<RobotStatsConfig>(GameTables.RobotStats) });
        stage.Hud.Elements.Add(RobotSticks.Add(stage.Input));
        Place(new InputReseterOnBossSpawn
        {
            SpawnContext = stage.Spawns, MoveJoystick = stage.Input.MovementStick, ShootJoystick = stage.Input.AimStick,
        });
        Place(new DestroyProjectilesOnPlayerRespawn());
        Place(new FreezeEnemiesOnPlayerRespawn { StatusEffectData = new() { EffectType = StatusEffectType.Freeze, Duration = HeadStart } });

        // Cards.
        setUp.CardsChoiceController = CardChoice.Add(stage);

        // Displays, skills and splashes.
        BattleHud.Add(stage);

        // Pace and reports.
        Place(new GameTimeScaleSpeedUp { SpawnContext = stage.Spawns, StatesManager = stage.States });
        Place(new LevelTimeTracker { SpawnContext = stage.Spawns, InputManager = stage.Input });
        Place(new EndLevelIssueTracker { SpawnContext = stage.Spawns });
    }
}
