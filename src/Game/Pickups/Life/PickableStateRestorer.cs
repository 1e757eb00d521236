using ActionKit;

namespace Game;

/// <summary>Keeps how a pickup lies.</summary>
public sealed class PickableStateRestorer : StateRestorer<PickableStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        public Vector3 Position;

        /// <summary>Euler angles, each from 0 up to 360.</summary>
        public Vector3 Rotation;

        public string? FindFault() => null;
    }

    // What is on its way to the robot has reached it when the battle goes on.
    protected override SaveData Capture() => new()
    {
        Position = (Get<FollowTarget>()?.Target.Live() ?? Transform).Position, Rotation = Transform.Euler,
    };

    protected override void Apply(SaveData saved) => (Transform.Position, Transform.Euler) = (saved.Position, saved.Rotation);
}
