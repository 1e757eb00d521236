using ActionKit;

namespace Game;

/// <summary>Projectiles leave a trail of damage spots.</summary>
[Dormant]
public sealed class SpawnDamageableWhileProjectileAliveModule
    : OnProjectileSpawnHandlerModule<ProjectileActiveAndAliveHandler>, IBaseStatsScalable
{
    /// <summary>Carries a <see cref="SpawnDamageOnLiveProjectile"/>.</summary>
    public required AssetRef<Template> SpawnInvokerTemplate;

    /// <summary>One every <see cref="SpawnDistance"/> units, instead of every <see cref="SpawnInterval"/> seconds.</summary>
    public bool DistanceBasedSpawn;

    public float SpawnDistance, SpawnInterval;

    /// <summary>From the projectile, in world space.</summary>
    public Vector3 Offset;

    public required DamageVolley SpawnData;

    public void SetBaseDamageSource(IBaseStatsSource source) => SpawnData.ApplyBaseStats(source.GetCurrentStats());

    protected override void InitializeProjectileSpawnedHandler(ProjectileActiveAndAliveHandler handler, ProjectileWeapon weapon)
    {
        var trail = weapon.FindOrAttachInvoker<SpawnDamageOnLiveProjectile>(SpawnInvokerTemplate);
        trail.SpawnInvoker.SpawnData = SpawnData;
        trail.SpawnInvoker.Offset = Offset;
        trail.DistanceBaseSpawn = DistanceBasedSpawn;
        trail.SpawnDistance = SpawnDistance;
        trail.SpawnInterval = SpawnInterval;
        handler.AddProjectileSpawnDelegate(SourceName, trail.HandleProjectileSpawned);
        handler.AddProjectileDeadDelegate(SourceName, trail.HandleProjectileDied);
    }
}
