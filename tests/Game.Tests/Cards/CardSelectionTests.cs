/*
 * Plays card selection the way a run does: a CardsController makes offers, ApplyCard takes one,
 * and the cards end up in the robot's CharacterCardsContainer. Selection builds a controller for
 * Rocky over a small deck, and LandsOf supplies the lands that decide which of its cards are
 * unlocked. Because the held cards live on the robot, a second controller over the same robot can
 * carry on from them after RestoreCards. Offers are compared by card id, whose first letter tells
 * the kind.
 */
using ActionKit;

namespace Game.Tests;

public class CardSelectionTests : ProfileTest
{
    const int Count = 3;

    public CardSelectionTests()
    {
        CustomPlayerPrefs.SetString("player_selected_ability_id", Deck.Default);
        // Matches the name of the open land in LandsOf, whose unlocked cards the offers are then
        // drawn from.
        CurrentRun.Record.LocationId = "first";
    }

    [Fact]
    public void Offers_keep_every_rule_over_ten_thousand_runs_and_each_run_is_restored_exactly()
    {
        const int Runs = 10_000, Limit = 2, ForcedLevel = 2;
        Card[] deck =
        [
            Deck.Weapon(Deck.Default), Deck.Weapon("w1"), Deck.Weapon("w2"), Deck.Weapon("w3"), Deck.Weapon("foreign"),
            Deck.Supply("s1"), Deck.Supply("s2"), Deck.Supply("s3"),
            Deck.Evolution("e1", "w1", "s1"), Deck.Evolution("e2", "w2", "s2"), Deck.Weapon("locked"),
        ];
        // Selection plays Rocky, so this card must not turn up in an offer; Check leaves it out of
        // the allowed ids.
        deck[4].IncludedRobots = [RobotNameType.Jackie];
        // Leaves out the last card, so "locked" belongs to the closed second land.
        var lands = LandsOf(deck, firstLandHas: deck.Length - 1);
        // Index 5 is s1. The list holds the level before the one passed to GetCards, so 1 forces
        // the offer at level 2.
        lands.Lands[0].UnlockedAbilitiesData[5].ForcedLevelSelection = [ForcedLevel - 1];
        var robot = Deck.Holder();
        var container = robot.Object.Require<CharacterCardsContainer>();
        // Weapons and supplies are counted apart, so this allows two of each.
        container.CardsLimit = Limit;

        int evolutions = 0;
        for (int run = 0; run < Runs; run++)
        {
            // The robot is shared by all runs, so cards of the run before have to go first.
            container.ClearAbilities();
            var cards = Selection(robot, deck, lands);
            cards.ApplyCard(Deck.Default, 1);
            Dictionary<string, int> held = new() { [Deck.Default] = 1 };
            for (int level = 2, last = Rand.Range(2, 13); level <= last; level++)
            {
                var offer = cards.GetCards(Count, level);
                // A forced offer overrides the usual rules: s1 stands alone although more cards
                // would be allowed.
                if (level == ForcedLevel) Assert.Equal(["s1"], Ids(offer));
                else Check(offer, held);
                if (offer.CardsToSelect.Count == 0) break;

                string picked = Rand.Pick(offer.CardsToSelect).Id;
                cards.ApplyCard(picked, 1);
                held[picked] = held.GetValueOrDefault(picked) + 1;
                // e1 consumes w1 and e2 consumes w2, while the supply stays held. Remove succeeds
                // only if the weapon was there, so the counter grows with real replacements.
                if (picked[0] == 'e' && held.Remove($"w{picked[1]}")) evolutions++;
            }

            var saved = container.GetAbilitiesSaveData();
            // Sorted on both sides, since a dictionary that has had removals promises no order.
            // After the restore the saved lists are compared unsorted, so their order must survive
            // too.
            Assert.Equal(held.Select(card => (card.Key, card.Value)).Order(), saved.Order());
            container.Restore([.. saved]);
            cards = Selection(robot, deck, lands);
            cards.RestoreCards();
            Assert.Equal(saved, container.GetAbilitiesSaveData());
            Check(cards.GetCards(Count, level: 20), held);
            Lines.RemoveAll(line => line.Text.StartsWith("PossibleCards", StringComparison.Ordinal));
        }
        // At least 500 evolutions must occur, or the runs would say little about the evolution
        // rule.
        Assert.InRange(evolutions, Runs / 20, Runs);

        // The rules once more, told by the ids alone.
        static void Check(CardSelectContext offer, Dictionary<string, int> held)
        {
            int supplies = held.Keys.Count(id => id[0] == 's'), weapons = held.Count - supplies;
            // The order of the arms matters: evolutions first, then held cards by level, then new
            // cards by free places. With the default at 1, w1 at 2 and s1 at 1, the weapons are
            // full, so the default, s1, s2, s3 and e1 remain: five allowed, three offered, reroll
            // possible.
            string[] allowed = [.. new[] { Deck.Default, "w1", "w2", "w3", "s1", "s2", "s3", "e1", "e2" }.Where(id => id[0] switch
            {
                'e' => held.GetValueOrDefault($"w{id[1]}") == 2 && held.ContainsKey($"s{id[1]}"),
                _ when held.TryGetValue(id, out int level) => level < 2,
                's' => supplies < Limit,
                _ => weapons < Limit && !held.ContainsKey($"e{id[1]}"),
            })];
            // Intersect yields distinct ids, so together with the next count this rules out both
            // repeated and forbidden cards.
            Assert.Equal(Math.Min(Count, allowed.Length), Ids(offer).Intersect(allowed).Count());
            Assert.Equal(Math.Min(Count, allowed.Length), offer.CardsToSelect.Count);
            Assert.Equal(allowed.Length > Count, offer.RerollPossible);
        }
    }

