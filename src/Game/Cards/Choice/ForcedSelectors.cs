namespace Game;

/// <summary>Holds what steers the coming choices of cards, one each, also for when the battle is continued.</summary>
public sealed class ForcedSelectors : Component
{
    public Queue<ICardsSelector> Coming { get; } = [];

    /// <param name="choices">So many are of weapons: nothing else is forced on a player.</param>
    public void Restore(int choices)
    {
        for (int i = 0; i < choices; i++) Coming.Enqueue(new ConcreteTypeSelector(CardType.Weapon));
    }
}
