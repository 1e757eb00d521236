namespace Screens;

/// <summary>Spins its object about its own up axis.</summary>
public sealed class RotateObj : Script
{
    /// <summary>Degrees a second.</summary>
    public float RotationSpeed = 50;

    protected override void OnFrame(float dt) => Transform.Rotate(new(0, RotationSpeed * dt, 0));
}
