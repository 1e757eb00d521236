/*
 * Fills the card tab of the album and decides what a tap on a card does. Initialize sorts the
 * table's cards into groups and has the base class fill a grid for each, a few cells per frame. On
 * a tap the base calls TryOpen first: a card with an uncollected first use pays coins, and any
 * other opens the description popup, with its recipe if it has one. The table must be set before
 * Initialize, while uses and collected rewards live in the shared usage model.
 */
using static Game.CardAbilityType;

namespace Screens;

/// <summary>The cards of the album: weapons, supplies and evolutions.</summary>
sealed class AbilityCollectionContext : CollectionContext<AbilityUsageGridFillableGroupElement>
{
    const int FirstUseCoins = 100;

    /// <summary>Have no entry, and pay nothing for a first use. Neither have the robots' default cards.</summary>
    static readonly HashSet<CardAbilityType> Excluded = [FieldAmplifier, PiercingShot];

    /// <summary>
    /// The three tests exclude one another and together cover every card, so a card lands in
    /// exactly one group. The order here is the order on the page.
    /// </summary>
    static readonly (string Key, string HeaderTerm, Func<Card, bool> Holds)[] Groups =
    [
        ("Weapon", "Gun", card => IsWeapon(card) && !card.IsEvolution),
        ("Supply", "ui.popup.supply_abilities_title", card => !IsWeapon(card)),
        ("WeaponEvolution", "ui.abilityDescription.popup.evolution", card => IsWeapon(card) && card.IsEvolution),
    ];

    CardAbilityConfig? config;

    static AbilityCollectionManager Collection => ServiceLocator.GetManager<AbilityCollectionManager>();
    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();
    static AbilityUsagesModelController Usages => AbilityCollectionManager.Usages;

    /// <summary>A card that has an entry was used, and its coins wait.</summary>
    public static bool HasNewCards => Usages.Usages.Any(usage => CanCollectAbilityReward(usage.Ability)
        && Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(usage.Ability) is { } card && HasEntry(card));

    /// <summary>
    /// Has to come before Initialize, which only logs an error without a table; the popup needs the
    /// same table later.
    /// </summary>
    public void SetCardAbilityConfig(CardAbilityConfig? cards) => config = cards;

    public override async Task Initialize(SceneObject root, CancellationToken token)
    {
        if (config is null)
        {
            CustomDebug.LogError("The album of upgrades has no table of cards.");
            return;
        }
        foreach (var (key, headerTerm, holds) in Groups)
        {
            var cards = config.Abilities.Where(card => holds(card) && HasEntry(card)).ToList();
            // A group without cards gets no heading either. Awaiting each group before the next
            // keeps them in order, although filling one takes several frames.
            if (cards.Count > 0) await CreateAbilityGroup(root, key, headerTerm, cards, token);
        }
    }

    protected override bool CanCollect(AbilityUsageGridFillableGroupElement element) => CanCollectAbilityReward(element.AbilityType);

    /// <summary>
    /// The amount is set even when the result is false; the base class pays only on true.
    /// </summary>
    protected override bool TryOpen(AbilityUsageGridFillableGroupElement element, out int coins)
    {
        coins = GetAbilityRewardAmount();
        return TryCollectAbilityReward(element.AbilityType);
    }

    /// <summary>
    /// Used and collectable are separate: a card whose coins were taken stays clickable but loses
    /// its mark.
    /// </summary>
    protected override void UpdateElementState(AbilityUsageGridFillableGroupElement element) =>
        element.UpdateState(CanClickAbility(element.AbilityType), CanCollect(element));

    protected override void ShowDescriptionPopup(AbilityUsageGridFillableGroupElement element)
    {
        if (config?.Find(element.AbilityType) is not { } card) return;
        GUIManager.ShowPopupOnce<AbilityDescriptionPopup>(PopupType.AbilityDescriptionPopup, popup =>
        {
            // The pattern does not match a null recipe, so cards without one go to the single
            // view.
            if (RecipeOf(card, config) is var (weapon, other, evolution)) popup.InitializeEvo(weapon, other, evolution);
            else popup.InitializeSingle(card);
        });
    }

    static int GetAbilityRewardAmount() => FirstUseCoins;
    static bool CanClickAbility(CardAbilityType ability) => Usages.GetAbilityUsage(ability).IsUsed;
    static bool CanCollectAbilityReward(CardAbilityType ability) => Collection.CanCollectAbilityReward(ability);

    /// <summary>Only marks it as collected; the caller pays.</summary>
    static bool TryCollectAbilityReward(CardAbilityType ability)
    {
        // Checked again here, so that a card which cannot be collected is neither marked nor paid.
        if (!CanCollectAbilityReward(ability)) return false;
        Usages.CollectAbilityReward(ability);
        return true;
    }

    async Task CreateAbilityGroup(SceneObject root, string key, string headerTerm, List<Card> cards, CancellationToken token)
    {
        // The heading is added before its grid so that it stands above it. It stays even if the
        // grid template lacks its component, in which case only an error is logged.
        AddHeader(root, Collection.HeaderTemplate, Texts.Translate(headerTerm));
        if (Objects.Create<UiRect>(Assets.Load(Collection.GridGroupTemplate), root).Get<AbilityGridFillableGroup>() is { } group)
            await Fill(group, cards, (element, card) => element.Initialize(card, token), token);
        else CustomDebug.LogError($"AbilityGridFillableGroup component not found on gridGroupPrefab for group: {key}");
    }

    static bool HasEntry(Card card) => !Excluded.Contains(card.MetaData.AbilityType) && !Vehicles.IsDefaultCard(card.Id);
    static bool IsWeapon(Card card) => card.MetaData.Type == CardType.Weapon;

    /// <summary>How a weapon is made, or else what it grows into.</summary>
    static (Card Weapon, Card Other, Card Evolution)? RecipeOf(Card card, CardAbilityConfig cards)
    {
        if (!IsWeapon(card)) return null;
        // Needs at least two conditions and reads only the first two. If a supply is listed before
        // the weapon they are swapped, so that the weapon comes first. If either card is missing
        // from the table, the search below is tried instead.
        if (card is { IsEvolution: true, EvolutionConditions: [var one, var two, ..] }
            && cards.Find(one.CardId) is { } first && cards.Find(two.CardId) is { } second)
            return !IsWeapon(first) && IsWeapon(second) ? (second, first, card) : (first, second, card);

        // Only the first evolution in table order that needs this weapon is shown, even if several
        // do.
        if (cards.Abilities.FirstOrDefault(it => it.IsEvolution && it.Needs(card.Id)) is not { } evolution) return null;
        // For a weapon A and conditions A and B the partner is B. If every condition names A
        // itself, the first one is taken and A is shown as its own partner.
        var partner = evolution.EvolutionConditions.Find(it => it.CardId != card.Id) ?? evolution.EvolutionConditions[0];
        return cards.Find(partner.CardId) is { } other ? (card, other, evolution) : null;
    }
}
