using ActionKit;

namespace Game;

/// <summary>Bounces off the edges of what the player sees.</summary>
public sealed class ScreenBorderBouncingProjectile : ProjectileBehaviour, IReusable
{
    /// <summary>How far inside the edge.</summary>
    public float Offset = 1;

    float? ownOffset;

    public void OnTaken() => Offset = ownOffset ??= Offset;

    /// <summary>At the first of the planes, whose normals point inwards, that it is about to leave through.</summary>
    public void Bounce(ReadOnlySpan<Plane> planes)
    {
        var position = Projectile.Transform.Position;
        foreach (var plane in planes)
        {
            var wall = WallOf(plane.Normal);

            // One that is on its way back in must not be turned out again.
            if (Plane.DotCoordinate(plane, position) > Offset || Vector3.Dot(Projectile.Direction, wall) >= 0) continue;
            HeadAlong(Vector3.Reflect(Projectile.Direction, wall));
            Projectile.Transform.Position = position + Projectile.Direction * (2 * Offset);
            return;
        }
    }

    protected override void OnFrame(float dt)
    {
        if (dt > 0 && ServiceLocator.TryGetManager(out CullingManager? culling)) Bounce(culling.Planes);
    }

    /// <summary>Square to the world's axes, so that the bounces look like those in a box, not in the camera's funnel.</summary>
    static Vector3 WallOf(Vector3 normal)
    {
        var square = new Vector3(MathF.Round(normal.X), 0, MathF.Round(normal.Z));
        return (square == Vector3.Zero ? normal.Flat : square).Normalized;
    }
}
