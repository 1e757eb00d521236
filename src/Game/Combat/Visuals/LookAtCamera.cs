namespace Game;

/// <summary>Faces the same way as the main camera, so that a flat thing is always seen from the front.</summary>
public sealed class LookAtCamera : Script
{
    protected override void OnLateFrame(float dt)
    {
        if (Camera.Main is { } camera) Transform.Rotation = camera.Transform.Rotation;
    }
}
