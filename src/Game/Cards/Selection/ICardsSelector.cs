namespace Game;

/// <summary>Draws an offer from the cards that may be offered.</summary>
public interface ICardsSelector
{
    /// <summary>Moves up to <paramref name="count"/> cards from the one list to the other.</summary>
    void SelectCards(int count, List<Card> possibleCards, List<Card> cardsToSelect);
}

/// <summary>Draws each card at random among those of the type it prefers for that pick, or among all when none of them is left.</summary>
public abstract class PreferringSelector : ICardsSelector
{
    public void SelectCards(int count, List<Card> possibleCards, List<Card> cardsToSelect)
    {
        for (int pick = 0; pick < count && possibleCards.Count > 0; pick++)
        {
            var type = Preferred(pick, count);
            var candidates = possibleCards.FindAll(card => card.MetaData.Type == type) is { Count: > 0 } typed ? typed : possibleCards;
            var drawn = Rand.Pick(candidates);
            cardsToSelect.Add(drawn);
            possibleCards.Remove(drawn);
        }
    }

    protected abstract CardType Preferred(int pick, int count);
}

/// <summary>Weapons for the first share of the picks, supplies for the rest.</summary>
public sealed class WeaponPassiveRatioCardsSelector(float weaponTypeRatio) : PreferringSelector
{
    protected override CardType Preferred(int pick, int count) =>
        pick < MathF.Floor(weaponTypeRatio * count) ? CardType.Weapon : CardType.Supply;
}

public sealed class ConcreteTypeSelector(CardType cardType) : PreferringSelector
{
    protected override CardType Preferred(int pick, int count) => cardType;
}

/// <summary>Deals these cards again. In place of those that may no longer be offered come others.</summary>
public sealed class SameCardsSelector(IReadOnlyList<string> ids) : ICardsSelector
{
    public void SelectCards(int count, List<Card> possibleCards, List<Card> cardsToSelect)
    {
        foreach (string id in ids.Take(count))
            if (possibleCards.Find(card => card.Id == id) is { } card && possibleCards.Remove(card)) cardsToSelect.Add(card);
        new ConcreteTypeSelector(CardType.Weapon).SelectCards(count - cardsToSelect.Count, possibleCards, cardsToSelect);
    }
}
