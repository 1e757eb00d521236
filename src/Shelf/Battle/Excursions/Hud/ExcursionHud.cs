using Content;
using ActionKit;
using static Screens.BattleSetup;

namespace Screens;

/// <summary>The displays of a battle outside the lands, which has neither experience nor waves.</summary>
static class ExcursionHud
{
    /// <summary>Where the second line of a tall window has its middle: the signs above it are lower than in other battles.</summary>
    public const float SecondLine = TopBar.SecondLine + 20;

    /// <param name="displays">What the scene itself shows among them.</param>
    public static void Add(ExcursionSetup setup, params SceneObject[] displays)
    {
        setup.Hud.Elements.Add(RobotSticks.Add(setup.Input));
        setup.Hud.Elements.Add(Ui.Canvas("OverRobot", BattleHud.DisplayOrder - 1, navigable: false)
            .Holding(PlayerReloadIndicatorController.Build()));
        setup.Hud.Elements.Add(Ui.Canvas("Displays", BattleHud.DisplayOrder, navigable: false).Widescreen().Holding(
            RobotHealthView.Build(), SkillHud.Build(out _), TopBar.PauseButton()).Holding(displays));
        Ui.Canvas("Splashes", BattleHud.SplashOrder, navigable: false).Widescreen().Holding(
            ExcursionPause.Build(setup.Excursion).As(out ExistingPopup pause), Banners.Victory().As(out setup.Excursion.VictorySplash));
        Place(new PlayerStateController { StatesManager = setup.States, PausePopup = pause });
        Place(new AutoPauseEnabler { StatesManager = setup.States, PausePopup = pause });
    }
}
