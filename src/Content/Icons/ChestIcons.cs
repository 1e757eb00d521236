/*
 * Draws the chests listed in Looks, three pictures of each, which Register puts into the
 * catalogue. Closed and Open both set Trunk, a metal rim, Rivets and Lock together, and add their
 * own lid. The colours and the closed lid come straight from the look, while Rank picks the
 * ornament. IconArt paints in the order in which parts are added, so what lies behind has to come
 * first in each chain.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>
/// The five chests: small as "chests/gold", large as "chests/gold/closed" and "chests/gold/open". Each is of what it is called after, as
/// its key is.
/// </summary>
static class ChestIcons
{
    /// <summary>The share of an icon's ink that the small and the large pictures get.</summary>
    const float SmallInk = 0.75f, LargeInk = 0.36f;

    /// <summary>
    /// Narrows from 34 wide at y 26 to 31.2 at y 42. The closed lids and the rims meet its upper
    /// edge, so they have to move with it.
    /// </summary>
    const string Body = "M7 26h34l-1.4 16H8.4z";

    static readonly Swatch Hollow = new(0x1B1630, 0x3A2A4E);

    /// <summary>
    /// The rank is written out and not taken from the place in the array, so the order of the
    /// entries changes no picture.
    /// </summary>
    static readonly Look[] Looks =
    [
        new("wood", 0, new(0xE0A05E, 0xB06A36), Slate, Cyan, "M6.5 26v-8l2-2.5h31l2 2.5v8z"),
        new("bronze", 1, new(0xD87646, 0x8C3E22), new(0xFFC694, 0xCE7A44), Red, "M6.5 26v-4.5q0-9 9-9h17q9 0 9 9V26z"),
        new("silver", 2, new(0xC6D0EA, 0x7F8CB4), new(0xFFFFFF, 0xB4C1E4), new(0x8FD4FF, 0x2F4FD8), "M7 26v-7l6-7.5h22l6 7.5v7z"),
        new("gold", 3, new(0xFFC02E, 0xD87808), new(0xFFF6B4, 0xFFC22E), Red, "M7 26v-2Q7 10.5 24 10.5T41 24v2z"),
        new("legendary", 4, new(0xA566F5, 0x5A2CB8), Yellow, new(0xFFD070, 0xFF6A1E), "M7.5 26 6.5 18l7-5.5h21l7 5.5-1 8z"),
    ];

    /// <param name="Rank">From 0; each adds ornament.</param>
    /// <param name="Lid">Its outline while it is closed.</param>
    sealed record Look(string Name, int Rank, Swatch Walls, Swatch Metal, Swatch Stone, string Lid);

    public static void Register(Catalogue catalogue)
    {
        foreach (var look in Looks)
        {
            // Finer stores a share that is read when the icon is painted, so it holds for parts
            // added before or after it.
            catalogue.AddIcon($"chests/{look.Name}", art => art.Finer(SmallInk).Closed(look));
            catalogue.AddIcon($"chests/{look.Name}/closed", art => art.Finer(LargeInk).Closed(look));
            catalogue.AddIcon($"chests/{look.Name}/open", art => art.Finer(LargeInk).Open(look));
        }
    }

    /// <summary>
    /// The crown of the two highest ranks goes in first, so that the lid overlaps its foot. The rim
    /// comes after trunk and lid to cover their seam at y 26, and the lock sits on the rim.
    /// </summary>
    static IconArt Closed(this IconArt art, Look look)
    {
        if (look.Rank == 4)
            art.Part("M15 13l-1.5-8.5 6 3.5L24 2.5 28.5 8l6-3.5L33 13z", Yellow, 0.8f).Part(Circle(24, 8.5f, 1.5f), look.Stone);
        if (look.Rank == 3) art.Part("M19.5 11l1-4h7l1 4z", Yellow, 1).Part(Circle(24, 6.2f, 2.1f), look.Stone);
        art.Trunk(look).Part(look.Lid, look.Walls, 1);
        if (look.Rank == 0) art.Line("M7.5 20.5h33", 0.5f, look.Walls.Shade);
        // Wood's lid begins at y 15.5 and bronze's at 12.5, so the straps start half a unit above,
        // at 15 and 12. From silver up, the lid's own outline is traced in metal instead.
        if (look.Rank < 2) art.Straps(look, top: look.Rank == 0 ? 15 : 12, bottom: 26);
        else art.Patch("M13 17.5l3-3h7l-6 8h-6z", Colour.White.WithAlpha(0.16f), 1).Rod(look.Lid, 2.6f, look.Metal);
        return art.Part(Block(5.5f, 24.2f, 37, 3.6f), look.Metal, 1).Rivets(26, 8, 40).Lock(look, y: 26.5f).Sparkles(look);
    }

    static IconArt Open(this IconArt art, Look look)
    {
        const string Lid = "M9.5 22 6.5 8q0-2.5 3-2.5h29q3 0 3 2.5l-3 14z";
        art.Part(Lid, look.Metal, 1).Part("M11.7 21.5 9.3 8.3h29.4l-2.4 13.2z", new(look.Walls.Shade, look.Walls.Top), 1)
            .Part(Block(21, 3.5f, 6, 5), look.Metal, 1.2f)
            .Part("M9.5 21.5h29L42 26H6z", Hollow)
            .Patch("M12 25 8 9h5l4 16zM21 25 20 7h8l-1 18zM31 25l4-16h5l-4 16z", Colour.Hex(0xFFF6C8, 0.4f));
        // Wood skips two coins and shows three, the others show five. The trunk is added
        // afterwards and hides what hangs below its edge.
        foreach (var (x, y) in new[] { (20, 22.5f), (28, 22f), (14, 24.5f), (34, 24.3f), (24, 24f) }.Skip(look.Rank == 0 ? 2 : 0))
            art.Part(Circle(x, y, 3.3f), Yellow).Patch(Circle(x, y, 1.9f), Colour.Hex(0xF7A823));
        // The lock sits lower than on a closed chest: gold's plate reaches 7.6 up, here to 22.9,
        // but from 26.5 it would reach 18.9 and cover the middle coin.
        return art.Trunk(look).Part(Block(5.5f, 25.2f, 37, 3.2f), look.Metal, 1).Rivets(26.8f, 8, 40).Lock(look, y: 30.5f);
    }

    /// <summary>
    /// Side pieces and feet come before the body, which overlaps their inner ends. Wood and bronze
    /// return early with straps; the higher ranks get a metal frame and corners.
    /// </summary>
    static IconArt Trunk(this IconArt art, Look look)
    {
        if (look.Rank == 4)
            art.Part("M9 36Q2 34 1.5 27l3 1Q1 24 1.5 18L9 24zM39 36q7-2 7.5-9l-3 1q3.5-4 3-10L39 24z", Paper, 0.6f);
        if (look.Rank is 2 or 3) art.Rod("M8 30H4v6h4M40 30h4v6h-4", 1.6f, look.Metal);
        if (look.Rank >= 3) art.Part("M9 41h7l-1.5 4h-7zM32 41h7l1.5 4h-7z", look.Metal, 1);
        art.Part(Body, look.Walls, 1);
        if (look.Rank == 0) art.Line("M8.5 32.5h31M9 37.5h30", 0.5f, look.Walls.Shade);
        if (look.Rank < 2) return art.Straps(look, top: 26, bottom: 42.5f);

        return art.Line("M13 31v6.5h22V31", 0.7f, look.Walls.Light.WithAlpha(0.6f)).Rod("M7.8 27l1.2 14h30l1.2-14", 2.6f, look.Metal)
            .Part("M7 35.5l7.5 7H7.5zM41 35.5l-7.5 7h7z", look.Metal, 0.8f).Rivets(40.3f, 9.5f, 38.5f);
    }

    /// <summary>
    /// Rivets stand on the middle of each strap: 11 + 4.4 / 2 = 13.2, and 32.6 + 2.2 = 34.8. Their
    /// rows lie 4.5 from the ends, so a strap shorter than 9 would swap them.
    /// </summary>
    static IconArt Straps(this IconArt art, Look look, float top, float bottom) => art
        .Part(Block(11, top, 4.4f, bottom - top) + Block(32.6f, top, 4.4f, bottom - top), look.Metal, 0.8f)
        .Rivets(top + 4.5f, 13.2f, 34.8f).Rivets(bottom - 4.5f, 13.2f, 34.8f);

    static IconArt Rivets(this IconArt art, float y, float left, float right) => art
        .Patch(Circle(left, y, 0.8f) + Circle(right, y, 0.8f), Ink.WithAlpha(0.55f))
        .Patch(Circle(left - 0.15f, y - 0.2f, 0.5f) + Circle(right - 0.15f, y - 0.2f, 0.5f), Colour.White.WithAlpha(0.8f));

    static IconArt Lock(this IconArt art, Look look, float y)
    {
        if (look.Rank == 0)
            return art.Part(Block(20, y - 4, 8, 9), Steel, 1.6f)
                .Patch(Circle(24, y - 0.5f, 1.4f), Ink).Patch(Block(23.4f, y, 1.2f, 3), Ink);

        // Legendary takes the last arm. Its 16 corners run through four distances, 9.5, 6, 7.6 and
        // 6, which gives four long points with four shorter ones between.
        var (plate, stone) = look.Rank switch
        {
            1 => (Circle(24, y, 5.2f), Circle(24, y, 2.9f)),
            2 => (Spokes(24, y, 6, 6.6f), Spokes(24, y, 6, 3.9f)),
            3 => (Spokes(24, y, 16, 7.6f, 6), Spokes(24, y, 4, 5, 4)),
            _ => (Spokes(24, y, 16, 9.5f, 6, 7.6f, 6), Spokes(24, y, 8, 4.7f)),
        };
        return art.Part(plate, look.Metal, 0.8f).Part(stone, look.Stone, 0.5f).Patch(Spokes(22.8f, y - 1.2f, 8, 2, 0.6f), Colour.White);
    }

    static IconArt Sparkles(this IconArt art, Look look)
    {
        (float X, float Y, float Size)[] places = [(38, 14, 4), (9, 12, 3), (41, 6, 2.4f)];
        // Take yields nothing for a count of zero or less, so wood (-1) and bronze (0) get no
        // sparkle, silver one, gold two and legendary three.
        foreach (var (x, y, size) in places.Take(look.Rank - 1)) art.Patch(Spokes(x, y, 8, size, size / 4), Colour.White);
        return art;
    }
}
