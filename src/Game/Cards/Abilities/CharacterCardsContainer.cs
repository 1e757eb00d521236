using System.Diagnostics.CodeAnalysis;
using ActionKit;

namespace Game;

/// <summary>The abilities that the robot has gained from cards in this battle, one for each card.</summary>
public sealed class CharacterCardsContainer : Script
{
    /// <summary>The most weapons, and the most supplies, that it may hold.</summary>
    public int CardsLimit = 5;

    readonly List<UpdateableAbility> actives = [];
    readonly List<IUpdatableAbility> updating = [];
    readonly List<PassiveAbility> passives = [];
    readonly List<IAbility> unapplied = [];
    Dictionary<string, float?> savedProgress = [];
    IBaseStatsSource? statsSource;

    /// <summary>An ability was added; upgrades are not announced. It takes effect at the end of the frame.</summary>
    public Signal<IAbility> OnAbilityApplied { get; } = new();

    public Signal<IAbility> OnAbilityRemoved { get; } = new();

    /// <summary>The factor on the interval of every ability.</summary>
    public float AbilitiesReloadModifier { get; set; } = 1;

    /// <summary>What a resumed run held; the card selection turns them into abilities again.</summary>
    public List<(string Id, int Level)> AbilitiesToRestore { get; set; } = [];

    /// <summary>What the damage written in a card is multiplied by for this robot.</summary>
    public float DamageFactor => statsSource?.GetCurrentStats().AbilityDamageFactor ?? 1;

    /// <summary>For the abilities that are added from now on.</summary>
    public void SetStatsSource(IBaseStatsSource source) => statsSource = source;

    /// <summary>The active ones in the order in which they came, then the passive ones.</summary>
    public IAbility[] GetAbilities() => [.. actives, .. passives];

    public List<(string Id, int Level)> GetAbilitiesSaveData() => [.. GetAbilities().Select(ability => (ability.Id, ability.CurrentLevel))];

    public bool TryGetAbility(string id, [NotNullWhen(true)] out IAbility? ability) => (ability = Held(id)) is not null;

    /// <summary>0 for a card that is not held.</summary>
    public int LevelOf(string? id) => Held(id)?.CurrentLevel ?? 0;

    /// <summary>How far it is on its way to the next performance, in seconds or kills. None for a card that doesn't go by them.</summary>
    public float? ProgressOf(string id) => (Held(id) as UpdateableAbility)?.Progress;

    /// <summary>It is held, and gains no more levels.</summary>
    public bool IsAtItsLast(string? id) => Held(id) is { } held && held.CurrentLevel == held.MaxLevel;

    /// <summary>Takes a chosen card: an upgrade if it is held, else a new ability. An evolution replaces those it consumes.</summary>
    public void ApplyNewAbility(Card card, int level)
    {
        if (TryGetAbility(card.Id, out var held))
        {
            LevelUpAbility(held);
            return;
        }
        foreach (var consumed in GetAbilities().Where(ability => card.ConsumedIds.Contains(ability.Id))) TriggerRemoveAbility(consumed);
        Add(card, card.IsEvolution ? 1 : level);
    }

    public void ApplyRestoredCards(Card card, int level)
    {
        if (TryGetAbility(card.Id, out _)) return;
        Add(card, level);
        if (savedProgress.Remove(card.Id, out float? progress)) (Held(card.Id) as UpdateableAbility)?.Progress = progress;
    }

    public static void LevelUpAbility(IAbility ability) => ability.Upgrade();

    /// <param name="progress">That of each, by its id, as <see cref="ProgressOf"/> gave it.</param>
    public void Restore(List<(string Id, int Level)> saved, Dictionary<string, float?>? progress = null)
    {
        ClearAbilities();
        (AbilitiesToRestore, savedProgress) = (saved, progress ?? []);
    }

    public void ClearAbilities()
    {
        foreach (var ability in GetAbilities()) TriggerRemoveAbility(ability);
    }

    public void TriggerRemoveAbility(IAbility ability)
    {
        actives.RemoveAll(held => held == ability);
        passives.RemoveAll(held => held == ability);
        unapplied.Remove(ability);
        ability.Remove();
        OnAbilityRemoved.Raise(ability);
    }

    public void LogCurrentAbilities()
    {
        if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics))
            analytics.LogPlatformEvent("AbilitiesUpdated", GetAbilities().Select(held => (held.Id, (object?)held.CurrentLevel)));
    }

    protected override void OnLateFrame(float dt)
    {
        while (unapplied is [var next, ..])
        {
            unapplied.RemoveAt(0);
            Guard.Run(static ability => ability.Apply(), next, context: this);
        }

        // Conditions that hold for as long as a state lasts would go on performing through a pause.
        if (dt <= 0) return;
        updating.Clear();
        foreach (var active in actives) updating.Add(active);
        foreach (var due in updating) Guard.Run(static ability => ability.Update(), due, context: this);
    }

    protected override void OnDestroyed()
    {
        foreach (var ability in actives) ability.StopListening();
    }

    /// <summary>Makes no garbage, so every shot may ask.</summary>
    IAbility? Held(string? id)
    {
        foreach (var active in actives)
            if (active.Id == id) return active;
        foreach (var passive in passives)
            if (passive.Id == id) return passive;
        return null;
    }

    void Add(Card card, int level)
    {
        HeldAbility ability = card.Ability is ActiveAbilityData ? new UpdateableAbility() : new PassiveAbility();
        if (statsSource is not null) ability.SetBaseDamageSource(statsSource);
        ability.Initialize(card, Object.Require<Character>(), level);

        if (ability is UpdateableAbility active) actives.Add(active);
        else passives.Add((PassiveAbility)ability);
        unapplied.Add(ability);

        OnAbilityApplied.Raise(ability);
        LogCurrentAbilities();
    }
}
