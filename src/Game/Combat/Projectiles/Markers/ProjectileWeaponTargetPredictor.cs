using ActionKit;

namespace Game;

/// <summary>Marks the ground where each throw of its weapon will land.</summary>
public sealed class ProjectileWeaponTargetPredictor : ProjectileWeaponListener
{
    /// <summary>A pool of <see cref="ProjectileOnGroundTarget"/>s.</summary>
    public required ObjectPool TargetPooler;

    public float ProjectileRadius;

    readonly List<Projectile> fresh = [];

    protected override void OnProjectileSpawned(Projectile projectile) => fresh.Add(projectile);

    // By now each has its own direction within the spread, and none has left the muzzle.
    protected override void OnLateFrame(float dt)
    {
        foreach (var projectile in fresh)
            if (projectile.IsRunning) ProjectileOnGroundTarget.Mark(projectile, TargetPooler, ProjectileRadius);
        fresh.Clear();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        fresh.Clear();
    }
}
