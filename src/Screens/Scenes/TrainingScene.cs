/*
 * Assembles the training battle in one pass of Build: camera, input and HUD, managers, lessons,
 * and at the end the SceneBoot that receives them. Objects made early are handed to later ones, so
 * the statements cannot be freely reordered. The sticks and the skill display yield the two
 * controls that the lessons take, and one states manager is shared by the cards, the pause and the
 * lessons.
 */
using static Screens.BattleSetup;

namespace Screens;

/// <summary>A new player's first minute: the training ground, with no more of a battle than its lessons need.</summary>
static class TrainingScene
{
    public static void Build()
    {
        BattleCamera.Main();
        var camera = BattleCamera.FollowingByShape();
        var confiner = camera.Require<Confiner>();
        confiner.Area = TrainingPlace.Yard;
        confiner.Sides = 0.1f;
        confiner.Top = 0.2f;
        confiner.Bottom = 0.1f;

        var (input, hud) = (Place(new InputManager()), Place(new HudManager()));
        var states = Place(new GameplayStatesManager { Config = BattleStates.Config });
        Place(new GameManager());
        Place(new CharacterLevelInitializer
        {
            RobotsConfig = Assets.Load<RobotStatsConfig>(GameTables.RobotStats),
            // Nobody rises a level here, but the robot's skill is a card too.
            CardsChoiceController = CardsChoiceController.Add(states),
        });
        BattleParts.AddSelfRepair();
        hud.Elements.Add(RobotSticks.Add(input).Having(out JoystickControls walking));
        hud.Elements.Add(Ui.Canvas("Displays", BattleHud.DisplayOrder, navigable: false).Widescreen().Holding(
            SkillHud.Build(out _).Having(out JoystickControls skill), TopBar.PauseButton()));

        Place(new PlayerStateController { StatesManager = states, PausePopup = Splash() });

        var level = Place(new LevelManager { PlayerCamera = camera.Require<VirtualCamera>() });
        var popups = Place(new PopupChainsContainer());
        // Build leaves this tree inactive and only hands it to SceneBoot as WakesLast. The
        // training ground is created inside it, so that stays inactive too.
        var lessons = Objects.New("Lessons").Inactive()
            .Holding(Objects.Create(Assets.Load<Template>(TrainingPlace.Address)).As(out OnBoardingLocation ground))
            .With(new OnBoardingContext(walking, skill))
            .With(new OnBoardingTutorialTranslator())
            .With(new OnBoardingEndController())
            .With(new OnBoardingEntryPoint(level, states, popups, ground));
        Place(new SceneBoot { ManagersContainer = GameManagers.Battle.Container, WakesLast = lessons });
    }

    /// <summary>
    /// Adds a canvas to the scene as it runs, and returns only the pause popup found within, for
    /// PlayerStateController.
    /// </summary>
    static ExistingPopup Splash()
    {
        Ui.Canvas("Splashes", BattleHud.SplashOrder, navigable: false).Widescreen().Holding(PauseMenu.Build().As(out ExistingPopup pause));
        return pause;
    }
}
