using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Engine;

/// <summary>A sprite or a letter, drawn once at one size. A clear pixel all round lets it be sampled up to its edge.</summary>
sealed class Raster
{
    /// <summary>Skia draws plain colours straight into its own order of channels, and takes a long way round for any other.</summary>
    static readonly SKColorType Fastest = SKImageInfo.PlatformColorType;

    static int made;

    bool? isOpaque;

    /// <param name="draw">Gets a canvas in pixels with its origin at the top left corner.</param>
    public Raster(int width, int height, Action<SKCanvas> draw)
    {
        (Width, Height) = (width, height);
        Pixels = new uint[Stride * (height + 2) + Blend.Slack];

        var pin = GCHandle.Alloc(Pixels, GCHandleType.Pinned);
        try
        {
            nint corner = pin.AddrOfPinnedObject() + IndexOf(0, 0) * sizeof(uint);
            using var surface = SKSurface.Create(Format(width, height) with { ColorType = Fastest }, corner, Stride * sizeof(uint));
            Guard.Run(draw, surface.Canvas);
        }
        finally
        {
            pin.Free();
        }
        if (Fastest == SKColorType.Bgra8888) Blend.SwapRedAndBlue(Pixels);
    }

    public int Id { get; } = ++made;
    public int Width { get; }
    public int Height { get; }
    public int Stride => Width + 2;
    public uint[] Pixels { get; }

    /// <summary>Nothing shows through any of its pixels.</summary>
    public bool IsOpaque => isOpaque ??= HasOnlyOpaquePixels();

    /// <summary>Where its top left corner lies, seen from the point at which a letter stands.</summary>
    public Vector2 Offset { get; init; }

    public static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    public int IndexOf(int x, int y) => (y + 1) * Stride + x + 1;

    /// <summary>Mixes the pixel at (x, y) with its right and lower neighbours, whose shares are given in 256ths.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public uint Mix(int x, int y, uint right, uint down)
    {
        int at = IndexOf(x, y);
        var upper = Vector128.WidenLower(Vector128.Create(Pixels, at).AsByte());
        var lower = Vector128.WidenLower(Vector128.Create(Pixels, at + Stride).AsByte());
        var pair = (upper * (ushort)(256 - down) + lower * (ushort)down) >> 8;
        var second = Vector128.Shuffle(pair.AsUInt64(), Vector128.Create(1ul)).AsUInt16();
        var mixed = (pair * (ushort)(256 - right) + second * (ushort)right) >> 8;
        return Vector128.Narrow(mixed, mixed).AsUInt32().ToScalar();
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

    bool HasOnlyOpaquePixels()
    {
        for (int y = 0; y < Height; y++)
            foreach (uint pixel in Pixels.AsSpan(IndexOf(0, y), Width))
                if (pixel >> 24 < 255) return false;
        return true;
    }
}
