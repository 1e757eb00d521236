using ActionKit;

namespace Game;

/// <summary>Gives an enemy a copy of its gun with the values of its tier.</summary>
public class WeaponHandleProjectileApplier : AbilityApplier
{
    /// <summary>The name of the damage data that it reads out.</summary>
    [Dormant] public string WeaponName = "";

    public WeaponHandler? HandleWeapon;

    readonly WeaponRenewer renewer = new();

    public override void Apply(AbilityData data)
    {
        if (data is not WeaponHandleProjectileData values || HandleWeapon?.InitialWeapon is not { } initial) return;
        if (renewer.Renew(HandleWeapon, initial) is not ProjectileWeapon gun) return;

        InitWeapon(values, gun);
        InitDamage(values, gun);
    }

    protected virtual void InitWeapon(WeaponHandleProjectileData data, ProjectileWeapon weapon)
    {
        weapon.TimeBetweenUses = data.TimeBetweenUses;
        weapon.ProjectilesPerShot = data.ProjectilesPerShot;
        weapon.Spread = data.Spread;
        weapon.BurstMode = data.UseBurstMode;
        weapon.BurstLength = data.BurstLength;
    }

    protected virtual void InitDamage(WeaponHandleProjectileData data, ProjectileWeapon weapon)
    {
        if (weapon.Get<ProjectileWeaponInitializer>() is not { } builder) return;

        var hit = data.DamageData;
        builder.Damage = hit.Damage;
        builder.ProjectileSpeed = data.ProjectileSpeed;
        builder.KnockBackForce = hit.KnockBackForce;
        builder.KnockbackType = hit.KnockbackType;
        builder.KnockbackDirections = hit.KnockbackDirections;
        builder.Initialize();
    }
}

/// <summary>For a gun whose hits come again.</summary>
public sealed class WeaponHandleLastingProjectileApplier : WeaponHandleProjectileApplier
{
    protected override void InitDamage(WeaponHandleProjectileData data, ProjectileWeapon weapon)
    {
        if (data is not WeaponHandleLastingProjectileData lasting || weapon.Get<ProjectileWeaponInitializer>() is not { } builder) return;

        builder.ApplyDamageOverTime = lasting.ApplyDamageOverTime;
        builder.Repeats = lasting.Repeats;
        builder.DurationBetweenRepeats = lasting.DurationBetweenRepeats;
        base.InitDamage(data, weapon);
    }
}

/// <summary>For an enemy that changes guns: each keeps its own way of firing, and gets the tier's damage, knockback and speed.</summary>
public sealed class WeaponHandleMultibossProjectileApplier : WeaponHandleProjectileApplier
{
    /// <summary>Its values describe the ability.</summary>
    [Dormant] public ProjectileWeapon? ProjectileWeaponExample;

    WeaponHandleProjectileData? stored;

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
