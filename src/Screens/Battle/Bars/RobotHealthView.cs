namespace Screens;

/// <summary>The robot's health as a bar and a number.</summary>
public sealed class RobotHealthView : Script
{
    public ProgressBar Bar = null!;
    public Label Number = null!;

    protected override void OnLateFrame(float dt)
    {
        if (LevelManager.Player?.Health is not { } health) return;
        Bar.Set(health.Current, 0, health.Maximum);
        Number.SetNumber(AssignableHealthBar.NumberFor(health));
    }
}
