namespace Content;

/// <summary>Holds a satellite near the upper edge of the picture, straight above its target, and lets its light reach the ground.</summary>
sealed class InOrbit : Script
{
    /// <summary>Up the picture, from 0 to 1: just below the gauges.</summary>
    const float Level = 0.82f;

    /// <summary>For a target that is itself at the upper edge.</summary>
    const float Lowest = 3.5f;

    /// <summary>How large its model is, as it would be seen on the ground: so near to the camera it would else fill the picture.</summary>
    const float Size = 0.95f;

    /// <summary>
    /// A share of the way from the camera to its target. A satellite nearer than that hangs over a target at the lower edge of the
    /// picture, or below, and its light is narrower the nearer it is: it would else cross the picture as a pillar.
    /// </summary>
    const float Near = 0.5f;

    /// <summary>The least share of the light's width, for a satellite beside the camera or behind it.</summary>
    const float Narrowest = 0.1f;

    public required Transform Satellite, Light;

    protected override void OnLateFrame(float dt)
    {
        if (Camera.Main is not { } camera) return;
        var (eye, target) = (camera.Transform.Position, Transform.Position);

        // All that is seen on that level lies in one plane.
        var across = Vector3.Cross(camera.ViewportToWorld(new(0.5f, Level, 1)) - eye, camera.Transform.Right);
        float height = MathF.Max(Vector3.Dot(across, eye - target) / across.Y, Lowest);
        Satellite.Position = target + Vector3.Up * height;
        float share = camera.WorldToViewport(Satellite.Position).Z / camera.WorldToViewport(target).Z;
        Satellite.LocalScale = new(Size * share);
        float width = Math.Clamp(share / Near, Narrowest, 1);
        Light.LocalScale = new(width, height / MathF.Max(Transform.WorldScale.Y, 0.01f), width);
    }
}
