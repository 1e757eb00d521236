namespace Engine;

/// <summary>Flat ground whose surface passes through its centre.</summary>
public sealed class GroundCollider : Collider
{
    /// <summary>So deep that whatever is put a little too low comes out on top.</summary>
    const float Depth = 10;

    /// <summary>Along x and z; by default wider than anybody walks.</summary>
    [field: Authored] public Vector2 Size { get; set => Reshape(ref field, value); } = new(400_000);

    private protected override Aabb Place(in Matrix4x4 pose)
    {
        var size = (Size.OnGround * Transform.WorldScale) with { Y = Depth };
        Shape = Convex.Box(Vector3.Transform(Centre, pose) - Transform.Up * (Depth / 2), Transform.Rotation, size);
        return Shape.Extent;
    }
}
