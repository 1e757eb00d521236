namespace Screens;

/// <summary>Pounds near the robot's death, in step with its ring and its floating bar.</summary>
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
