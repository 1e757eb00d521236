using ActionKit;

namespace Game;

/// <summary>Decides which cards a level-up offers, and hands the chosen ones to the robot. One for each battle.</summary>
public sealed class CardsController
{
    /// <summary>An offer that nobody steers leads with at least so many weapons.</summary>
    const int FewestWeapons = 2;

    readonly Dictionary<int, List<Card>> forcedCardsByLevel = [];
    readonly HashSet<string> consumedIds = [];
    List<Card> pool = [];
    CharacterCardsContainer container = null!;
    RobotNameType robot;
    string defaultId = "";

    /// <param name="lands">Without them every card is in the pool, and none is forced.</param>
    public void Initialize(CardAbilityConfig config, RobotNameType robotType, Character character, LandsConfig? lands)
    {
        (robot, container) = (robotType, character.Object.Require<CharacterCardsContainer>());
        pool = [.. (lands is null ? config.Abilities : Unlocked(config, lands)).DistinctBy(card => card.Id)];

        // Dormant: nothing writes the preference, so it is the robot's skill.
        defaultId = CustomPlayerPrefs.GetString(GamePrefs.PLAYER_SELECTED_ABILITY_ID) is { Length: > 0 } preferred
            ? preferred : NoteDefaultCard();

        foreach (var unlocked in lands?.Find(CurrentRun.Record.LocationId)?.UnlockedAbilitiesData ?? [])
            if (config.Find(unlocked.AbilityType) is { } card)
                foreach (int levelLeft in unlocked.ForcedLevelSelection) Force(card, levelLeft + 1);
    }

    /// <summary>Notes the first skill of the run's robot as its default card, and gives the id.</summary>
    public static string NoteDefaultCard()
    {
        var run = CurrentRun.Record;
        run.SelectedAbilityId = run.SkillId;
        CurrentRun.Controller.MarkAsDirty();
        return run.SelectedAbilityId;
    }

    /// <param name="excludedIds">What a reroll should not show again; as many are left out as can be spared.</param>
    public CardSelectContext GetCards(int count, int level, IReadOnlyList<string>? excludedIds = null, ICardsSelector? selector = null)
    {
        var state = new CardSelectContext([], container.GetAbilities(), container.CardsLimit, pool, RerollPossible: false);
        if (ForcedAt(level) is [_, ..] forced) return state with { CardsToSelect = forced };

        var possible = pool.FindAll(card => MayOffer(card, state));
        bool rerollPossible = possible.Count > (excludedIds is [_, ..] ? 2 : 1) * count;
        foreach (string id in excludedIds?.Take(possible.Count - count) ?? []) possible.RemoveAll(card => card.Id == id);

        List<Card> offer = [];
        (selector ?? UsualSelector(count)).SelectCards(count, possible, offer);
        return state with { CardsToSelect = offer, RerollPossible = rerollPossible };
    }

    public void ApplyCard(string id, int level)
    {
        if (Find(id) is not { } card) return;
        consumedIds.UnionWith(card.ConsumedIds);
        container.ApplyNewAbility(card, level);
        AbilityCollectionManager.Usages.UseAbility(card.MetaData.AbilityType);
    }

    /// <summary>Gives the robot what a resumed run held, and its default card in any case.</summary>
    public void RestoreCards()
    {
        var saved = container.AbilitiesToRestore;
        if (!saved.Exists(pair => pair.Id == defaultId)) saved.Add((defaultId, 1));
        foreach (var (id, level) in saved)
        {
            if (Find(id) is not { } card) continue;
            if (card.Serves(robot))
            {
                consumedIds.UnionWith(card.ConsumedIds);
                container.ApplyRestoredCards(card, level);
            }
            else if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics))
            {
                analytics.TrackEvent("Wrong loaded ability", "Ability", id);
            }
        }
    }

    static IEnumerable<Card> Unlocked(CardAbilityConfig config, LandsConfig lands) => lands.Lands
        .Take(LandsManager.Model.LandsCount)
        .SelectMany(land => land.UnlockedAbilitiesData).Select(unlocked => config.Find(unlocked.AbilityType)).OfType<Card>();

    static WeaponPassiveRatioCardsSelector UsualSelector(int count) =>
        new(count <= FewestWeapons ? 1 : (float)Rand.Range(FewestWeapons, count) / count);

    Card? Find(string id) => pool.Find(card => card.Id == id);

    /// <summary>They pass over every rule but one: a card that gains no more levels would be a wasted pick.</summary>
    List<Card> ForcedAt(int level) =>
        forcedCardsByLevel.GetValueOrDefault(level)?.FindAll(card => !container.IsAtItsLast(card.Id)) ?? [];

    void Force(Card card, int level)
    {
        if (!forcedCardsByLevel.TryAdd(level, [card])) forcedCardsByLevel[level].Add(card);
    }

    bool MayOffer(Card card, CardSelectContext state) =>
        card.Serves(robot) && !consumedIds.Contains(card.Id)
        && (!card.IsEvolution || card.EvolutionConditions.TrueForAll(IsMet))
        && (container.TryGetAbility(card.Id, out var held) ? held.CurrentLevel < held.MaxLevel : HasRoomFor(card, state));

    bool IsMet(EvolutionCardCondition needed) =>
        container.TryGetAbility(needed.CardId, out var held) && (!needed.NeedMax || held.CurrentLevel == held.MaxLevel);

    /// <summary>A slot of its type is free, or it frees one.</summary>
    static bool HasRoomFor(Card card, CardSelectContext state)
    {
        var taken = state.Held(card.MetaData.Type);
        return taken.Count < state.MaxAppliedAbilities || taken.Exists(slot => card.ConsumedIds.Contains(slot.Card.Id));
    }
}
