/*
 * Draws battle icons in code: each name in All stands for a function that takes an IconArt, adds
 * shapes in a chain and returns it. Nothing is drawn until such a function is called. Shapes are
 * painted in the order of the chain, so what comes later covers what came before. Coordinates run
 * from about 0 to 48 with y downwards, and the middle is at 24, 24.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>Robots, weapons and what they do.</summary>
static class BattleIcons
{
    /// <summary>
    /// Only the skull uses it; the colours shared by several icons come from Theme.
    /// </summary>
    static readonly Swatch Bone = new(0xFFFFFF, 0xE6DCCB);

    /// <summary>
    /// Order is what makes these pictures. The target paints discs with radii of 19.5, 14, 9.2 and
    /// 4.2 from large to small; the other way round, the first would hide the rest. Block takes
    /// left, top, width and height: the robot's head at 8.5 with a width of 31 is centred on 24. A
    /// name entered twice would not fail, as the later entry silently replaces the earlier.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["robot"] = art => art
            .Rod("M24 8v8", 3, Steel).Part(Circle(24, 7, 3.7f), Red).Part(Block(3.5f, 22, 41, 12), Steel, 3)
            .Part(Block(8.5f, 14, 31, 28), Blue, 7).Patch(Block(12.5f, 19.5f, 23, 13), Ink, 5)
            .Line("M19 24.5v3M29 24.5v3", 4.4f, Colour.Hex(0x7DF3FF)).Line("M20 36.5h8", 2, Ink),
        ["shield"] = art => art
            .Part("M24 4q8 5 17 5v13c0 11-7 18-17 22C14 40 7 33 7 22V9q9 0 17-5z", Steel)
            .Part("M24 9.5q6 3.2 12.2 3.9V22c0 8-5 13.5-12.2 16.8C16.8 35.5 11.8 30 11.8 22v-8.6Q18 12.7 24 9.5z", Blue)
            .Patch("M24 9.5v29.3C16.8 35.5 11.8 30 11.8 22v-8.6Q18 12.7 24 9.5z", Colour.White.WithAlpha(0.25f)),
        ["base"] = art => art
            .Part("M4.5 37V25.5a19.5 19.5 0 0 1 39 0V37z", Cyan).Glint("M9.5 24q1.5-8.5 9-12")
            .Part(Block(15, 24, 18, 14), Paper).Part("M24 12.5L36 25.5H12z", Red, 1.5f).Patch(Block(20.5f, 29, 7, 8), Ink, 1.5f)
            .Part(Block(2, 35.5f, 44, 8), Slate, 3),
        ["swords"] = art => art.Turned(-45).Sword().Turned(45).Sword(),
        ["rocket"] = art => art.Turned(45)
            .Part("M18.5 35h11q1 8-5.5 14-6.5-6-5.5-14z", Yellow).Part("M17 21l-7.5 9v8l9-4h11l9 4v-8L31 21z", Red, 1.5f)
            .Part("M24-2c10 8 11 22 6.5 37h-13C13 20 14 6 24-2z", Paper).Part("M24-2q5.5 4.5 7.6 11.5H16.4Q18.5 2.5 24-2z", Red)
            .Part(Circle(24, 19, 4.2f), Cyan),
        ["skull"] = art => art
            .Part("M24 4C12 4 5.5 11 5.5 21c0 7 3 11 8 13v6q0 3 3 3h15q3 0 3-3v-6c5-2 8-6 8-13C42.5 11 36 4 24 4z", Bone)
            .Patch("M11 19l10.5 3.5c0 9-12 8-10.5-3.5zM37 19l-10.5 3.5c0 9 12 8 10.5-3.5zM24 28l3 5.5h-6z", Ink)
            .Line("M20.5 38v5M27.5 38v5", 2, Ink),
        ["flag"] = art => art
            .Part("M12 9c10-6 17 5 30-1l-5 10 5 9c-13 6-20-5-30 1z", Red).Rod("M10.5 8v33.5", 4.4f, Steel)
            .Part(Circle(10.5f, 7, 3.6f), Yellow).Patch(Spokes(25, 18, 10, 6, 2.9f), Colour.White),
        ["stop"] = art => art.Part("M24 44.5C15 33.5 10.5 26 10.5 18.5a13.5 13.5 0 1 1 27 0C37.5 26 33 33.5 24 44.5z", Cyan)
            .Patch(Circle(24, 18.5f, 5.8f), Colour.White),
        ["speed"] = art => art
            .Part("M4 8h11l12 16-12 16H4l11.5-16z", Orange, 2).Part("M21 8h11l13 16-13 16H21l12-16z", Yellow, 2),
        ["target"] = art => art
            .Part(Circle(24, 23.5f, 19.5f), Red).Patch(Circle(24, 23.5f, 14), Colour.White).Patch(Circle(24, 23.5f, 9.2f), Red.Bottom)
            .Patch(Circle(24, 23.5f, 4.2f), Colour.White).Line("M24 4v8M24 35v8M4.5 23.5h8M35.5 23.5h8", 3, Ink),
        ["crystal"] = art => art.Turned(12)
            .Part("M24 5l10.5 11.5v15L24 44 13.5 31.5v-15z", Cyan, 1.5f)
            .Patch("M24 8v12l-8.5-3z", Colour.White.WithAlpha(0.75f)).Patch("M24 8l8.5 9-8.5 3z", Colour.White.WithAlpha(0.35f))
            .Patch("M24 20l8.5-3v14L24 41z", Ink.WithAlpha(0.22f)),
    };

    /// <summary>
    /// Drawn upright and turned by the caller. Turned sets the angle and does not add to it: for
    /// the crossed swords, -45 and then 45 would otherwise leave the second one upright. The tip at
    /// y = -3 lies above the icon's edge, but turned by 45 degrees its 27 units from the middle
    /// become 19 upwards and 19 sideways, which fits. The guard comes after the blade and covers
    /// its foot.
    /// </summary>
    static IconArt Sword(this IconArt art) => art
        .Rod("M24 35v10", 4.2f, Orange).Part("M24-3l4.8 7v30h-9.6V4z", Paper, 1).Patch("M24-2l4.5 6.2V33H24z", Steel.Top)
        .Rod("M16.5 35h15", 4.2f, Yellow).Part(Circle(24, 46, 3.1f), Yellow);
}
