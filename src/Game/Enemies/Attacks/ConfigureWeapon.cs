/*
 * Hands one damage value to both the currently held weapon and the touch area, either from a
 * caller or, at each change of weapon, from the madness manager.
 */
using ActionKit;

namespace Game;

/// <summary>Gives a hazard's weapon and touch the damage of its madness modifier.</summary>
public sealed class ConfigureWeapon : Script
{
    /// <summary>At every change of weapon.</summary>
    public bool UseMadness = true;

    public MadnessModifier ReferenceModifier;
    public WeaponHandler? TargetWeaponHandler;
    public TouchDamage? TargetDamageArea;

    public void ApplyDamage(float damage)
    {
        // Reaches only the weapon held now; one equipped later needs another call.
        TargetWeaponHandler?.CurrentWeapon?.Damage = damage;
        TargetDamageArea?.SetDamage(damage);
    }

    public void ApplyMadnessDamage()
    {
        if (ServiceLocator.TryGetManager(out MadnessManager? madness)) ApplyDamage(madness.GetDamageValue(ReferenceModifier));
        else CustomDebug.LogWarning("[MADNESS] No manager found.");
    }

    protected override void OnCreated()
    {
        // The flag is read only here, so changing it later has no effect.
        if (UseMadness) TargetWeaponHandler?.WeaponChanged.Add(ApplyMadnessDamage);
    }

    protected override void OnDestroyed() => TargetWeaponHandler?.WeaponChanged.Remove(ApplyMadnessDamage);
}
