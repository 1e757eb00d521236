namespace Screens;

/// <summary>How the shelves of both currencies look: six cards, the advertisement and then five packs whose pictures grow.</summary>
static class CurrencyCards
{
    public const int PackCount = 5;
    public const float ButtonWidth = 264, ButtonHeight = 112, SmallestPicture = 200;
    const float PictureGrowth = 9;

    /// <summary>The size of a card in a tall window, where three stand abreast, and in a wide one, where all six do.</summary>
    public readonly record struct Sizes(Vector2 Tall, Vector2 Wide);

    public static SceneObject Shelf(Sizes sizes, SceneObject[] cards) =>
        Ui.Grid(1, default, Theme.Gap, cards).Named("Shelf").With(new Stocking())
            .InColumns(tall: ((PackCount + 1) / 2, sizes.Tall), wide: (PackCount + 1, sizes.Wide));

    public static SceneObject Pack(string currency, int pack, Swatch swatch, SceneObject count, SceneObject button)
    {
        var picture = Stocking.Ware($"heaps/{currency}-{pack + 1}", SmallestPicture + pack * PictureGrowth);
        return Card(Ui.Text($"shop.pack.{pack + 1}", Theme.BodyText), picture, swatch, count, button);
    }

    public static SceneObject Count(Colour colour) => Ui.Label(size: Theme.ButtonText + 4).Tinted(colour);

    /// <param name="title">Without one, the picture has its room too.</param>
    public static SceneObject Card(SceneObject? title, SceneObject picture, Swatch swatch, SceneObject count, SceneObject button)
    {
        const float TitleHeight = 48, CountHeight = 64, CountLevel = Theme.Gap + ButtonHeight + Theme.Border;
        float top = title is null ? 0 : TitleHeight + Theme.Gap / 2;
        var stage = Ui.Box("Stage").Stretched(0, 0, top, CountLevel + CountHeight - Theme.Gap / 2).Holding(
            Ui.Image(Lights.Glow).Tinted(swatch.Light).Stretched(-Theme.Lift),
            picture.Pinned(Alignment.Centre));
        var card = Ui.Panel(swatch).Named("Card").Holding(stage);
        if (title is not null) card.Holding(title.Across(Alignment.Top, TitleHeight, y: -Theme.Gap * 0.75f, margin: Theme.Gap));
        return card.Holding(
            count.Across(Alignment.Bottom, CountHeight, y: CountLevel, margin: Theme.Gap),
            button.Anchored(Alignment.Bottom, y: Theme.Gap));
    }
}
