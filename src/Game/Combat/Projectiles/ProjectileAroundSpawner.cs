using ActionKit;

namespace Game;

/// <summary>Fires a ring of projectiles.</summary>
public sealed class ProjectileAroundSpawner : Component
{
    const float FullCircle = 360;

    public required ObjectPool ProjectilePooler;

    /// <summary>From the spawner to the ring's centre, in world space.</summary>
    public Vector3 Offset;

    public int Count;

    /// <summary>The direction of the first projectile, in degrees from +x towards +z.</summary>
    public float StartAngle;

    /// <summary>Degrees upwards; true for small ones, since its radians are taken as the slope.</summary>
    public float VerticalAngle;

    /// <summary>Without one the projectiles keep their own damage.</summary>
    public RecursiveProjectileDamageApplier? RecursiveProjectileDamageApplier;

    /// <summary>It has its direction already.</summary>
    public Signal<Projectile> OnProjectileSpawned { get; } = new();

    public void SpawnAround()
    {
        for (int i = 0; i < Count && ProjectilePooler.Take() is { } spawned; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(FullCircle / Count * i + StartAngle));
            spawned.Transform.Position = Transform.Position + Offset;
            RecursiveProjectileDamageApplier?.ApplyRecursiveDamage(spawned);
            spawned.Active = true;

            var projectile = spawned.Require<Projectile>();
            projectile.Owner = Object;
            projectile.SetDirection(new(cos, float.DegreesToRadians(VerticalAngle), sin), Transform.Rotation);
            spawned.Require<PooledObject>().NotifySpawnComplete();
            OnProjectileSpawned.Raise(projectile);
        }
    }
}
