namespace Game;

/// <summary>Scales a part's distance from its parent.</summary>
public sealed class TransformPositionScaler(Transform transform) : IModelScaler
{
    Vector3 initial;

    public void Initialize() => initial = transform.LocalPosition;
    public void ApplyScale(float scale) => transform.LocalPosition = initial * scale;
}
