/*
 * Builds the screen that stands in for a rewarded advertisement: three full-size posters, a
 * heading and a countdown on one canvas. The posters are made inactive, and nothing here chooses
 * one or moves the countdown. Build hands the posters, the canvas group, the bar and the seconds
 * label to AdBreakView, which has all it needs to do so.
 */
namespace Screens;

/// <summary>What is shown in place of a rewarded advertisement: a poster from the robots' own world, over a countdown.</summary>
public static class AdBreak
{
    public const string Address = "screens/ad-break";

    /// <summary>Its canvas lies above popups and messages, and below the loading screen.</summary>
    const int Order = 20_000;

    const float TextWidth = 960;

    public static SceneObject Build()
    {
        SceneObject[] spots =
        [
            Spot("cola", "icons/energy", Theme.Blue),
            Spot("armour", "icons/shield", Theme.Purple),
            Spot("repairs", "icons/heart", Theme.Green),
        ];
        // The chain must keep its order: cover, progress and seconds get their values while the
        // children are built, and only then can the view take them. The stretched posters are
        // added before the heading and the countdown, which they overlap.
        return Ui.Canvas(nameof(AdBreak), Order).With(new UiGroup()).As(out UiGroup cover).Holding(spots).Holding(
                Ui.Row(Ui.Icon("icons/video", 72), Ui.Text("ui.ad.title"))
                    .Padded(Theme.Gap).Backed(Plates.Panel(Theme.Night)).Anchored(Alignment.Top, y: -90),
                Countdown(out var progress, out var seconds))
            .With(new AdBreakView { Spots = spots, Cover = cover, Progress = progress, SecondsLeft = seconds, Tick = "sounds/tick" });
    }

    /// <summary>
    /// The product names the box and also forms two text keys: "cola" reads ui.ad.cola.name and
    /// ui.ad.cola.slogan. A new product therefore needs both texts.
    /// </summary>
    static SceneObject Spot(string product, AssetRef<Sprite> icon, Swatch swatch) =>
        Ui.Box(product).Stretched().Backed(Plates.Wash(swatch)).Inactive().Holding(
            Ui.Image(Lights.Rays).Tinted(Colour.Hex(0xFFFFFF, 0.55f)).Sized(1700).Pinned(Alignment.Centre, y: 200),
            Ui.Image(Lights.Glow).Tinted(Colour.Hex(0xFFFFFF, 0.7f)).Sized(1000).Pinned(Alignment.Centre, y: 200),
            Ui.Image(RockyArt.Portrait).Sized(760).Pinned(Alignment.Centre, x: -130, y: 220),
            Ui.Tile(Theme.Paper, 330, icon).Pinned(Alignment.Centre, x: 290, y: 60).With(new Arrival { FromScale = 0, Seconds = 0.6f }),
            Ui.Column(gap: 8,
                    Ui.Title($"ui.ad.{product}.name", Theme.HeadlineText).Wide(TextWidth),
                    Ui.Text($"ui.ad.{product}.slogan", Theme.ButtonText).Wide(TextWidth))
                .Pinned(Alignment.Centre, y: -340).With(new Arrival { Seconds = 0.4f }));

    /// <summary>
    /// The bar starts at 0 and the label without text; both go out to the caller, since they change
    /// while the screen is shown.
    /// </summary>
    static SceneObject Countdown(out Slider progress, out Label seconds) => Ui.Row(
            Ui.Tile(Theme.Yellow, 140, Ui.Label(size: Theme.TitleText).As(out seconds)),
            Ui.Column(gap: 12, Ui.Text("ui.ad.wait"), Ui.Bar(Theme.Yellow, value: 0, height: 56).Wide(580).As(out progress)),
            Ui.Icon("icons/gift", 140))
        .Padded(Theme.Gap).Backed(Plates.Panel(Theme.Night)).Anchored(Alignment.Bottom, y: 110);
}
