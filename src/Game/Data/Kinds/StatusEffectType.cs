/*
 * Names the status effects and maps each to a number colour.
 */
using ActionKit;

namespace Game;

/// <summary>What a hit can leave behind on its victim.</summary>
public enum StatusEffectType { None = -1, Fire = 0, Poison = 1, Shock = 2, Freeze = 3 }

public static class StatusEffectExtensions
{
    /// <summary>
    /// None, Freeze and undefined values take the last arm, so a new effect shows as Plain until it
    /// gets its own.
    /// </summary>
    public static NumberColour ToNumberColour(this StatusEffectType effect) => effect switch
    {
        StatusEffectType.Fire => NumberColour.Fire,
        StatusEffectType.Poison => NumberColour.Poison,
        StatusEffectType.Shock => NumberColour.Shock,
        _ => NumberColour.Plain,
    };
}
