/*
 * Draws the emblem at any pixel size from rounded boxes given in 64ths of the side. Later shapes
 * cover earlier ones, so the order of the calls is the stacking order, back to front. The caller
 * owns the returned bitmap.
 */
using SkiaSharp;

namespace Corvalt;

/// <summary>A robot's head, drawn on a square of 64 units.</summary>
public static class Emblem
{
    const float Units = 64, InkWidth = 5;

    static readonly SKColor Ink = new(0xFF121424), Armour = new(0xFF3F8CFF), Light = new(0xFF8CC0FF);
    static readonly SKColor Trim = new(0xFFFFB52E), Eye = new(0xFF6CF6FF);

    public static SKBitmap Draw(int size)
    {
        var bitmap = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, StrokeWidth = InkWidth };
        canvas.Clear();
        // From here on coordinates are in units: at size 16 a unit is a quarter of a pixel.
        canvas.Scale(size / Units);

        Fill(new(30, 8, 34, 20), 0, Ink);
        Outlined(new(28, 3, 36, 11), 4, Trim);
        Outlined(new(3, 30, 61, 48), 3, Trim);
        Outlined(new(10, 18, 54, 60), 10, Armour);
        Fill(new(17, 20.5f, 47, 24.5f), 2, Light);
        Fill(new(14, 29, 50, 47), 7, Ink);
        Fill(new(20, 33, 28, 43), 3, Eye);
        Fill(new(36, 33, 44, 43), 3, Eye);
        Fill(new(25, 52, 39, 55), 1.5f, Ink);
        return bitmap;

        // The stroke straddles the edge, and the second fill hides its inner half, so 2.5 units of
        // ink remain outside the box: 3 to 61 becomes 0.5 to 63.5, still within the square.
        void Outlined(SKRect box, float radius, SKColor colour)
        {
            Fill(box, radius, Ink, SKPaintStyle.StrokeAndFill);
            Fill(box, radius, colour);
        }

        void Fill(SKRect box, float radius, SKColor colour, SKPaintStyle style = SKPaintStyle.Fill)
        {
            (paint.Color, paint.Style) = (colour, style);
            canvas.DrawRoundRect(box, radius, radius, paint);
        }
    }
}
