using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Gives a melee weapon's damage area the weapon's status effects.</summary>
public sealed class MeleeWeaponStatusEffectsApplier : WeaponStatusEffectsApplier
{
    Routine? assignment;

    public override void Apply(List<StatusEffectData> statusEffects)
    {
        base.Apply(statusEffects);
        if (IsRunning) OnActivated();
    }

    // A weapon is often configured while it is inactive.
    protected override void OnActivated()
    {
        Stop(assignment);
        assignment = Run(Assign());
    }

    protected override void OnDeactivated() => Stop(assignment);

    IEnumerator Assign()
    {
        // The weapon makes its area when it starts.
        yield return null;
        if (Get<MeleeWeapon>() is not { } weapon) yield break;
        if ((weapon.DamageArea ?? InChildren<TouchDamage>(inactiveToo: true)) is { } area) Arm(area, [.. StatusEffects]);
    }
}
