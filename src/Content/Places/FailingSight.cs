using ActionKit;

namespace Content;

/// <summary>Near the robot's death the dark edge of the picture closes in with each heartbeat.</summary>
sealed class FailingSight : Script
{
    /// <summary>What is added to the edge, always and at the height of a beat.</summary>
    const float Gloom = 0.15f, Throb = 0.5f;

    Atmosphere air = null!;
    float usual;

    protected override void OnCreated()
    {
        air = Require<Atmosphere>();
        usual = air.Vignette;
    }

    protected override void OnLateFrame(float dt)
    {
        bool isFailing = LevelManager.Player?.Health is { Current: > 0 } health && RobotCondition.IsHealthLow(health);
        air.Vignette = usual + (isFailing ? Gloom + Throb * MathF.Max(0, RobotCondition.Heartbeat) : 0);
    }
}
