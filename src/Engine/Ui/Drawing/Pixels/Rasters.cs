namespace Engine;

/// <summary>All that decides the pixels of a sprite.</summary>
/// <param name="Density">Pixels per canvas unit.</param>
readonly record struct SpriteLook(Sprite Sprite, int Width, int Height, float Density, bool Grey);

/// <summary>The sprites and letters that have been drawn lately, each at the sizes it was needed at.</summary>
static class Rasters
{
    const long Megabyte = 1 << 20;

    public static RasterCache<SpriteLook> Sprites { get; } = new(48 * Megabyte, Rasterise);
    public static RasterCache<GlyphLook> Glyphs { get; } = new(24 * Megabyte, Glyph.Rasterise);

    public static void Trim()
    {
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
