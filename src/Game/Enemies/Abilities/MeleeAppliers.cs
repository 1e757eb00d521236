using ActionKit;

namespace Game;

/// <summary>Gives an enemy a copy of its melee weapon with the values of its tier.</summary>
public sealed class WeaponHandleMeleeApplier : AbilityApplier<WeaponHandleMeleeData, WeaponHandler>
{
    MeleeWeapon? lastCopy;

    internal static void Arm(MeleeWeapon weapon, WeaponHandleMeleeData data)
    {
        var hit = data.DamageData;
        (weapon.DelayBeforeUse, weapon.TimeBetweenUses) = (data.DelayBeforeUse, data.TimeBetweenUses);
        (weapon.MinDamage, weapon.MaxDamage, weapon.KnockbackForce) = (hit.Damage, hit.Damage, hit.KnockBackForce);
        (weapon.Knockback, weapon.KnockbackDirection) = (hit.KnockbackType, hit.KnockbackDirections);
    }

    protected override void Write(WeaponHandleMeleeData data, WeaponHandler part)
    {
        if (part.InitialWeapon is not MeleeWeapon initial) return;

        var copy = Objects.Copy(initial.Object, part.Object).Require<MeleeWeapon>();
        // Only an active one takes the place of the held weapon.
        copy.Object.Active = true;
        Objects.Destroy(lastCopy.Live()?.Object);
        part.InitialWeapon = lastCopy = copy;
        Arm(copy, data);
    }
}

/// <summary>For an enemy that changes weapons: each melee weapon that it takes gets the values of its tier.</summary>
public sealed class WeaponHandleMultibossMeleeApplier : AbilityApplier<WeaponHandleMeleeData, WeaponHandler>
{
    WeaponHandleMeleeData? stored;

    protected override void Write(WeaponHandleMeleeData data, WeaponHandler part) => stored = data;

    protected override void OnCreated() => Target?.WeaponChanged.Add(ArmHeld);
    protected override void OnDestroyed() => Target?.WeaponChanged.Remove(ArmHeld);

    void ArmHeld()
    {
        if (stored is not null && Target?.CurrentWeapon is MeleeWeapon weapon) WeaponHandleMeleeApplier.Arm(weapon, stored);
    }
}
