namespace Engine;

/// <summary>A pill along its object's up axis.</summary>
public class CapsuleCollider : Collider
{
    [field: Authored] public float Radius { get; set => Reshape(ref field, value); } = 0.5f;

    /// <summary>From tip to tip; it never gets flatter than a ball.</summary>
    [field: Authored] public float Height { get; set => Reshape(ref field, value); } = 2;

    // Nearly exact for an upright capsule and a level way, as with characters and shots; generous for all else.
    internal override float EarliestMeeting(in Convex shape, in Vector3 direction, float distance)
    {
        const float Slack = 0.001f;
        if (shape.Kind != ConvexKind.Round) return 0;

        float rise = direction.Y * distance / 2, apart = MathF.Abs(Shape.Centre.Y - shape.Centre.Y - rise);
        float y = float.MaxNative(0, apart - MathF.Abs(Shape.U.Y) - MathF.Abs(shape.U.Y) - MathF.Abs(rise));
        float x = Shape.Centre.X - shape.Centre.X, z = Shape.Centre.Z - shape.Centre.Z;
        float reach = WidthOf(Shape) + WidthOf(shape) + Slack;

        // The nearer root of a line meeting a circle, in the form that stays sound for a way that is nearly upright.
        float outside = float.MaxNative(0, x * x + y * y + z * z - reach * reach), ahead = x * direction.X + z * direction.Z;
        float square = ahead * ahead - (direction.X * direction.X + direction.Z * direction.Z) * outside;
        return outside / float.MaxNative(ahead + MathF.Sqrt(float.MaxNative(square, 0)), Gap.Tiny);

        static float WidthOf(in Convex round) => round.Radius + MathF.Abs(round.U.X) + MathF.Abs(round.U.Z);
    }

    private protected override Aabb Place(in Matrix4x4 pose)
    {
        float radius = Radius * MathF.Sqrt(MathF.Max(pose.X.LengthSquared(), pose.Z.LengthSquared()));
        var up = pose.Y.AsVector3();
        float upScale = up.Length(), straight = Height / 2 * upScale - radius;
        Shape = Convex.Capsule(Vector3.Transform(Centre, pose), straight > 0 ? up * (straight / upScale) : Vector3.Zero, radius);
        return Shape.Extent;
    }
}
