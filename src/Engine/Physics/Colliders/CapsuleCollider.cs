namespace Engine;

/// <summary>A pill along its object's up axis.</summary>
public class CapsuleCollider : Collider
{
    [field: Authored] public float Radius { get; set => Reshape(ref field, value); } = 0.5f;

    /// <summary>From tip to tip; it never gets flatter than a ball.</summary>
    [field: Authored] public float Height { get; set => Reshape(ref field, value); } = 2;

    private protected override Aabb Place(in Matrix4x4 pose)
    {
        float radius = Radius * MathF.Sqrt(MathF.Max(pose.X.LengthSquared(), pose.Z.LengthSquared()));
        var up = pose.Y.AsVector3();
        float upScale = up.Length(), straight = Height / 2 * upScale - radius;
        Shape = Convex.Capsule(Vector3.Transform(Centre, pose), straight > 0 ? up * (straight / upScale) : Vector3.Zero, radius);
        return Shape.Extent;
    }
}
