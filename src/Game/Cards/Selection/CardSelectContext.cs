namespace Game;

/// <summary>One offer, with what the view needs to explain it.</summary>
/// <param name="CardsToSelect">In drawing order; empty when nothing is left to offer.</param>
/// <param name="MaxAppliedAbilities">Of each type.</param>
/// <param name="AllCards">The battle's pool.</param>
/// <param name="RerollPossible">There are cards that neither this offer shows nor, after a reroll, the one before it.</param>
public sealed record CardSelectContext(
    IReadOnlyList<Card> CardsToSelect, IReadOnlyList<IAbility> AppliedAbilities, int MaxAppliedAbilities, IReadOnlyList<Card> AllCards,
    bool RerollPossible)
{
    /// <summary>0 for a card that is not held.</summary>
    public int LevelOf(Card card) => AppliedAbilities.FirstOrDefault(ability => ability.Id == card.Id)?.CurrentLevel ?? 0;

    /// <summary>The robot has it, or has a slot for it.</summary>
    public bool CanHold(Card card) => LevelOf(card) > 0 || Held(card.MetaData.Type).Count < MaxAppliedAbilities;

    public List<(Card Card, int Level)> Held(CardType type) =>
    [
        .. from ability in AppliedAbilities
           join card in AllCards on ability.Id equals card.Id
           where card.MetaData.Type == type
           select (card, ability.CurrentLevel),
    ];
}
