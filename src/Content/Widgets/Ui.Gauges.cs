using ActionKit;

namespace Content;

// What shows an amount.
public static partial class Ui
{
    public const float PlusSize = 56;

    const float GaugeWidth = 480, CounterHeight = 68;

    /// <summary>A <see cref="Engine.Slider"/> that takes no touches. Its liquid is the image named "Fill".</summary>
    public static SceneObject Bar(Swatch swatch, float value = 1, float height = 48) => Track(swatch, height, out var liquid).Named("Bar")
        .With(new Slider { FillImage = liquid, Value = value, TakesTouches = false, Focusable = false });

    /// <summary>A <see cref="ProgressBar"/> for a battle; if it <paramref name="trails"/>, what was just lost lingers in white.</summary>
    /// <param name="covered">How much of its left end an icon hides, where the last of it would not be seen.</param>
    public static SceneObject Gauge(Swatch swatch, float height, bool trails = false, float covered = 0)
    {
        var bar = new ProgressBar();
        var well = Image(Plates.Well(height / 2)).Named("Gauge").High(height);
        if (trails) well.Holding(Liquid(Theme.Paper).Named("Trail").As(out bar.Trail));
        return well.Holding(Liquid(swatch).Named("Fill").As(out bar.Fill)).With(bar);

        SceneObject Liquid(Swatch colours) => Image(Plates.Liquid(colours, height / 2 - Theme.Border))
            .Stretched(Theme.Border + covered, Theme.Border, Theme.Border, Theme.Border);
    }

    public static SceneObject Slider(Swatch swatch, float value = 0)
    {
        const float TrackHeight = 44, KnobSize = 76;
        var track = Track(swatch, TrackHeight, out var liquid).Across(Alignment.Centre, TrackHeight);
        var knob = Image(Plates.Tile(Theme.Paper, KnobSize / 2)).Named("Knob").Sized(KnobSize)
            .Holding(Highlight(KnobSize / 2).As(out UiGroup ring));
        return Box("Slider").Sized(GaugeWidth, KnobSize).Holding(track, Box("Rail").Stretched(Theme.Gap, Theme.Gap, 0, 0).Holding(knob))
            .With(new Slider { FillImage = liquid, Handle = knob.UiRect, Highlight = ring, Value = value });
    }

    /// <summary>A pill with an icon and a <see cref="RollingNumber"/>; if asked, it ends in a button named "plus".</summary>
    public static SceneObject Counter(AssetRef<Sprite> icon, long value = 0, bool plus = false)
    {
        const float Width = 264, IconSize = 88;
        var counter = Image(Plates.Well(CounterHeight / 2)).Named(NameOf(icon)).Sized(Width, CounterHeight).Holding(
            Label(size: Theme.BodyText + 2).Stretched(IconSize * 0.7f + Theme.Lift, plus ? PlusSize + 2 * Theme.Lift : Theme.Gap, 0, 2)
                .As(out Label label),
            Icon(icon, IconSize).Pinned(Alignment.Left, x: IconSize / 5).As(out var jumper));
        if (plus) counter.Holding(Plus());
        label.Wraps = false;
        counter.Add(new RollingNumber { Label = label, Jumper = jumper.Transform }).Set(value);
        return counter;
    }

    /// <summary>
    /// Ends a counter in a button, whose ring goes round the whole counter: round so small a button it would hardly be seen.
    /// </summary>
    public static SceneObject[] Plus() =>
    [
        Highlight(CounterHeight / 2).As(out UiGroup ring),
        IconButton("icons/plus", Theme.Green, PlusSize).Anchored(Alignment.Right, x: -Theme.Lift)
            .With(new ButtonLook { Highlight = ring, GreysWhenOff = false }),
    ];

    /// <summary>Where icons burst from, to fly to a counter.</summary>
    public static SceneObject Flight(AssetRef<Sprite> icon, SceneObject? to = null) =>
        Box("Flight").With(new UiParticles { Sprite = Assets.Load(icon), Target = to?.UiRect });

    static SceneObject Track(Swatch swatch, float height, out Image liquid)
    {
        float edge = MathF.Min(Theme.Border, height / 6);
        return Image(Plates.Well(height / 2)).Named("Track").Sized(GaugeWidth, height)
            .Holding(Image(Plates.Liquid(swatch, height / 2 - edge)).Named("Fill").Stretched(edge).As(out liquid));
    }
}
