using ActionKit;

namespace Content;

/// <summary>
/// Near the robot's death a thin rim round the picture flares red with each heartbeat. What is red inside must still be seen.
/// </summary>
sealed class FailingSight : Script
{
    /// <summary>How red the edge is between two beats and at the height of one, with nothing left; half of that when it begins.</summary>
    const float Glimmer = 0.35f, Flare = 0.9f;

    static readonly Colour Alarm = Colour.Hex(0xF0102C);

    Atmosphere air = null!;

    protected override void OnCreated() => air = Require<Atmosphere>();

    protected override void OnLateFrame(float dt)
    {
        air.Edge = Colour.Clear;
        if (LevelManager.Player?.Health is not { Current: > 0 } health || !RobotCondition.IsHealthLow(health)) return;

        float beat = Maths.Clamp01(RobotCondition.Heartbeat);
        float need = 1 - 0.5f * health.Current / (RobotCondition.LowHealth * health.Maximum);
        air.Edge = Alarm.WithAlpha(need * float.Lerp(Glimmer, Flare, beat));
    }
}
