namespace Game;

/// <summary>All cards of the game. In its table a card stands in full, or as the address of a file of its own.</summary>
[Shared]
public sealed class CardAbilityConfig
{
    public IReadOnlyList<Card> Abilities = [];

    public Card? Find(string id) => Abilities.FirstOrDefault(card => card.Id == id);

    public Card? Find(CardAbilityType type) => Abilities.FirstOrDefault(card => card.MetaData.AbilityType == type);
}
