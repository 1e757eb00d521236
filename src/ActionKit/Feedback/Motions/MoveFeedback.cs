/*
 * Reads, writes and blends LocalPosition for the base class, so the motion is relative to the
 * parent and goes along when that moves.
 */
namespace ActionKit;

/// <summary>Moves an object within its parent.</summary>
public sealed class MoveFeedback : ChangeFeedback<Transform, Vector3>
{
    protected override Vector3 Read(Transform target) => target.LocalPosition;
    protected override void Write(Transform target, Vector3 value) => target.LocalPosition = value;
    protected override Vector3 Between(Vector3 start, Vector3 finish, float share) => Vector3.Lerp(start, finish, share);
}
