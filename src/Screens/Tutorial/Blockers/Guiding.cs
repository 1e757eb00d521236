using SkiaSharp;
using static Content.Ui;

namespace Screens;

/// <summary>What leads a newcomer by the hand.</summary>
/// <remarks>Put it last on a screen, or last in whatever of a popup arrives, so that it moves along.</remarks>
public static class Guiding
{
    /// <summary>The hoop around what is to be pressed, and how far it stands out.</summary>
    internal const float HoopReach = 34;

    const float HoopRadius = 60, HoopWidth = 26;

    /// <summary>The straight edges of the shade lie under the hoop, also at its round corners.</summary>
    internal const float ShadeReach = 14;

    internal const string ShadesName = "Shades";

    /// <summary>Puts out also what glows, as the marks of what cannot be pressed now.</summary>
    const float ShadeAlpha = 0.62f;

    /// <summary>Farther than any window reaches from any of its points.</summary>
    const float HorizonX = 8000, HorizonY = 3600;

    /// <summary>Round off the hole like the plates that it shows.</summary>
    static readonly Sprite Corners = new(new(2 * Theme.Radius + 1), DrawCorners) { Ends = Theme.Radius };

    static readonly Sprite Hoop = new(new(2 * HoopRadius + 1), DrawHoop) { Ends = HoopRadius };

    extension(Ui)
    {
        /// <summary>A <see cref="SingleSpotTouchBlocker"/>, asleep.</summary>
        /// <param name="target">None where code will point it at a button.</param>
        public static SceneObject Spotlight(Button? target = null) => SingleSpotTouchBlocker.Build(Spot(Shades()), target);

        /// <summary>The same where the one button cannot be overlooked, and nothing must be darkened.</summary>
        public static SceneObject PlainSpotlight() => SingleSpotTouchBlocker.Build(InvisibleButton(Box(), Box().Stretched()));

        /// <summary>A <see cref="MultipleSpotTouchBlocker"/>, asleep.</summary>
        public static SceneObject Spotlights(int count) =>
            MultipleSpotTouchBlocker.Build([.. Enumerable.Range(0, count).Select(_ => Spot())]);

        /// <summary>In a hoop, with an arrow that taps at it.</summary>
        /// <param name="keys">What else presses it; the usual keys unless told.</param>
        internal static SceneObject Spot(SceneObject? shades = null, SceneObject? keys = null)
        {
            var ring = Image(Hoop).Named("Hoop").Stretched(-HoopReach);
            var spot = InvisibleButton(shades ?? Box(), Box().Stretched().Holding(ring));
            TapHint.AddTo(spot, ring, keys ?? Keycaps.Press());
            return spot;
        }

        /// <summary>Darkens all around the hole, which under its usual name keeps to the hoop of its <see cref="TapHint"/>.</summary>
        internal static SceneObject Shades(string name = ShadesName) => Box(name).Stretched(-ShadeReach).Holding(
            Shade(new(0, 1), new(1, 1), new(-HorizonX, 0), new(HorizonX, HorizonY)),
            Shade(new(0, 0), new(1, 0), new(-HorizonX, -HorizonY), new(HorizonX, 0)),
            Shade(new(0, 0), new(0, 1), new(-HorizonX, 0), new(0, 0)),
            Shade(new(1, 0), new(1, 1), new(0, 0), new(HorizonX, 0)),
            Image(Corners).Named("Corners").Tinted(Theme.Dimmer.WithAlpha(ShadeAlpha)).Stretched());
    }

    /// <summary>Lays a blocker over all of a framed popup.</summary>
    public static SceneObject GuidedBy(this SceneObject popup, SceneObject blocker)
    {
        popup.Find("Frame")!.Holding(blocker);
        return popup;
    }

    /// <summary>Swallows what the spots do not take.</summary>
    internal static SceneObject Blocking(params SceneObject[] spots) => Box("TouchBlocker").Stretched(-HorizonX)
        .With(new Image()).Holding(spots)
        .With(new FocusScope { First = spots[0].Require<TranslatingButton>(), IsOpenChoice = spots.Length > 1 }).Inactive();

    /// <summary>Answers in the place of the button that it lies over.</summary>
    /// <param name="face">The part that sinks.</param>
    static SceneObject InvisibleButton(SceneObject backdrop, SceneObject face)
    {
        var highlight = Ring(Theme.Radius);
        // A press that was meant for one step must not run on through the next.
        return Box("Spot").With(new TranslatingButton { Costs = true })
            .With(new ButtonLook { Face = face.UiRect, Depth = Theme.Lift, Highlight = highlight.Require<UiGroup>() })
            .Holding(backdrop, highlight, face);
    }

    static SceneObject Shade(Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax)
    {
        var shade = Image(Sprite.White).Named("Shade").Tinted(Theme.Dimmer.WithAlpha(ShadeAlpha));
        shade.UiRect.SetAnchors(anchorMin, anchorMax);
        shade.UiRect.SetOffsets(offsetMin, offsetMax);
        return shade;
    }

    static void DrawCorners(SKCanvas canvas, Vector2 size)
    {
        canvas.Clear(SKColors.White);
        using var eraser = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        canvas.DrawRoundRect(SKRect.Create(size.X, size.Y), Theme.Radius, Theme.Radius, eraser);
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
