/*
 * Build and BuildSmall wrap two layouts round the same script, and Initialize fills either, again
 * and again if a view is reused.
 */
namespace Screens;

/// <summary>One modifier of madness, by picture and name.</summary>
public sealed class MadnessViewItem : Script
{
    /// <summary>
    /// The popup's Wheel centres the result by this width: -280 × 0.55 + 14 = -140, half a card
    /// left of the middle.
    /// </summary>
    internal const float Width = 280, Height = 330;

    TranslatedText title = null!;
    Image icon = null!;

    /// <summary>The roulette lights it on its result.</summary>
    SceneObject? light;

    public MadnessModifier Type { get; private set; }
    public UiRect Rect => Object.UiRect;

    /// <summary>A card of the roulette's strip.</summary>
    public static SceneObject Build()
    {
        // The script exists before its boxes, so that they can be stored in its fields while they
        // are built.
        var view = new MadnessViewItem();
        return Ui.Box("Modifier").Sized(Width, Height).Holding(
                Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Gold).Stretched(-14).As(out view.light).Inactive(),
                Ui.Image(Plates.Tile(Theme.Purple)).Stretched(),
                Ui.Icon(size: 210).Pinned(Alignment.Centre, y: 36).As(out view.icon),
                Title(Theme.BodyText + 2).Across(Alignment.Bottom, 64, y: Theme.Gap, margin: 14).As(out view.title))
            .With(view);
    }

    /// <summary>One line high, for <see cref="MadnessSigns"/>.</summary>
    public static SceneObject BuildSmall()
    {
        var view = new MadnessViewItem();
        return Ui.Row(gap: 4, Ui.Icon(size: 54).As(out view.icon), Title(Theme.SmallText).As(out view.title)).With(view);
    }

    public void Initialize(MadnessModifier modifier, CancellationToken token)
    {
        Type = modifier;
        var data = ServiceLocator.GetManager<MadnessManager>().GetModifierData(modifier);
        data.SpriteReference.SetLoadedSprite(icon, token);
        title.Term = data.TitleKey;
        // With the pivot on the left edge, the anchored x that MadnessRouletteRow sets and reads
        // is that of the card's left side.
        Rect.Pivot = new(0, 0.5f);
    }

    /// <summary>
    /// Small signs have no light, and for them this does nothing.
    /// </summary>
    public void Light(bool on) => light?.Active = on;

    static SceneObject Title(float size) => Ui.Label(size: size).With(new TranslatedText());
}
