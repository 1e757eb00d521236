using ActionKit;

namespace Game;

/// <summary>A projectile bursts into a ring of shards as it dies, and at each target that it passes through.</summary>
public sealed class SpawnShardsOnProjectileDeath : OnProjectileSpawnHandlerModule<ProjectileDeathHandler>
{
    /// <summary>Carries a <see cref="RoundSpawnProjectileInvoker"/>.</summary>
    public required AssetRef<Template> RoundSpawnInvoker;

    public required int Count;

    /// <summary>A shard's share of the projectile's damage.</summary>
    public float DamageMultiplier;

    /// <summary>From the projectile, in world space.</summary>
    public Vector3 Offset;

    /// <summary>At the location's flight height instead of the projectile's.</summary>
    [Dormant] public bool SpawnOnGround;

    protected override void InitializeProjectileSpawnedHandler(ProjectileDeathHandler handler, ProjectileWeapon weapon)
    {
        var invoker = weapon.FindOrAttachInvoker<RoundSpawnProjectileInvoker>(RoundSpawnInvoker);
        invoker.DamageMultiplier = DamageMultiplier;
        invoker.Count = Count;
        invoker.Offset = Offset;
        invoker.SpawnOnGround = SpawnOnGround;
        handler.AddProjectileHitDelegate(SourceName, invoker.HandleProjectileDeath);
    }
}
