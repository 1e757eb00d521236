using ActionKit;

namespace Game;

/// <summary>One robot of the garage, which steps on and off the stage.</summary>
/// <param name="model">Hidden until the robot is shown.</param>
public sealed class GarageVehicle(
    RobotNameType type, SceneObject? model = null, FeedbackPlayer? entrance = null, [Dormant] FeedbackPlayer? farewell = null) : Script
{
    public RobotNameType CachedVehicleType => type;
    public SceneObject? Model => model;

    public bool IsActive
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            model?.Active = value;
            (value ? entrance : farewell)?.Play();
        }
    }
}
