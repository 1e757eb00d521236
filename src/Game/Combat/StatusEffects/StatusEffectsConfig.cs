namespace Game;

/// <summary>The beat of each effect that hurts.</summary>
[Shared]
public sealed class StatusEffectsConfig
{
    public List<StatusEffectDescription> Effects = [];

    /// <summary>The first of that type, if any.</summary>
    public StatusEffectDescription? Find(StatusEffectType type)
    {
        foreach (var effect in Effects)
            if (effect.StatusEffectType == type) return effect;
        return null;
    }
}

/// <summary>How often one type of effect hurts.</summary>
[Shared]
public sealed class StatusEffectDescription
{
    public StatusEffectType StatusEffectType;

    /// <summary>Seconds between ticks.</summary>
    public float DamageInterval;
}
