namespace Screens;

/// <summary>
/// Draws the eye to the button on its object, while that can be pressed: it fades in, and an arrow taps at the button from
/// the side on which it covers the fewest words and pictures. A sentence behind the arrow may say why.
/// </summary>
public sealed class TapHint : Script
{
    const float FadeSeconds = 0.2f, BeatSeconds = 0.8f;

    /// <summary>Canvas units from the button's edge to the tip.</summary>
    const float Distance = 20;

    /// <summary>How far the arrow draws back.</summary>
    const float Swing = 36;

    const float ArrowSize = 120;

    /// <summary>Reaches from the button's edge in the direction where the arrow stands.</summary>
    UiRect pointer = null!;

    UiRect arrow = null!, keys = null!, hoop = null!, reason = null!;
    Label reasonText = null!;
    (Rect Button, Vector2 Keys, Vector2 Reason) pointedAt;
    Vector2 side;

    /// <param name="hoop">Lies around the button.</param>
    /// <param name="keys">What else presses the button.</param>
    public static void AddTo(SceneObject button, SceneObject hoop, SceneObject keys)
    {
        const float Width = 660;
        var hint = new TapHint { keys = keys.UiRect, hoop = hoop.UiRect };
        var pointer = Ui.Box("Pointer").Sized(0).Holding(Ui.Icon("icons/pointer", ArrowSize).As(out Image arrow), keys);
        var reason = Ui.Column(Ui.Paragraph(size: Theme.LabelText).Tinted(Colour.White).Filling().As(out hint.reasonText)).Named("Reason")
            .Wide(Width).Padded(Theme.Gap).Backed(Plates.Panel(Theme.Slate)).Inactive();
        (hint.pointer, hint.arrow, hint.reason) = (pointer.UiRect, arrow.UiRect, reason.UiRect);
        button.Holding(reason, pointer).With(hint);
    }

    /// <summary>A popup may be enlarged, and with it all that stands in it.</summary>
    float Scale => Transform.WorldScale.X;

    Rect Window => UiRect.Canvas?.UiRect.WorldArea ?? UiRect.WorldArea;

    /// <param name="term">Of the sentence; none where the page itself says enough.</param>
    public void Explain(string? term)
    {
        reason.Object.Active = term is not null;
        if (term is not null) reasonText.Text = Texts.Translate(term);
    }

    protected override void OnActivated()
    {
        GetOrAdd<UiGroup>().Alpha = 0;
        pointedAt = default;
        OnLateFrame(0);
    }

    protected override void OnLateFrame(float dt)
    {
        Require<UiGroup>().Alpha += (Require<Button>().IsReachable ? 1 : -1) * Clock.RealDelta / FadeSeconds;

        var target = (UiRect.WorldArea, SizeOf(keys), SizeOf(reason));
        if (target != pointedAt)
        {
            pointedAt = target;
            var covered = PartsBeside();
            TurnTo(ClearestSide(covered));
            HangKeys(covered);
            KeepInWindow();
        }
        pointer.AnchoredPosition = side * (Distance + Swing * MathF.Abs(MathF.Sin(MathF.PI * Clock.RealNow / BeatSeconds)));
    }

    /// <summary>All words and pictures that must not be lost.</summary>
    List<Rect> PartsBeside()
    {
        var pictures = Objects.All<Image>().Where(image => image.KeepProportions).Select(image => image.UiRect).Where(IsBeside);
        return [.. WordsBeside().Select(label => label.UiRect).Concat(pictures).Select(it => it.WorldArea)];
    }

    /// <summary>Above or below if nothing is lost by it, towards the middle of the window.</summary>
    Vector2 ClearestSide(List<Rect> covered)
    {
        var middle = pointedAt.Button.Centre;
        var (inwards, across) = (middle.Y < 0 ? Vector2.UnitY : -Vector2.UnitY, middle.X < 0 ? Vector2.UnitX : -Vector2.UnitX);
        var window = Window;
        return new[] { inwards, across, -across, -inwards }.MinBy(way =>
        {
            var place = PlaceAt(way);
            bool isOutside = !window.Contains(place.Min) || !window.Contains(place.Max);
            return isOutside ? int.MaxValue : covered.Count(it => Overlap(it, place));
        });
    }

