using ActionKit;

namespace Game;

/// <summary>Lets the weapon on its object hand out status effects.</summary>
public class WeaponStatusEffectsApplier : Script
{
    [field: Authored]
    public List<StatusEffectData> StatusEffects { get; private set; } = [];

    /// <summary>In the place of those it had.</summary>
    public virtual void Apply(List<StatusEffectData> statusEffects) => StatusEffects = statusEffects;

    protected static void Arm(TouchDamage area, List<StatusEffectData> effects)
    {
        var applier = area.GetOrAdd<DamageOnTouchEffectsApplier>();
        applier.AssignEffects(effects);
        applier.AssignDamageOnTouch(area);
    }
}
