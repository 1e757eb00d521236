namespace Game;

/// <summary>Which cards belong together because an evolution needs them both.</summary>
public static class Recipes
{
    /// <summary>The other cards of every recipe that names this one, as far as the pool has them.</summary>
    /// <param name="isDone">Leaves out the evolutions that the robot has.</param>
    public static IEnumerable<Card> PartnersOf(this IReadOnlyList<Card> pool, Card card, Predicate<Card>? isDone = null) =>
        from evolution in pool
        where evolution.IsEvolution && evolution.Needs(card.Id) && isDone?.Invoke(evolution) != true
        from needed in evolution.EvolutionConditions
        where needed.CardId != card.Id
        join partner in pool on needed.CardId equals partner.Id
        select partner;
}
