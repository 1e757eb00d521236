/*
 * Builds a plain loading screen: a backdrop, a bar with its percent label, and an error paragraph
 * that starts inactive. That one paragraph serves as both ErrorRoot and ErrorText, so showing the
 * root shows the message.
 */
using Game;

namespace Content;

/// <summary>The loading screen.</summary>
static class LoadingCover
{
    /// <summary>Above all else.</summary>
    const int Order = 30_000;

    public static SceneObject Build() => Ui.Canvas("Loading", Order).Holding(
            Ui.Box("Backdrop").Stretched().Backed(Sprite.White).Tinted(Theme.Ink),
            Ui.Bar(Theme.Yellow).Anchored(Alignment.Bottom, y: 200).As(out Slider bar).Holding(Ui.Label().As(out Label percent))
                .With(new LoadingScreenSlider { Slider = bar, LoadingText = percent }).As(out LoadingScreenSlider slider),
            Ui.Paragraph().Wide(900).Inactive().As(out Label error))
        .With(new LoadingScreen { Slider = slider, ErrorRoot = error.Object, ErrorText = error });
}