    void TurnTo(Vector2 to)
    {
        side = to;
        var edge = (Vector2.One + to) / 2;
        pointer.SetAnchors(edge, edge);
        arrow.AnchoredPosition = to * ArrowSize / 2;
        arrow.LocalEuler = new(0, 0, to.X != 0 ? -90 * to.X : to.Y > 0 ? 0 : 180);
        keys.Pivot = Vector2.One - edge;
        keys.AnchoredPosition = to * ArrowSize;
        reason.SetAnchors(edge, edge);
        reason.Pivot = keys.Pivot;
        reason.AnchoredPosition = to * (new Vector2(Distance + Swing + ArrowSize) + SizeOf(keys));
    }

    /// <summary>Where they would cover something behind an arrow that lies flat, they hang under it instead.</summary>
    void HangKeys(List<Rect> covered)
    {
        var place = PlaceAt(side);
        if (side.X == 0 || !covered.Exists(it => Overlap(it, place))) return;
        keys.Pivot = keys.Pivot with { Y = 1 };
        keys.AnchoredPosition = new(side.X * Distance, -ArrowSize / 2);
    }

    /// <summary>Beside a word or an edge of the window the hoop is narrower there, and the sentence stands further in.</summary>
    void KeepInWindow()
    {
        var (button, window) = (pointedAt.Button, Window);
        var reach = new Vector2(Scale * Guiding.HoopReach);
        var (low, high) = (Vector2.Min(reach, button.Min - window.Min), Vector2.Min(reach, window.Max - button.Max));
        foreach (var label in WordsBeside())
        {
            var word = AreaOf(label);
            if (Overlap(word, button) || !Overlap(word, new(button.Min - low, button.Size + low + high))) continue;
            var (before, after) = (button.Min - word.Max, word.Min - button.Max);
            if (before.X >= 0) low.X = before.X;
            else if (after.X >= 0) high.X = after.X;
            else if (before.Y >= 0) low.Y = before.Y;
            else high.Y = after.Y;
        }
        (low, high) = (low / Scale, high / Scale);
        hoop.SetOffsets(-low, high);
        var underHoop = new Vector2(Guiding.HoopReach - Guiding.ShadeReach);
        if (Object.Find(Guiding.ShadesName)?.UiRect is { } shades)
        {
            // In the window's own scale, or thin lines would shine through where its pieces meet.
            var (from, to) = (underHoop - low, high - underHoop);
            var excess = (button.Size / Scale + to - from) * (Scale - 1) / 2;
            shades.SetOffsets(from - excess, to + excess);
            shades.LocalScale = new(1 / Scale);
        }

        var (text, margin) = (reason.WorldArea, new Vector2(Theme.Gap));
        reason.AnchoredPosition +=
            (Vector2.Max(window.Min + margin - text.Min, default) - Vector2.Max(text.Max + margin - window.Max, default)) / Scale;
    }

    IEnumerable<Label> WordsBeside() => Objects.All<Label>().Where(label => label.Text.Length > 0 && IsBeside(label.UiRect));

    /// <summary>Neither its own nor of a page behind the popup.</summary>
    bool IsBeside(UiRect part) => !part.Object.IsWithin(Object) && part.Canvas?.Top.Order >= UiRect.Canvas?.Top.Order;

    Rect PlaceAt(Vector2 way)
    {
        var (button, caps, text) = pointedAt;
        float arrow = Scale * ArrowSize;
        var reach = Scale * (caps + text + new Vector2(Distance + Swing + ArrowSize));
        var centre = button.Centre + way * (button.Size + reach) / 2;
        var size = way.X != 0 ? new Vector2(reach.X, arrow) : new(arrow, reach.Y);
        return new(centre - size / 2, size);
    }

    /// <summary>That of its letters, which may be far smaller than their place.</summary>
    static Rect AreaOf(Label label)
    {
        var min = label.UiRect.ToWorld(label.TextArea.Min);
        return new(min, label.UiRect.ToWorld(label.TextArea.Max) - min);
    }

    static Vector2 SizeOf(UiRect part) => part.Object.Active ? part.Size : default;

    static bool Overlap(Rect one, Rect other) =>
        Vector2.LessThanAll(one.Min, other.Max) && Vector2.LessThanAll(other.Min, one.Max);
}
