/*
 * Registers three piggy bank drawings, composed of a treasure and then a pig. The treasure comes
 * first, so the pig is drawn over it where they meet. Colours are passed to Pig, which lets one
 * shape serve for gold and pink.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The two piggy banks, "piggies/gold" and "piggies/pink", and "icons/piggy" for a button.</summary>
static class PiggyIcons
{
    /// <summary>
    /// Only the two large pictures pass this to Finer, ahead of their first shape; the button icon
    /// keeps the default.
    /// </summary>
    const float InkShare = 0.45f;

    static readonly Swatch Pink = new(0xFFC2E4, 0xF573B4), Snout = new(0xFFA0CC, 0xE85A9C), Emerald = new(0x7CF5A8, 0x1FBF72);

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddIcon("piggies/gold", art => art.Finer(InkShare).Coin().Pig(Yellow, Orange));
        catalogue.AddIcon("piggies/pink", art => art.Finer(InkShare).Gem().Pig(Pink, Snout));
        catalogue.AddIcon("icons/piggy", art => art.Coin().Pig(Pink, Snout));
    }

    static IconArt Coin(this IconArt art) => art
        .Part(Circle(21, 9.5f, 5.5f), Yellow).Patch(Circle(21, 9.5f, 3.7f), Colour.Hex(0xEE961C))
        .Patch(Spokes(21, 9.5f, 10, 3.2f, 1.5f), Colour.Hex(0xFFF2A6), 0.4f);

    /// <summary>
    /// The tip is at (21, 15), just where Coin ends (9.5 + 5.5), so either one sits on the same
    /// spot of the back.
    /// </summary>
    static IconArt Gem(this IconArt art) => art
        .Part("M17.5 4h7l3 3.6L21 15l-6.5-7.4z", Emerald, 0.7f)
        .Patch("M19.5 4.5h3l1.3 3.1h-5.6z", Colour.Hex(0xCFFFE0)).Patch("M23.8 7.6h3L21 14.3z", Colour.Hex(0x14A065));

    /// <summary>
    /// Far legs and far ear come before the body, in trim; the near legs, in skin, reach y 44
    /// against 43 for the far ones.
    /// </summary>
    static IconArt Pig(this IconArt art, Swatch skin, Swatch trim) => art
        .Rod("M8 27c-4 1-5.5-3-3-4s2.5 2.5-1 3", 1.1f, trim)
        .Part(Block(16, 36, 5, 7), trim, 1.5f).Part(Block(31, 35, 5, 8), trim, 1.5f)
        .Part("M33 19l5-6.5 2 9.5z", trim, 1.5f)
        .Part(Block(11, 35, 5.5f, 9), skin, 1.5f).Part(Block(26, 36, 5.5f, 8), skin, 1.5f)
        .Part("M6.5 28a17.5 12.5 0 1 0 35 0 17.5 12.5 0 1 0-35 0z", skin)
        .Part("M26.5 20l3.5-7.5 4.5 7.5q-4 2-8 0z", trim, 1.2f)
        .Part(Block(37.5f, 25, 7.5f, 8.5f), trim, 3)
        .Patch(Circle(40.2f, 29.2f, 0.9f), Ink).Patch(Circle(42.9f, 29.2f, 0.8f), Ink)
        .Line("M17 18.8q3.5-1.2 7-0.9", 1.4f, Ink)
        .Patch(Circle(33.5f, 25.3f, 1.9f), Ink).Patch(Circle(34.1f, 24.6f, 0.7f), Colour.White)
        .Patch(Circle(30, 30.5f, 2.4f), trim.Bottom.WithAlpha(0.55f))
        .Line("M33 33.5q1.5 2 3.8 1.5", 0.7f, Ink)
        .Line("M10.3 26q1-3 3.7-4.5", 1.3f, Colour.White.WithAlpha(0.85f));
}
