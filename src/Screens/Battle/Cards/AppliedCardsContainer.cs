namespace Screens;

/// <summary>A row of slots with the cards of one type that the robot holds.</summary>
public sealed class AppliedCardsContainer : Component
{
    /// <summary>A supply also shows the weapon that evolves with it.</summary>
    public bool ShowEvo;

    /// <summary>Carries an <see cref="AbilityCardIcon"/>.</summary>
    public Template AbilityIconTemplate = null!;

    public SceneObject AbilityContainerRoot = null!;

    public IReadOnlyList<(Card Card, int Level)> Cards { get; private set; } = [];

    public void SetCards(
        IReadOnlyList<(Card Card, int Level)> cards, int maxIcons, bool showLevels, IReadOnlyList<Card> allCards, CancellationToken token)
    {
        Cards = cards;
        foreach (var (slot, icon) in AbilityContainerRoot.KeepChildren<AbilityCardIcon>(maxIcons, AbilityIconTemplate).Index())
        {
            var (card, level) = cards.ElementAtOrDefault(slot);
            var weapon = ShowEvo && card is { MetaData.Type: CardType.Supply }
                ? allCards.PartnersOf(card).FirstOrDefault(partner => partner.MetaData.Type != CardType.Supply)
                : null;
            icon.SetCard(card, level, showLevels, weapon, token);
        }
    }
}
