using ActionKit;

namespace Game;

/// <summary>Sends a ring of shards out from where a projectile died.</summary>
public sealed class RoundSpawnProjectileInvoker : Component
{
    public required ProjectileAroundSpawner Spawner;
    public int Count;

    /// <summary>Counts only for a projectile with a <see cref="RecursiveProjectileDamageApplier"/>.</summary>
    public float DamageMultiplier = 1;

    /// <summary>From the projectile, in world space.</summary>
    public Vector3 Offset;

    /// <summary>At the location's flight height instead of the projectile's.</summary>
    public bool SpawnOnGround;

    public void HandleProjectileDeath(Health health)
    {
        // Shots outlive their weapon.
        if (IsDestroyed) return;

        var point = health.Transform.Position;
        if (SpawnOnGround && ServiceLocator.TryGetManager(out ProjectileRedirectManager? redirect))
            point.Y = redirect.GetMinimumOffGroundHeight();

        var applier = health.Get<RecursiveProjectileDamageApplier>();
        applier?.DamageMultiplier = DamageMultiplier;
        (Spawner.RecursiveProjectileDamageApplier, Spawner.Count) = (applier, Count);
        Spawner.Offset = point - Spawner.Transform.Position + Offset;
        Spawner.StartAngle = Vector3.Angle(health.Transform.Forward.Flat, Vector3.Forward);
        Spawner.SpawnAround();
    }
}
