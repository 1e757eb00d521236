namespace Screens;

/// <summary>The rows of cards that the robot holds, for the level-up choice, the pause and an interrupted battle.</summary>
public static class HeldCards
{
    /// <summary>The colours by which the kinds of card are known.</summary>
    public static readonly Swatch Weapon = Theme.Red, Supply = Theme.Green, Evolution = Theme.Yellow, Skill = Theme.Blue;

    const float SlotGap = 8, PanelSlotSize = 124;

    /// <summary>The levels hang below their slots, and must not touch what follows.</summary>
    const float BelowLevels = 54;

    /// <summary>The weapons over the supplies, in a well that carries the view.</summary>
    public static SceneObject Panel(PauseAppliedCardsView view) => Ui.Column(BelowLevels,
            Row(CardType.Weapon, PanelSlotSize).As(out view.WeaponAbilitiesContainer),
            Row(CardType.Supply, PanelSlotSize).As(out view.SupplyAbilitiesContainer))
        .Filling().Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, BelowLevels)).Backed(Plates.Well()).With(view);

    /// <summary>A caption over the slots; it carries the <see cref="AppliedCardsContainer"/>.</summary>
    public static SceneObject Row(CardType type, float slotSize = 88) =>
        Ui.Column(gap: 12,
                Ui.Text(type == CardType.Weapon ? "cards.weapons" : "cards.supplies", Theme.SmallText).Tinted(Theme.Pale),
                Ui.Row(SlotGap).High(slotSize).As(out var slots))
            .Named(type.ToString()).With(new AppliedCardsContainer
            {
                ShowEvo = true, AbilityContainerRoot = slots, AbilityIconTemplate = new(() => Slot(slotSize)),
            });

    static SceneObject Slot(float size)
    {
        float radius = MathF.Round(size / 4), badge = MathF.Round(size * 0.46f);
        var icon = new AbilityCardIcon
        {
            WeaponBackground = Plates.Tile(Weapon, radius),
            SkillBackground = Plates.Tile(Skill, radius),
            SupplyBackground = Plates.Tile(Supply, radius),
            EvolutionBackground = Plates.Tile(Evolution, radius),
        };
        // The star is that of the cards' pips, and tells the level from the seconds that stand under a weapon in the battle.
        var level = Ui.Row(gap: 0, Ui.Icon("icons/star", badge * 0.66f), Ui.Label(size: badge * 0.7f).Tinted(Theme.Gold).As(out Label number))
            .Named("Level").High(badge).Padded(new Padding(6, 10, 0, 2))
            .With(new Image { Sprite = Plates.Well(badge / 2), TakesTouches = false }).With(new LayoutItem { MinSize = new(badge) })
            .With(new BaseLevelIndicator { Text = number }).As(out icon.LevelIndicator).Pinned(Alignment.Bottom, y: -badge / 5);

        return Ui.Image(Plates.Well(radius)).Named("Slot").Sized(size).Holding(
            Ui.Image().Stretched().As(out icon.Background).As(out icon.ImageRoot)
                .Holding(Ui.Icon(size: size * 0.74f).Pinned(Alignment.Centre, y: size / 24).As(out icon.Image), level),
            Ui.Tile(Weapon, badge, Ui.Icon(size: badge * 0.76f).As(out icon.EvoImage)).Pinned(Alignment.TopRight, -badge / 3, -badge / 4)
                .As(out icon.EvoRoot)).With(icon);
    }
}
