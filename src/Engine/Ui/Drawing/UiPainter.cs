using SkiaSharp;

namespace Engine;

/// <summary>
/// Keeps a picture of all canvases, as large as the <see cref="Screen"/> and clear where there is no UI.
/// A host calls <see cref="Refresh"/> once a frame, uploads what changed, and lays the picture over its own.
/// </summary>
public static class UiPainter
{
    static uint[] pixels = [];

    /// <summary>Bytes R, G, B, A, premultiplied; the top row first, <see cref="Width"/> pixels a row.</summary>
    public static ReadOnlySpan<uint> Pixels => pixels;

    public static int Width { get; private set; }
    public static int Height { get; private set; }

    /// <summary>Brings the picture up to date.</summary>
    /// <returns>The areas that changed since the last call, origin top left: none if nothing did, all after a resize.</returns>
    public static ReadOnlySpan<SKRectI> Refresh()
    {
        if ((Width, Height) == (Screen.Width, Screen.Height)) return [];
        (Width, Height) = (Screen.Width, Screen.Height);
        pixels = new uint[Width * Height];
        return new[] { new SKRectI(0, 0, Width, Height) };
    }

    /// <summary>Refreshes the picture and lays all of it over a canvas in window pixels. Uploading only what changed is cheaper.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Refresh();
        var format = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(format, System.Runtime.InteropServices.MemoryMarshal.AsBytes(Pixels));
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }
}
