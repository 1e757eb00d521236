namespace Engine;

/// <summary>Turns the <see cref="VirtualCamera"/> beside it so that its target appears at a chosen point of the screen.</summary>
public sealed class Composer : Component
{
    /// <summary>From 0 at the left to 1 at the right.</summary>
    public float ScreenX = 0.5f;

    /// <summary>From 0 at the top to 1 at the bottom.</summary>
    public float ScreenY = 0.5f;

    /// <summary>From the target's feet to the point that is framed.</summary>
    public Vector3 Offset;

    /// <summary>Pitch and yaw only, so the horizon stays level.</summary>
    internal Quaternion Aim(Vector3 toTarget, Vector2 spread)
    {
        var wanted = (toTarget + Offset).Normalized;
        var ray = new Vector3(new Vector2(2 * ScreenX - 1, 1 - 2 * ScreenY) * spread, 1).Normalized;
        float reach = MathF.Sqrt(ray.Y * ray.Y + ray.Z * ray.Z);
        float pitch = (MathF.Atan2(ray.Y, ray.Z) - MathF.Asin(Maths.Clamp(wanted.Y / reach, -1, 1))) * Maths.ToDegrees;
        return Quaternion.FromEuler(pitch, wanted.Yaw - (Quaternion.FromEuler(pitch, 0, 0) * ray).Yaw, 0);
    }
}
