namespace Content;

// What can be pressed. A button is named after its term or its icon, which is how a test finds it.
public static partial class Ui
{
    /// <summary>What every button sounds like that has no other sound.</summary>
    public const string ClickSound = "sounds/click";

    static readonly Vector2 ButtonSize = new(380, 132);

    /// <param name="beside">Stands right of the text: an icon, a price.</param>
    public static SceneObject Button(string term, Swatch swatch, SceneObject? beside = null, float textSize = Theme.ButtonText)
    {
        // So small a share lets the text give way when room is short, but leaves spare room to the spacers that centre it.
        var text = Text(term, textSize).Filling().Flexible(1e-6f);
        var content = Row(gap: Theme.Gap / 2, beside is null ? [Spacer(), text, Spacer()] : [Spacer(), text, beside, Spacer()]);
        return Button(swatch, Theme.Radius, content.Stretched(Theme.Gap / 2, Theme.Gap / 2, Theme.Lift, Theme.Lift + Theme.Border))
            .Named(term).Sized(ButtonSize.X, ButtonSize.Y);
    }

    /// <summary>A glossy plate that sinks with whatever is placed on it; without a size yet.</summary>
    public static SceneObject Button(Swatch swatch, float radius, params IEnumerable<SceneObject> content) =>
        Raised(Plates.Face(swatch, radius), radius, content);

    /// <summary>The same but matt, for what is large and full of text: a card, the row of a list.</summary>
    public static SceneObject Card(Swatch swatch, params IEnumerable<SceneObject> content) =>
        Raised(Plates.Face(swatch, Theme.Radius, glossy: false), Theme.Radius, content).Named("Card");

    /// <param name="captionTerm">Hangs over its lower edge.</param>
    public static SceneObject IconButton(AssetRef<Sprite> icon, Swatch swatch, float size = 104, string? captionTerm = null)
    {
        var picture = Icon(icon, size * 0.66f).Pinned(Alignment.Centre, y: captionTerm is null ? size / 48 : size / 16);
        var button = Button(swatch, IconButtonRadius(size), picture).Named(captionTerm ?? NameOf(icon)).Sized(size, size + Theme.Lift);

        // Over the ring of the focus, which would cut through the word.
        if (captionTerm is not null) button.Find("Face")!.Holding(
            Text(captionTerm, Theme.SmallText).Sized(size * 1.3f, Theme.LabelText).Pinned(Alignment.Bottom, y: -Theme.Border));
        return button;
    }

    /// <summary>How round the corners of an icon's button are.</summary>
    public static float IconButtonRadius(float size) => MathF.Round(size * 0.28f);

    /// <summary>Makes anything a button that sinks, without a plate of its own.</summary>
    public static SceneObject Pressable(params IEnumerable<SceneObject> content) => Ringed(Theme.Radius, content);

    /// <summary>The same, where the ring that shows the pointer or the focus has other corners.</summary>
    public static SceneObject Ringed(float radius, params IEnumerable<SceneObject> content)
    {
        var ring = Image(Plates.Outline(radius + Theme.Border)).Stretched(-Theme.Border).With(new UiGroup { Alpha = 0 });
        return Sinking(Box().Stretched().Holding(content).Holding(ring), ring.Require<UiGroup>());
    }

    /// <summary>The bar along the bottom of a screen; in a wide window it keeps to the left corner.</summary>
    public static SceneObject TabBar(params IReadOnlyList<SceneObject> tabs)
    {
        const float Height = 208, WideTab = 244;
        float width = tabs.Count * WideTab + 2 * Theme.Gap;
        return Box("TabBar").Holding(Ledge(Alignment.BottomLeft),
            Row(gap: 0, tabs).With(new EvenLetters()).Stretched(Theme.Gap, Theme.Gap, 0, 0)).ByShape(
            tall => tall.Across(Alignment.Bottom, Height), wide => wide.Anchored(Alignment.BottomLeft).Sized(width, Height));
    }

    /// <summary>The plate behind a bar. It runs out of the window at that corner, and in a tall window at both sides.</summary>
    public static SceneObject Ledge(Alignment corner) => Panel(Theme.Night).Named("Ledge").ByShape((ledge, wide) =>
    {
        const float Beyond = -2 * Theme.Radius;
        var (right, top) = (corner.Anchor.X > 0, corner.Anchor.Y > 0);
        ledge.Stretched(wide && right ? 0 : Beyond, wide && !right ? 0 : Beyond, top ? Beyond : 0, top ? 0 : Beyond);
    });

