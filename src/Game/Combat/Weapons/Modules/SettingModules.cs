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

public sealed class AbilityQuickPerformInputHandlerModule : IProjectileWeaponAdditionalModule
{
    public required List<IAbilityPerformerModule> PerformerModules;

    public void Apply(ProjectileWeapon weapon) => weapon.Get<AbilityQuickPerformInputHandler>()?.Apply(PerformerModules);
}

public sealed class FlickeringProjectileModule : IProjectileWeaponAdditionalModule
{
    /// <summary>Seconds between two pulses of damage.</summary>
    public float DamageCooldown = 1;

    public void Apply(ProjectileWeapon weapon) => weapon.Get<ProjectileWeaponFlickering>()?.ApplyCooldown(DamageCooldown);
}

/// <summary>Whether projectiles fade at the end of their lifetime. List it before the <see cref="ProjectileParametersModule"/>.</summary>
public sealed class LifeTimeModifiersModule : IProjectileWeaponAdditionalModule
{
    public bool Enabled;

    public void Apply(ProjectileWeapon weapon) => weapon.Get<ProjectileParametersInitializer>()?.LifeTimeModifiersModule = this;
}

/// <summary>The values of a <see cref="ProjectileParametersInitializer"/>; it rebuilds the weapon's projectile at once.</summary>
public sealed class ProjectileParametersModule : IProjectileWeaponAdditionalModule
{
    public float Lifetime, DamageSphereRadius, Speed, SecondaryDamageMultiplier;

    public void Apply(ProjectileWeapon weapon)
    {
        if (weapon.Get<ProjectileParametersInitializer>() is not { } parameters) return;
        parameters.Speed = Speed;
        parameters.Lifetime = Lifetime;
        parameters.DamageAreaRadius = DamageSphereRadius;
        parameters.SecondaryDamageMultiplier = SecondaryDamageMultiplier;
        parameters.Initialize();
    }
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
