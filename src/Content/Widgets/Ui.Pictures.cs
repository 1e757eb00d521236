namespace Content;

// Pictures. None of them takes touches.
public static partial class Ui
{
    const float UsualIcon = 72;

    /// <summary>A sprite stretched over its rectangle; without one, code fills it in.</summary>
    public static SceneObject Image(Sprite? sprite = null) => Box("Image").With(new Image { Sprite = sprite, TakesTouches = false });

    public static SceneObject Icon(AssetRef<Sprite> icon = default, float size = UsualIcon) => Box("Icon").Sized(size)
        .With(new Image { Sprite = icon.IsValid ? Assets.Load(icon) : null, KeepProportions = true, TakesTouches = false });

    /// <summary>A glossy square for an item, a card's picture or a level number.</summary>
    public static SceneObject Tile(Swatch swatch, float size, SceneObject content) =>
        Image(Plates.Tile(swatch, MathF.Round(size / 4))).Named("Tile").Sized(size).Holding(content.Pinned(Alignment.Centre, y: size / 32));

    /// <inheritdoc cref="Tile(Swatch, float, SceneObject)"/>
    public static SceneObject Tile(Swatch swatch, float size, AssetRef<Sprite> icon) => Tile(swatch, size, Icon(icon, size * 0.74f));

    /// <summary>A word on a flat plate. What is raised or glossy can be pressed.</summary>
    /// <param name="plate">Wears the colour.</param>
    public static SceneObject Plaque(float height, SceneObject word, out Image plate)
    {
        float radius = MathF.Min(Theme.SmallRadius, height / 2);
        return Image(Plates.Rounded(radius)).Named("Plaque").Tinted(Theme.Ink).High(height).Holding(
            Image(Plates.Rounded(radius - Theme.Border)).Stretched(Theme.Border).As(out plate)
                .Holding(word.Stretched(Theme.Gap, Theme.Gap, 0, 0)));
    }

    /// <inheritdoc cref="Plaque(float, SceneObject, out Image)"/>
    public static SceneObject Plaque(float height, SceneObject word, Colour colour)
    {
        var plaque = Plaque(height, word, out var plate);
        plate.Colour = colour;
        return plaque;
    }

    /// <summary>The sign of the pilot's level: its number between two wings, which no other level has.</summary>
    public static SceneObject PilotLevel(float size, out Label number) => Box("PilotLevel").Sized(size).Holding(
        Icon("icons/wings", 2.7f * size).Pinned(Alignment.Centre, y: size / 20),
        Image(Plates.Tile(Theme.Yellow, MathF.Round(size * 0.57f))).Stretched(-size * 0.07f),
        Label(size: size * 0.56f).Stretched(size / 20, size / 20, 0, size / 16).As(out number));

    const float BadgeSize = 60;

    /// <summary>Calls to whatever holds it, from its top right corner.</summary>
    public static SceneObject Badge() => Badge("!", Plates.Mark(Theme.Red, BadgeSize / 2));

    /// <summary>Tells something of whatever holds it, in the same place.</summary>
    public static SceneObject Badge(string text, Swatch? swatch = null) =>
        Badge(text, Plates.Face(swatch ?? Theme.Red, BadgeSize / 2, glossy: false));

    public static SceneObject Stars(int lit, int of, float size = 48) =>
        Row(gap: 0, Enumerable.Range(0, of).Select(star => Icon(star < lit ? "icons/star" : "icons/star-empty", size))).Named("Stars");

    /// <summary>An icon and an amount side by side: a price or a reward.</summary>
    public static SceneObject Amount(AssetRef<Sprite> icon, string amount = "", float size = Theme.LabelText) =>
        Row(gap: size / 8, Icon(icon, size * 1.4f), Label(amount, size)).Named("Amount");

    static SceneObject Badge(string text, Sprite plate)
    {
        const float Inwards = 12;
        return Row(Label(text, Theme.SmallText + 2).ThinlyInked()).Named("Badge").Padded(new Padding(18, 18, 0, 4)).High(BadgeSize)
            .With(new Image { Sprite = plate, TakesTouches = false })
            .With(new LayoutItem { MinSize = new(BadgeSize) }).With(new Arrival { FromScale = 0.3f })
            .Pinned(Alignment.TopRight, -Inwards, -Inwards);
    }
}
