namespace Screens;

/// <summary>One booster of the offer: a can of fuel, with a window in its side. The cards of a level-up look nothing like it.</summary>
static class BoosterCan
{
    public const float Width = 312, Height = 620;

    /// <summary>The can's shoulders; and the lid, which stands out of the top.</summary>
    const float Shoulder = 96, LidWidth = 176, LidHeight = 64;

    const float WindowSize = 216;

    public static List<BoosterPalette> Palettes =>
    [
        Palette(BoosterColorPaletteType.Blue, Theme.Blue),
        Palette(BoosterColorPaletteType.Purple, Theme.Purple),
        Palette(BoosterColorPaletteType.Yellow, Theme.Orange),
    ];

    public static SceneObject Build()
    {
        var card = new BoosterCardUIElement();
        return Ui.Button(Theme.Blue, Shoulder,
                Ui.Image(Plates.Face(Theme.Steel, 20)).Named("Lid").Sized(LidWidth, LidHeight).Pinned(Alignment.Top, y: LidHeight * 0.3f),
                Hoop(Alignment.Top, y: -64), Hoop(Alignment.Bottom, y: 64),
                Ui.Image().Named("Window").Sized(WindowSize).Pinned(Alignment.Centre, y: 96).As(out card.IconBackground)
                    .Holding(Ui.Icon(size: WindowSize * 0.7f).As(out card.BoosterIcon)),
                Ui.Label(size: 84).Tinted(Theme.Gold).Sized(Width - Theme.Gap, 96).Pinned(Alignment.Centre, y: -68).As(out card.IncreaseText),
                Ui.Label(size: Theme.BodyText).Sized(Width - 2 * Theme.Gap, 96).Pinned(Alignment.Centre, y: -160).As(out card.TitleText),
                Ui.Icon("icons/video", 84).Pinned(Alignment.TopRight, x: -24, y: -36).As(out card.AdIcon),
                Keycaps.Letter("").Having(out card.KeyText).Pinned(Alignment.Bottom, y: 4))
            .Named("Booster").Sized(Width, Height).Having(out card.CardBackground, "Face")
            .With(new ButtonKeys()).As(out card.Keys).As(out card.Button).With(card);
    }

    /// <summary>A ring pressed into the metal.</summary>
    static SceneObject Hoop(Alignment edge, float y) =>
        Ui.Image(Sprite.White).Named("Hoop").Tinted(Theme.Ink.WithAlpha(0.28f)).Across(edge, 10, y, margin: Theme.Border);

    static BoosterPalette Palette(BoosterColorPaletteType type, Swatch swatch) =>
        new(type, Plates.Face(swatch, Shoulder), Plates.Well(WindowSize / 2));
}
