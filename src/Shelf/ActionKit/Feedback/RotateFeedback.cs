namespace ActionKit;

/// <summary>Turns an object, in degrees, also by more than a full circle.</summary>
public sealed class RotateFeedback : ChangeFeedback<Transform, Vector3>
{
    protected override Vector3 Read(Transform target) => target.LocalEuler;
    protected override void Write(Transform target, Vector3 value) => target.LocalEuler = value;
    protected override Vector3 Between(Vector3 start, Vector3 finish, float share) => Vector3.Lerp(start, finish, share);
}
