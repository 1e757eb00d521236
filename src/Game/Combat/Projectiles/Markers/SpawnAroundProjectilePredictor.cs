using ActionKit;

namespace Game;

/// <summary>Marks the ground where each projectile of a ring will land.</summary>
public sealed class SpawnAroundProjectilePredictor : Script
{
    public required ProjectileAroundSpawner Spawner;

    /// <summary>A pool of <see cref="ProjectileOnGroundTarget"/>s.</summary>
    public required ObjectPool TargetPooler;

    public float ProjectileRadius;

    // Kept, since a bursting projectile that carries this is activated at every shot.
    protected override void OnCreated() => Spawner.OnProjectileSpawned.Add(Mark);

    void Mark(Projectile projectile)
    {
        if (IsRunning) ProjectileOnGroundTarget.Mark(projectile, TargetPooler, ProjectileRadius);
    }
}
