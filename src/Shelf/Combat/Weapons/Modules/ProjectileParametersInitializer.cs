using ActionKit;

namespace Game;

/// <summary>Gives a weapon a projectile template of its own, with other values than the one it was built with.</summary>
public sealed class ProjectileParametersInitializer : Component
{
    /// <summary>Unset, the one on its object.</summary>
    public ProjectileWeapon? Weapon;

    /// <summary>The projectile's speed. Below 0, the template's stays.</summary>
    public float Speed = -1;

    /// <summary>Seconds.</summary>
    public float Lifetime;

    public float DamageAreaRadius;

    /// <summary>The factor on the damage of the last zone, such as a blast. Below 0, the template's stays.</summary>
    public float SecondaryDamageMultiplier = -1;

    public LifeTimeModifiersModule? LifeTimeModifiersModule;

    /// <summary>Projectiles that are out finish their flight as they are.</summary>
    public void Initialize()
    {
        if ((Weapon ??= Get<ProjectileWeapon>())?.Pool is not { Template: { } old } pool) return;

        var template = Objects.Build(() => Objects.Copy(old).Inactive(), Object);
        if (Speed >= 0) template.Require<Projectile>().Speed = Speed;
        template.GetOrAdd<PooledObject>().Lifetime = Lifetime;
        template.Get<ProjectileVisualScaler>()?.UpdateState(DamageAreaRadius);
        if (SecondaryDamageMultiplier >= 0 && template.Get<DamageZoneConnector>()?.Zones is [.., var last])
            last.DamageMultiplier = SecondaryDamageMultiplier;
        if (LifeTimeModifiersModule is not null) template.Get<LifeTimeModifiersApplier>()?.Enabled = LifeTimeModifiersModule.Enabled;

        pool.Template = template;
        if (old.Parent == Object) Objects.Destroy(old);
    }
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
