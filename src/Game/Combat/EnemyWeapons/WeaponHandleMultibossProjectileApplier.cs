using ActionKit;

namespace Game;

/// <summary>For an enemy that changes guns: each keeps its own way of firing, and gets the tier's damage, knockback and speed.</summary>
public sealed class WeaponHandleMultibossProjectileApplier : WeaponHandleProjectileApplier
{
    /// <summary>Its values describe the ability.</summary>
    public ProjectileWeapon? ProjectileWeaponExample;

    WeaponHandleProjectileData? stored;

    protected override ProjectileWeapon? Example => ProjectileWeaponExample;

    /// <summary>Takes effect at each change of weapon.</summary>
    public override void Apply(AbilityData data)
    {
        if (data is WeaponHandleProjectileData values && HandleWeapon is not null) stored = values;
    }

    public void Apply()
    {
        if (stored is not null && HandleWeapon?.CurrentWeapon is ProjectileWeapon gun) InitDamage(stored, gun);
    }

    protected override void OnCreated() => HandleWeapon?.WeaponChanged.Add(Apply);
    protected override void OnDestroyed() => HandleWeapon?.WeaponChanged.Remove(Apply);
}
