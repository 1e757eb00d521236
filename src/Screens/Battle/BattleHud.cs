using static Screens.BattleStage;

namespace Screens;

/// <summary>All that the player reads and presses in a battle, but for the sticks and the cards.</summary>
public static class BattleHud
{
    /// <summary>The order of its canvases: displays, then what crosses them, then what stops the battle.</summary>
    public const int DisplayOrder = 10, BannerOrder = 20, SplashOrder = GuiLayers.PopupOrder - 10;

    public static void Register(Catalogue catalogue) => catalogue.AddTemplate("hud/boss-pointer", Pointer.Build);

    public static void Add(BattleStage stage)
    {
        // On a canvas of the usual scale, as the floating health bars are.
        stage.Hud.Elements.Add(Ui.Canvas("OverRobot", DisplayOrder - 1, navigable: false).Holding(PlayerReloadIndicatorController.Build()));

        var curtain = BossCurtain.Build().As(out BossCurtain bossCurtain);
        stage.Hud.Elements.Add(Ui.Canvas("Displays", DisplayOrder, navigable: false).Widescreen().Holding(
            PointersController.Build(),
            RobotHealthView.Build(),
            CharacterStatUpdater.Build(),
            SkillHud.Build(out var skill),
            TopBar.Build(stage.BuildProgress()).As(out var topBar),
            BossBar.Build(bossCurtain).As(out BossBar bossBar),
            GameSpeedupButton.Build(stage.States),
            TopBar.PauseButton()));

        stage.InputReseter?.AbilityJoystick = skill.Joystick;
        Place(new ControlsManager
        {
            ControlsObjects =
            [
                new(PlayerControlsType.Movement, stage.Input.MovementStick!.Object),
                new(PlayerControlsType.Shooting, stage.Input.AimStick!.Object),
                new(PlayerControlsType.UseSkill, skill.Object),
            ],
        });

        stage.Hud.Elements.Add(Ui.Canvas("Banners", BannerOrder, navigable: false).Widescreen().Holding(
            GUILevelGoal.Build(stage.Goal), AlertView.Build().As(out AlertView alert), curtain));

        Ui.Canvas("Splashes", SplashOrder, navigable: false).Widescreen().Holding(
            PauseSplash.Build(stage).As(out ExistingPopup pause),
            Deathsplash.Build(stage).As(out ExistingPopup death),
            Banners.Victory(Finale.IsHere).As(out stage.Outcome.VictorySplash));

        Place(new PlayerStateController
        {
            StatesManager = stage.States, PausePopup = pause, DeathPopup = death, CargoHolder = stage.Cargo,
        });
        Place(new WelcomeBack { SpawnContext = stage.Spawns });
        Place(new AutoPauseEnabler { StatesManager = stage.States, PausePopup = pause });
        stage.Announce(alert);
        Place(new BossGUIController(stage, bossBar, bossCurtain, topBar));
    }
}
