using ActionKit;

namespace Game;

/// <summary>Puts its status effects on every character that a damage area hits.</summary>
public sealed class DamageOnTouchEffectsApplier : Script
{
    public TouchDamage? DamageOnTouch;
    public List<StatusEffectData> StatusEffects = [];

    TouchDamage? heard;
    Action<Health>? onHit;

    /// <summary>Keeps that very list.</summary>
    public void AssignEffects(List<StatusEffectData> statusEffects) => StatusEffects = statusEffects;

    public void AssignDamageOnTouch(TouchDamage damageOnTouch)
    {
        DamageOnTouch = damageOnTouch;
        if (IsRunning) Hear(damageOnTouch);
    }

    protected override void OnActivated() => Hear(DamageOnTouch);

    // It stays subscribed while disabled: every projectile comes through here, and subscribing makes garbage.
    void Hear(TouchDamage? area)
    {
        if (heard == area) return;

        onHit ??= OnHit;
        heard?.HitDamageable.Remove(onHit);
        (heard = area)?.HitDamageable.Add(onHit);
    }

    void OnHit(Health victim)
    {
        if (!Enabled || StatusEffects.Count == 0 || !ServiceLocator.TryGetManager(out StatusEffectsManager? manager)) return;
        foreach (var effect in StatusEffects) manager.ApplyEffect(victim.Character, effect, Object);
    }
}
