namespace Game;

/// <summary>One thing that grows with a character.</summary>
public interface IModelScaler
{
    /// <summary>Records the values as they are.</summary>
    void Initialize();

    /// <summary>Sets them to the recorded ones times the scale.</summary>
    void ApplyScale(float scale);
}

/// <summary>Scales a part's size.</summary>
public sealed class TransformScaleModelScaler(Transform transform) : IModelScaler
{
    Vector3 initial;

    public void Initialize() => initial = transform.LocalScale;
    public void ApplyScale(float scale) => transform.LocalScale = initial * scale;
}

/// <summary>Scales the capsule with which a character moves.</summary>
public sealed class CharacterControllerScaler(CapsuleCollider controller) : IModelScaler
{
    (float Radius, float Height, Vector3 Centre) initial;

    public void Initialize() => initial = (controller.Radius, controller.Height, controller.Centre);

    public void ApplyScale(float scale)
    {
        (controller.Radius, controller.Height) = (initial.Radius * scale, initial.Height * scale);
        controller.Centre = initial.Centre * scale;
    }
}

/// <summary>Scales a sphere.</summary>
public sealed class CharacterSphereColliderScaler(SphereCollider collider) : IModelScaler
{
    (float Radius, Vector3 Centre) initial;

    public void Initialize() => initial = (collider.Radius, collider.Centre);
    public void ApplyScale(float scale) => (collider.Radius, collider.Centre) = (initial.Radius * scale, initial.Centre * scale);
}
