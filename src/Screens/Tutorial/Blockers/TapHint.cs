namespace Screens;

/// <summary>
/// Draws the eye to the button on its object, while that can be pressed: it fades in, and an arrow taps at the button from
/// the side on which it covers the fewest words and pictures.
/// </summary>
public sealed class TapHint : Script
{
    const float FadeSeconds = 0.2f, BeatSeconds = 0.8f;

    /// <summary>Canvas units from the button's edge to the tip, how far the arrow draws back, and its size.</summary>
    const float Distance = 20, Swing = 36, ArrowSize = 120;

    /// <summary>Reaches from the button's edge in the direction where the arrow stands.</summary>
    UiRect pointer = null!;

    UiRect arrow = null!, keys = null!;
    (Rect Button, Vector2 Keys) pointedAt;
    Vector2 side;

    /// <param name="keys">What else presses the button.</param>
    public static void AddTo(SceneObject button, SceneObject keys)
    {
        var hint = new TapHint { keys = keys.UiRect };
        var pointer = Ui.Box("Pointer").Sized(0).Holding(Ui.Icon("icons/pointer", ArrowSize).As(out Image arrow), keys);
        (hint.pointer, hint.arrow) = (pointer.UiRect, arrow.UiRect);
        button.Holding(pointer).With(hint);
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

        var target = (UiRect.WorldArea, keys.Object.Active ? keys.Size : default);
        if (target != pointedAt)
        {
            pointedAt = target;
            TurnTo(ClearestSide());
        }
        pointer.AnchoredPosition = side * (Distance + Swing * MathF.Abs(MathF.Sin(MathF.PI * Clock.RealNow / BeatSeconds)));
    }

    /// <summary>Above or below if nothing is lost by it, towards the middle of the window.</summary>
    Vector2 ClearestSide()
    {
        var area = pointedAt.Button;
        var middle = area.Centre;
        var (inwards, across) = (middle.Y < 0 ? Vector2.UnitY : -Vector2.UnitY, middle.X < 0 ? Vector2.UnitX : -Vector2.UnitX);
        var words = Objects.All<Label>().Where(label => label.Text.Length > 0).Select(label => label.Object);
        var pictures = Objects.All<Image>().Where(image => image.KeepProportions).Select(image => image.Object);
        var covered = words.Concat(pictures).Where(it => !it.IsWithin(Object)).Select(it => it.UiRect.WorldArea).ToList();
        var window = UiRect.Canvas?.UiRect.WorldArea ?? area;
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
    }

    Rect PlaceAt(Vector2 way)
    {
        var (button, caps) = pointedAt;
        var reach = caps + new Vector2(Distance + Swing + ArrowSize);
        var centre = button.Centre + way * (button.Size + reach) / 2;
        var size = way.X != 0 ? new Vector2(reach.X, ArrowSize) : new(ArrowSize, reach.Y);
        return new(centre - size / 2, size);
    }

    static bool Overlap(Rect one, Rect other) =>
        Vector2.LessThanAll(one.Min, other.Max) && Vector2.LessThanAll(other.Min, one.Max);
}
