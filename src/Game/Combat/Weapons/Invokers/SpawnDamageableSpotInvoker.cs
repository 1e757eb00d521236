using ActionKit;

namespace Game;

/// <summary>Drops a volley of damage spots at a projectile.</summary>
public sealed class SpawnDamageableSpotInvoker : Script
{
    public required DamageSpotsSpawner Spawner;
    public DamageVolley? SpawnData;

    /// <summary>From the projectile, in world space.</summary>
    public Vector3 Offset;

    public void HandleProjectileDead(Health health) => SpawnDamageableSpot(health.Object);

    public void SpawnDamageableSpot(SceneObject target)
    {
        // Shots outlive their weapon.
        if (SpawnData is null || IsDestroyed) return;
        Spawner.Spawn(SpawnData, target.Transform.Position - Spawner.Transform.Position + Offset);
    }

    protected override void OnCreated() => Spawner.Initialize();
}
