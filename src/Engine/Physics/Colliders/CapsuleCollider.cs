namespace Engine;

/// <summary>A pill along its object's up axis.</summary>
public class CapsuleCollider : Collider
{
    [field: Authored] public float Radius { get; set => Reshape(ref field, value); } = 0.5f;

    /// <summary>From tip to tip; it never gets flatter than a ball.</summary>
    [field: Authored] public float Height { get; set => Reshape(ref field, value); } = 2;

    // Exact for an upright capsule and a level way, as with characters and shots; generous for all else.
    internal override bool MayLieOnWay(in Convex shape, Vector3 way)
    {
        const float Slack = 0.01f;
        if (shape.Kind != ConvexKind.Round) return true;

        float x = Shape.Centre.X - shape.Centre.X, z = Shape.Centre.Z - shape.Centre.Z;
        float along = x * way.X + z * way.Z, length = way.X * way.X + way.Z * way.Z;
        float share = float.MinNative(float.MaxNative(along, 0), length) / (length + Gap.Tiny * Gap.Tiny);
        (x, z) = (x - share * way.X, z - share * way.Z);

        float apart = MathF.Abs(Shape.Centre.Y - shape.Centre.Y - way.Y / 2);
        float y = float.MaxNative(0, apart - MathF.Abs(Shape.U.Y) - MathF.Abs(shape.U.Y) - MathF.Abs(way.Y) / 2);

        float reach = WidthOf(Shape) + WidthOf(shape) + Slack;
        return x * x + y * y + z * z <= reach * reach;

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
