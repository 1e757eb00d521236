/*
 * Maps the name of each sign to a function that draws it on the IconArt it is given and hands the
 * same one back. GameIcons registers the entries of All under "icons/". Outlines that serve
 * several signs are kept as constants, and Television is a method of its own because the heaps
 * draw it too.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>Signs on buttons. Most are white, so that they read on any colour and an image can tint them.</summary>
static class ControlIcons
{
    /// <summary>
    /// Points left, with its tip at x 3. Turned clockwise by 90 it points up, by 180 right and by
    /// 270 down, so a change here alters all four directions.
    /// </summary>
    public const string Arrow = "M3 24L23 4.5V16h20v16H23v11.5z";

    /// <summary>
    /// Centred on 24, 24, the point about which Turned rotates, so that a turn of 45 makes the plus
    /// into the closing cross without shifting it.
    /// </summary>
    const string Cross = "M24 8.5v31M8.5 24h31";
    /// <summary>
    /// Ends at x 25 and leaves the right side free for the sound waves.
    /// </summary>
    const string Speaker = "M4 16.5h8L25 5.5v37l-13-11H4z";

    /// <summary>A television, and its screen.</summary>
    static readonly string Set = Block(4, 12, 40, 31), Glass = Block(8.5f, 16.5f, 31, 22);

    /// <summary>
    /// Turned affects what is added after it, so it has to stand before the parts. An outline
    /// inside another becomes a hole, as the circle of "settings" does; that cog has 32 corners in
    /// groups of four, two far out and two near, hence eight teeth.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["check"] = art => art.Rod("M9 25l10.5 10.5L39 12", 9.5f, Green),
        ["close"] = art => art.Turned(45).Rod(Cross, 9.5f, Paper),
        ["plus"] = art => art.Rod(Cross, 9.5f, Paper),
        ["back"] = art => art.Part(Arrow, Paper, 2.5f),
        ["forward"] = art => art.Turned(180).Part(Arrow, Paper, 2.5f),
        ["up"] = art => art.Turned(90).Part(Arrow, Green, 2.5f),
        ["pointer"] = art => art.Turned(270).Part(Arrow, Yellow, 2.5f),
        ["pause"] = art => art.Part(Block(9, 7, 11.5f, 33) + Block(27.5f, 7, 11.5f, 33), Paper, 3),
        ["play"] = art => art.Part("M11 3l34 20.5L11 44z", Paper, 5),
        ["network"] = art => art
            .Rod("M6.5 17.5q17.5-15 35 0M14 26.5q10-8.5 20 0", 5.5f, Cyan).Part(Circle(24, 36, 5.2f), Cyan),
        ["video"] = art => art.Television(),
        ["no-ads"] = art => art.Television().Rod("M6.5 41.5L41.5 9", 5, Red),
        ["settings"] = art => art.Turned(-7.5f).Part(Spokes(24, 24, 32, 20.3f, 20.3f, 15, 15) + Circle(24, 24, 7), Paper, 1.2f),
        ["info"] = art => art
            .Part(Circle(24, 23.5f, 19.5f), Blue).Patch(Circle(24, 13.5f, 3.5f), Colour.White).Line("M24 22.5v11", 6, Colour.White),
        ["sound"] = art => art.Part(Speaker, Paper, 2).Rod("M31 18.5q3.5 5.5 0 11M37 11q10 13 0 26", 3.6f, Cyan),
        ["music"] = art => art
            .Part("M16 9l26-5.5V31h-5V14l-16 3.5V36h-5z", Paper, 1.5f).Part(Circle(13.5f, 36, 7.5f) + Circle(34.5f, 31.5f, 7.5f), Paper),
        ["vibration"] = art => art
            .Rod("M15.5 14q-5 9.5 0 19M32.5 14q5 9.5 0 19M8 8.5q-8 15 0 30M40 8.5q8 15 0 30", 3.6f, Cyan)
            .Part(Circle(24, 23.5f, 5.5f), Paper),
        ["bell"] = art => art
            .Part(Circle(24, 38.5f, 5.5f), Orange).Part("M6 36l5.5-7V19a12.5 13.5 0 0 1 25 0v10l5.5 7z", Yellow, 2),
        ["globe"] = art => art
            .Part(Circle(24, 23.5f, 19.5f), Blue)
            .Line("M6.5 23.5h35M24 6c-11.5 9-11.5 26 0 35M24 6c11.5 9 11.5 26 0 35", 2.4f, Colour.White),
        ["pencil"] = art => art.Turned(45)
            .Part("M17.5 33h13L24 46z", Paper, 1).Part(Block(17.5f, 9, 13, 24), Yellow, 1).Part(Block(17.5f, 2, 13, 7), Red, 2),
        ["garage"] = art => art
            .Part("M7 19L24 8l17 11v23H7z", Paper, 2).Rod("M5 19.5L24 7l19 12.5", 5, Orange).Part(Block(13.5f, 23, 21, 19), Blue, 1.5f)
            .Line("M14.5 29.5h19M14.5 35.5h19", 1.8f, Ink),
    };

    /// <summary>The sign of Robot TV: a set with a face.</summary>
    public static IconArt Television(this IconArt art) => art
        .Rod("M15 6L24 13L33 6", 3, Paper).Part(Set, Orange, 7).Patch(Glass, Ink, 4.5f)
        .Line("M17.5 22.5v4M30.5 22.5v4", 5, Cyan.Top).Line("M19.5 33q4.5 3 9 0", 2.6f, Cyan.Top);
}
