namespace Engine;

/// <summary>All that decides the pixels of a sprite.</summary>
/// <param name="Density">Pixels per canvas unit.</param>
readonly record struct SpriteLook(Sprite Sprite, int Width, int Height, float Density, bool Grey);

/// <summary>The sprites and letters that have been drawn lately, each at the sizes it was needed at.</summary>
static class Rasters
{
    const long Megabyte = 1 << 20;

    static Func<bool>? isLate;

    static Raster Blank => field ??= new(1, 1, static _ => { });

    public static RasterCache<SpriteLook> Sprites { get; } = new(48 * Megabyte, Rasterise);
    public static RasterCache<GlyphLook> Glyphs { get; } = new(24 * Megabyte, Glyph.Rasterise);

    /// <summary>Some of this picture's rasters were left for the next, so it must not be printed.</summary>
    public static bool AreIncomplete { get; private set; }

    /// <summary>A blank to go on with, when the picture has no time left for another raster.</summary>
    public static Raster? PutOff() => (AreIncomplete = AreIncomplete || isLate?.Invoke() == true) ? Blank : null;

    /// <param name="isOutOfTime">None for a picture that takes as long as it needs.</param>
    public static void BeginPicture(Func<bool>? isOutOfTime)
    {
        (isLate, AreIncomplete) = (isOutOfTime, false);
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
