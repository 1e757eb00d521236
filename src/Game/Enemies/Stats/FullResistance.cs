namespace Game;

/// <summary>The status effects that do nothing to an enemy.</summary>
public sealed class FullResistance
{
    public List<StatusEffectType> StatusEffects = [];

    public bool CanApplyEffect(StatusEffectType effect) => !StatusEffects.Contains(effect);
}
