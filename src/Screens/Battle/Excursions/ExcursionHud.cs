using static Screens.BattleStage;

namespace Screens;

/// <summary>The displays of a battle outside the lands, which has neither experience nor waves.</summary>
static class ExcursionHud
{
    /// <summary>Where the second line of a tall window has its middle: the signs above it are lower than in other battles.</summary>
    public const float SecondLine = TopBar.SecondLine + 20;

    /// <param name="displays">What the scene itself shows among them.</param>
    public static void Add(ExcursionStage stage, params SceneObject[] displays)
    {
        stage.Hud.Elements.Add(RobotSticks.Add(stage.Input));
        stage.Hud.Elements.Add(Ui.Canvas("OverRobot", BattleHud.DisplayOrder - 1, navigable: false)
            .Holding(PlayerReloadIndicatorController.Build()));
        stage.Hud.Elements.Add(Ui.Canvas("Displays", BattleHud.DisplayOrder, navigable: false).Widescreen().Holding(
            RobotHealthView.Build(), SkillHud.Build(out _), TopBar.PauseButton()).Holding(displays));
        Ui.Canvas("Splashes", BattleHud.SplashOrder, navigable: false).Widescreen().Holding(
            ExcursionPause.Build(stage.Excursion).As(out ExistingPopup pause), Banners.Victory().As(out stage.Excursion.VictorySplash));
        Place(new PlayerStateController { StatesManager = stage.States, PausePopup = pause });
        Place(new AutoPauseEnabler { StatesManager = stage.States, PausePopup = pause });
    }
}
