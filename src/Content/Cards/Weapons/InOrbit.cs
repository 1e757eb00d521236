namespace Content;

/// <summary>Holds a satellite near the upper edge of the picture, straight above its target, and lets its light reach the ground.</summary>
sealed class InOrbit : Script
{
    /// <summary>Up the picture, from 0 to 1: just below the gauges.</summary>
    const float Level = 0.82f;

    /// <summary>For a target that is itself at the upper edge.</summary>
    const float Lowest = 3.5f;

    /// <summary>Of its model, as it would be seen on the ground: so near to the camera it would else fill the picture.</summary>
    const float Size = 0.95f;

    public required Transform Satellite, Light;

    protected override void OnLateFrame(float dt)
    {
        if (Camera.Main is not { } camera) return;
        var (eye, target) = (camera.Transform.Position, Transform.Position);

        // All that is seen on that level lies in one plane.
        var across = Vector3.Cross(camera.ViewportToWorld(new(0.5f, Level, 1)) - eye, camera.Transform.Right);
        float height = MathF.Max(Vector3.Dot(across, eye - target) / across.Y, Lowest);
        Satellite.Position = target + Vector3.Up * height;
        Satellite.LocalScale = new(Size * camera.WorldToViewport(Satellite.Position).Z / camera.WorldToViewport(target).Z);
        Light.LocalScale = new(1, height / MathF.Max(Transform.WorldScale.Y, 0.01f), 1);
    }
}
