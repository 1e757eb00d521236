using ActionKit;

namespace Game;

/// <summary>One running effect. A value, so that setting a crowd alight makes no garbage.</summary>
struct StatusEffectUnit(StatusEffectType type, float duration, float damage = 0, float interval = 0, SceneObject? source = null)
{
    readonly float startTime = UpdateService.CurrentTime;
    float nextTick = UpdateService.CurrentTime;

    public readonly StatusEffectType EffectType => type;

    /// <summary>What each tick takes.</summary>
    public readonly float Damage => damage;

    public readonly float EndTime => startTime + duration;
    public readonly bool IsDone => duration <= UpdateService.CurrentTime - startTime;
    public readonly bool IsDue => type != StatusEffectType.Freeze && UpdateService.CurrentTime >= nextTick;

    public static StatusEffectUnit Damaging(StatusEffectDescription description, StatusEffectData data, SceneObject? source) =>
        new(description.StatusEffectType, data.Duration, data.Damage, description.DamageInterval, source);

    public static StatusEffectUnit Freezing(float duration) => new(StatusEffectType.Freeze, duration);

    public void Tick(Health victim)
    {
        // One that had to wait a little does not put off those after it.
        bool keepsBeat = UpdateService.CurrentTime < nextTick + interval;
        nextTick = (keepsBeat ? nextTick : UpdateService.CurrentTime) + interval;
        victim.Damage(damage, source, colour: type.ToNumberColour());
    }
}
