using SkiaSharp;

namespace Content;

/// <summary>White sprites that fade towards their rim, to be coloured by their image and put behind what deserves it.</summary>
public static class Lights
{
    const int RayCount = 12;

    /// <summary>They fill half a window; drawn at that size, a gradient takes most of a frame.</summary>
    const int GlowPixels = 128, RayPixels = 400;

    static readonly Vector2 UsualSize = new(512);
    static readonly BakedGradient Light = BakedGradient.Radial(SKColors.White, SKColors.White.WithAlpha(80), SKColors.White.WithAlpha(0));

    public static Sprite Glow { get; } = new(UsualSize, (canvas, size) =>
    {
        using var paint = Fading(canvas, size);
        canvas.DrawPaint(paint);
    })
    { MostPixels = GlowPixels };

    public static Sprite Rays { get; } = new(UsualSize, (canvas, size) =>
    {
        using var paint = Fading(canvas, size);
        for (int ray = 0; ray < RayCount; ray++)
            canvas.DrawArc(new(-1, -1, 1, 1), ray * 360f / RayCount, 180f / RayCount, useCenter: true, paint);
    })
    { MostPixels = RayPixels };

    // Also makes the sprite's rim the circle of radius 1.
    static SKPaint Fading(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X / 2, size.Y / 2);
        canvas.Translate(1, 1);
        using var shader = Light.Over(new(-1, -1, 1, 1));
        return new SKPaint { IsAntialias = true, Shader = shader };
    }
}
