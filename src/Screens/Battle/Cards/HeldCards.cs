namespace Screens;

/// <summary>The cards that the robot holds, for the pause and an interrupted battle.</summary>
public static class HeldCards
{
    /// <summary>The colours by which the kinds of card are known.</summary>
    public static readonly Swatch Weapon = Theme.Red, Supply = Theme.Green, Evolution = Theme.Yellow, Skill = Theme.Blue;

    const float SlotSize = 124;

    /// <summary>The levels hang below their slots, and must not touch what follows.</summary>
    const float BelowLevels = 54;

    /// <summary>The weapons over the supplies, in a well that carries the view.</summary>
    public static SceneObject Panel(PauseAppliedCardsView view) => Ui.Column(BelowLevels,
            AppliedCardsContainer.Build(CardType.Weapon, SlotSize).As(out view.WeaponAbilitiesContainer),
            AppliedCardsContainer.Build(CardType.Supply, SlotSize).As(out view.SupplyAbilitiesContainer))
        .Filling().Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, BelowLevels)).Backed(Plates.Well()).With(view);
}
