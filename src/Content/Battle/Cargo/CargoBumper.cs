using ActionKit;

namespace Content;

/// <summary>Eases the robot out of the cargo. It is slower than any robot walks, so nobody is ever shut in behind it.</summary>
sealed class CargoBumper : Script
{
    /// <summary>Units a second for each unit of depth, and at most.</summary>
    const float Firmness = 14, MostSpeed = 2.4f;

    public float Radius;

    protected override void OnFrame(float dt)
    {
        if (LevelManager.Player?.Controller is not { } robot) return;
        var apart = (robot.Transform.Position - Transform.Position).Flat;
        float depth = Radius + robot.Radius - apart.Length();
        if (depth <= 0) return;

        var outwards = apart == Vector3.Zero ? Vector3.Right : apart.Normalized;
        robot.Move(outwards * MathF.Min(depth, MathF.Min(Firmness * depth, MostSpeed) * dt));
    }
}
