/*
 * Gives the world box, turned with the object, from Size as full edge lengths times WorldScale,
 * whenever Refresh finds it stale.
 */
namespace Engine;

/// <summary>A box that turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    [field: Authored] public Vector3 Size { get; set => Reshape(ref field, value); } = Vector3.One;

    private protected override Aabb Place(in Matrix4x4 pose)
    {
        Shape = Convex.Box(Vector3.Transform(Centre, pose), Transform.Rotation, Size * Transform.WorldScale);
        return Shape.Extent;
    }
}
