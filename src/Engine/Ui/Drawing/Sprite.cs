using SkiaSharp;

namespace Engine;

/// <summary>Draws into the area from (0, 0) to <paramref name="size"/>, in canvas units, y pointing down.</summary>
public delegate void SpriteDrawing(SKCanvas canvas, Vector2 size);

/// <summary>Vector art. It is drawn anew for each size it is shown at, so it is always sharp and its borders keep their width.</summary>
public sealed class Sprite(Vector2 nativeSize, SpriteDrawing drawing) : Asset
{
    /// <summary>For plain areas, which take the colour of their image.</summary>
    public static Sprite White { get; } = new(new(4, 4), static (canvas, _) => canvas.DrawColor(SKColors.White)) { Ends = 0 };

    /// <summary>The size it was designed at; it gives the proportions.</summary>
    public Vector2 NativeSize { get; } = nativeSize;

    /// <summary>
    /// For a drawing that is the same from left to right but for its two ends: how wide an end is.
    /// One narrow picture then serves every width, which is what makes panels and moving bars cheap.
    /// </summary>
    public float? Ends { get; init; }

    /// <summary>Shown longer than this, it is drawn coarser and enlarged. A soft drawing needs few, and appears without a hitch.</summary>
    public int MostPixels { get; init; } = 4096;

    public void Draw(SKCanvas canvas, Vector2 size) => drawing(canvas, size);
}
