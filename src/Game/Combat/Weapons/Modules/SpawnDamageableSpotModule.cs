/*
 * Connects a projectile's death to a spot invoker on the weapon: applying the module finds or
 * attaches the invoker, loads it with this module's volley and offset, and registers it with the
 * shared death handler.
 */
using ActionKit;

namespace Game;

/// <summary>Leaves damage spots where a projectile dies.</summary>
public sealed class SpawnDamageableSpotModule : OnProjectileSpawnHandlerModule<ProjectileDeathHandler>, IBaseStatsScalable
{
    /// <summary>Carries a <see cref="SpawnDamageableSpotInvoker"/>.</summary>
    public required AssetRef<Template> SpawnInvokerTemplate;

    /// <summary>From the projectile, in world space.</summary>
    public Vector3 Offset;

    public required DamageVolley SpawnData;

    public void SetBaseDamageSource(IBaseStatsSource source) => SpawnData.ApplyBaseStats(source.GetCurrentStats());

    protected override void InitializeProjectileSpawnedHandler(ProjectileDeathHandler handler, ProjectileWeapon weapon)
    {
        var invoker = weapon.FindOrAttachInvoker<SpawnDamageableSpotInvoker>(SpawnInvokerTemplate);
        (invoker.SpawnData, invoker.Offset) = (SpawnData, Offset);
        // Registered for deaths only, not for hits, so a projectile that pierces two targets and
        // dies at the third leaves spots once.
        handler.AddProjectileDeadDelegate(SourceName, invoker.HandleProjectileDead);
    }
}
