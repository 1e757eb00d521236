namespace ActionKit;

/// <summary>Where the mouse points, as seen from the robot.</summary>
static class Cursor
{
    /// <summary>World x and z from the robot to the point of its ground under the cursor; zero without a robot or camera.</summary>
    public static Vector2 FromRobot()
    {
        if (Camera.Main is not { } camera || LevelManager.Player is not { } player) return Vector2.Zero;

        var (eye, robot) = (camera.Transform.Position, player.Transform.Position);
        var sight = camera.ScreenToWorld(new(Input.Pointer, 1)) - eye;
        // Above the horizon the sight never meets the ground, but it still has a direction.
        return sight.Y < 0 ? (eye + sight * ((robot.Y - eye.Y) / sight.Y) - robot).XZ : sight.XZ * camera.Far;
    }
}
