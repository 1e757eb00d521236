using System.Diagnostics.CodeAnalysis;
using ActionKit;

namespace Game;

/// <summary>Holds the effects of all characters of a battle and advances them in one pass.</summary>
public sealed class StatusEffectUpdater : UpdatedScript
{
    readonly List<Afflictions> afflicted = [];

    public Signal<Character, StatusEffectType> OnStatusEffectAdded { get; } = new();
    public Signal<Character, StatusEffectType> OnStatusEffectRemoved { get; } = new();

    /// <summary>It died or left the field; no single removal is reported then.</summary>
    public Signal<Character> OnStatusEffectsCleared { get; } = new();

    /// <summary>
    /// A running effect of that type is neither refreshed nor stacked. Only one that hurts more takes its place: a weak flame must not
    /// keep off a strong one.
    /// </summary>
    public void ApplyEffect(Character? target, StatusEffectDescription description, StatusEffectData data, SceneObject? source)
    {
        if (CanSuffer(target) && target.Health?.Current > 0
            && !(target.Get<Afflictions>()?.DamageOf(description.StatusEffectType) >= data.Damage))
        {
            Add(target, StatusEffectUnit.Damaging(description, data, source));
        }
    }

    /// <summary>Freezes the character. Of two freezes the one that ends later counts.</summary>
    public void ApplyFreeze(Character? target, float duration)
    {
        var freeze = StatusEffectUnit.Freezing(duration);
        if (CanSuffer(target) && !(target.Get<Afflictions>()?.EndOf(StatusEffectType.Freeze) >= freeze.EndTime)) Add(target, freeze);
    }

    public bool HasEffect(Character character, StatusEffectType type) => character.Get<Afflictions>()?.EndOf(type) is not null;

    public override void CustomUpdate(float deltaTime)
    {
        // A tick may kill, and a death may spread effects, so the list can grow meanwhile.
        for (int i = 0; i < afflicted.Count; i++) afflicted[i].Process();
        afflicted.RemoveAll(static victim => victim.LeaveIfWell());
    }

    internal void Enlist(Afflictions victim) => afflicted.Add(victim);
    internal void ReportRemoved(Character victim, StatusEffectType type) => OnStatusEffectRemoved.Raise(victim, type);
    internal void ReportCleared(Character victim) => OnStatusEffectsCleared.Raise(victim);

    static bool CanSuffer([NotNullWhen(true)] Character? target) =>
        target is { IsDestroyed: false, IsDead: false, Object.ActiveInScene: true };

    void Add(Character target, StatusEffectUnit unit)
    {
        target.GetOrAdd<Afflictions>().Add(unit, this);
        OnStatusEffectAdded.Raise(target, unit.EffectType);
    }
}
