using ActionKit;

namespace Game;

/// <summary>One running effect. A value, so that setting a crowd alight makes no garbage.</summary>
struct StatusEffectUnit(StatusEffectType type, float duration, float damage = 0, float interval = 0, SceneObject? source = null)
{
    /// <summary>Seconds after a tick in which the victim takes no damage at all.</summary>
    const float Invulnerability = 0.1f;

    readonly float startTime = UpdateService.CurrentTime;
    float lastTick = float.NegativeInfinity;

    public readonly StatusEffectType EffectType => type;
    public readonly float EndTime => startTime + duration;
    public readonly bool IsDone => duration <= UpdateService.CurrentTime - startTime;

    /// <summary>Damage numbers have the plain colour first, then one for each effect in the order of the types.</summary>
    readonly int NumberColour => (int)type + 1;

    public static StatusEffectUnit Damaging(StatusEffectDescription description, StatusEffectData data, SceneObject? source) =>
        new(description.StatusEffectType, data.Duration, data.Damage, description.DamageInterval, source);

    public static StatusEffectUnit Freezing(float duration) => new(StatusEffectType.Freeze, duration);

    public void Process(Character victim)
    {
        if (type == StatusEffectType.Freeze)
        {
            victim.Freeze();
        }
        else if (UpdateService.CurrentTime - lastTick >= interval)
        {
            lastTick = UpdateService.CurrentTime;
            victim.Health?.Damage(damage, source, invincibleSeconds: Invulnerability, colourIndex: NumberColour);
        }
    }
}
