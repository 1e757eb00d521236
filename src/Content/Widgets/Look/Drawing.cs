/*
 * Draws shapes on a Skia canvas in the game's own colours and swatches; the canvas methods dispose
 * of the paints they use, but whoever calls Pen must dispose of its result.
 */
using SkiaSharp;

namespace Content;

/// <summary>Short words for drawing sprites.</summary>
static class Drawing
{
    public static SKColor ForSkia(this Colour colour)
    {
        var (red, green, blue, alpha) = colour.ToBytes();
        return new(red, green, blue, alpha);
    }

    public static SKPaint Pen(Colour colour, float width) => new()
    {
        IsAntialias = true, Color = colour.ForSkia(),
        IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
    };

    /// <summary>
    /// Top and bottom add to the inset on all sides: by 4 and bottom 6 leave 86 of a height of 100.
    /// Negative values grow the area.
    /// </summary>
    public static SKRect Inset(this SKRect area, float by, float top = 0, float bottom = 0) =>
        new(area.Left + by, area.Top + by + top, area.Right - by, area.Bottom - by - bottom);

    extension(SKCanvas canvas)
    {
        public void Box(SKRect area, float radius, Colour colour) => canvas.Box(area, radius, new Swatch(colour, colour));

        /// <summary>A radius too large for the area gives round ends.</summary>
        public void Box(SKRect area, float radius, Swatch swatch)
        {
            // Insets can turn a small area inside out, and Clamp throws when its maximum is below
            // zero.
            if (area.Width <= 0 || area.Height <= 0) return;
            radius = Math.Clamp(radius, 0, MathF.Min(area.Width, area.Height) / 2);
            using var paint = swatch.Over(area);
            canvas.DrawRoundRect(area, radius, radius, paint);
        }

        public void Fill(SKPath shape, Swatch swatch)
        {
            using var paint = swatch.Over(shape.TightBounds);
            canvas.DrawPath(shape, paint);
        }

        public void Outline(SKPath shape, Colour colour, float width)
        {
            // A stroke lies half inside its path, so only the doubled width leaves the full width
            // outside. Fill afterwards to cover the inner half.
            using var pen = Pen(colour, 2 * width);
            canvas.DrawPath(shape, pen);
        }
    }
}
