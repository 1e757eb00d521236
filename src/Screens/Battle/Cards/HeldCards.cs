namespace Screens;

/// <summary>The cards that the robot holds, for the pause and an interrupted battle.</summary>
public static class HeldCards
{
    const float SlotSize = 124;

    /// <summary>The levels hang below their slots, and must not touch what follows.</summary>
    const float BelowLevels = 54;

    /// <summary>That by which a card is known: a weapon's is also that of its shots.</summary>
    public static Swatch ColourOf(Card card) => card.IsEvolution ? Theme.Yellow
        : card.Id == CurrentRun.SkillId ? Theme.Blue
        : WeaponStyle.OfCard(card.Id)?.Badge ?? Theme.Green;

    /// <summary>The weapons over the supplies, in a well that carries the view.</summary>
    public static SceneObject Panel(PauseAppliedCardsView view) => Ui.Column(BelowLevels,
            AppliedCardsContainer.Build(CardType.Weapon, SlotSize).As(out view.WeaponAbilitiesContainer),
            AppliedCardsContainer.Build(CardType.Supply, SlotSize).As(out view.SupplyAbilitiesContainer))
        .Filling().Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, BelowLevels)).Backed(Plates.Well()).With(view);
}
