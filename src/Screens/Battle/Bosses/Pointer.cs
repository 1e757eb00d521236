namespace Screens;

/// <summary>An arrow around a picture that stays upright.</summary>
public sealed class Pointer : Component
{
    public UiRect? InsideContentRect;
    /// <summary>Degrees by which it must be turned to point right.</summary>
    public float DefaultAngle;

    public void Rotate(float angle)
    {
        Transform.LocalRotation = Turn(DefaultAngle + angle);
        InsideContentRect?.LocalRotation = Turn(DefaultAngle - angle);
    }

    static Quaternion Turn(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));
}
