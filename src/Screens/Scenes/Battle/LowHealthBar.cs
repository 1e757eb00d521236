namespace Screens;

/// <summary>Turns the robot's health bar red near death, and makes it beat like a heart.</summary>
sealed class LowHealthBar(Sprite well, Sprite failing) : Script
{
    /// <summary>The share by which it grows with each beat.</summary>
    const float Swell = 0.2f;

    ProgressBar bar = null!;

    protected override void OnCreated() => bar = Require<ProgressBar>();

    protected override void OnLateFrame(float dt)
    {
        bool isFailing = bar.Value < RobotCondition.LowHealth;
        bar.Fill!.Sprite = isFailing ? failing : well;
        Transform.LocalScale = new(isFailing ? 1 + Swell * RobotCondition.Heartbeat : 1);
    }
}
