namespace Game;

/// <summary>Makes a model of diameter 1 as large as a sphere, when its template asks.</summary>
public sealed class ColliderRadiusToScale : Component
{
    public required SphereCollider Collider;
    public required Transform Target;
    public float Ratio = 1;

    public void ScaleTarget() => Target.LocalScale = new(Ratio * 2 * Collider.Radius);
}
