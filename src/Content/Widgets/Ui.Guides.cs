using ActionKit;
using Game;
using SkiaSharp;

namespace Content;

// What leads a newcomer by the hand. Put it last on a screen, or last in whatever of a popup arrives, so that it moves along.
public static partial class Ui
{
    /// <summary>The hoop around what is to be pressed, and how far it stands out.</summary>
    const float HoopRadius = 56, HoopWidth = 26, HoopReach = 24;

    /// <summary>The straight edges of the shade lie under the hoop, also at its round corners.</summary>
    const float ShadeReach = 6;

    /// <summary>Farther than any window reaches from any of its points.</summary>
    const float Horizon = 3600;

    static readonly Sprite hoop = new(new(2 * HoopRadius + 1), DrawHoop) { Ends = HoopRadius };

    /// <summary>A <see cref="SingleSpotTouchBlocker"/>, asleep: it darkens everything but its one button.</summary>
    public static SceneObject Spotlight()
    {
        var blocker = new SingleSpotTouchBlocker();
        return Blocking(Spot(isShaded: true).As(out blocker.InvisibleButton).With(new ButtonKeys())).With(blocker);
    }

    /// <summary>A <see cref="MultipleSpotTouchBlocker"/>, asleep.</summary>
    public static SceneObject Spotlights(int count)
    {
        SceneObject[] spots = [.. Enumerable.Range(0, count).Select(_ => Spot(isShaded: false))];
        return Blocking(spots).With(new MultipleSpotTouchBlocker { Buttons = [.. spots.Select(spot => spot.Require<TranslatingButton>())] });
    }

    static SceneObject Blocking(params SceneObject[] spots) => Box("TouchBlocker").Stretched(-Horizon).With(new Image()).Holding(spots)
        .With(new FocusScope { First = spots[0].Require<TranslatingButton>(), IsOpenChoice = spots.Length > 1 }).Inactive();

    static SceneObject Spot(bool isShaded)
    {
        var pointer = new BobbingPointer();
        return Box("Spot").With(new TranslatingButton()).Holding(
            Box("Shades").Stretched(-ShadeReach).Holding(isShaded ? Shades() : []),
            Image(hoop).Stretched(-HoopReach),
            Column(gap: 0, Icon("icons/pointer", 140).As(out pointer.Arrow), Keycaps.Press()).Named("Pointer").With(pointer));
    }

    /// <summary>Above, below, left and right of the hole.</summary>
    static SceneObject[] Shades() =>
    [
        Shade(new(0, 1), new(1, 1), new(0, 0), new(0, Horizon)),
        Shade(new(0, 0), new(1, 0), new(0, -Horizon), new(0, 0)),
        Shade(new(0, 0), new(0, 1), new(-Horizon, -Horizon), new(0, Horizon)),
        Shade(new(1, 0), new(1, 1), new(0, -Horizon), new(Horizon, Horizon)),
    ];

    static SceneObject Shade(Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax)
    {
        var shade = Image(Sprite.White).Named("Shade").Tinted(Theme.Dimmer.WithAlpha(0.6f));
        shade.UiRect.SetAnchors(anchorMin, anchorMax);
        shade.UiRect.SetOffsets(offsetMin, offsetMax);
        return shade;
    }

    static void DrawHoop(SKCanvas canvas, Vector2 size)
    {
        var area = SKRect.Create(size.X, size.Y).Inset(HoopWidth / 2);
        foreach (var (colour, width) in new[] { (Theme.Ink, HoopWidth), (Theme.Gold, HoopWidth - 2 * Theme.Border) })
        {
            using var pen = Drawing.Pen(colour, width);
            canvas.DrawRoundRect(area, HoopRadius - HoopWidth / 2, HoopRadius - HoopWidth / 2, pen);
        }
    }
}
