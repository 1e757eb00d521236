/*
 * Builds two gauges, a health bar at the screen's lower edge and a sliver of ammunition that
 * follows the robot. Each method creates its view first, lets the tree fill the view's fields as
 * it is built, and then attaches the view.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>The robot's health and ammunition.</summary>
static class Vitals
{
    const float BarHeight = 64;

    /// <summary>On the lower edge, left of the skill.</summary>
    public static SceneObject Health()
    {
        var view = new RobotHealthView();
        var bar = Ui.Gauge(Theme.Green, BarHeight, trails: true).Named("Health").As(out view.Bar).Holding(
            Ui.Label().Stretched(0, 0, 0, 4).As(out view.Number),
            Ui.Icon("icons/heart", 100).Pinned(Alignment.Left, x: 4).As(out view.Heart));
        // The width is set first because the offset reads it: half the button, half the bar and a
        // gap leave just that gap between the two.
        return bar.With(view).ByShape((it, wide) => it.Wide(wide ? 560 : 360)
            .Pinned(Alignment.Bottom, x: -(SkillHud.ButtonSize + it.UiRect.Width) / 2 - Theme.Gap, y: SkillHud.Middle));
    }

    /// <summary>A sliver under the bar that floats over the robot, where the eye is.</summary>
    public static SceneObject Ammunition()
    {
        // The fill's corner radius is 10 - 4 = 6, which keeps its ends parallel to the frame's.
        const float Height = 20, Edge = 4;
        var view = new PlayerReloadIndicatorView();
        var sliver = Ui.Image(Plates.Rounded(Height / 2)).Named("Rounds").Tinted(Theme.Ink).Sized(BattleGauges.PlayerBarWidth - 16, Height)
            .Pinned(Alignment.Centre, y: -23).Holding(
                Ui.Image(Plates.Liquid(Theme.Yellow, Height / 2 - Edge)).Stretched(Edge).As(out view.ProgressBarImage),
                Ui.Label(size: Theme.BodyText).Sized(80, 44).Aligned(Alignment.Left).Pinned(Alignment.Right, x: 56)
                    .As(out view.Text));
        // Only after the children are built is ProgressBarImage there to be handed over.
        sliver.With(new ProgressBar { Fill = view.ProgressBarImage }).As(out view.ProgressBar).With(view);
        return Ui.Box("Ammunition").Sized(0).Holding(sliver).With(new OverRobot())
            .With(new FeedbackPlayer(new SoundFeedback("sounds/reloaded"))).As(out FeedbackPlayer reloaded)
            .With(new PlayerReloadIndicatorController { View = view, ReloadFinishFeedback = reloaded });
    }
}
