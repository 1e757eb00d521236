using ActionKit;

namespace Game;

/// <summary>The robot's health as a bar and a number, beside a heart that pounds when little is left.</summary>
public sealed class RobotHealthView : Script
{
    /// <summary>The share below which the heart pounds, its beats a second, and how much it swells.</summary>
    const float Low = 0.35f, Beats = 2.2f, Swell = 0.3f;

    public ProgressBar Bar = null!;
    public Label Number = null!;
    public Transform Heart = null!;

    protected override void OnLateFrame(float dt)
    {
        if (LevelManager.Player?.Health is not { } health) return;
        Bar.Set(health.Current, 0, health.Maximum);
        Number.SetNumber(AssignableHealthBar.NumberFor(health));
        float beat = Bar.Value is > 0 and < Low ? Ease.InCubic.At(1 - Clock.Now * Beats % 1) : 0;
        Heart.LocalScale = new(1 + Swell * beat);
    }
}
