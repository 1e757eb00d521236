/*
 * Scales a hit by the given multiplier while the victim has the effect type that the subclass
 * fixes, and leaves it at 1 otherwise, also when no manager or character is found.
 */
using ActionKit;

namespace Game;

/// <summary>Multiplies hits on characters that have a status effect.</summary>
public abstract class StatusDamageMultiplier(StatusEffectType effect, float multiplier) : IHitMultiplier
{
    /// <summary>
    /// Looked up on first use, and again once the kept one is no longer live.
    /// </summary>
    StatusEffectsManager? manager;

    public float GetMultiplier(Health health) =>
        (manager.IsLive() || ServiceLocator.TryGetManager(out manager))
        && health.Character is { } victim && manager.HasEffect(victim, effect)
            ? multiplier
            : 1;
}

public sealed class BurningDamageMultiplier(float multiplier) : StatusDamageMultiplier(StatusEffectType.Fire, multiplier);

public sealed class PoisonedDamageMultiplier(float multiplier) : StatusDamageMultiplier(StatusEffectType.Poison, multiplier);
