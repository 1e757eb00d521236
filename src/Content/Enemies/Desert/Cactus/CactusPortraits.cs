using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>What the portraits of all cactuses share.</summary>
static class CactusPortraits
{
    /// <param name="height">Of the eyes, in the middle of the picture.</param>
    public static IconArt Scowl(this IconArt art, float height) => art
        .Patch(Circle(19.8f, height, 3.3f) + Circle(28.2f, height, 3.3f), Colour.White)
        .Patch(Circle(20.6f, height + 0.4f, 1.7f) + Circle(27.4f, height + 0.4f, 1.7f), Ink)
        .Line(FormattableString.Invariant($"M16.5 {height - 4.4f}l6 2.4M31.5 {height - 4.4f}l-6 2.4"), 2, Ink);

    public static IconArt Blossom(this IconArt art, EnemyPalette palette, float x, float y, float radius) => art
        .Part(Spokes(x, y, 10, radius, 0.55f * radius), EnemyPalette.SwatchOf(palette.Trim), 0.6f)
        .Patch(Circle(x, y, 0.28f * radius), Colour.Hex(palette.Glow));
}
