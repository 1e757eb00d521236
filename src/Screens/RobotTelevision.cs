/*
 * Lays out a full-window canvas that looks like a television set and hands its moving parts to an
 * AdBreakView. Build makes the spots first, all inactive, then puts the cabinet, title, fittings
 * and countdown over them. The view receives the spots, the canvas group, the bar and the seconds
 * label; no code here shows a spot or moves the countdown. The portraits are drawn once, when the
 * class is first used, and shared by the spots.
 */
namespace Screens;

/// <summary>
/// What is shown in place of a rewarded advertisement: the robots' own television. It fills the window,
/// and counts down to the gift beneath a spot by robots for robots.
/// </summary>
public static class RobotTelevision
{
    public const string Address = "screens/ad-break";

    /// <summary>Its canvas lies above popups and messages, and below the loading screen.</summary>
    const int Order = 20_000;

    /// <summary>
    /// Frame and Foot shape both the cabinet and the inset of each spot's picture, so the two stay
    /// aligned when either number changes.
    /// </summary>
    const float TextWidth = 900, Frame = 40, Foot = 290;

    static readonly Swatch Cabinet = new(0xF0924A, 0xB8542A);

    /// <summary>The station's stars, with ink fine enough for a screen.</summary>
    static readonly Dictionary<string, Sprite> stars =
        RobotPortraits.All.ToDictionary(robot => robot.Key, robot => robot.Value(new IconArt().Finer(0.45f)).ToSprite());

    public static SceneObject Build()
    {
        SceneObject[] spots =
        [
            Spot("cola", "rocky", "icons/energy", Theme.Blue),
            Spot("news", "alfa", "icons/bell", Theme.Red),
            Spot("armour", "jackie", "icons/shield", Theme.Purple),
            Spot("kitchen", "miner", "icons/fire", Theme.Cyan),
            Spot("sleep", "spectre", "icons/clock", Theme.Slate),
            Spot("weather", "spider", "icons/gear", Theme.Blue),
            Spot("repairs", "rocky", "icons/heart", Theme.Green),
            Spot("insurance", "dred", "icons/rocket", Theme.Orange),
            Spot("stars", "alfa", "icons/globe", Theme.Purple),
            Spot("dating", "spectre", "icons/robot", Theme.Red),
            Spot("gym", "dred", "icons/trophy", Theme.Slate),
            Spot("beach", "miner", "icons/map", Theme.Green),
        ];
        // The spots are held first, so that the cabinet and the controls lie over them. The view
        // gets the same array, and its order is the order above.
        return Ui.Canvas(nameof(RobotTelevision), Order).With(new UiGroup()).As(out UiGroup cover).Holding(spots).Holding(
                Ui.Image(Plates.Television(Cabinet, Frame, Foot)).Stretched(),
                Ui.Row(Ui.Icon("icons/video", 84), Ui.Text("ui.ad.title"))
                    .Padded(new Padding(Theme.Gap / 2, Theme.Gap, Theme.Gap / 2, Theme.Gap / 2)).Backed(Plates.Panel(Theme.Night))
                    .Anchored(Alignment.TopLeft, x: 2 * Frame, y: -2 * Frame),
                Loudspeaker().Beside(Alignment.BottomLeft, 4 * Frame),
                Knobs().Beside(Alignment.BottomRight, -4 * Frame),
                Countdown(out var progress, out var seconds))
            .With(new AdBreakView { Spots = spots, Cover = cover, Progress = progress, SecondsLeft = seconds, Tick = "sounds/tick" });
    }

    /// <summary>
    /// The name completes two translation keys: "cola" needs ui.ad.cola.name and ui.ad.cola.slogan.
    /// The star must be a key of the portraits, or the lookup throws while the screen is being
    /// built.
    /// </summary>
    static SceneObject Spot(string name, string star, AssetRef<Sprite> icon, Swatch swatch)
    {
        const float StarY = 170, WideScale = 1.3f;
        // Star and tile make one centred group: the star spans -430 to 210 and the tile 150 to
        // 430, so they overlap by 60 and stay within TextWidth. Only this inner box grows in a
        // wide window; the wash behind it keeps filling the screen.
        var picture = Ui.Box("Picture").Stretched(0, 0, Frame, Foot).Holding(
            Ui.Image(Lights.Rays).Tinted(Colour.Hex(0xFFFFFF, 0.55f)).Sized(1700).Pinned(Alignment.Centre, y: StarY),
            Ui.Image(Lights.Glow).Tinted(Colour.Hex(0xFFFFFF, 0.7f)).Sized(1000).Pinned(Alignment.Centre, y: StarY),
            Ui.Image(stars[star]).Sized(640).Pinned(Alignment.Centre, x: -110, y: StarY),
            Ui.Tile(Theme.Paper, 280, icon).Pinned(Alignment.Centre, x: 290, y: StarY - 130)
                .With(new Arrival { FromScale = 0, Seconds = 0.6f }),
            Ui.Column(gap: 8,
                    Ui.Title($"ui.ad.{name}.name", Theme.HeadlineText).Wide(TextWidth),
                    Ui.Text($"ui.ad.{name}.slogan", Theme.ButtonText).Wide(TextWidth))
                .Pinned(Alignment.Centre, y: -370).With(new Arrival { Seconds = 0.4f }))
            .ByShape(tall => tall.Scaled(1), wide => wide.Scaled(WideScale));
        return Ui.Box(name).Stretched().Backed(Plates.Wash(swatch)).Inactive().Holding(picture);
    }

    /// <summary>
    /// Eight upright bars, whose rounding is half their width, so that their ends are round.
    /// </summary>
    static SceneObject Loudspeaker() => Ui.Row(Theme.Gap,
        Enumerable.Range(0, 8).Select(_ => Ui.Image(Plates.Rounded(Theme.Lift)).Tinted(Theme.Ink).Sized(2 * Theme.Lift, 140)));

    static SceneObject Knobs()
    {
        const float Size = 140;
        // Rounding by half the size turns each tile into a disc. The mark sits above the centre,
        // to the left on the first knob and to the right on the second, so they seem turned
        // differently.
        return Ui.Row(Theme.Margin, new[] { -Theme.Gap, Theme.Gap }.Select(pointing =>
            Ui.Image(Plates.Tile(Theme.Paper, Size / 2)).Sized(Size).Holding(
                Ui.Image(Plates.Rounded(Theme.Lift)).Tinted(Theme.Ink).Sized(2 * Theme.Lift)
                    .Pinned(Alignment.Centre, pointing, Theme.Margin))));
    }

    /// <summary>Beside the countdown there is room for it in a wide window only.</summary>
    static SceneObject Beside(this SceneObject fitting, Alignment corner, float x) =>
        fitting.Anchored(corner, x, 75).ByShape((self, isWide) => self.Active = isWide);

    /// <summary>
    /// The bar starts empty and the label without text; both go out to the caller, because the view
    /// has to fill them.
    /// </summary>
    static SceneObject Countdown(out Slider progress, out Label seconds) => Ui.Row(
            Ui.Tile(Theme.Yellow, 140, Ui.Label(size: Theme.TitleText).As(out seconds)),
            Ui.Column(gap: 12, Ui.Text("ui.ad.wait"), Ui.Bar(Theme.Yellow, value: 0, height: 56).Wide(580).As(out progress)),
            Ui.Icon("icons/gift", 140))
        .Padded(Theme.Gap).Backed(Plates.Panel(Theme.Night)).Anchored(Alignment.Bottom, y: Theme.Margin);
}
