using SkiaSharp;

namespace Engine;

/// <summary>What an element paints with: it carries the canvas's scale and all the clipping of the parents.</summary>
readonly record struct Brush(Sheet Sheet, float Scale)
{
    SKRectI Clip { get; init; } = new(0, 0, Sheet.Width, Sheet.Height);
    int? Stencil { get; init; }
    Vector2 Origin { get; init; } = new Vector2(Sheet.Width, Sheet.Height) / 2;

    /// <summary>Nothing that it paints can be seen.</summary>
    public bool IsDry => IsEmpty(Clip);

    Matrix3x2 CanvasToPicture => new(Scale, 0, 0, -Scale, Origin.X, Origin.Y);

    public Brush Dried() => this with { Clip = default };

    public Brush Shifted(Vector2 units) => this with { Origin = Origin + units * new Vector2(Scale, -Scale) };

    public Brush Within(UiRect rect)
    {
        var (min, max) = Around(rect.Area.Min, rect.Area.Max, rect.LocalToCanvas * CanvasToPicture);
        return this with { Clip = Clipped(Footing.Snap(min), Footing.Snap(max)) };
    }

    public Brush CutTo(in Stamp shape) => this with { Clip = shape.Area, Stencil = Sheet.AddStencil(shape) };

    /// <summary>For what is drawn into <paramref name="area"/> of a space; none when that is out of sight.</summary>
    /// <param name="overhang">How far the drawing may reach beyond the area.</param>
    public Footing? FootingOf(Rect area, Matrix3x2 toCanvas, float overhang = 0)
    {
        var toPicture = new Matrix3x2(1, 0, 0, -1, area.Min.X, area.Max.Y) * toCanvas * CanvasToPicture;
        var (min, max) = Around(new(-overhang), area.Size + new Vector2(overhang), toPicture);
        return IsEmpty(Clipped(min, max + Vector2.One)) ? null : Footing.Of(toPicture, Scale);
    }

    public void Paint(Stamp stamp, Colour colour, bool additive = false)
    {
        stamp.Tint = Tint.Of(colour, additive);
        if (stamp.Tint != default) Sheet.Add(stamp);
    }

    /// <summary>A loose sprite, such as a particle. It is scaled from its native size, so all of a swarm share a few rasters.</summary>
    public void Paint(Sprite sprite, Vector2 centre, Vector2 size, float degrees, Colour colour, bool additive = false)
    {
        var toCanvas = Matrix3x2.CreateScale(size / sprite.NativeSize) * Matrix3x2.CreateRotation(degrees * Maths.ToRadians);
        toCanvas.Translation = centre;
        if (StampOf(sprite, new(-sprite.NativeSize / 2, sprite.NativeSize), toCanvas) is { } stamp) Paint(stamp, colour, additive);
    }

    public Stamp? StampOf(Sprite sprite, Rect area, Matrix3x2 toCanvas, bool grey = false, Portion? portion = null)
    {
        if (!(area.Width > 0 && area.Height > 0) || FootingOf(area, toCanvas) is not { } footing) return null;

        float excess = MathF.Max(sprite.Ends is null ? area.Width : 0, area.Height) * footing.Density / sprite.MostPixels;
        if (excess > 1) footing = new(Matrix3x2.CreateScale(excess) * footing.ToPicture, footing.Density / excess, Aligned: false);

        // Plain areas end where their neighbours begin; all else keeps its size while it moves.
        var (corner, exact) = (footing.ToPicture.Translation, area.Size * footing.Density);
        var size = footing.Aligned && sprite.Ends == 0 ? Footing.Snap(corner + exact) - Footing.Snap(corner) : Footing.Snap(exact);
        int width = Math.Max(1, (int)size.X), height = Math.Max(1, (int)size.Y);
        int drawn = sprite.Ends is { } ends ? Math.Min(width, 2 * Maths.CeilToInt(ends * footing.Density + 1)) : width;

        var raster = Rasters.Sprites[new(sprite, drawn, height, footing.Density, grey)];
        return StampOf(raster, footing.Snapped(), Vector2.Zero, width - drawn, portion);
    }

    /// <param name="corner">In pixels of the footing; whole ones if that is aligned.</param>
    public Stamp? StampOf(Raster raster, in Footing footing, Vector2 corner, int stretch = 0, Portion? portion = null)
    {
        var toPicture = footing.ToPicture;
        toPicture.Translation = Vector2.Transform(corner, toPicture);
        if (!Matrix3x2.Invert(toPicture, out var toSource)) return null;

        var size = new Vector2(raster.Width + stretch, raster.Height);
        var (min, max) = portion?.Within(size) ?? (Vector2.Zero, size);
        (min, max) = Around(min, max, toPicture);
        var area = footing.Aligned ? Clipped(Footing.Snap(min), Footing.Snap(max)) : Clipped(min, max + Vector2.One);
        if (IsEmpty(area)) return null;

        if (footing.Aligned && portion?.Method != FillMethod.Round) portion = null;
        return new Stamp
        {
            Source = raster, Stretch = stretch, Portion = portion, Stencil = Stencil,
            ToSource = toSource, Aligned = footing.Aligned, Area = area,
        };
    }

    static bool IsEmpty(SKRectI area) => area.Right <= area.Left || area.Bottom <= area.Top;

    static (Vector2 Min, Vector2 Max) Around(Vector2 min, Vector2 max, in Matrix3x2 matrix)
    {
        var (centre, half) = (Vector2.Transform((min + max) / 2, matrix), (max - min) / 2);
        var reach = Vector2.Abs(matrix.X * half.X) + Vector2.Abs(matrix.Y * half.Y);
        return (centre - reach, centre + reach);
    }

    SKRectI Clipped(Vector2 min, Vector2 max) => new(
        Math.Max(Clip.Left, (int)min.X), Math.Max(Clip.Top, (int)min.Y),
        Math.Min(Clip.Right, (int)max.X), Math.Min(Clip.Bottom, (int)max.Y));
}
