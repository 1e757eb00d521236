using ActionKit;

namespace Game;

/// <summary>Writes a tier's values into a melee weapon.</summary>
public abstract class MeleeApplier : AbilityApplier<WeaponHandleMeleeData, WeaponHandler>
{
    /// <summary>The name of the damage data that it reads out.</summary>
    [Dormant] public string WeaponName = "";

    protected static void Arm(MeleeWeapon weapon, WeaponHandleMeleeData data)
    {
        var hit = data.DamageData;
        weapon.DelayBeforeUse = data.DelayBeforeUse;
        weapon.TimeBetweenUses = data.TimeBetweenUses;
        weapon.MinDamage = hit.Damage;
        weapon.MaxDamage = hit.Damage;
        weapon.KnockbackForce = hit.KnockBackForce;
        weapon.Knockback = hit.KnockbackType;
        weapon.KnockbackDirection = hit.KnockbackDirections;
    }
}

/// <summary>Gives an enemy a copy of its melee weapon with the values of its tier.</summary>
public sealed class WeaponHandleMeleeApplier : MeleeApplier
{
    readonly WeaponRenewer renewer = new();

    protected override void Write(WeaponHandleMeleeData data, WeaponHandler part)
    {
        if (part.InitialWeapon is MeleeWeapon initial) Arm(renewer.Renew(part, initial), data);
    }
}

/// <summary>For an enemy that changes weapons: each melee weapon that it takes gets the values of its tier.</summary>
public sealed class WeaponHandleMultibossMeleeApplier : MeleeApplier
{
    WeaponHandleMeleeData? stored;

    protected override void Write(WeaponHandleMeleeData data, WeaponHandler part) => stored = data;

    protected override void OnCreated() => Target?.WeaponChanged.Add(ArmHeld);
    protected override void OnDestroyed() => Target?.WeaponChanged.Remove(ArmHeld);

    void ArmHeld()
    {
        if (stored is not null && Target?.CurrentWeapon is MeleeWeapon weapon) Arm(weapon, stored);
    }
}
