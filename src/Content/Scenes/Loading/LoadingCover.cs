/*
 * Builds the loading screen as one canvas whose two lower parts, the progress bar and the failure
 * panel, are made by helpers. The helpers hand their labels and slider back through out variables,
 * and LoadingScreen is attached last because its initialiser needs them all.
 */
using Game;

namespace Content;

/// <summary>The loading screen: the title over Rocky at dusk, and under him the bar or the reason why it stopped.</summary>
static class LoadingCover
{
    /// <summary>Above all else.</summary>
    const int Order = 30_000;

    public static SceneObject Build() => Ui.Canvas("Loading", Order).Holding(
            Ui.Box("Landscape").Stretched().Backed(DuskArt.Landscape),
            Ui.Image(RockyArt.Portrait).Sized(860).Pinned(Alignment.Centre, y: -20),
            Ui.Column(gap: 0, Ui.Label("CORVALT", 184).Tinted(Theme.Gold), Ui.Text("ui.loading.motto", Theme.ButtonText))
                .Pinned(Alignment.Centre, y: 660),
            Progress().As(out LoadingScreenSlider slider),
            Failure(out var reason, out var advice).Inactive().As(out var failure))
        .With(new LoadingScreen { Slider = slider, ErrorRoot = failure, ErrorText = reason, AdviceText = advice });

    /// <summary>
    /// The bar starts at 0. LoadingScreenSlider goes on the outer column, after the bar and its
    /// percent label have been captured.
    /// </summary>
    static SceneObject Progress() => Ui.Column(gap: 20,
            Ui.Text("ui.loading.title").Tinted(Theme.Pale),
            Ui.Bar(Theme.Yellow, value: 0, height: 72).Wide(820).As(out Slider bar)
                .Holding(Ui.Label().Stretched(0, 0, 0, 4).As(out Label percent)))
        .Anchored(Alignment.Bottom, y: 150).With(new LoadingScreenSlider { Slider = bar, LoadingText = percent });

    /// <summary>
    /// Build makes this panel inactive and passes it on as ErrorRoot, with reason and advice as the
    /// two empty paragraphs to fill. Its button quits the application.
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
