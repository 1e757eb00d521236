/*
 * Builds the tile for a given TalentView and writes the parts into the view's fields, so that the
 * view can change them later. The lit and the locked look are both built at once, one over the
 * other, and the colours of a lit tile come from SwatchOf.
 */
using static Game.TalentType;

namespace Screens;

/// <summary>The tile of a talent, of any size: the icon takes what room the caption leaves.</summary>
static class TalentTile
{
    const float CaptionHeight = 106, CaptionLevel = 14, Rim = 12, BadgeSize = 76;

    static readonly Swatch Attack = new(0xF2765E, 0xB8324E),
        Defence = new(0x52C8A0, 0x1E8484),
        Support = new(0xA878F4, 0x6440C4),
        Locked = new(0x54489C, 0x3A3278);

    public static SceneObject Build(TalentView view)
    {
        view.LockBackground = Plates.Tile(Locked, Theme.Radius);
        // One plate for each type, in the ascending order of the enum's values. An index equals
        // the type's number only while those values run from zero without gaps.
        view.UnlockBackgrounds = [.. Enum.GetValues<TalentType>().Select(type => Plates.Tile(SwatchOf(type), Theme.Radius))];
        // The locked look repeats the icon and the caption with the same margins as the lit ones
        // below, so nothing shifts when the tile is unlocked. Change both together.
        view.LockImage = Ui.Box("Locked").Stretched().Holding(
            Ui.Icon().Tinted(Colour.White.WithAlpha(0.45f)).Stretched(Theme.Margin, Theme.Margin, Rim, CaptionHeight + Theme.Lift)
                .As(out view.LockedIcon),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Pale).Across(Alignment.Bottom, CaptionHeight, y: CaptionLevel, margin: Rim)
                .As(out view.LockedName),
            Ui.Icon("icons/lock", 64).Anchored(Alignment.TopRight, -Rim, -Rim));
        view.LevelRoot = Ui.Tile(Theme.Yellow, BadgeSize, Ui.Label(size: Theme.BodyText + 4).As(out view.LevelText))
            .Anchored(Alignment.TopLeft, -Theme.Border, Theme.Border);
        // The negative margin lets the frame reach beyond the tile by the width of a border. It
        // begins hidden.
        view.UpgradeFocusImage = Ui.Image(Plates.Outline(Theme.Radius)).Tinted(Theme.Gold).Stretched(-Theme.Border)
            .Holding(Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Gold.WithAlpha(0.3f)).Stretched()).Inactive();
        var icon = Ui.Icon().Stretched(Theme.Margin, Theme.Margin, Rim, CaptionHeight + Theme.Lift).As(out view.Icon);
        var caption = Ui.Label(size: Theme.BodyText).Across(Alignment.Bottom, CaptionHeight, y: CaptionLevel, margin: Rim)
            .As(out view.StatsNameText);
        // The order is that of the layers: the locked look covers icon and caption, and the level
        // badge comes last.
        return Ui.Image(view.LockBackground).Named("Talent").As(out view.Background)
            .Holding(icon, caption, view.LockImage, view.UpgradeFocusImage, view.LevelRoot).With(view);
    }

    /// <summary>
    /// Types not listed here, new ones included, get the colours of Attack.
    /// </summary>
    static Swatch SwatchOf(TalentType type) => type switch
    {
        RobotHealth or RobotHeal or ArmorBonus or RobotMovementSpeed => Defence,
        AbilityReloadSpeed or PickableBonusEffectiveness or RobotExperienceBonus or MaxEnergyBonus => Support,
        _ => Attack,
    };
}
