using ActionKit;

namespace Game;

/// <summary>At a fixed beat, the ability's cooldown. Talents and cards shorten it, unless the weapon is always out.</summary>
public sealed class IntervalCondition : TriggeredCondition<IntervalConditionModification>, ICooldownTarget
{
    CharacterCardsContainer? container;
    float timer;

    public override float? Progress => timer;

    public Signal<float, float> OnTimerUpdate { get; } = new();

    float Needed => CurrentModification.AlwaysOut
        ? CurrentModification.Interval
        : MathF.Max(CurrentModification.Stays, CurrentModification.Interval
            * TalentsExtensions.GetAbilityReloadMultiplier() * (container?.AbilitiesReloadModifier ?? 1));

    public override void Initialize(Character character, int level)
    {
        base.Initialize(character, level);
        container = character.Get<CharacterCardsContainer>();
    }

    public override void Apply() => timer = CurrentModification.ActiveOnStart ? Needed : 0;

    public override void Update()
    {
        float needed = Needed;
        timer += Clock.Delta;
        // Nobody waits for what is always out.
        OnTimerUpdate.Raise(CurrentModification.AlwaysOut ? needed : timer, needed);
        if (timer < needed) return;
        timer = 0;
        Trigger();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        if (CurrentModification.ActiveOnStart) Trigger();
    }

    public override void GoOn(float progress, float stays)
    {
        timer = progress;

        // What was still out is in no save, so it is put out once more.
        if (CurrentModification.AlwaysOut || timer < MathF.Max(stays, CurrentModification.Stays)) Trigger();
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

    /// <summary>Seconds for which it stays otherwise. However much the beat is shortened, it is no shorter than that.</summary>
    public float Stays;
}
