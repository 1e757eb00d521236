/*
 * Supplies a world sphere whenever Refresh finds the old one stale.
 */
namespace Engine;

/// <summary>A ball; the largest scale of its object counts.</summary>
public sealed class SphereCollider : Collider
{
    [field: Authored] public float Radius { get; set => Reshape(ref field, value); } = 0.5f;

    private protected override Aabb Place(in Matrix4x4 pose)
    {
        // The rows' lengths are the axis scales; with 1, 3 and 2 a radius of 0.5 becomes 1.5.
        float scale = MathF.Sqrt(MathF.Max(pose.X.LengthSquared(), MathF.Max(pose.Y.LengthSquared(), pose.Z.LengthSquared())));
        Shape = Convex.Sphere(Vector3.Transform(Centre, pose), Radius * scale);
        return Shape.Extent;
    }
}
