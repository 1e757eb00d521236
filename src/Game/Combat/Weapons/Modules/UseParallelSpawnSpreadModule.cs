using ActionKit;

namespace Game;

/// <summary>The projectiles of a shot start side by side.</summary>
public sealed class UseParallelSpawnSpreadModule : IProjectileWeaponAdditionalModule
{
    /// <summary>From one to the next, in the weapon's own space.</summary>
    public required Vector3 SpawnOffset;

    public void Apply(ProjectileWeapon weapon) => (weapon.SideBySide, weapon.SpawnOffset) = (true, SpawnOffset);
}
