namespace Game;

/// <summary>Pins a transform to one place under its parent.</summary>
public sealed class TransformConstraint : UpdatedScript
{
    /// <summary>Unset, its own.</summary>
    public Transform? Target;

    public Vector3 LocalPosition;

    public override void CustomUpdate(float deltaTime) => (Target ?? Transform).LocalPosition = LocalPosition;
}
