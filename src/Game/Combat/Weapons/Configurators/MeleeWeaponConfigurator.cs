using ActionKit;

namespace Game;

/// <summary>Sets up a weapon that strikes an area. Of the robot's stats it takes only the damage.</summary>
public sealed class MeleeWeaponConfigurator : WeaponConfigurator<MeleeWeapon, MeleeWeaponData>
{
    protected override void ConfigureOwn(MeleeWeapon weapon, MeleeWeaponData data)
    {
        if (data.OverrideKnockback) weapon.KnockbackForce = data.KnockbackForce;
        data.MeleeDataApplier?.Apply(weapon);
        weapon.ApplyKnockback();
        if (data.StatusEffects.Count > 0) weapon.GetOrAdd<MeleeWeaponStatusEffectsApplier>().Apply(data.StatusEffects);
    }
}
