using ActionKit;

namespace Game;

/// <summary>At a fixed beat, which talents and cards shorten: the ability's cooldown.</summary>
public sealed class IntervalCondition : TriggeredCondition<IntervalConditionModification>, ICooldownTarget
{
    CharacterCardsContainer? container;
    float timer;

    public Signal<float, float> OnTimerUpdate { get; } = new();

    float Interval => CurrentModification.Interval * TalentsExtensions.GetAbilityReloadMultiplier();

    public override void Initialize(Character character, int level)
    {
        base.Initialize(character, level);
        container = character.Get<CharacterCardsContainer>();
    }

    public override void Apply() => timer = CurrentModification.ActiveOnStart ? Interval : 0;

    public override void Update()
    {
        float needed = Interval * (container?.AbilitiesReloadModifier ?? 1);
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
}
