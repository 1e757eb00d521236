using ActionKit;

namespace Game;

/// <summary>One robot of the garage, which steps on and off the stage.</summary>
public sealed class GarageVehicle : Script
{
    public RobotNameType CachedVehicleType;

    /// <summary>Authored as hidden, unless <see cref="IsActive"/> is authored too.</summary>
    public SceneObject? Model;

    public FeedbackPlayer? EnableFeedback, DisableFeedback;

    [field: Authored]
    public bool IsActive
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Model?.Active = value;
            (value ? EnableFeedback : DisableFeedback)?.Play();
        }
    }
}
