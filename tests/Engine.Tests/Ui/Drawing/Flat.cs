/*
 * Builds small canvas scenes and reads back what was painted. Canvas makes a root, Put and Square
 * hang sized children under it, and Seen or Pixels then paints the scene, so a test needs no
 * drawing call of its own.
 */
using SkiaSharp;

namespace Engine.Tests;

/// <summary>Plain things to paint. On the test's screen a pixel is two units.</summary>
static class Flat
{
    public static readonly Colour Red = new(1, 0, 0), Blue = new(0, 0, 1);

    /// <summary>As round as its height allows.</summary>
    public static Sprite Pill(float? ends = null) => new(new(100), (canvas, size) =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        // The radius is half the height, so a square size gives a circle.
        canvas.DrawRoundRect(0, 0, size.X, size.Y, size.Y / 2, size.Y / 2, paint);
    })
    { Ends = ends };

    public static SceneObject Canvas(int order = 0) => Objects.New<UiRect>("Canvas").With(new Canvas { Order = order });

    public static T Put<T>(this SceneObject parent, T component, float width = 200, float height = 200) where T : Component
    {
        var child = Objects.New<UiRect>(typeof(T).Name, parent);
        child.UiRect.SetSize(width, height);
        return child.Add(component);
    }

    public static Image Square(this SceneObject parent, Colour colour, float side = 200) =>
        parent.Put(new Image { Sprite = Sprite.White, Colour = colour }, side, side);

    /// <summary>The pixel at a point of the canvas.</summary>
    public static SKColor Seen(float x = 0, float y = 0)
    {
        using var picture = EngineTest.Picture(Colour.Black);
        // Units count from the screen's centre with y upwards, while picture rows run downwards.
        // Seen(40) reads 20 pixels right of the centre.
        return picture[(int)(Screen.Width + x) / 2, (int)(Screen.Height - y) / 2];
    }

    public static uint[] Pixels()
    {
        UiPainter.Refresh();
        // A copy is needed, because the painter goes on changing its own buffer at later
        // refreshes.
        return UiPainter.Pixels.ToArray();
    }
}
