namespace ActionKit;

/// <summary>Walks to the target. The crowd keeps it out of its neighbours.</summary>
public class MoveToTargetAction : SteeringAction
{
    /// <summary>Nearer than this it stands.</summary>
    public float StopDistance = 0.5f;

    protected override Vector3 Course() => Brain.ToTarget is var way && way.Length() > StopDistance ? way : Vector3.Zero;
}
