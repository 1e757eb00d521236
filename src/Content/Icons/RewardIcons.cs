/*
 * Holds drawing functions for rewards and containers, looked up by name in two tables: All for
 * general icons and Keys for the chest keys. An entry is a lambda, so building the tables draws
 * nothing; the shapes are added when a caller invokes it with an IconArt. Small coins and gems,
 * the key and the chest have helpers below, which entries share with different positions or
 * colours. Within a chain, order is depth: what is added later lies on top.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>What the player collects, and where it is kept.</summary>
static class RewardIcons
{
    /// <summary>
    /// These are for the entries in Keys. The general "key" icon takes the theme's Yellow instead
    /// of Gilt, so changing Gilt leaves it alone.
    /// </summary>
    static readonly Swatch Bronze = new(0xE88E58, 0x93421F), Silver = new(0xFFFFFF, 0xA9B8DE), Gilt = new(0xFFF27E, 0xFFBE1C);
    /// <summary>
    /// Wood colours the sack, the trophy's foot and the chest together, and Parchment both the
    /// shop's wall and the map. Emerald has the same values as the one in PiggyIcons, and must be
    /// changed there too if the gems are to match.
    /// </summary>
    static readonly Swatch Wood = new(0xDC9250, 0xA85C30), Emerald = new(0x7CF5A8, 0x1FBF72), Parchment = new(0xFFF3CE, 0xF2CF8E);

    /// <summary>The wooden chest's key is pale, or it would pass for the bronze one.</summary>
    static readonly Swatch Plank = new(0xF6CE94, 0xC48A50);

    /// <summary>
    /// Several entries get their depth from offsets. The coin's dark star is a copy of the light
    /// one moved 0.6 right and 1.4 down, and drawn first, so it shows as a shadow. In "gem-crate"
    /// the gems come before the crate: the one at y 19 reaches down to 31, while the lid starts at
    /// 24 and hides its lower part. The shop's awning has four scallops of 10 units from x 4 to 44,
    /// and the pale patches cover the second and the fourth. In "card", Turned sets a new angle for
    /// the second card.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["coin"] = art => art
            .Part(Circle(24, 23.5f, 19.5f), Yellow)
            .Patch(Circle(24, 23.2f, 13.6f), Colour.Hex(0xD97A16)).Patch(Circle(24.4f, 24.1f, 12.5f), Colour.Hex(0xF7A823))
            .Patch(Spokes(24.6f, 25.4f, 10, 11, 5.4f), Colour.Hex(0xD97A16), 1.2f)
            .Patch(Spokes(24, 24, 10, 11, 5.4f), Colour.Hex(0xFFF2A6), 1.2f)
            .Glint("M8.8 17a16.5 16.5 0 0 1 7-8"),
        ["gem"] = art => art
            .Part("M13 7h22l10 12-21 25L3 19z", Emerald, 2)
            .Patch("M19 8h10l4 11H15z", Colour.Hex(0xCFFFE0)).Patch("M29 8h5.5l9 11H33z", Colour.Hex(0x4FE092))
            .Patch("M15 19h18l-9 23z", Colour.Hex(0x5EEB9C)).Patch("M33 19h10.5L24 42.5z", Colour.Hex(0x14A065))
            .Patch(Spokes(15, 15, 8, 6.5f, 1.8f), Colour.White),
        ["coins"] = art => art.SmallCoin(24, 15).SmallCoin(14.5f, 30).SmallCoin(33, 31.5f),
        ["gems"] = art => art.SmallGem(15, 17).SmallGem(33, 15).SmallGem(24, 32),
        ["coin-sack"] = art => art
            .Part("M17 13l-3.5-8.5 7 2L24 4l3.5 2.5 7-2L31 13z", Wood, 1.5f)
            .Part("M18 14h12c9 6 13 13 12 21q-1 8-18 8T6 35c-1-8 3-15 12-21z", Wood)
            .Rod("M17.5 14h13", 3.6f, Red).SmallCoin(24, 30),
        ["gem-crate"] = art => art.SmallGem(15, 19).SmallGem(33, 18).SmallGem(24, 14)
            .Part(Block(7, 27, 34, 16), Slate, 3).Part(Block(4.5f, 24, 39, 6), Yellow, 2)
            .Patch(Spokes(24, 36.5f, 4, 4.5f, 5.5f), Emerald.Top),
        ["energy"] = art => art.Part("M19 3.5h17L29 18h12L16 45l4.5-17H8z", Cyan, 1.5f).Glint("M21.5 8l-4 9"),
        ["heart"] = art => art
            .Part("M24 42C10 33 4 25 4 17 4 6 18 2 24 13 30 2 44 6 44 17c0 8-6 16-20 25z", new(0xFF7A80, 0xE82E4E))
            .Glint("M9.5 17q0-5 5-5.5"),
        ["trophy"] = art => art
            .Rod("M13 10H6q-1 13 11 14M35 10h7q1 13-11 14", 3.4f, Yellow).Part(Block(20.5f, 27, 7, 10), Orange)
            .Part("M12 4h24v13c0 8-5 13-12 13s-12-5-12-13z", Yellow).Part(Block(13, 36, 22, 7.5f), Wood, 2.5f)
            .Patch(Spokes(24.5f, 16, 10, 7.5f, 3.7f), Colour.Hex(0xE07E16), 1).Glint("M16 9v7"),
        ["key"] = art => art.Key(Yellow, Yellow),
        ["chest"] = art => art.Chest(Wood, Yellow),
        ["card"] = art => art
            .Turned(-14).Part(Block(7, 6, 25, 33), Purple, 4)
            .Turned(9).Part(Block(14.5f, 6.5f, 26, 35), Paper, 4).Patch(Block(17.5f, 9.5f, 20, 28), Blue.Bottom, 2.5f)
            .Line("M27.5 13v5", 2.4f, Colour.White).Patch(Block(19.5f, 17.5f, 16, 13.5f), Colour.White, 3.5f)
            .Patch(Block(21.5f, 20.5f, 12, 6), Ink, 2.4f).Line("M25 22.5v2M30 22.5v2", 2.2f, Colour.Hex(0x7DF3FF)),
        ["gear"] = art => art
            .Part(Spokes(18.5f, 28.5f, 32, 15.3f, 15.3f, 11.2f, 11.2f) + Circle(18.5f, 28.5f, 5), Steel, 1)
            .Part(Spokes(35.2f, 12.8f, 24, 9.8f, 9.8f, 6.8f, 6.8f) + Circle(35.2f, 12.8f, 2.8f), Orange, 0.8f),
        ["gift"] = art => art
            .Part("M24 15C8 17 9 1 17 4.5q5 2.5 7 10.5 2-8 7-10.5C39 1 40 17 24 15z", Yellow)
            .Part(Block(8.5f, 22, 31, 21), Red, 3).Part(Block(5, 15, 38, 9.5f), Red, 2.5f).Part(Block(20, 14.5f, 8, 28.5f), Yellow, 1),
        ["calendar"] = art => art
            .Part(Block(6, 9, 36, 34.5f), Paper, 4).Part(Block(6, 9, 36, 11), Red, 3).Rod("M15 4.5v8M33 4.5v8", 4, Steel)
            .Patch(Block(16, 28.5f, 16, 11), Red.Bottom, 1.5f).Patch(Block(14.5f, 25, 19, 5), Red.Bottom, 1.5f)
            .Patch(Block(22, 25, 4, 14.5f), Colour.Hex(0xF7A823)),
        ["shop"] = art => art
            .Part(Block(8, 18, 32, 24.5f), Parchment, 2.5f)
            .Part(Block(27, 29, 8.5f, 13.5f), Blue, 1).Part(Block(12.5f, 29, 10, 7.5f), Cyan, 1)
            .Part("M9 6h30l5 13a5 5 0 0 1-10 0 5 5 0 0 1-10 0 5 5 0 0 1-10 0 5 5 0 0 1-10 0z", Red)
            .Patch("M16.5 6H24v13a5 5 0 0 1-10 0zM31.5 6H39l5 13a5 5 0 0 1-10 0z", Colour.Hex(0xF6F8FF)),
        ["map"] = art => art
            .Part("M4 11l13-4 14 4 13-4v31l-13 4-14-4-13 4z", Parchment, 1.5f).Patch("M17 7.5l14 4v30l-14-4z", Colour.Hex(0xB9793A, 0.3f))
            .Line("M10 33q4-12 10-6t9-2", 2.6f, Colour.Hex(0x8A5228)).Line("M32 15l7 7m0-7l-7 7", 3.4f, Red.Bottom),
        ["clock"] = art => art
            .Part(Block(19, 3.5f, 10, 7), Yellow, 2).Part(Circle(24, 26, 17.5f), Blue).Part(Circle(24, 25.7f, 12.2f), Paper)
            .Line("M24 18v8l5.5 3.5", 3, Ink),
        ["lock"] = art => art
            .Rod("M15.5 23v-8a8.5 8.5 0 0 1 17 0v8", 5.5f, Steel).Part(Block(8, 20.5f, 32, 22.5f), Yellow, 5)
            .Patch(Circle(24, 29, 3.8f), Ink).Line("M24 30v6", 3.4f, Ink),
    };

    /// <summary>
    /// The swatches are those of the bow and then of the shaft; "legendary" is the only one where
    /// they differ. The wooden key also brings its own bow, a square with a square opening, so
    /// shape as well as colour tells it apart.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> Keys = new()
    {
        ["wood"] = art => art.Key(Plank, Plank, Block(14.5f, 4.2f, 19, 17.5f) + Block(20, 9, 8, 8)),
        ["bronze"] = art => art.Key(Bronze, Bronze),
        ["silver"] = art => art.Key(Silver, Silver),
        ["gold"] = art => art.Key(Gilt, Gilt),
        ["legendary"] = art => art.Key(Purple, Yellow),
    };

    /// <param name="outline">Of its bow; round unless told.</param>
    static IconArt Key(this IconArt art, Swatch bow, Swatch metal, string? outline = null) => art.Turned(-45)
        .Part("M20 20h8v9h6v5h-6v3.5h6V43h-6v3h-8z", metal, 1.5f).Part(outline ?? Circle(24, 12, 11.5f) + Circle(24, 11, 4.6f), bow, 2);

    /// <summary>
    /// The order matters here: the bands run over both body and lid, then the seam at y 24 crosses
    /// the bands, and the clasp, from y 19 to 33, covers the middle of the seam. The bands mirror
    /// each other about x 24: 10 to 15.5 on the left, 32.5 to 38 on the right.
    /// </summary>
    static IconArt Chest(this IconArt art, Swatch body, Swatch bands) => art
        .Part(Block(6, 23, 36, 19), body, 3).Part("M5 24v-7Q5 7 15 7h18q10 0 10 10v7z", body)
        .Part(Block(10, 6.5f, 5.5f, 36) + Block(32.5f, 6.5f, 5.5f, 36), bands, 1.5f).Line("M5 24h38", 2, Ink)
        .Part("M19 19h10v10l-5 4-5-4z", Paper, 2).Line("M24 23.5v3.5", 2.8f, Ink);

    /// <summary>
    /// x and y are the centre of the coin, which reaches 11.5 units from it before any outline. The
    /// star sits 0.4 lower than the coin.
    /// </summary>
    static IconArt SmallCoin(this IconArt art, float x, float y) => art
        .Part(Circle(x, y, 11.5f), Yellow).Patch(Circle(x, y, 7.8f), Colour.Hex(0xEE961C))
        .Patch(Spokes(x, y + 0.4f, 10, 6.8f, 3.3f), Colour.Hex(0xFFF2A6), 0.8f);

    /// <summary>
    /// x is the middle, but y is not: the gem runs from y - 10 to y + 12. Invariant formatting is
    /// needed because x + 5.5 has a fraction: for x 15 it must give 20.5, while a culture with a
    /// decimal comma would write 20,5, which a path reads as two numbers. That facet starts at the
    /// lower right corner of the pale one and ends one unit above the tip.
    /// </summary>
    static IconArt SmallGem(this IconArt art, float x, float y) => art
        .Part(FormattableString.Invariant($"M{x - 7} {y - 10}h14l6 7-13 15-13-15z"), Emerald, 1.5f)
        .Patch(FormattableString.Invariant($"M{x - 3} {y - 9}h6l2.5 6h-11z"), Colour.Hex(0xCFFFE0))
        .Patch(FormattableString.Invariant($"M{x + 5.5f} {y - 3}h6.5l-12 14z"), Colour.Hex(0x14A065));
}
