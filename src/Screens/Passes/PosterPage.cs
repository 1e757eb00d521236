namespace Screens;

/// <summary>The page of the calendar, a pass or the patrol: a poster in its own colours, and beside or under it the rewards.</summary>
static class PosterPage
{
    /// <summary>The side of the poster's picture.</summary>
    public const float ArtSize = 480;

    /// <summary>The width of the lines that stand with it.</summary>
    public const float LineWidth = 660;

    const float PosterWidth = 760, PosterHeight = 500;

    /// <param name="lines">A column: under the picture in a wide window, beside it in a tall one.</param>
    public static SceneObject Build(Swatch colours, SceneObject art, SceneObject lines, SceneObject rewards)
    {
        var picture = Ui.Box("Picture")
            .Holding(TurningRays.Build(Colour.White).Sized(740), art.Pinned(Alignment.Centre))
            .Placed(new(new(-340, 0), new(ArtSize), Scale: 0.56f), new(new(0, 270), new(ArtSize), Scale: 1));
        var poster = Ui.Panel(colours).Named("Poster")
            .Holding(picture, lines.Placed(new(new(160, 4), new(LineWidth, 460)), new(new(0, -300), new(LineWidth, 540))))
            .ByShape(tall => tall.Across(Alignment.Top, PosterHeight), wide =>
            {
                wide.UiRect.SetAnchors(Vector2.Zero, Vector2.UnitY);
                wide.UiRect.SetOffsets(Vector2.Zero, new(PosterWidth, 0));
            });
        return Ui.Box().Holding(poster, rewards.ByShape(
            tall => tall.Stretched(0, 0, PosterHeight + Theme.Gap, 0), wide => wide.Stretched(PosterWidth + Theme.Margin, 0, 0, 0)));
    }

    /// <summary>Gives a page's ground and header dark shades of its poster's colours.</summary>
    public static SceneObject Toned(this SceneObject page, Swatch colours)
    {
        return page.Grounded(ground: new(Dark(0.55f), Dark(0.8f)), header: new(Dark(0), Dark(0.25f)));

        Colour Dark(float share) => Colour.Lerp(colours.Bottom, Theme.Ink, share);
    }

    /// <summary>A sentence on the poster.</summary>
    public static SceneObject Sentence(string term, float height = 110) => Ui.Text(term, 42).Sized(LineWidth, height);

    /// <summary>A picture that breathes.</summary>
    public static SceneObject Emblem(AssetRef<Sprite> picture, float size = ArtSize) =>
        Ui.Icon(picture, size).With(new Beckon { FirstBeat = 0.04f, SecondBeat = 0.02f });
}
