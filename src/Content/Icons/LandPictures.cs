/*
 * Builds the map's drawing functions from one table, two for each land. A row holds a name, the
 * swatches of ground and cliff, and a function that adds the props; All turns it into an island
 * with those props and a bare pedestal. The helpers take an IconArt and return one, so rows can
 * chain them, and shapes are listed from back to front.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>Each land as a floating island for the map, and a pedestal of the same ground for what it unlocks.</summary>
static class LandPictures
{
    /// <summary>
    /// These must stay above lands: static fields are set in textual order, and the table reads
    /// Earth, Sandstone and Basalt while it is being built.
    /// </summary>
    static readonly Swatch Earth = new(0xB8794A, 0x7A4A34), Sandstone = new(0xD8904E, 0x9C5A38), Basalt = new(0x4A3440, 0x2E2232),
        Fir = new(0x4CC070, 0x23864E), Lava = new(0xFFD24A, 0xF0502A);

    /// <summary>
    /// Names must differ, because All joins them into keys without checking for repeats between
    /// rows.
    /// </summary>
    static readonly (string Name, Swatch Ground, Swatch Cliff, Func<IconArt, IconArt> Props)[] lands =
    [
        ("forest", new(0x9CDA78, 0x86C463), Earth, art => art.Woods(Fir, Red)),
        ("desert", new(0xF8D898, 0xE8BC74), Sandstone, art => art.Part(Circle(35, 11, 5), Yellow).Dunes(Fir)),
        ("graveyard", new(0x8494A8, 0x66758A), Night, art => art.Graves(Paper)),
        ("arctic", new(0xFFFFFF, 0xCBE3F2), Blue, art => art
            .Part("M27 27l6-16 6 17z", Cyan, 0.8f).Part("M11 28L21 4l11 25q-10 3-21-1z", Cyan, 1)
            .Patch("M21 5.5l4.5 10.5-3-1.5-2 2.5-3.5-2z", Colour.White).Part("M8 29l3.5-10 4.5 12z", Paper, 0.8f)),
        ("inferno", new(0x7A4A4A, 0x503337), Basalt, art => art.Volcano(Lava)),
        ("city", new(0x9CA2B8, 0x7F859B), Night, art => art
            .Part(Block(29, 13, 10, 15), Purple, 1).Part(Block(9, 16, 10, 12), Steel, 1).Part("M17.5 31V5h7l2 4 4-1v23z", Slate, 0.8f)
            .Line("M21 12h1M26 12h1M21 17h1M26 22h1M21 22h1M12 20h2M12 24h2", 2, Gold).Line("M33.5 17h3M33.5 21h3", 1.8f, Cyan.Top)),
        ("forest-2", new(0x6CAA78, 0x4C8464), Night, art => art.Part(Circle(36, 10, 5.5f), Orange).Woods(Purple, Cyan)),
        ("desert-2", new(0xEBAE9E, 0xC98585), Earth, art => art.Dunes(Slate)
            .Rod("M27 6h15M29 10.5h11M30 15h7.5M33 19h2", 2.6f, new(0xFFF0CC, 0xF0C987))),
        ("graveyard-2", new(0x6C9C88, 0x4C7470), Basalt, art => art.Graves(Green)),
        ("inferno-2", new(0x7C5CB4, 0x4A3A78), Basalt, art => art.Volcano(new(0xFFFFFF, 0xFFE890))),
        ("random", Purple, Night, art => art
            .Part(Spokes(24, 17, 16, 14, 11.5f), Cyan, 1).Part(Circle(24, 17, 9), Deep)
            .Line("M20.5 14.5c0-4.5 7-4.5 7 0 0 2.5-3.5 2-3.5 4.5M24 22.7v.1", 2.3f, Colour.White)),
    ];

    /// <summary>
    /// The query is lazy, so every enumeration makes its 22 pairs anew from the 11 rows. Props
    /// receives the art after cliff and ground, or the ground would cover the feet of the trees.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Func<IconArt, IconArt>>> All => lands.SelectMany(land =>
        new Dictionary<string, Func<IconArt, IconArt>>
        {
            [$"{land.Name}/island"] = art => land.Props(art
                .Part("M4 28l3 8 5 1 4 5 4-1 5 4 5-5 4 1 3-5 4-1 3-7z", land.Cliff, 1)
                .Part("M3.5 27.5a20.5 7.5 0 0 0 41 0 20.5 7.5 0 0 0-41 0z", land.Ground)),
            [$"{land.Name}/pedestal"] = art => art
                .Part("M7 33l4 7 7 1 6 3 7-3 6-1 4-7z", land.Cliff, 1).Part("M6 32a18 5.5 0 0 0 36 0 18 5.5 0 0 0-36 0z", land.Ground),
        });

    /// <summary>
    /// The tree at y 13 comes last because it stands in front of the others.
    /// </summary>
    static IconArt Woods(this IconArt art, Swatch needles, Swatch cap) => art
        .Tree(13, 11, needles).Tree(33, 10, needles).Tree(23, 4, needles).Tree(23, 13, needles)
        .Part(Block(34, 29, 2.4f, 3), Paper).Part("M31.5 29.5a3.7 3.7 0 0 1 7.4 0z", cap);

    /// <summary>
    /// The point x, y is the tip. Tree(23, 4) has needles down to y 19 and a trunk from 18 to 22,
    /// so the needles, drawn second, hide the joint.
    /// </summary>
    static IconArt Tree(this IconArt art, float x, float y, Swatch needles) => art
        .Part(Block(x - 1.3f, y + 14, 2.6f, 4), Earth)
        .Part(FormattableString.Invariant($"M{x} {y}l5 8h-2l4 7h-14l4-7h-2z"), needles, 0.8f);

    /// <summary>
    /// The arms end at x 16.5 and 19.5, inside the trunk's 15.5 to 20.5, and the trunk is drawn
    /// over their ends.
    /// </summary>
    static IconArt Dunes(this IconArt art, Swatch cactus) => art
        .Rod("M11.5 14v3q0 3 5 3M24.5 11v3q0 3-5 3", 3.2f, cactus).Rod("M18 8.5V28", 5, cactus)
        .Part("M28 30l2-6.5h7l2.5 5.5q-6 2.5-11.5 1z", Sandstone, 1);

    /// <summary>
    /// The moon's swatch also colours the small block at the right, so graveyard-2 turns both
    /// green.
    /// </summary>
    static IconArt Graves(this IconArt art, Swatch moon) => art
        .Part("M36 4a6.5 6.5 0 1 0 6 9 5.5 5.5 0 0 1-6-9z", moon).Rod("M12.5 27V14M8.5 18h8", 2.8f, Steel)
        .Part("M19 31V17a6.5 6.5 0 0 1 13 0v14z", Steel, 0.8f).Line("M25.5 16v8M22.5 19h6", 1.6f, Night.Top)
        .Part(Block(35, 23, 4.5f, 6), moon, 1.5f);

    /// <summary>
    /// The lava starts at y 11.5, half a unit above the cone's rim, so no basalt shows over it.
    /// </summary>
    static IconArt Volcano(this IconArt art, Swatch lava) => art
        .Part("M9 28l10-16h10l10 16q-15 6-30 0z", Basalt, 1).Part("M19 11.5h10l3 6-4-1-1 9h-3l-1-8-3 3-3.5-3z", lava, 1)
        .Part(Circle(20, 6, 2) + Circle(27.5f, 5, 2.6f), lava).Line("M12 31.5l4-.5 3 2M31 33l3-2h4", 1.2f, lava.Top);
}
