/*
 * Builds the scene objects of a boss fight: the health bar, the name curtain, and the layer and
 * arrow that point to a target. Each method creates its component first, lets the As calls fill
 * that component's fields while the tree is put together, and attaches it to the finished object.
 */
namespace Screens;

/// <summary>What announces a boss, shows its health and leads to it.</summary>
static class BossDisplays
{
    const float BandHeight = 320;

    /// <summary>
    /// Ink covers the red except for a strip of 14 at one edge, so 306 of the 320 units are dark
    /// and the rest forms a red rim.
    /// </summary>
    static readonly Sprite Band = new(new(64, BandHeight), (canvas, size) =>
    {
        const float Edge = 14;
        canvas.Box(new(0, 0, size.X, size.Y), 0, Theme.Red);
        canvas.Box(new(0, Edge, size.X, size.Y - Edge), 0, Theme.Ink);
    });

    /// <param name="secondLine">Where its middle lies in a tall window.</param>
    public static SceneObject Bar(float secondLine = TopBar.SecondLine)
    {
        const float Height = 64;
        var (bar, entrance) = (new BossBar(), new Arrival { FromScale = 1.4f });
        return Ui.Box("BossBar").High(Height)
            .ByShape((it, wide) => it.Wide(wide ? 1300 : 720).Pinned(Alignment.Top, y: -(wide ? TopBar.OnlyLine : secondLine)))
            .Holding(Ui.Gauge(Theme.Red, Height, trails: true).Stretched().As(out bar.ProgressBar).With(entrance).Holding(
                Ui.Label(size: Theme.BodyText + 4).Stretched(Height, Height, 0, 4).As(out bar.BossName),
                Ui.Icon("icons/skull", 88).Pinned(Alignment.Left, x: 8))).With(bar);
    }

    public static SceneObject Curtain()
    {
        var curtain = new BossCurtain { BossTextAmplitude = 1, BossTextPeriod = 0.7f, Sound = "sounds/boss-curtain" };
        var name = Ui.Label(size: Theme.HeadlineText).Sized(1000, 120).Pinned(Alignment.Bottom, y: 158).Holding(
            Ui.Paragraph(size: Theme.BodyText + 6).ByShape((it, wide) => it.Sized(wide ? 2000 : 1000, 100).Pinned(Alignment.Bottom, y: -46))
                .As(out curtain.HintText),
            Ui.Row(Ui.Icon("icons/skull", 56), Ui.Text("hud.boss", Theme.BodyText + 4).Tinted(Theme.Bad), Ui.Icon("icons/skull", 56))
                .Pinned(Alignment.Top, y: 34));
        // The upper band is shifted outwards by 0.6 of its height, 192 of 320, which leaves 128 in
        // the window. The lower one is 340 high and sunk by 20, so its full 320 shows.
        var whole = Ui.Box("Curtain").Stretched().Holding(
            Ui.Image(Band).Across(Alignment.Top, BandHeight, y: BandHeight * 0.6f).As(out curtain.UpCurtain),
            Ui.Image(Band).Across(Alignment.Bottom, BandHeight + 20, y: -20).As(out curtain.BottomCurtain),
            name.As(out curtain.BossCurtainText));
        // Both bands fill vertically, but the upper one in reverse, so that they grow from
        // opposite ends.
        curtain.UpCurtain.FillMethod = FillMethod.Vertical;
        curtain.UpCurtain.FillReversed = true;
        curtain.BottomCurtain.FillMethod = FillMethod.Vertical;
        // With ManualHide the popup waits for the curtain itself to hide it, which BossCurtain
        // does in Finish.
        return whole.With(new ExistingPopup { ManualHide = true }).As(out curtain.ExistingPopup).With(curtain);
    }

    /// <summary>The pointers keep clear of the bars above and of the buttons below.</summary>
    public static SceneObject Pointers() => Ui.Box("Pointers").Stretched()
        .With(new PointersController { UpOffset = 170, BottomOffset = SkillHud.Height, LeftOffset = 10, RightOffset = 10 });

    /// <summary>
    /// The arrow sits at the right edge of the box and the skull in its middle, so turning the box
    /// swings the arrow around the skull. The face is handed over separately to be turned on its
    /// own.
    /// </summary>
    public static SceneObject Pointer() => Ui.Box("Pointer").Sized(190).Holding(
            Ui.Icon("icons/play", 72).Tinted(Theme.Bad).Pinned(Alignment.Right, x: -28),
            Ui.Image(Plates.Face(Theme.Red, 54)).Sized(108).Holding(Ui.Icon("icons/skull", 80)).As(out var face))
        .With(new Pointer { InsideContentRect = face.UiRect });
}
