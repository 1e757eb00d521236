namespace ActionKit;

/// <summary>Runs away from the target.</summary>
public sealed class FleeAction : SteeringAction
{
    /// <summary>Farther than this it stands.</summary>
    public float SafeDistance = 12;

    protected override Vector3 Course() => Brain.ToTarget is var way && way.Length() < SafeDistance ? -way.Normalized : Vector3.Zero;
}
