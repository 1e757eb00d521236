namespace Screens;

/// <summary>Turns its object without end.</summary>
public sealed class AutoRotate : Script
{
    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 Speed = new(0, 48, 0);

    protected override void OnLateFrame(float dt) => Transform.Rotate(Speed * dt);
}