    /// <summary>One tab of a <see cref="TabBar"/>; its <see cref="TabLook"/> raises it when it is chosen.</summary>
    public static SceneObject Tab(string term, AssetRef<Sprite> icon, bool chosen = false)
    {
        var resting = Box("Resting").Stretched().Holding(
            Icon(icon, 104).Pinned(Alignment.Centre, y: 22), Caption(Theme.BodyText).Tinted(Theme.Pale));
        var ring = Highlight(Theme.Radius);
        var raised = Image(Plates.Tile(Theme.Blue, Theme.Radius)).Named("Chosen").Stretched(0, 0, -44, 8).With(new Arrival()).Holding(
            ring, Icon(icon, 148).Pinned(Alignment.Centre, y: 30), Caption(Theme.LabelText));
        var light = Highlight(Theme.SmallRadius).Stretched(Theme.Lift, Theme.Lift, 20, 12);
        var tab = Sinking(Box().Stretched().Holding(light, resting, raised), light.Require<UiGroup>()).Named(term).Filling().Flexible();
        tab.Add(new TabLook { Chosen = raised, Resting = resting }).IsChosen = chosen;
        tab.Require<ButtonLook>().GreysWhenOff = false;
        return tab.With(new ButtonLook { Highlight = ring.Require<UiGroup>(), GreysWhenOff = false });

        SceneObject Caption(float size) => Text(term, size).Named("Caption").Across(Alignment.Bottom, 56, y: 22, margin: 14);
    }

    /// <summary>A stick whose whole rectangle takes the thumb.</summary>
    public static SceneObject Joystick(float size = 280)
    {
        float knobSize = MathF.Round(size * 0.44f);
        var knob = Image(Plates.Face(Theme.Paper, knobSize / 2)).Named("Knob").Sized(knobSize);
        var ways = new[] { 0, 90, 180, 270 }.Select(turn =>
        {
            var place = Vector3.FromYaw(90 - turn).XZ * (size * 0.35f);
            return Icon("icons/forward", size * 0.16f).Pinned(Alignment.Centre, place.X, place.Y).Turned(0, 0, turn);
        });
        var plate = Image(Plates.Rounded(size / 2)).Named("Base").Tinted(Theme.Ink.WithAlpha(0.34f)).Sized(size)
            .Holding(Image(Plates.Outline(size / 2)).Tinted(Colour.White.WithAlpha(0.6f)).Stretched(Theme.Lift))
            .Holding(ways).Holding(knob);
        return Box("Joystick").Sized(size).Holding(plate)
            .With(new TouchJoystick { Knob = knob.UiRect, Range = size * 0.36f });
    }

    /// <summary>For the pointer or the focus; not seen until then.</summary>
    internal static SceneObject Highlight(float radius) =>
        Ring(radius).Holding(Image(Plates.Rounded(radius - Theme.Border)).Tinted(Colour.White.WithAlpha(0.14f))
            .Stretched(2 * Theme.Border));

    /// <summary>The same for what lies over a picture, whose colours it leaves alone.</summary>
    internal static SceneObject Ring(float radius) =>
        Image(Plates.Outline(radius + Theme.Border)).Named("Highlight").With(new UiGroup { Alpha = 0 }).Stretched(1 - Theme.Border);

    static SceneObject Raised(Sprite plate, float radius, IEnumerable<SceneObject> content)
    {
        var highlight = Highlight(radius);
        var face = Image(plate);
        face.UiRect.Pivot = Alignment.Top.Anchor;
        face.Stretched(0, 0, 0, Theme.Lift).Holding(highlight).Holding(content);
        return Sinking(face, highlight.Require<UiGroup>()).Backed(Plates.Socket(radius));
    }

    static SceneObject Sinking(SceneObject face, UiGroup highlight) => Box("Button").Holding(face.Named("Face")).With(new Button())
        .With(new ButtonLook { Face = face.UiRect, Depth = Theme.Lift, Highlight = highlight, Sound = ClickSound });

    static string NameOf(AssetRef<Sprite> icon) => Path.GetFileName(icon.Address);
}
