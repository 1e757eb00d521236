/*
 * Changes one axis by copying the whole position, replacing that component and assigning the copy
 * back, because the vector is a value and altering a copy alone would not move the transform. The
 * local setters count from the parent, the global ones from the world, so under a turned parent a
 * global change can alter several local axes.
 */
namespace Game;

/// <summary>Moves a transform along one axis, and names its place in the tree.</summary>
public static class TransformExtension
{
    extension(Transform transform)
    {
        public void SetLocalPositionX(float x) => transform.LocalPosition = transform.LocalPosition with { X = x };
        public void SetLocalPositionY(float y) => transform.LocalPosition = transform.LocalPosition with { Y = y };
        public void SetLocalPositionZ(float z) => transform.LocalPosition = transform.LocalPosition with { Z = z };
        public void SetGlobalPositionX(float x) => transform.Position = transform.Position with { X = x };
        public void SetGlobalPositionY(float y) => transform.Position = transform.Position with { Y = y };
        public void SetGlobalPositionZ(float z) => transform.Position = transform.Position with { Z = z };
    }

    /// <summary>Such as "/Root/Child/Leaf".</summary>
    public static string FullTransformName(this Transform? transform) => transform.IsLive() ? $"/{transform.Object}" : "";
}
