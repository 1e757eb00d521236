namespace Game;

/// <summary>One status effect as a weapon, an item or an area hands it out.</summary>
public sealed class StatusEffectData
{
    public StatusEffectType EffectType = StatusEffectType.None;

    /// <summary>What each tick takes; a freeze has none.</summary>
    public float Damage;

    /// <summary>Seconds.</summary>
    public float Duration;

    /// <summary>One that hurts so many times as much, for as long.</summary>
    public StatusEffectData Times(float strength) => new() { EffectType = EffectType, Damage = strength * Damage, Duration = Duration };
}
