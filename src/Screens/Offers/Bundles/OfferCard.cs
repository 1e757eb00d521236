namespace Screens;

/// <summary>
/// The layout of a card on the shop's offers tab: a picture on the left; a title, a line, what it holds and a button on the right.
/// </summary>
static class OfferCard
{
    /// <summary>The name of the line under the title.</summary>
    public const string About = "About";

    const float PictureWidth = 440, ButtonWidth = 420, ButtonHeight = 124, TitleHeight = 76, AboutHeight = 48;

    /// <summary>Two stand side by side in a wide window.</summary>
    static readonly Vector2 Size = new(1020, 504);

    public static SceneObject Grid(string name) => Ui.Grid(1, Size, Theme.Gap).Named(name)
        .ByShape((it, wide) => it.Require<Grid>().Columns = wide ? 2 : 1);

    public static SceneObject PriceButton() => Ui.PriceButton(ButtonWidth, ButtonHeight);

    public static SceneObject Button(string term) => Ui.Button(term, Theme.Blue).Sized(ButtonWidth, ButtonHeight);

    public static SceneObject Build(
        Swatch swatch, SceneObject picture, SceneObject title, string aboutTerm, SceneObject contents, SceneObject button)
    {
        title.Require<Label>().Size = Theme.TitleText - 8;
        var stage = Ui.Box("Stage").Sized(PictureWidth).Anchored(Alignment.Left, Theme.Lift).Holding(
            Ui.Image(Lights.Rays).Tinted(swatch.Light).Stretched(),
            Ui.Image(Lights.Glow).Tinted(swatch.Light).Stretched(),
            picture.Pinned(Alignment.Centre));
        var words = Ui.Box("Words").Stretched(PictureWidth + Theme.Lift, Theme.Gap, Theme.Gap + Theme.Lift, Theme.Margin).Holding(
            title.Tinted(Theme.Gold).Across(Alignment.Top, TitleHeight),
            Ui.Text(aboutTerm, Theme.SmallText + 2).Named(About).Across(Alignment.Top, AboutHeight, y: -TitleHeight),
            contents.Pinned(Alignment.Centre),
            button.Anchored(Alignment.Bottom));
        return Ui.Panel(swatch).Holding(stage, words).With(new Stocking());
    }
}
