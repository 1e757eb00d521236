using SkiaSharp;

namespace Engine;

/// <summary>The shape of one character. Lengths are shares of the font size.</summary>
sealed class Glyph
{
    /// <summary>The font size at which outlines are kept.</summary>
    public const float OutlineSize = 256;

    /// <summary>How many places between two pixels a letter can stand at; with one, small text is spaced unevenly.</summary>
    public const int Phases = 3;

    /// <summary>How far the ink reaches below a letter, beyond its width all round: it reads as a hard shadow.</summary>
    const float InkDrop = 0.55f;

    /// <summary>Outlined letters darken a little towards their feet, as all else does.</summary>
    static readonly BakedGradient Shading = BakedGradient.Vertical(SKColors.White, new(232, 230, 238));

    readonly SKPath? outline;

    /// <summary>By their spread. A text's sizes and phases share them: thickening costs as much as drawing.</summary>
    readonly Dictionary<float, SKPath> thickened = [];

    public Glyph(SKFont font, int codePoint)
    {
        ushort id = font.GetGlyph(codePoint);
        Advance = font.GetGlyphWidths([id])[0] / OutlineSize;
        outline = font.GetGlyphPath(id) is { IsEmpty: false } path ? path : null;
    }

    public float Advance { get; }
    public bool IsBlank => outline is null;

    /// <summary>White, to be tinted.</summary>
    public static Raster Rasterise(GlyphLook look)
    {
        var outline = look.Glyph.outline!;
        float scale = look.Pixels / OutlineSize, shift = (float)look.Phase / Phases;
        float drop = look.Layer == GlyphLayer.Ink ? look.Spread * InkDrop * look.Pixels : 0;
        var box = outline.Bounds;
        box.Inflate(look.Spread * OutlineSize, look.Spread * OutlineSize);
        var reach = new SKRect(box.Left * scale + shift, box.Top * scale, box.Right * scale + shift, box.Bottom * scale + drop);
        var area = SKRectI.Ceiling(reach, outwards: true);

        return new Raster(Math.Max(area.Width, 1), Math.Max(area.Height, 1), Draw) { Offset = new(area.Left, area.Top) };

        void Draw(SKCanvas canvas)
        {
            using var shading = look.Layer == GlyphLayer.Shaded ? Shading.Over(new(0, -OutlineSize * 0.4f, OutlineSize, 0)) : null;
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, Shader = shading };
            var shape = look.Glyph.Thickened(look.Spread);
            canvas.Translate(shift - area.Left, -area.Top);
            canvas.Scale(scale);
            canvas.DrawPath(shape, paint);
            if (drop == 0) return;
            canvas.Translate(0, drop / scale);
            canvas.DrawPath(shape, paint);
        }
    }

    SKPath Thickened(float spread)
    {
        if (spread == 0) return outline!;
        if (thickened.TryGetValue(spread, out var known)) return known;
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 2 * spread * OutlineSize, StrokeJoin = SKStrokeJoin.Round,
        };
        return thickened[spread] = pen.GetFillPath(outline!)!;
    }
}

enum GlyphLayer { Plain, Shaded, Ink }

/// <summary>All that decides the pixels of a letter.</summary>
/// <param name="Spread">How far it is thickened all round, as a share of the font size.</param>
readonly record struct GlyphLook(Glyph Glyph, float Pixels, float Spread, GlyphLayer Layer, int Phase);
