/*
 * Assembles the battle's interface from a BattleSetup on canvases stacked by order, then places
 * the controllers that drive it. Add works from the bottom up, because the controllers need the
 * popups, bars and skill button that the canvases before them produced. The sticks in setup.Input
 * must exist before Add is called.
 */
using static Screens.BattleSetup;

namespace Screens;

/// <summary>All that the player reads and presses in a battle, but for the sticks and the cards.</summary>
public static class BattleHud
{
    /// <summary>The order of its canvases: displays, then what crosses them, then what stops the battle.</summary>
    public const int DisplayOrder = 10, BannerOrder = 20, SplashOrder = GuiLayers.PopupOrder - 10;

    /// <summary>
    /// Only the builder is registered, so a pointer is made when the template is asked for by name.
    /// </summary>
    public static void Register(Catalogue catalogue) => catalogue.AddTemplate("hud/boss-pointer", Pointer.Build);

    public static void Add(BattleSetup setup)
    {
        // On a canvas of the usual scale, as the floating health bars are.
        setup.Hud.Elements.Add(Ui.Canvas("OverRobot", DisplayOrder - 1, navigable: false).Holding(PlayerReloadIndicatorController.Build()));

        // The curtain is built ahead of its canvas because BossBar needs its script, though it is
        // drawn among the banners, above the displays.
        var curtain = BossCurtain.Build().As(out BossCurtain bossCurtain);
        setup.Hud.Elements.Add(Ui.Canvas("Displays", DisplayOrder, navigable: false).Widescreen().Holding(
            PointersController.Build(),
            RobotHealthView.Build(),
            CharacterStatUpdater.Build(),
            SkillHud.Build(out var skill),
            TopBar.Build(setup.BuildProgress()).As(out var topBar),
            BossBar.Build(bossCurtain).As(out BossBar bossBar),
            GameSpeedupButton.Build(setup.States),
            TopBar.PauseButton()));

        // Without an InputResetter the assignment is skipped.
        setup.InputResetter?.AbilityJoystick = skill.Joystick;
        Place(new ControlsManager
        {
            ControlsObjects =
            [
                new(PlayerControlsType.Movement, setup.Input.MovementStick!.Object),
                new(PlayerControlsType.Shooting, setup.Input.AimStick!.Object),
                new(PlayerControlsType.UseSkill, skill.Object),
            ],
        });

        setup.Hud.Elements.Add(Ui.Canvas("Banners", BannerOrder, navigable: false).Widescreen().Holding(
            GUILevelGoal.Build(setup.Goal), MadnessNotice.Build(setup.Madness), AlertView.Build().As(out AlertView alert), curtain));

        LastBlow.Add();
        // This canvas is not added to setup.Hud.Elements as the other three are. The victory
        // splash goes into setup.Outcome, which PlayerStateController receives below.
        Ui.Canvas("Splashes", SplashOrder, navigable: false).Widescreen().Holding(
            PauseSplash.Build(setup).As(out ExistingPopup pause),
            Deathsplash.Build(setup).As(out ExistingPopup death),
            Banners.Victory(Finale.IsHere).As(out setup.Outcome.VictorySplash));

        Place(new PlayerStateController
        {
            StatesManager = setup.States, PausePopup = pause, DeathPopup = death, CargoHolder = setup.Cargo, Outcome = setup.Outcome,
        });
        Place(new FallenRecorder { SpawnContext = setup.Spawns, LevelSaver = setup.Saver, CargoHolder = setup.Cargo });
        Place(new WelcomeBack { SpawnContext = setup.Spawns, Boosters = setup.Boosters });
        // It shares the pause popup with PlayerStateController, so both work on one object.
        Place(new AutoPauseEnabler { StatesManager = setup.States, PausePopup = pause });
        setup.Announce(alert);
        // It links parts of the displays and the banners, so both canvases must be built by now.
        Place(new BossGUIController(setup, bossBar, bossCurtain, topBar));
    }
}
