using SkiaSharp;

namespace Content;

/// <summary>
/// An icon, told as SVG outlines in a box of 48 of which 4 all round are kept for the ink. Each solid part gets its ink line,
/// its two colours, a light edge towards the upper left and a shaded one opposite, so all icons look of one make.
/// </summary>
public sealed class IconArt
{
    const float Box = 48, NativeSize = 96;

    /// <summary>Further room all round, for the ink of points and turned corners.</summary>
    const float Bleed = 1;

    /// <summary>Around the whole icon.</summary>
    const float OuterInk = 2.5f;

    /// <summary>Further ink below the whole icon.</summary>
    const float InkDrop = 1.3f;

    /// <summary>Between its parts.</summary>
    const float InnerInk = 1.3f;

    static readonly Vector2 LightEdge = new(0.7f, 1.3f), ShadeEdge = new(-1.1f, -1.9f);

    readonly List<(SKPath Shape, Swatch Swatch, bool IsSolid)> layers = [];
    SKMatrix turn = SKMatrix.Identity;

    /// <summary>The share of the usual ink and edges that it gets.</summary>
    float inkShare = 1;

    public static string Circle(float x, float y, float radius) =>
        FormattableString.Invariant($"M{x - radius} {y}a{radius} {radius} 0 1 0 {2 * radius} 0a{radius} {radius} 0 1 0 {-2 * radius} 0z");

    public static string Block(float x, float y, float width, float height) =>
        FormattableString.Invariant($"M{x} {y}h{width}v{height}h{-width}z");

    /// <summary>A star, a cog or a burst: corners round a centre, the first one on top, their distances taken in turn.</summary>
    public static string Spokes(float x, float y, int corners, params float[] radii) => "M" + string.Concat(Enumerable.Range(0, corners)
        .Select(i => new Vector2(x, y) + Vector3.FromYaw(180 - 360f * i / corners).XZ * radii[i % radii.Length])
        .Select(corner => FormattableString.Invariant($"{corner.X:0.##} {corner.Y:0.##} "))) + "z";

    /// <summary>Turns what follows clockwise about the middle. The light stays where it is.</summary>
    /// <param name="scale">Below 1 for a long thing that would stick out of the box once it is turned.</param>
    public IconArt Turned(float degrees, float scale = 1)
    {
        turn = SKMatrix.CreateRotationDegrees(degrees, Box / 2, Box / 2).PostConcat(SKMatrix.CreateScale(scale, scale, Box / 2, Box / 2));
        return this;
    }

    /// <summary>Mirrors what follows from left to right, until it is turned.</summary>
    public IconArt Flipped()
    {
        turn = SKMatrix.CreateScale(-1, 1, Box / 2, Box / 2);
        return this;
    }

    /// <summary>Thins its ink and edges to that share, for a picture that fills half the window.</summary>
    public IconArt Finer(float share)
    {
        inkShare = share;
        return this;
    }

    /// <summary>A solid part; an outline inside another is a hole.</summary>
    public IconArt Part(string outline, Swatch swatch, float rounding = 0) => Add(Filled(outline, rounding), swatch, isSolid: true);

    /// <summary>A solid part along a line.</summary>
    public IconArt Rod(string line, float width, Swatch swatch) => Add(Stroked(line, width), swatch, isSolid: true);

    /// <summary>Paint on what lies beneath, without ink.</summary>
    public IconArt Patch(string outline, Colour colour, float rounding = 0) => Add(Filled(outline, rounding), new(colour, colour), false);

    /// <inheritdoc cref="Patch"/>
    public IconArt Line(string line, float width, Colour colour) => Add(Stroked(line, width), new(colour, colour), isSolid: false);

    public IconArt Glint(string line) => Line(line, 2.4f, Colour.White.WithAlpha(0.85f));

    public Sprite ToSprite() => new(new(NativeSize), Draw);

    static SKPath Parse(string outline) =>
        SKPath.ParseSvgPathData(outline) ?? throw new ContentException($"Icon outline \"{outline}\": expected SVG path data.");

    static SKPath Filled(string outline, float rounding)
    {
        using var sharp = Parse(outline);
        using var corners = rounding > 0 ? SKPathEffect.CreateCorner(rounding) : null;
        using var paint = new SKPaint { PathEffect = corners };
        var shape = paint.GetFillPath(sharp);
        shape.FillType = SKPathFillType.EvenOdd;
        return shape;
    }

    static SKPath Stroked(string line, float width)
    {
        // Exact enough for an icon that fills the window.
        const float Precision = 16;
        using var path = Parse(line);
        using var pen = Drawing.Pen(Colour.White, width);
        return pen.GetFillPath(path, Precision);
    }

    static void DrawEdge(SKCanvas canvas, SKPath shape, Vector2 width, Colour colour)
    {
        canvas.Save();
        canvas.Translate(width);
        canvas.ClipPath(shape, SKClipOperation.Difference, antialias: true);
        canvas.Translate(-width);
        canvas.Fill(shape, new(colour, colour));
        canvas.Restore();
    }

    IconArt Add(SKPath shape, Swatch swatch, bool isSolid)
    {
        shape.Transform(turn);
        layers.Add((shape, swatch, isSolid));
        return this;
    }

    void Draw(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X / (Box + 2 * Bleed), size.Y / (Box + 2 * Bleed));
        canvas.Translate(Bleed, Bleed - InkDrop / 2);
        foreach (float drop in new[] { InkDrop, -InkDrop })
        {
            canvas.Translate(0, drop * inkShare);
            foreach (var layer in layers.Where(layer => layer.IsSolid)) canvas.Outline(layer.Shape, Theme.Ink, OuterInk * inkShare);
        }
        foreach (var (shape, swatch, isSolid) in layers)
        {
            if (isSolid) canvas.Outline(shape, Theme.Ink, InnerInk * inkShare);
            canvas.Fill(shape, swatch);
            if (!isSolid) continue;
            DrawEdge(canvas, shape, LightEdge * inkShare, swatch.Light);
            DrawEdge(canvas, shape, ShadeEdge * inkShare, Colour.Lerp(swatch.Bottom, swatch.Shade, 0.75f));
        }
    }
}
