/*
 * Reads, writes and blends LocalScale for the base class; a share of 0.5 between (1, 1, 1) and (2,
 * 1, 1) gives (1.5, 1, 1).
 */
namespace ActionKit;

/// <summary>Grows or shrinks an object.</summary>
public sealed class ScaleFeedback : ChangeFeedback<Transform, Vector3>
{
    protected override Vector3 Read(Transform target) => target.LocalScale;
    protected override void Write(Transform target, Vector3 value) => target.LocalScale = value;
    protected override Vector3 Between(Vector3 start, Vector3 finish, float share) => Vector3.Lerp(start, finish, share);
}
