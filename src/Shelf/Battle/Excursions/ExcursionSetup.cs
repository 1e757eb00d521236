using Content;
using ActionKit;
using static Screens.BattleSetup;

namespace Screens;

/// <summary>What the scenes outside the lands have in common: the robot, its controls and displays, the pause and the way back.</summary>
sealed class ExcursionSetup
{
    /// <summary>Seconds for which the enemies stand frozen round a robot that has come back.</summary>
    const float HeadStart = 2;

    public ExcursionSetup()
    {
        BattleCamera.Main();
        Camera = BattleCamera.FollowingByShape().Require<VirtualCamera>();
        Input = Place(new InputManager());
        Hud = Place(new HudManager());
        Level = Place(new LevelManager { PlayerCamera = Camera });
        States = Place(new GameplayStatesManager { Config = BattleStates.Config });
        Excursion = Place(new Excursion
        {
            StatesManager = States, LevelManager = Level, PopupChainsContainer = Place(new PopupChainsContainer()),
        });
        Place(new GameManager());
        Place(new PlainRobot
        {
            RobotsConfig = Assets.Load<RobotStatsConfig>(GameTables.RobotStats),
            CardsConfig = Assets.Load<CardAbilityConfig>(GameTables.Cards),
        });
        BattleParts.AddSelfRepair();
        BattleParts.AddFairRespawn(HeadStart);
    }

    public VirtualCamera Camera { get; }
    public InputManager Input { get; }
    public HudManager Hud { get; }
    public LevelManager Level { get; }
    public GameplayStatesManager States { get; }
    public Excursion Excursion { get; }
}
