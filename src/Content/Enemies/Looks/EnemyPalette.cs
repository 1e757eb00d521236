namespace Content;

/// <summary>The colours of one tier of an enemy. They must stand out from the ground of the lands where it comes.</summary>
/// <param name="Main">Of its body, and of the pieces that it pops into.</param>
/// <param name="Trim">Of markings, cloth or horn.</param>
/// <param name="Glow">Of eyes, flames and jewels.</param>
/// <param name="Inner">How much of its body shines by itself, where the sun is low.</param>
public sealed record EnemyPalette(uint Main, uint Trim = 0xFFE9D0, uint Glow = 0xFFB347, float Inner = 0)
{
    const uint Light = 0xFFE9D0, Dark = 0x2A1838;

    public Paint Lit(Paint paint) => paint with { Glow = Inner };

    /// <summary>Lighter for a share above 0, darker below.</summary>
    public static Colour Shade(uint colour, float share) =>
        Colour.Lerp(Colour.Hex(colour), Colour.Hex(share > 0 ? Light : Dark), MathF.Abs(share));

    /// <summary>A colour as a portrait's part takes it: lit from above.</summary>
    public static Swatch SwatchOf(uint colour) => new(Shade(colour, 0.15f), Shade(colour, -0.18f));
}
