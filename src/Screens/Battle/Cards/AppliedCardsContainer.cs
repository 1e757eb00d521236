/*
 * Draws a captioned row of card slots for one card type and refills it on demand. Build makes the
 * empty row and a template for slots of the given size; SetCards then brings the row to the wanted
 * number of slots and hands each icon its card, level and partner weapon.
 */
namespace Screens;

/// <summary>A row of slots with the cards of one type that the robot holds. A supply also shows the weapon that evolves with it.</summary>
public sealed class AppliedCardsContainer : Component
{
    const float SlotGap = 8;

    internal SceneObject AbilityContainerRoot = null!;
    Template slotTemplate = null!;

    internal IReadOnlyList<(Card Card, int Level)> Cards { get; private set; } = [];

    /// <summary>A caption over the slots.</summary>
    public static SceneObject Build(CardType type, float slotSize = 88)
    {
        var row = new AppliedCardsContainer { slotTemplate = new(() => AbilityCardIcon.Build(slotSize)) };
        return Ui.Column(gap: 12,
                Ui.Text(type == CardType.Weapon ? "cards.weapons" : "cards.supplies", Theme.SmallText).Tinted(Theme.Pale),
                Ui.Row(SlotGap).High(slotSize).As(out row.AbilityContainerRoot))
            .Named(type.ToString()).With(row);
    }

    public void SetCards(
        IReadOnlyList<(Card Card, int Level)> cards, int maxIcons, bool showLevels, IReadOnlyList<Card> allCards, CancellationToken token)
    {
        Cards = cards;
        // The loop runs over slots, not cards: with 2 cards and 4 slots, places 2 and 3 get a null
        // card and are drawn empty.
        foreach (var (slot, icon) in AbilityContainerRoot.KeepChildren<AbilityCardIcon>(maxIcons, slotTemplate).Index())
        {
            var (card, level) = cards.ElementAtOrDefault(slot);
            // Null for a weapon, an empty slot or a supply whose partners are all supplies.
            var weapon = card is { MetaData.Type: CardType.Supply }
                ? allCards.PartnersOf(card).FirstOrDefault(partner => partner.MetaData.Type != CardType.Supply)
                : null;
            icon.SetCard(card, level, showLevels, weapon, token);
        }
    }
}
