using ActionKit;

namespace Game;

/// <summary>Keeps the robot's camera on the field if that has an end, and on the arena while there is one.</summary>
public sealed class CameraConfinement : Script
{
    public BattleGround Ground = null!;

    /// <summary>
    /// The shares of the picture that may lie beyond the field: little, so that a robot at the wall sees what comes, but it must keep clear
    /// of the gauges.
    /// </summary>
    static readonly (float Sides, float Top, float Bottom) FieldMargins = (0.22f, 0.26f, 0.24f);

    /// <summary>Those beyond the arena: room for the boss's bar above and the controls below.</summary>
    static readonly (float Sides, float Top, float Bottom) ArenaMargins = (0.04f, 0.19f, 0.11f);

    protected override void OnFrame(float dt)
    {
        if (LevelManager.Instance.Live()?.PlayerCamera.Live()?.Get<Confiner>() is not { } confiner) return;
        confiner.Area = Ground.OpenGround;
        (confiner.Sides, confiner.Top, confiner.Bottom) = Ground.GetBossBorder().IsSet ? ArenaMargins : FieldMargins;
    }
}
