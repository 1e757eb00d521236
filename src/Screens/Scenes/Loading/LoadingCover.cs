/*
 * Builds the loading screen that BootScene hands to the application manager. Build joins the
 * pieces from Title, Way, Progress and Failure, and As(out ...) puts them into fields of the
 * LoadingScreen, which is attached last, when those fields are filled. At first the title and the
 * bar are active, while the three ways and the failure panel wait switched off.
 */
namespace Screens;

/// <summary>The loading screen: the title or where the way leads; under it the bar or the reason why it stopped.</summary>
static class LoadingCover
{
    /// <summary>Its canvas lies above all others.</summary>
    const int Order = 30_000;

    const float PictureSize = 760;

    public static SceneObject Build()
    {
        var screen = new LoadingScreen();
        return Ui.Canvas("Loading", Order).Holding(
                Title().As(out screen.TitleRoot),
                Way(Theme.Blue, Ui.Icon(size: PictureSize).As(out screen.LandPicture),
                    Ui.Title("ui.lands.title", Theme.HeadlineText).As(out screen.LandName),
                    Ui.Text("ui.lands.title", Theme.ButtonText).As(out screen.LandDescription)).As(out screen.LandRoot),
                Way(Theme.Night, Ui.Icon("icons/garage", PictureSize * 0.7f), Ui.Title("ui.loading.garage", Theme.HeadlineText))
                    .As(out screen.GarageRoot),
                Way(Theme.Night, Ui.Icon("icons/coin", PictureSize * 0.7f), Ui.Title("ui.loading.result", Theme.HeadlineText))
                    .As(out screen.ResultRoot),
                Progress().As(out screen.Slider),
                Failure(out screen.ErrorText, out screen.AdviceText).Inactive().As(out screen.ErrorRoot))
            .With(screen);
    }

    static SceneObject Title() => Ui.Box("Title").Stretched().Backed(DuskArt.Landscape).Holding(
        Ui.Image(RockyArt.Portrait).Sized(860).Pinned(Alignment.Centre, y: -20),
        Ui.Column(gap: 0, Ui.Label("CORVALT", 184).Tinted(Theme.Gold), Ui.Text("ui.loading.motto", Theme.ButtonText))
            .ByShape((words, wide) => words.Pinned(Alignment.Centre, y: wide ? 690 : 660).Scaled(wide ? 1.4f : 1)));

    /// <summary>
    /// On a tall window the picture and the lines stand one over the other, 300 and 330 from the
    /// middle. On a wide one they stand side by side, at -680 and 640, both enlarged by 1.4. The
    /// rays are twice PictureSize, so they show round a picture of full size too.
    /// </summary>
    static SceneObject Way(Swatch sky, SceneObject picture, params SceneObject[] lines) => Ui.Box("Way").Stretched()
        .Backed(Plates.Wash(sky)).Inactive().Holding(
            Ui.Box().Holding(Ui.Image(Lights.Rays).Tinted(Colour.White.WithAlpha(0.4f)).Sized(2 * PictureSize), picture)
                .Placed(tall: new(new(0, 300), default), wide: new(new(-680, 120), default, Scale: 1.4f)),
            Ui.Column(lines.Select(line => line.Filling()))
                .Placed(tall: new(new(0, -330), new(900, 420)), wide: new(new(640, 120), new(980, 420), Scale: 1.4f)));

    /// <summary>
    /// The out variables catch the bar and the label while the column is built, before With is
    /// given the script that needs both.
    /// </summary>
    static SceneObject Progress() => Ui.Column(gap: 20,
            Ui.Text("ui.loading.title"),
            Ui.Bar(Theme.Yellow, value: 0, height: 72).Wide(820).As(out Slider bar)
                .Holding(Ui.Label().Stretched(0, 0, 0, 4).As(out Label percent)))
        .Anchored(Alignment.Bottom, y: 150).ByShape((it, wide) => it.Scaled(wide ? 1.4f : 1))
        .With(new LoadingScreenSlider { Slider = bar, LoadingText = percent });

    /// <summary>
    /// The two labels go out to Build, which keeps them in the LoadingScreen. The panel offers a
    /// single button, and it quits the program.
    /// </summary>
    static SceneObject Failure(out Label reason, out Label advice)
    {
        const float TextWidth = 880;
        return Ui.Column(
                Ui.Text("ui.loading.failed", Theme.ButtonText).Tinted(Theme.Bad).Wide(TextWidth),
                Ui.Paragraph().Tinted(Colour.White).Wide(TextWidth).As(out reason),
                Ui.Paragraph(size: Theme.SmallText).Wide(TextWidth).As(out advice),
                Ui.Button("close", Theme.Slate).Calls<LoadingScreen>(_ => App.Quit()))
            .Padded(Theme.Margin).Backed(Plates.Panel(Theme.Night)).Anchored(Alignment.Bottom, y: 70).With(new Arrival());
    }
}
