using ActionKit;

namespace Game;

/// <summary>Keeps a damage spot at the robot's feet, which makes it an aura.</summary>
public sealed class StaysWithRobot : Script
{
    protected override void OnLateFrame(float dt)
    {
        if (LevelManager.Player is { } robot) Transform.Position = robot.Transform.Position;
    }
}
