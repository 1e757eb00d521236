using SkiaSharp;

namespace Content;

/// <summary>The sprites that widgets are made of. Equal ones are the same sprite, so they share their rasters.</summary>
public static class Plates
{
    /// <summary>The band of shade along the lower edge of a plate.</summary>
    const float Lip = 9;

    /// <summary>The line of light along its upper edge.</summary>
    const float Rim = 4;

    /// <summary>The gloss covers this share of a plate's height, but never more than these units.</summary>
    const float GlossShare = 0.42f, MostGloss = 64;

    /// <summary>On a plate higher than this the gloss fades out, since its edge would look like a stripe.</summary>
    const float HighPlate = 310;

    const float MarkInk = 4, MarkRing = 5;

    static readonly Vector2 UsualSize = new(128);
    static readonly Swatch Gloss = new(Colour.White.WithAlpha(0.3f), Colour.White.WithAlpha(0.1f));
    static readonly Dictionary<object, Sprite> made = [];

    /// <summary>A raised, matt plate on its ink shadow.</summary>
    public static Sprite Panel(Swatch swatch, float radius = Theme.Radius) => Plate((nameof(Panel), swatch), radius, (canvas, area) =>
    {
        canvas.Box(area, radius, Theme.Ink);
        DrawFace(canvas, area.Inset(0, bottom: Theme.Lift), radius, swatch, glossy: false);
    });

    /// <summary>A raised, glossy plate on its ink shadow: the frame of an item, a level number.</summary>
    public static Sprite Tile(Swatch swatch, float radius = Theme.SmallRadius) => Plate((nameof(Tile), swatch), radius, (canvas, area) =>
    {
        canvas.Box(area, radius, Theme.Ink);
        DrawFace(canvas, area.Inset(0, bottom: Theme.Lift / 2), radius, swatch, glossy: true);
    });

    /// <summary>The part of a button that sinks.</summary>
    public static Sprite Face(Swatch swatch, float radius, bool glossy = true) =>
        Plate((nameof(Face), swatch, glossy), radius, (canvas, area) => DrawFace(canvas, area, radius, swatch, glossy));

    /// <summary>The plate of what calls to something else. Its white ring sets it off from any colour beneath.</summary>
    public static Sprite Mark(Swatch swatch, float radius) => Plate((nameof(Mark), swatch), radius, (canvas, area) =>
    {
        canvas.Box(area, radius, Theme.Ink);
        canvas.Box(area.Inset(MarkInk), radius - MarkInk, Colour.White);
        canvas.Box(area.Inset(MarkInk + MarkRing), radius - MarkInk - MarkRing, swatch);
    });

    /// <summary>What a button's face sinks into.</summary>
    public static Sprite Socket(float radius) =>
        Plate(nameof(Socket), radius, (canvas, area) => canvas.Box(area.Inset(0, top: Theme.Lift), radius, Theme.Ink));

    /// <summary>A dark hollow with an ink edge: the track of a bar, a counter, a text field.</summary>
    public static Sprite Well(float radius = Theme.SmallRadius) => Plate(nameof(Well), radius, (canvas, area) =>
    {
        canvas.Box(area, radius, Theme.Ink);
        canvas.Box(area.Inset(Theme.Border), radius - Theme.Border, new Swatch(Theme.Deep.Top, Theme.Night.Top));
    });

    /// <summary>White, to be coloured by its image.</summary>
    public static Sprite Rounded(float radius) => Plate(nameof(Rounded), radius, (canvas, area) => canvas.Box(area, radius, Colour.White));

    /// <summary>White, to be coloured by its image.</summary>
    public static Sprite Outline(float radius) => Plate(nameof(Outline), radius, (canvas, area) =>
    {
        using var pen = Drawing.Pen(Colour.White, Theme.Border);
        float corner = MathF.Min(radius, MathF.Min(area.Width, area.Height) / 2) - Theme.Border / 2;
        canvas.DrawRoundRect(area.Inset(Theme.Border / 2), corner, corner, pen);
    });

    /// <summary>A white band with an ink rim, to be seen on any ground.</summary>
    public static Sprite Beacon(float radius, float breadth) => Plate((nameof(Beacon), breadth), radius, (canvas, area) =>
    {
        canvas.ClipRoundRect(new SKRoundRect(area.Inset(breadth), radius - breadth), SKClipOperation.Difference, antialias: true);
        canvas.Box(area, radius, Theme.Ink);
        canvas.Box(area.Inset(MarkInk), radius - MarkInk, Colour.White);
    });

    /// <summary>Two colours from top to bottom, without an edge.</summary>
    public static Sprite Wash(Swatch swatch) => Plate((nameof(Wash), swatch), 0, (canvas, area) => canvas.Box(area, 0, swatch));

