namespace Engine;

// Measuring the text, fitting it into the rectangle and painting it.
public sealed partial class Label
{
    /// <summary>Text shrinks in steps, so that labels of one size share their letters even when squeezed.</summary>
    const float ShrinkStep = 0.94f;

    /// <summary>Below this share of its size text is no use, and rather reaches beyond its rectangle.</summary>
    const float SmallestShare = 0.3f;

    /// <summary>Outlined letters are made heavier and set wider by these shares of their ink, to stand up to it.</summary>
    const float WeightPerInk = 0.16f, SpacingPerInk = 0.17f;

    readonly TextBlock block = new();
    bool isRead;
    (Vector2 Room, float Size)? fitted;

    public float PreferredWidth => Measured(float.PositiveInfinity).Width * Size + Margins.Total.X;
    public float PreferredHeight => PreferredHeightAt(UiRect.Width);

    /// <summary>The font size after shrinking to fit.</summary>
    public float ShownSize => Fit();

    /// <summary>The box that the lines fill, in the label's own space.</summary>
    public Rect TextArea
    {
        get
        {
            float size = Fit();
            var (area, extent) = (UiRect.Area, new Vector2(block.Width, block.Height) * size);
            var corner = new Vector2(Margins.Left, Margins.Top) + (area.Size - Margins.Total - extent) * Alignment.FromTopLeft;
            return new(new(area.Min.X + corner.X, area.Max.Y - corner.Y - extent.Y), extent);
        }
    }

    Vector2 Room => new(OrEndless(UiRect.Width - Margins.Total.X), OrEndless(UiRect.Height - Margins.Total.Y));

    public float PreferredHeightAt(float width) => Measured(OrEndless(width - Margins.Total.X)).Height * Size + Margins.Total.Y;

    /// <summary>Where a caret stands after that many characters of a single line: x in the label's own space.</summary>
    public float EdgeAfter(int characters)
    {
        float size = Fit(), pen = 0;
        int letters = 0;
        foreach (var _ in Characters[..characters].EnumerateRunes()) letters++;
        foreach (ref readonly var letter in block.Letters[..Math.Min(letters, block.Letters.Length)])
            pen += block.AdvanceOf(letter);

        float spare = UiRect.Width - Margins.Total.X - block.Width * size;
        return UiRect.Area.Min.X + Margins.Left + spare * Alignment.FromTopLeft.X + pen * size;
    }

    internal override void Paint(in Brush brush)
    {
        if (Alpha <= 0 || Size <= 0 || Characters.IsEmpty) return;

        float size = Fit();
        if (brush.FootingOf(TextArea, UiRect.LocalToCanvas, overhang: size / 2)?.Snapped() is not { } footing) return;

        if (Alpha < 1) brush.Sheet.BeginFade(Alpha);

        // All ink goes first, or each letter's would cover its neighbour.
        if (Ink > 0) Paint(brush, footing, size * footing.Density, GlyphLayer.Ink);
        Paint(brush, footing, size * footing.Density, Ink > 0 ? GlyphLayer.Shaded : GlyphLayer.Plain);
        if (Alpha < 1) brush.Sheet.EndFade();
    }

    void Paint(in Brush brush, in Footing footing, float pixels, GlyphLayer layer)
    {
        float spread = layer == GlyphLayer.Ink ? Ink : Ink * WeightPerInk, baseline = TextBlock.Baseline;
        float drawnPixels = MathF.Round(pixels * 4) / 4;
        foreach (var line in block.Lines)
        {
            float pen = (block.Width - line.Width) * Alignment.FromTopLeft.X;
            foreach (ref readonly var letter in block.Letters[line.Start..line.End])
            {
                // What is resampled anyway can stand anywhere, and needs no raster for each phase.
                (float column, int phase) = (pen * pixels, 0);
                if (footing.Aligned) (column, phase) = Math.DivRem((int)(column * Glyph.Phases + 0.5f), Glyph.Phases);
                pen += block.AdvanceOf(letter);
                if (letter.Glyph.IsBlank) continue;

                var raster = Rasters.Glyphs[new(letter.Glyph, drawnPixels, spread, layer, phase)];
                var colour = layer == GlyphLayer.Ink ? InkColour : letter.Colour ?? Colour.WithAlpha(1);
                if (brush.StampOf(raster, footing, new Vector2(column, MathF.Round(baseline * pixels)) + raster.Offset) is { } stamp)
                    brush.Paint(stamp, colour);
            }
            baseline += TextBlock.LineHeight;
        }
    }

    float Fit()
    {
        var room = Room;
        if (fitted?.Room == room) return fitted.Value.Size;

        float size = MathF.Min(Size, SizeLimit);
        while (!Measured(room.X, size).Fits(room / size) && ShrinksToFit && size > Size * SmallestShare) size *= ShrinkStep;
        fitted = (room, size);
        return size;
    }

    TextBlock Measured(float width, float? size = null)
    {
        if (!isRead) block.Read(Characters);
        (isRead, fitted) = (true, null);
        block.Spacing = Ink * SpacingPerInk;
        block.Break(Wraps ? width / (size ?? Size) : float.PositiveInfinity);
        return block;
    }

    // A rectangle without a width or height is only the point that the text is aligned to.
    static float OrEndless(float length) => length > 0 ? length : float.PositiveInfinity;
}
