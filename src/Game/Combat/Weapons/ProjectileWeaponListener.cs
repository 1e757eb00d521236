using ActionKit;

namespace Game;

/// <summary>Does something with each projectile of a weapon, while it is enabled.</summary>
public abstract class ProjectileWeaponListener : Script
{
    /// <summary>Unset, the one on its object or above it.</summary>
    public ProjectileWeapon? Weapon;

    /// <summary>The projectile is active and set up, but has no direction yet.</summary>
    protected abstract void OnProjectileSpawned(Projectile projectile);

    protected override void OnActivated()
    {
        Weapon ??= InParents<ProjectileWeapon>() ?? throw new ContentException($"{this}: expected a projectile weapon on or above it.");
        Listen(Weapon.ProjectileSpawned, OnProjectileSpawned);
    }
}
