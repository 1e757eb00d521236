namespace Game;

/// <summary>A lasting effect that a hit puts on its victim.</summary>
public sealed class StatusEffectData
{
    public StatusEffectType EffectType = StatusEffectType.None;
    /// <summary>Of each tick; a freeze has none.</summary>
    public float Damage;
    /// <summary>Seconds.</summary>
    public float Duration;
}
