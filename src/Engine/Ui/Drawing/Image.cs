namespace Engine;

/// <summary>Which way a partly filled image grows: from the left, from the bottom, or clockwise from twelve o'clock.</summary>
public enum FillMethod { Horizontal, Vertical, Round }

/// <summary>Shows a sprite, multiplied by its colour. Without one it draws nothing but still takes touches.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite;

    /// <summary>None draws the sprite as it is.</summary>
    public ImageMaterial? Material;

    /// <summary>The sprite keeps its shape, in the middle of the rectangle.</summary>
    public bool KeepProportions;

    public FillMethod FillMethod;

    /// <summary>Fills from the right, from the top, or against the clock.</summary>
    public bool FillReversed;

    /// <summary>How much of it shows, 0 to 1.</summary>
    [field: Authored]
    public float Fill { get; set => field = float.IsNaN(value) ? 0 : Maths.Clamp01(value); } = 1;

    public Vector2 NativeSize => Sprite?.NativeSize ?? default;

    internal override void Paint(in Brush brush)
    {
        if (Alpha > 0 && StampWith(brush) is { } stamp) brush.Paint(stamp, Colour, Material is { IsAdditive: true });
    }

    internal Stamp? StampWith(in Brush brush)
    {
        if (Sprite is null || Fill <= 0) return null;

        var area = UiRect.Area;
        if (KeepProportions)
        {
            var size = NativeSize * MathF.Min(area.Width / NativeSize.X, area.Height / NativeSize.Y);
            area = new(area.Centre - size / 2, size);
        }

        // A bar is drawn shorter rather than cut off, for as long as both its ends have room.
        float shown = Fill;
        if (shown < 1 && FillMethod == FillMethod.Horizontal && Sprite.Ends is { } ends)
        {
            float filled = area.Width * Fill, width = MathF.Min(area.Width, MathF.Max(filled, 2 * ends));
            area = new(area.Min + new Vector2(FillReversed ? area.Width - width : 0, 0), area.Size with { X = width });
            shown = filled / width;
        }
        Portion? portion = shown < 1 ? new(FillMethod, shown, FillReversed) : null;
        return brush.StampOf(Sprite, area, UiRect.LocalToCanvas, Material is { IsGrey: true }, portion);
    }
}
