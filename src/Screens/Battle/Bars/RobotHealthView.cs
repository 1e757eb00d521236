namespace Screens;

/// <summary>The robot's health as a bar and a number. Near its death it turns red and the heart pounds.</summary>
public sealed class RobotHealthView : Script
{
    const float Height = 64;

    readonly Sprite well = Liquid(Theme.Green), failing = Liquid(Theme.Red);
    ProgressBar bar = null!;
    Label number = null!;

    /// <summary>On the lower edge: left of the skill, or in the left corner of a wide window.</summary>
    public static SceneObject Build()
    {
        var view = new RobotHealthView();
        return Ui.Gauge(Theme.Green, Height, trails: true, covered: 36).Named("Health").As(out view.bar)
            .Holding(
                Ui.Label().Stretched(0, 0, 0, 4).As(out view.number),
                Ui.Icon("icons/heart", 100).Pinned(Alignment.Left, x: 4).With(new LowHealthHeart()))
            .With(view)
            .ByShape(
                tall => tall.Wide(360).Pinned(Alignment.Bottom, x: -(SkillHud.ButtonSize + 360) / 2 - Theme.Gap, y: SkillHud.Middle),
                wide => wide.Wide(520).Anchored(Alignment.BottomLeft, x: 2 * Theme.Margin, y: Theme.Margin));
    }

    protected override void OnLateFrame(float dt)
    {
        if (LevelManager.Player?.Health is not { } health) return;
        bar.Set(health.Current, 0, health.Maximum);
        bar.Fill!.Sprite = RobotCondition.IsHealthLow(health) ? failing : well;
        number.SetNumber(AssignableHealthBar.NumberFor(health));
    }

    static Sprite Liquid(Swatch swatch) => Plates.Liquid(swatch, Height / 2 - Theme.Border);

    /// <summary>In step with the robot's ring and its floating bar.</summary>
    sealed class LowHealthHeart : Script
    {
        /// <summary>The share by which it grows with each beat.</summary>
        const float Swell = 0.3f;

        protected override void OnLateFrame(float dt)
        {
            bool isFailing = LevelManager.Player?.Health is { Current: > 0 } health && RobotCondition.IsHealthLow(health);
            Transform.LocalScale = new(isFailing ? 1 + Swell * RobotCondition.Heartbeat : 1);
        }
    }
}
