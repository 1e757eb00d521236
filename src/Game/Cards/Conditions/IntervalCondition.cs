using ActionKit;

namespace Game;

/// <summary>At a fixed beat, the ability's cooldown. Talents and cards shorten it, unless the weapon is always out.</summary>
public sealed class IntervalCondition : TriggeredCondition<IntervalConditionModification>, ICooldownTarget
{
    CharacterCardsContainer? container;
    float timer;

    public Signal<float, float> OnTimerUpdate { get; } = new();

    float Interval => CurrentModification.Interval * (CurrentModification.AlwaysOut ? 1 : TalentsExtensions.GetAbilityReloadMultiplier());

    public override void Initialize(Character character, int level)
    {
        base.Initialize(character, level);
        container = character.Get<CharacterCardsContainer>();
    }

    public override void Apply() => timer = CurrentModification.ActiveOnStart ? Interval : 0;

    public override void Update()
    {
        float needed = Interval * (CurrentModification.AlwaysOut ? 1 : container?.AbilitiesReloadModifier ?? 1);
        timer += Clock.Delta;
        OnTimerUpdate.Raise(timer, needed);
        if (timer < needed) return;
        timer = 0;
        Trigger();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        if (CurrentModification.ActiveOnStart) Trigger();
    }
}

public sealed class IntervalConditionModification
{
    /// <summary>Seconds.</summary>
    public float Interval;

    /// <summary>Performs as soon as this level is reached, without waiting.</summary>
    public bool ActiveOnStart;

    /// <summary>What it puts out stays until the next beat: an earlier one would only break off its hits.</summary>
    public bool AlwaysOut;
}
