using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>A sprite or a letter, drawn once at one size. A clear pixel all round lets it be sampled up to its edge.</summary>
sealed class Raster
{
    static int made;

    /// <param name="draw">Gets a canvas in pixels with its origin at the top left corner.</param>
    public Raster(int width, int height, Action<SKCanvas> draw)
    {
        (Width, Height) = (width, height);
        Pixels = new uint[Stride * (height + 2) + Blend.Slack];

        var pin = GCHandle.Alloc(Pixels, GCHandleType.Pinned);
        try
        {
            nint corner = pin.AddrOfPinnedObject() + IndexOf(0, 0) * sizeof(uint);
            using var surface = SKSurface.Create(Format(width, height), corner, Stride * sizeof(uint));
            Guard.Run(draw, surface.Canvas);
        }
        finally
        {
            pin.Free();
        }
    }

    public int Id { get; } = ++made;
    public int Width { get; }
    public int Height { get; }
    public int Stride => Width + 2;
    public uint[] Pixels { get; }

    /// <summary>Where its top left corner lies, seen from the point at which a letter stands.</summary>
    public Vector2 Offset { get; init; }

    public static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    public int IndexOf(int x, int y) => (y + 1) * Stride + x + 1;

    /// <summary>Mixes the pixel at (x, y) with its right and lower neighbours, whose shares are given in 256ths.</summary>
    public uint Mix(int x, int y, uint right, uint down)
    {
        int at = IndexOf(x, y);
        uint upper = Blend.Lerp(Pixels[at], Pixels[at + 1], right);
        uint lower = Blend.Lerp(Pixels[at + Stride], Pixels[at + Stride + 1], right);
        return Blend.Lerp(upper, lower, down);
    }

    /// <summary>A dull, cool grey: it must not be brighter than the colours around it.</summary>
    public void TurnGrey()
    {
        foreach (ref uint pixel in Pixels.AsSpan())
        {
            uint lightness = ((pixel & 255) * 77 + (pixel >> 8 & 255) * 150 + (pixel >> 16 & 255) * 29) >> 8;
            pixel = pixel & 0xFF000000 | lightness * 7 / 8 << 16 | lightness * 3 / 4 << 8 | lightness * 23 / 32;
        }
    }
}