    /// <summary>The front of a television that fills the window: what lies behind is seen through its glass.</summary>
    /// <param name="foot">How high its lower part is, which holds the knobs.</param>
    public static Sprite Television(Swatch swatch, float frame, float foot)
    {
        const float Corner = 72, Line = 4, LineGap = 10;
        var shine = Colour.White.WithAlpha(0.06f);
        return Plate((nameof(Television), swatch, foot), frame + Corner, (canvas, area) =>
        {
            var glass = area.Inset(frame, bottom: foot - frame);
            for (float y = glass.Top; y < glass.Bottom; y += Line + LineGap)
                canvas.Box(SKRect.Create(glass.Left, y, glass.Width, Line), 0, shine);
            CutOut(glass, Corner, new(Theme.Ink, Theme.Ink));
            CutOut(glass.Inset(-Theme.Border), Corner + Theme.Border, new(swatch.Shade, swatch.Shade));
            CutOut(glass.Inset(-Theme.Border - Lip), Corner + Theme.Border + Lip, swatch);

            void CutOut(SKRect hole, float radius, Swatch around)
            {
                using var edge = new SKRoundRect(hole, radius);
                canvas.Save();
                canvas.ClipRoundRect(edge, SKClipOperation.Difference, antialias: true);
                canvas.Box(area, 0, around);
                canvas.Restore();
            }
        });
    }

    /// <summary>What fills a bar.</summary>
    public static Sprite Liquid(Swatch swatch, float radius) => Plate((nameof(Liquid), swatch), radius, (canvas, area) =>
    {
        canvas.Box(area, radius, swatch.Shade);
        canvas.Box(area.Inset(0, bottom: area.Height / 7), radius, swatch);
        var streak = SKRect.Create(radius * 0.6f, area.Height * 0.12f, area.Width - radius * 1.2f, area.Height * 0.24f);
        canvas.Box(streak, radius, Colour.White.WithAlpha(0.4f));
    });

    /// <summary>A banner with folded tails, for the title of a popup.</summary>
    public static Sprite Ribbon(Swatch swatch)
    {
        const float Tail = 64, Notch = 28, Sag = 28, Corner = 22;
        return Plate((nameof(Ribbon), swatch), Tail + 2 * Corner, (canvas, area) =>
        {
            float top = Sag + Theme.Border, bottom = area.Bottom - Theme.Border;
            foreach (var (edge, inwards) in new[] { (Theme.Border, 1), (area.Right - Theme.Border, -1) })
            {
                using var tail = SKPath.ParseSvgPathData(FormattableString.Invariant(
                    $"M{edge} {top}h{inwards * (Tail + Corner)}V{bottom}H{edge}L{edge + inwards * Notch} {(top + bottom) / 2}z"));
                canvas.Outline(tail, Theme.Ink, Theme.Border);
                canvas.Fill(tail, new Swatch(swatch.Bottom, swatch.Shade));
            }
            DrawFace(canvas, new(Tail, 0, area.Right - Tail, area.Bottom - Sag + Theme.Border), Corner, swatch, glossy: true);
        });
    }

    static void DrawFace(SKCanvas canvas, SKRect area, float radius, Swatch swatch, bool glossy)
    {
        var inside = area.Inset(Theme.Border);
        float corner = radius - Theme.Border, lip = MathF.Min(Lip, inside.Height / 10);
        canvas.Box(area, radius, Theme.Ink);
        canvas.Box(inside, corner, swatch);
        DrawEdge(canvas, inside, corner, Rim, swatch.Light);
        DrawEdge(canvas, inside, corner, -lip, swatch.Shade);
        if (!glossy) return;

        if (inside.Height > HighPlate)
        {
            var fading = SKRect.Create(inside.Left, inside.Top, inside.Width, 2 * MostGloss).Inset(2 * Rim);
            canvas.Box(fading, corner - 2 * Rim, new Swatch(Gloss.Top, Colour.White.WithAlpha(0)));
            return;
        }

        canvas.Save();
        canvas.ClipRect(SKRect.Create(inside.Width + inside.Left, inside.Top + MathF.Min(inside.Height * GlossShare, MostGloss)));
        canvas.Box(inside.Inset(2 * Rim), corner - 2 * Rim, Gloss);
        canvas.Restore();
    }

    // What the shape leaves uncovered when it is moved down by the width, or up by a negative one.
    static void DrawEdge(SKCanvas canvas, SKRect area, float radius, float width, Colour colour)
    {
        using var moved = new SKRoundRect(area.Inset(0, top: width, bottom: -width), radius);
        canvas.Save();
        canvas.ClipRoundRect(moved, SKClipOperation.Difference, antialias: true);
        canvas.Box(area, radius, colour);
        canvas.Restore();
    }

    /// <param name="ends">How far its shape reaches in from either side.</param>
    static Sprite Plate(object kind, float ends, Action<SKCanvas, SKRect> draw)
    {
        if (made.TryGetValue((kind, ends), out var known)) return known;
        return made[(kind, ends)] = new(UsualSize, (canvas, size) => draw(canvas, SKRect.Create(size.X, size.Y))) { Ends = ends };
    }
}
