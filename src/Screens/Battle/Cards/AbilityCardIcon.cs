namespace Screens;

/// <summary>A card that the robot holds, in small; or an empty slot.</summary>
public sealed class AbilityCardIcon : Component
{
    internal Image Background = null!;
    float radius, partnerRadius;

    /// <summary>All that an empty slot lacks.</summary>
    SceneObject content = null!;

    Image picture = null!;
    SceneObject levelBadge = null!;
    Label levelText = null!;
    readonly TranslatedText evolved = new();

    /// <summary>Shows the weapon that evolves with this card.</summary>
    Image partner = null!, partnerPicture = null!;

    public static SceneObject Build(float size)
    {
        float radius = MathF.Round(size / 4), badge = MathF.Round(size * 0.46f);
        var icon = new AbilityCardIcon { radius = radius, partnerRadius = MathF.Round(badge / 4) };
        // The chevron is that of the cards' pips, and tells the level from the seconds that stand under a weapon in the battle.
        var level = Ui.Row(gap: 0, Ui.Icon("icons/chevron", badge * 0.66f),
            Ui.Label(size: badge * 0.7f).Tinted(Theme.Gold).As(out icon.levelText).With(icon.evolved))
            .Named("Level").High(badge).Padded(new Padding(6, 10, 0, 2))
            .With(new Image { Sprite = Plates.Well(badge / 2), TakesTouches = false }).With(new LayoutItem { MinSize = new(badge) })
            .As(out icon.levelBadge).Pinned(Alignment.Bottom, y: -badge / 5);

        return Ui.Image(Plates.Well(radius)).Named("Slot").Sized(size).Holding(
            Ui.Image().Stretched().As(out icon.Background).As(out icon.content)
                .Holding(Ui.Icon(size: size * 0.74f).Pinned(Alignment.Centre, y: size / 24).As(out icon.picture), level),
            Ui.Tile(Theme.Slate, badge, Ui.Icon(size: badge * 0.76f).As(out icon.partnerPicture))
                .Pinned(Alignment.TopRight, -badge / 3, -badge / 4).As(out icon.partner)).With(icon);
    }

    public void SetCard(Card? card, int level, bool showLevel, Card? weaponEvoCard, CancellationToken token)
    {
        partner.Object.Active = weaponEvoCard is not null;
        content.Active = card is not null;
        if (card is null) return;

        if (weaponEvoCard is not null)
        {
            partner.Sprite = Plates.Tile(CardColours.Of(weaponEvoCard), partnerRadius);
            weaponEvoCard.MetaData.ImageReference.SetLoadedSprite(partnerPicture, token);
        }
        card.MetaData.ImageReference.SetLoadedSprite(picture, token);
        Background.Sprite = Plates.Tile(CardColours.Of(card), radius);
        levelBadge.Active = showLevel;
        if (card.IsEvolution) evolved.Term = "cards.evolution.short";
        else levelText.Text = $"{level}";
    }
}
