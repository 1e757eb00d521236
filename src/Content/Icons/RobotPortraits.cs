/*
 * Maps a robot's name to a function that draws it from the front. An entry is one chain of shapes
 * from back to front: as a rule limbs come early, so that the body hides their joints, and eyes
 * come after the dark patch they shine on. Shared parts such as feet, guns and joints take the
 * theme's Slate, Steel and Night, while the swatches declared here give a robot its own colours.
 * Visor is the one helper, used by the four robots with a rounded face plate.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>Each robot from the front, with the outline and the colours by which it is known in battle.</summary>
static class RobotPortraits
{
    /// <summary>
    /// A robot's main colour is used by that robot alone, so it can be changed without touching the
    /// others. Gilt and Magenta are also names of swatches in other icon classes, with other
    /// values; here the class's own fields are meant.
    /// </summary>
    static readonly Swatch Azure = new(0x5AA8FF, 0x2F7FE8), Tangerine = new(0xFFAE52, 0xF08A2C), Cream = new(0xFFF8E4, 0xF2DDB4),
        Ochre = new(0xFFDE5C, 0xF2C230), Crimson = new(0xF05A58, 0xC9353F), Violet = new(0xB48CFF, 0x8A5BE0),
        Leaf = new(0x6ADC8C, 0x3FB56B), Gilt = new(0xFFDE7C, 0xE8B64A), Magenta = new(0xFFB0F0, 0xF04CC8);

    /// <summary>
    /// Paired parts are mirrored about x 24, so the left edge of one and the right edge of the
    /// other add up to 48: rocky's feet span 14 to 22.5 and 25.5 to 34. Move both sides together.
    /// The guns and the drill break the symmetry. Jackie's hands come last because they lie on the
    /// gun, and the spider's gun starts at x 28, under a head that reaches to 31. Strokes such as
    /// "h.1" are only 0.1 long: they are there for their width, as dots.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["rocky"] = art => art
            .Part(Block(14, 35, 8.5f, 8.5f) + Block(25.5f, 35, 8.5f, 8.5f), Slate, 2).Rod("M30 9V4.5", 1.8f, Steel)
            .Part(Block(12.5f, 19, 23, 18), Azure, 3.5f).Part(Block(15, 7, 18, 13.5f), Azure, 4)
            .Visor(17.5f, 10.5f, 13, 7).Line("M21.2 13v2M26.8 13v2", 2.6f, Cyan.Top)
            .Part(Block(3.5f, 18, 10, 13) + Block(34.5f, 18, 10, 13), Slate, 3)
            .Part(Circle(8.5f, 31, 5.4f) + Circle(39.5f, 31, 5.4f), Steel).Patch(Circle(8.5f, 31, 2.7f) + Circle(39.5f, 31, 2.7f), Ink)
            .Part(Circle(24, 28.5f, 3.8f), Cyan),
        ["jackie"] = art => art
            .Rod("M21 19q-7-6-16-4M21 20q-8-1-15 3", 2.6f, Red).Rod("M22 32l-3.5 11M27 32l3 11", 3.8f, Cream)
            .Part("M17.5 19h14l-3 15h-8z", Tangerine, 2.5f).Part("M19 9l-2-6 7 4z", Cream, 0.5f)
            .Part(Block(17.5f, 6, 14.5f, 12.5f), Tangerine, 6).Visor(20.5f, 9.5f, 11, 5.5f).Line("M24 12.2h5", 2.2f, Colour.White)
            .Rod("M19.5 19.5h10", 3.4f, Red).Rod("M28 26.5L45 20", 2.4f, Steel).Rod("M14 32l16-6.2", 4.8f, Slate)
            .Part(Circle(20, 31, 2.7f) + Circle(31, 27, 2.5f), Cream),
        ["miner"] = art => art
            .Part(Block(6, 34, 29, 9.5f), Night, 5).Line("M11.5 39h.1M17.5 39h.1M23.5 39h.1M29.5 39h.1", 3.6f, Steel.Top)
            .Rod("M8 23l-3 7", 4.4f, Slate).Part(Block(9, 21, 23, 13.5f), Ochre, 2.5f)
            .Patch("M11 34l4-5h3.5l-4 5zM18 34l4-5h3.5l-4 5zM25 34l4-5h3l-3.5 5z", Ink)
            .Part("M10.5 21.5v-4a10 10 0 0 1 20 0v4z", Ochre).Visor(13.5f, 15, 14, 5.5f).Line("M17.5 17.7h1M22.5 17.7h1", 2.6f, Orange.Top)
            .Part(Circle(20.5f, 8, 4.2f), Steel).Patch(Circle(20.5f, 8, 2.6f), Colour.Hex(0xFFF2A6))
            .Part("M33 19l13.5 6.5L33 32z", Paper, 0.8f).Line("M37.5 21.5l-2 9M41.5 23.5l-1.2 5", 1.2f, Ink)
            .Part(Block(29.5f, 20, 4, 11), Slate, 1),
        ["dred"] = art => art
            .Part("M6 14V8l3-4.5L12 8v6zM12.5 14V9l2.5-4 2.5 4v5zM42 14V8l-3-4.5L36 8v6zM35.5 14V9L33 5l-2.5 4v5z", Paper, 0.8f)
            .Part(Block(13.5f, 35, 9, 8.5f) + Block(25.5f, 35, 9, 8.5f), Slate, 2).Part("M12 15h24l-2.5 22h-19z", Crimson, 3)
            .Part(Block(4, 24, 9.5f, 13) + Block(34.5f, 24, 9.5f, 13), Slate, 3)
            .Part(Block(3, 12, 15, 14) + Block(30, 12, 15, 14), Crimson, 4.5f)
            .Part(Block(17, 15, 14, 11), Night, 3.5f).Patch("M18.5 18.5l4.7 1.8v2.4l-4.7-1zM29.5 18.5l-4.7 1.8v2.4l4.7-1z", Orange.Top)
            .Line("M20.5 30v3M24 30v3M27.5 30v3", 1.6f, Ink),
        ["spectre"] = art => art
            .Part("M20 35h8l-4 10z", Magenta, 1).Part("M10 22Q0 32 7 44q1-10 7-18zM38 22q10 10 3 22-1-10-7-18z", Magenta, 0.5f)
            .Part("M14 19h20l-6 16h-8z", Night, 2).Part("M7 22l5-7 9 5-7 7zM41 22l-5-7-9 5 7 7z", Violet, 1.5f)
            .Part("M24 2.5l9 9-2.5 8-6.5 4-6.5-4-2.5-8z", Violet, 2).Patch("M18 11.5l6 1.5 6-1.5-1.5 6.5-4.5 2.5-4.5-2.5z", Ink)
            .Line("M20.3 14.5l2 1.2M27.7 14.5l-2 1.2", 1.9f, Magenta.Top).Patch(Spokes(24, 28.5f, 4, 3.4f, 2.4f), Magenta.Bottom),
        ["spider"] = art => art
            .Rod("M15 26l-8-6-3.5 12M33 26l8-6 3.5 12", 2.8f, Night).Rod("M15 30l-6-1.5-1 12M33 30l6-1.5 1 12", 3.2f, Slate)
            .Rod("M18 33l-3.5 3 1 7M30 33l3.5 3-1 7", 3.4f, Slate).Part(Block(21, 17, 6, 7), Night).Rod("M28 13l11-3", 3.8f, Steel)
            .Part(Block(16, 8.5f, 15, 10), Leaf, 4.5f).Patch(Circle(22, 13.5f, 2.2f), Ink).Part(Block(12, 22, 24, 14), Leaf, 7)
            .Visor(15.5f, 25.5f, 17, 7).Line("M21.5 29h.1M26.5 29h.1", 3.6f, Colour.Hex(0xCCFF5A))
            .Line("M18 28.3h.1M30 28.3h.1", 1.7f, Colour.Hex(0xCCFF5A)),
        ["alfa"] = art => art
            .Part(Circle(24, 12.5f, 10) + Circle(24, 12.5f, 7.8f), Gilt)
            .Part("M15 21L6 40l7 2.5 5-3 6 2 6-2 5 3 7-2.5-9-19z", Gilt, 1).Line("M17 25l-4 17M31 25l4 17", 1.2f, Ink)
            .Rod("M21.3 33l-.6 10M26.7 33l.6 10", 3.8f, Paper).Part("M16.5 20h15L28 34h-8z", Paper, 2)
            .Part("M9 19l10 1-1.5 6.5-6-1.5zM39 19l-10 1 1.5 6.5 6-1.5z", Paper, 1.2f)
            .Part("M18.5 10L24 6.5l5.5 3.5v7L24 21l-5.5-4z", Paper, 2).Patch("M19.5 11.5h9v3l-4.5 2.5-4.5-2.5z", Ink)
            .Line("M21.2 13.2l2.8 1.2 2.8-1.2", 1.5f, Blue.Top).Patch(Spokes(24, 26.5f, 4, 3.4f, 2.5f), Blue.Bottom),
    };

    /// <summary>
    /// Half the height as rounding makes the short ends semicircles: rocky's visor, 13 by 7, gets
    /// 3.5. This holds while the width is at least the height, as it is in the calls above. Draw
    /// the eyes after this call, or the ink covers them.
    /// </summary>
    static IconArt Visor(this IconArt art, float x, float y, float width, float height) =>
        art.Patch(Block(x, y, width, height), Ink, height / 2);
}
