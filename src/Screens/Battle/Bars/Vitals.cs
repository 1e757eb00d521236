namespace Screens;

/// <summary>The robot's health and ammunition.</summary>
static class Vitals
{
    const float BarHeight = 64;

    static readonly Sprite Cartridge = new(new(14, 30), (canvas, size) =>
    {
        canvas.Box(new(1, 0, size.X - 1, size.Y - 4), size.X / 2, Theme.Orange);
        canvas.Box(new(0, size.Y * 0.4f, size.X, size.Y), 2, Theme.Yellow);
    });

    /// <summary>On the lower edge: left of the skill, or in the left corner of a wide window.</summary>
    public static SceneObject Health()
    {
        var view = new RobotHealthView();
        var bar = Ui.Gauge(Theme.Green, BarHeight, trails: true).Named("Health").As(out view.Bar).Holding(
            Ui.Label().Stretched(0, 0, 0, 4).As(out view.Number),
            Ui.Icon("icons/heart", 100).Pinned(Alignment.Left, x: 4).With(new LowHealthHeart()));
        return bar.With(view).ByShape(
            tall => tall.Wide(360).Pinned(Alignment.Bottom, x: -(SkillHud.ButtonSize + 360) / 2 - Theme.Gap, y: SkillHud.Middle),
            wide => wide.Wide(520).Anchored(Alignment.BottomLeft, x: 2 * Theme.Margin, y: Theme.Margin));
    }

    /// <summary>A sliver under the bar that floats over the robot, where the eye is.</summary>
    public static SceneObject Ammunition()
    {
        const float Height = 20, Edge = 4, PlateWidth = 96, PlateHeight = 46;
        var view = new PlayerReloadIndicatorView();
        // On a plate and beside a cartridge, since a bare number there would pass for damage.
        var count = Ui.Image(Plates.Rounded(PlateHeight / 3)).Named("Count").Tinted(Theme.Ink).Sized(PlateWidth, PlateHeight)
            .Pinned(Alignment.Right, x: PlateWidth / 2 + 10, y: 14).Holding(
                Ui.Image(Cartridge).Pinned(Alignment.Left, x: 18).Sized(14, 30),
                Ui.Label(size: Theme.SmallText).Stretched(28, Edge, 0, 2).As(out view.Text));
        var sliver = Ui.Image(Plates.Rounded(Height / 2)).Named("Rounds").Tinted(Theme.Ink).Sized(BattleGauges.PlayerBarWidth - 16, Height)
            .Pinned(Alignment.Centre, y: -25)
            .Holding(Ui.Image(Plates.Liquid(Theme.Yellow, Height / 2 - Edge)).Stretched(Edge).As(out view.ProgressBarImage), count);
        sliver.With(new ProgressBar { Fill = view.ProgressBarImage }).As(out view.ProgressBar).With(view);
        return Ui.Box("Ammunition").Sized(0).Holding(sliver).With(new OverRobot())
            .With(new FeedbackPlayer(new SoundFeedback("sounds/reloaded"))).As(out FeedbackPlayer reloaded)
            .With(new PlayerReloadIndicatorController { View = view, ReloadFinishFeedback = reloaded });
    }
}
