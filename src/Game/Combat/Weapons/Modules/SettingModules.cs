using ActionKit;

namespace Game;

// Each sets a part that the weapon's template carries, and does nothing to a weapon without that part.

public sealed class AutoAimModule : IProjectileWeaponAdditionalModule
{
    public required float ScanRadius;
    public Vector3 ScanOffset;

    public void Apply(ProjectileWeapon weapon)
    {
        if (weapon.Get<WeaponAutoAim>() is { } aim) (aim.ScanRadius, aim.OriginOffset) = (ScanRadius, ScanOffset);
    }
}

public sealed class FlickeringProjectileModule : IProjectileWeaponAdditionalModule
{
    /// <summary>Seconds between two pulses of damage.</summary>
    public float DamageCooldown = 1;

    public void Apply(ProjectileWeapon weapon) => weapon.Get<ProjectileWeaponFlickering>()?.ApplyCooldown(DamageCooldown);
}

/// <summary>Projectiles appear at the nearest enemy and follow a path from there.</summary>
public sealed class ProjectilePathFollowModule : IProjectileWeaponAdditionalModule
{
    public float MaxScanDistance;
    public required PathFollower Follower;

    public void Apply(ProjectileWeapon weapon)
    {
        if (weapon.FindInvoker<PathFollowerInvoker>() is not { } invoker) return;
        invoker.SetPathFollower(Follower);
        invoker.MaxScanDistance = MaxScanDistance;
    }
}
