namespace Engine;

/// <summary>All that decides the pixels of a sprite.</summary>
/// <param name="Density">Pixels per canvas unit.</param>
readonly record struct SpriteLook(Sprite Sprite, int Width, int Height, float Density, bool Grey);

/// <summary>The sprites and letters that have been drawn lately, each at the sizes it was needed at.</summary>
static class Rasters
{
    const long Megabyte = 1 << 20;

    static Func<bool>? isLate;

    /// <summary>In this picture some rasters were made in this frame; others were left for the next.</summary>
    static bool hasMade, isIncomplete;

    static Raster Blank => field ??= new(1, 1, static _ => { });

    public static RasterCache<SpriteLook> Sprites { get; } = new(48 * Megabyte, Rasterise);
    public static RasterCache<GlyphLook> Glyphs { get; } = new(24 * Megabyte, Glyph.Rasterise);

    /// <summary>A blank to go on with, when the picture has no time left for another raster.</summary>
    public static Raster? PutOff()
    {
        isIncomplete = isIncomplete || isLate?.Invoke() == true;
        hasMade = hasMade || !isIncomplete;
        return isIncomplete ? Blank : null;
    }

    /// <summary>Whether the picture can be printed: its rasters are whole, and making them has left time for it.</summary>
    public static bool EndPicture() => !isIncomplete && !(hasMade && isLate?.Invoke() == true);

    /// <param name="isOutOfTime">None for a picture that takes as long as it needs.</param>
    public static void BeginPicture(Func<bool>? isOutOfTime)
    {
        (isLate, isIncomplete, hasMade) = (isOutOfTime, false, false);
        Sprites.Trim();
        Glyphs.Trim();
    }

    public static void Clear()
    {
        Sprites.Clear();
        Glyphs.Clear();
    }

    static Raster Rasterise(SpriteLook look)
    {
        var raster = new Raster(look.Width, look.Height, canvas =>
        {
            canvas.Scale(look.Density);
            look.Sprite.Draw(canvas, new Vector2(look.Width, look.Height) / look.Density);
        });
        if (look.Grey) raster.TurnGrey();
        return raster;
    }
}
