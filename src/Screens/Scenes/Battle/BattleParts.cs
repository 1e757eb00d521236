using static Screens.BattleSetup;

namespace Screens;

/// <summary>What the scenes of all modes have in common. A scene adds each with one line; the managers come with the boot.</summary>
static class BattleParts
{
    /// <summary>
    /// Seconds that a revived robot has before the enemies round it stir: time to look, and to walk out of a corner that is packed
    /// with them.
    /// </summary>
    const float HeadStart = 4.6f;

    /// <summary>So much of a new robot's health comes back in a minute without a hit.</summary>
    const float SelfRepair = 10;

    /// <summary>Gives back a little to who is careful.</summary>
    public static void AddSelfRepair() =>
        Place(new CharacterAutoHealApplier { HealAmount = SelfRepair * CharacterAutoHealApplier.Beat / 60 });

    /// <param name="headStart">Seconds for which the enemies stand frozen, and nothing hurts the robot.</param>
    public static void AddFairRespawn(float headStart)
    {
        Place(new DestroyProjectilesOnPlayerRespawn());
        Place(new FreezeEnemiesOnPlayerRespawn { StatusEffectData = new() { EffectType = StatusEffectType.Freeze, Duration = headStart } });
        Place(new ShelterRobotOnRespawn { Seconds = headStart });
    }

    public static void AddBoot(this BattleSetup setup) =>
        Place(new GameSceneBoot { ManagersContainer = GameManagers.Battle.Container, LevelEntryPoint = setup.Entry });

    public static void AddEnemies(this BattleSetup setup)
    {
        setup.AddBossStaging();
        Place(new BossSpawnLevelSaver { LevelSaver = setup.Saver });
        Place(new CharacterHeightObserver());
    }

    public static void AddRobotWithCards(this BattleSetup setup)
    {
        var levels = Place(new CharacterLevelInitializer { RobotsConfig = Assets.Load<RobotStatsConfig>(GameTables.RobotStats) });
        setup.Hud.Elements.Add(RobotSticks.Add(setup.Input));
        setup.InputResetter = Place(new InputResetterOnBossSpawn
        {
            MoveJoystick = setup.Input.MovementStick, ShootJoystick = setup.Input.AimStick,
        });
        AddSelfRepair();
        Place(new LastMoment());
        AddFairRespawn(HeadStart);
        levels.CardsChoiceController = CardsChoiceController.Add(setup.States);
    }

    /// <summary>For waves only: when a stage of an escort ends, its defence begins.</summary>
    public static void AddHunt(this BattleSetup setup) =>
        Place(new GameTimeScaleSpeedUp { SpawnContext = setup.Spawns, StatesManager = setup.States });

    public static void AddReports(this BattleSetup setup)
    {
        Place(new LevelTimeTracker { SpawnContext = setup.Spawns, InputManager = setup.Input });
        Place(new EndLevelIssueTracker { SpawnContext = setup.Spawns });
    }
}
