using ActionKit;

namespace Game;

/// <summary>An enemy's weapon that drops its projectiles straight down, at points around the player.</summary>
public sealed class AreaOfEffectProjectileWeapon : ProjectileWeapon
{
    const string LocationRoot = "LocationRoot";

    /// <summary>The ring about the player in which they fall.</summary>
    public float MinimumRadius, MaximumRadius;

    /// <summary>Each further projectile of a shot falls <see cref="IncreaseRadiusStep"/> further out.</summary>
    public bool IncreaseRadius;

    public float IncreaseRadiusStep;

    IPointSelector Points => field ??= Objects.Named(LocationRoot)?.InChildren<IBattleGround>()?.EnemyPointSelector
        ?? throw new ContentException($"{this}: expected a location under \"{LocationRoot}\".");

    /// <summary>None also while there is no player.</summary>
    public override SceneObject? SpawnProjectile(
        Vector3 spawnPosition, int projectileIndex, int totalProjectiles, bool triggerObjectActivation = true)
    {
        if ((SpawnTransform.Live()?.Position ?? PointFor(projectileIndex)) is not { } point || Pool.Take() is not { } spawned) return null;
        Place(spawned, point)?.SetDirection(Vector3.Down, Quaternion.Identity);
        if (triggerObjectActivation) spawned.Require<PooledObject>().NotifySpawnComplete();
        return spawned;
    }

    Vector3? PointFor(int index)
    {
        if (LevelManager.Player is not { } player) return null;
        float further = IncreaseRadius ? IncreaseRadiusStep * index : 0;
        return Points.GetSpawnPoint(player.Transform.Position, MinimumRadius + further, MaximumRadius + further);
    }
}
