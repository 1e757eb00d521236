using ActionKit;

namespace Game;

/// <summary>Lobs homing projectiles onto a ring round the aimed point. Unaimed they go straight up and find their own targets.</summary>
public sealed class ChangeTargetFollowingProjectileStrategy : ShotStrategy
{
    /// <summary>Degrees above the ground, for a point at the end of its reach and for one at its feet.</summary>
    const float MinAngle = 60, MaxAngle = 85;

    /// <summary>A pool of markers with a collider, one for each aimed projectile.</summary>
    public required ObjectPool TargetPooler;

    public required float DamageAreaRadius;

    /// <summary>How far inside the area's border the ring lies.</summary>
    public float BorderOffset = 1.5f;

    Vector3? aim;
    float angle, angleStep;

    public override void Perform(Vector3 shootPoint)
    {
        aim = shootPoint;
        angle = Rand.Range(-180f, 180f);
        angleStep = 360f / Math.Max(1, Weapon.BurstLength);
        var way = (shootPoint - Weapon.Transform.Position).Flat;
        float elevation = float.Lerp(MaxAngle, MinAngle, Maths.Clamp01(way.Length() / Reach));
        var launch = (way with { Y = way.Length() * MathF.Tan(float.DegreesToRadians(elevation)) }).Normalized;

        // Without any direction they would hang at the muzzle.
        Weapon.DefaultDirection = launch == Vector3.Zero ? Vector3.Up : launch;
        Weapon.FireOnce();
    }

    public override Vector3 QuickPerform()
    {
        (aim, Weapon.DefaultDirection) = (null, Vector3.Up);
        Weapon.FireOnce();
        return Vector3.Zero;
    }

    protected override void OnProjectileSpawned(Projectile projectile) => (projectile as HomingProjectile)?.SetTarget(NextMarker());

    Collider? NextMarker()
    {
        if (aim is not { } centre || TargetPooler.Take() is not { } marker) return null;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        angle += angleStep;
        marker.Transform.Position = centre + new Vector3(cos, 0, sin) * (DamageAreaRadius - BorderOffset);
        marker.Active = true;
        return marker.Get<Collider>();
    }
}