    [Fact]
    public void A_forced_offer_leaves_out_what_gains_no_more_levels_and_gives_way_when_nothing_is_left()
    {
        const int Level = 4;
        Card[] deck = [Deck.Weapon("w1"), Deck.Weapon("w2"), Deck.Weapon("w3")];
        var lands = LandsOf(deck, firstLandHas: deck.Length);
        foreach (var forced in lands.Lands[0].UnlockedAbilitiesData[..2]) forced.ForcedLevelSelection = [Level - 1];
        var cards = Selection(Deck.Holder(), deck, lands);
        // The same level is asked for three times. Two picks bring w1 to its last level, then w2;
        // with both forced cards exhausted, the ordinary choice offers w3.
        foreach (string offered in (string[])["w1 w2", "w2", "w3"])
        {
            Assert.Equal(offered.Split(' '), Ids(cards.GetCards(Count, Level)));
            for (int pick = 0; pick < 2; pick++) cards.ApplyCard(offered[..2], 1);
        }
    }

    [Fact]
    public void An_offer_is_two_weapons_and_a_supply_unless_a_selector_steers_it()
    {
        var cards = Selection(Deck.Holder(), [.. "abcd".Select(id => Deck.Weapon($"w{id}")), Deck.Supply("sa"), Deck.Supply("sb")]);
        Assert.Equal("wws", Kinds(null));
        Assert.Equal("www", Kinds(new ConcreteTypeSelector(CardType.Weapon)));
        // Just two supplies exist, so a weapon fills the third place.
        Assert.Equal("ssw", Kinds(new ConcreteTypeSelector(CardType.Supply)));

        string Kinds(ICardsSelector? selector) => string.Concat(Ids(cards.GetCards(Count, 2, selector: selector)).Select(id => id[0]));
    }

    [Theory]
    [InlineData("abcdef", "def")]
    [InlineData("abcd", "bcd")]
    [InlineData("ab", "ab")]
    public void A_reroll_leaves_out_as_many_of_the_last_cards_as_it_can_spare(string pool, string offered)
    {
        // With four cards and three places one can be spared, so "a" goes and "b" and "c" return;
        // with two cards none can.
        var cards = Selection(Deck.Holder(), [.. pool.Select(id => Deck.Weapon($"{id}"))]);
        Assert.Equal(offered, string.Concat(Ids(cards.GetCards(Count, 2, ["a", "b", "c"])).Order()));
    }

    [Fact]
    public void A_restore_skips_unknown_and_foreign_cards_and_adds_the_default_one()
    {
        var (robot, foreign) = (Deck.Holder(), Deck.Weapon("foreign"));
        foreign.IncludedRobots = [RobotNameType.Jackie];
        var container = robot.Object.Require<CharacterCardsContainer>();
        // Restore merely hands over the saved pairs; RestoreCards matches them with the deck.
        container.Restore([("unknown", 1), ("foreign", 2), ("s", 2)]);
        Selection(robot, [Deck.Weapon(Deck.Default), foreign, Deck.Supply("s")]).RestoreCards();
        Assert.Equal([("s", 2), (Deck.Default, 1)], container.GetAbilitiesSaveData());
    }

    /// <summary>
    /// In the first row w is at its last level and s is held, so e is on offer. In the second, s
    /// completes the recipe of the held w and beats w2 at level 2. In the third w is not held, so s
    /// has no such merit and the highest level decides.
    /// </summary>
    [Theory]
    [InlineData("w,w,s", "w2,e", "e")]
    [InlineData("w,w2,w2", "w2,s,s2", "s")]
    [InlineData("w2,w2,s2", "s,s2,w2", "w2")]
    public void The_automatic_pick_prefers_an_evolution_then_a_recipe_then_the_highest_level(string held, string offered, string picked)
    {
        var robot = Deck.Holder();
        Card[] deck = [Deck.Weapon("w"), Deck.Weapon("w2", 5), Deck.Supply("s"), Deck.Supply("s2"), Deck.Evolution("e", "w", "s")];
        var cards = Selection(robot, deck);
        foreach (string id in held.Split(',')) cards.ApplyCard(id, 1);
        Card[] shown = [.. offered.Split(',').Select(id => deck.First(card => card.Id == id))];
        var offer = cards.GetCards(Count, 2) with { CardsToSelect = shown };
        // Repeated because a random pick would be right once in two or three tries.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(picked, offer.CardsToSelect[AutomaticPick.From(offer)].Id));
    }

    static IEnumerable<string> Ids(CardSelectContext offer) => offer.CardsToSelect.Select(card => card.Id);

    static CardsController Selection(Character robot, Card[] deck, LandsConfig? lands = null)
    {
        var cards = new CardsController();
        cards.Initialize(new() { Abilities = deck }, RobotNameType.Rocky, robot, lands);
        return cards;
    }

    /// <summary>An open land, and a closed one with the rest of the deck.</summary>
    static LandsConfig LandsOf(Card[] deck, int firstLandHas)
    {
        // Opens a land only if none is open yet, which leaves the second one closed.
        if (Controller<LandsModelController>() is { LandsCount: 0 } opened) opened.OpenNewLand();
        // The place in the deck serves as a distinct ability type, by which a land's entry refers
        // to its card.
        foreach (var (place, card) in deck.Index()) card.MetaData.AbilityType = (CardAbilityType)place;
        var unlocked = deck.Select(card => new UnlockedAbilitiesData { AbilityType = card.MetaData.AbilityType }).ToList();
        return new()
        {
            Lands =
            [
                new("first") { UnlockedAbilitiesData = unlocked[..firstLandHas] },
                new("second") { UnlockedAbilitiesData = unlocked[firstLandHas..] },
            ],
        };
    }
}
