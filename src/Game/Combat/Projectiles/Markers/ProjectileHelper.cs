using ActionKit;

namespace Game;

/// <summary>Works out where a thrown projectile will land.</summary>
public static class ProjectileHelper
{
    /// <summary>Keeps a marker from flickering in the ground.</summary>
    const float AboveGround = 0.1f;

    /// <summary>None when there is no ground below it.</summary>
    /// <param name="radius">The point is this much nearer, where the projectile's edge comes down.</param>
    public static Vector3? GetPhysicsProjectileEndPoint(BallisticProjectile projectile, Vector3 direction, float radius)
    {
        var start = projectile.Transform.Position;
        if (Physics.Ray(start, Vector3.Down, Physics.Layers.Mask("Ground")) is not { } below) return null;

        var launch = direction.Normalized * projectile.LaunchForce;
        float gravity = MathF.Abs(Physics.Gravity.Y);
        float seconds = (launch.Y + MathF.Sqrt(launch.Y * launch.Y + 2 * gravity * below.Distance)) / gravity;
        var end = start + launch.Flat * seconds - direction.Flat.Normalized * radius;
        return end with { Y = below.Point.Y + AboveGround };
    }
}
