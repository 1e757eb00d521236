using ActionKit;

namespace Content;

/// <summary>Tells attacks where the robot is going, so that running in circles does not dodge them.</summary>
static class RobotCourse
{
    /// <summary>The way that it makes in those seconds, if it keeps its course.</summary>
    public static Vector3 WayIn(float seconds) => LevelManager.Player?.Controller?.CurrentMovement.Flat * seconds ?? Vector3.Zero;

    /// <summary>Where it then is: on open ground, at least that far from walls and obstacles.</summary>
    /// <param name="bend">Degrees by which that way is turned, for a robot that runs in a curve.</param>
    public static Vector3 PlaceIn(float seconds, float clearance = Terrain.UsualRadius, float bend = 0)
    {
        var robot = LevelManager.Player?.Transform.Position.Flat ?? Vector3.Zero;
        return Terrain.NearestOpen(robot + Quaternion.FromYaw(bend) * WayIn(seconds), clearance);
    }
}
