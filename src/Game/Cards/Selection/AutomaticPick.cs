namespace Game;

/// <summary>Chooses for a player who lets the countdown run out.</summary>
public static class AutomaticPick
{
    /// <summary>An evolution; else a new card that completes a recipe; else the card that has come furthest. Gives its place.</summary>
    public static int From(CardSelectContext offer)
    {
        var cards = offer.CardsToSelect;
        if (Places(card => card.IsEvolution) is [var evolution, ..]) return evolution;

        int highest = cards.Max(offer.LevelOf);
        var best = Places(CompletesPair) is [_, ..] pairs ? pairs : Places(card => offer.LevelOf(card) == highest);
        return Rand.Pick(best);

        List<int> Places(Func<Card, bool> test) => [.. Enumerable.Range(0, cards.Count).Where(place => test(cards[place]))];

        bool CompletesPair(Card card) => offer.LevelOf(card) == 0
            && offer.AllCards.PartnersOf(card).Any(partner => partner.MetaData.Type != card.MetaData.Type && offer.LevelOf(partner) > 0);
    }
}
