/*
 * Draws hoards of coins or gems and registers them under "heaps/". A Piece, either Coin or Gem, is
 * handed to the containers, so both kinds share the same five scenes. Pile lays the pieces in
 * rows, and the container drawn after it hides their lower parts. Everything adds to one IconArt,
 * in order from back to front.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>
/// Ever larger hoards, "heaps/coins-1" to "heaps/coins-5" and the same of gems; "heaps/coins-ad", a television that pays;
/// and "heaps/gems-gift-1" to "heaps/gems-gift-5", presents with a gem more in each.
/// </summary>
static class HeapIcons
{
    const float InkShare = 0.5f;

    static readonly Swatch Wood = new(0xDC9250, 0xA85C30), Emerald = new(0x7CF5A8, 0x1FBF72);

    /// <summary>Draws one coin or gem around that middle.</summary>
    delegate void Piece(IconArt art, float x, float y, float radius);

    public static void Register(Catalogue catalogue)
    {
        Add("coins", Coin, cloth: Wood);
        Add("gems", Gem, cloth: Purple);

        (Swatch Paper, int[] Rows)[] gifts = [(Red, [2]), (Orange, [2, 1]), (Blue, [3, 1]), (Purple, [3, 2]), (Red, [3, 2, 1])];
        // The index starts at 0 and the addresses at 1. The row counts add up to 2, 3, 4, 5 and 6
        // gems.
        foreach (var (index, (paper, rows)) in gifts.Index())
            catalogue.AddIcon($"heaps/gems-gift-{index + 1}", art => art.Finer(InkShare).Present(paper, rows));

        void Add(string name, Piece piece, Swatch cloth)
        {
            // The order is the order of size, since the place in the array becomes the number in
            // the address.
            Func<IconArt, IconArt>[] heaps =
            [
                art => art.Pile(piece, radius: 8.5f, floor: 33, 2, 1),
                art => art.Pile(piece, radius: 7.2f, floor: 36, 3, 2, 1).Sparkle(39, 13),
                art => art.Sack(piece, cloth),
                art => art.Crate(piece),
                art => art.Cart(piece),
            ];
            foreach (var (index, heap) in heaps.Index()) catalogue.AddIcon($"heaps/{name}-{index + 1}", art => heap(art.Finer(InkShare)));
            // The two pieces come after the television and so lie in front of its lower right
            // corner.
            catalogue.AddIcon($"heaps/{name}-ad", art => art.Finer(InkShare).Television().With(piece, 41, 36, 6).With(piece, 32, 41, 6.5f));
        }
    }

    /// <summary>
    /// The cloth goes over the pile, so that the pieces look out of its neck; the loose ones are
    /// added later, in front.
    /// </summary>
    static IconArt Sack(this IconArt art, Piece piece, Swatch cloth) => art
        .Pile(piece, radius: 5, floor: 13.5f, 3, 2)
        .Part("M13 19h22c6 6 8 12 7 17q-1 7-18 7T6 36c-1-5 1-11 7-17z", cloth)
        .Rod("M11.5 17.5q12.5 4 25 0", 4.5f, cloth).Rod("M14 23q10 3 20 0", 1.6f, Red)
        .With(piece, 24, 33.5f, 6).With(piece, 7, 40, 4.5f).With(piece, 41, 40, 4.5f).Sparkle(41, 10);

    static IconArt Crate(this IconArt art, Piece piece) => art
        .Pile(piece, radius: 5, floor: 21.5f, 4, 3, 2)
        .Part(Block(7, 26, 34, 17), Wood, 1.5f).Line("M8 32h32M8 37.5h32", 0.5f, Wood.Shade)
        .Part(Block(6, 26, 5, 17.5f) + Block(37, 26, 5, 17.5f), Steel, 1).Part(Block(4.5f, 23.5f, 39, 4.5f), Steel, 1.2f)
        .With(piece, 24, 35.5f, 5.5f).Sparkle(41, 10).Sparkle(7, 12);

    /// <summary>
    /// The lid starts at y 20.5, just below the middles of the lowest gems, and hides their lower
    /// halves. The ribbon is drawn once on the box and again on the lid, which would otherwise
    /// cover it.
    /// </summary>
    static IconArt Present(this IconArt art, Swatch paper, int[] rows) => art
        .Pile(Gem, radius: 5.6f, floor: 20, rows)
        .Part(Block(8.5f, 26, 31, 17.5f), paper, 2.5f).Part(Block(20, 26, 8, 17.5f), Yellow, 1)
        .Part(Block(5.5f, 20.5f, 37, 8), paper, 2).Part(Block(20, 20, 8, 9), Yellow, 1);

    /// <summary>
    /// Five, four, three and two pieces, 14 in all; the top row lies at 23 - 3 * 4.3 * 1.25, about
    /// y 6.9.
    /// </summary>
    static IconArt Cart(this IconArt art, Piece piece) => art
        .Pile(piece, radius: 4.3f, floor: 23, 5, 4, 3, 2)
        .Part("M4.5 27h39l-4 13h-31z", Red, 1.5f).Patch(Spokes(24, 34.5f, 10, 4.6f, 2.2f), Gold, 0.5f)
        .Part(Block(2.5f, 24.8f, 43, 4), Yellow, 1.2f)
        .Part(Circle(13.5f, 40.5f, 5), Slate).Part(Circle(13.5f, 40.5f, 1.8f), Yellow)
        .Part(Circle(34.5f, 40.5f, 5), Slate).Part(Circle(34.5f, 40.5f, 1.8f), Yellow)
        .Sparkle(42, 12).Sparkle(6, 13).Sparkle(37, 4);

    /// <param name="rows">How many pieces lie in each row, from the floor up. The upper ones lie behind.</param>
    static IconArt Pile(this IconArt art, Piece piece, float radius, float floor, params int[] rows)
    {
        // Rows are drawn from the top down, so that lower ones cover those behind. Each is centred
        // on x 24. With radius 8.5, floor 33 and rows 2, 1, the upper piece lies at 24, 22.4 and
        // the lower two at about 16.6 and 31.4. Steps of 1.75 radii are less than a diameter, so
        // neighbours overlap.
        foreach (var (row, count) in rows.Index().Reverse())
            for (int place = 0; place < count; place++)
                piece(art, 24 + (place - (count - 1) / 2f) * radius * 1.75f, floor - row * radius * 1.25f, radius);
        return art;
    }

    /// <summary>
    /// A Piece returns nothing; this wraps it so that it fits into a chain.
    /// </summary>
    static IconArt With(this IconArt art, Piece piece, float x, float y, float radius)
    {
        piece(art, x, y, radius);
        return art;
    }

    static IconArt Sparkle(this IconArt art, float x, float y) => art.Patch(Spokes(x, y, 8, 3.6f, 0.9f), Colour.White);

    /// <summary>
    /// All measures, the rounding too, are shares of the radius, so a coin keeps its look at any
    /// size.
    /// </summary>
    static void Coin(IconArt art, float x, float y, float radius) => art
        .Part(Circle(x, y, radius), Yellow).Patch(Circle(x, y, radius * 0.68f), Colour.Hex(0xEE961C))
        .Patch(Spokes(x, y, 10, radius * 0.58f, radius * 0.28f), Colour.Hex(0xFFF2A6), radius / 14);

    /// <summary>
    /// Corners are given in radii from the middle. The pale facet and the dark one are flat paint
    /// on the solid stone.
    /// </summary>
    static void Gem(IconArt art, float x, float y, float radius)
    {
        art.Part(Facet(new(-0.6f, -0.85f), new(0.6f, -0.85f), new(1.1f, -0.25f), new(0, 1), new(-1.1f, -0.25f)), Emerald, radius / 8)
            .Patch(Facet(new(-0.25f, -0.78f), new(0.25f, -0.78f), new(0.47f, -0.25f), new(-0.47f, -0.25f)), Colour.Hex(0xCFFFE0))
            .Patch(Facet(new(0.47f, -0.25f), new(1, -0.25f), new(0, 0.92f)), Colour.Hex(0x14A065));

        // Numbers after the first pair count as further line ends in SVG. For x 24, y 33 and
        // radius 8.5, the corner 0, 1 becomes "24 41.5".
        string Facet(params Vector2[] corners) => "M" + string.Concat(corners.Select(corner =>
            FormattableString.Invariant($"{x + corner.X * radius:0.##} {y + corner.Y * radius:0.##} "))) + "z";
    }
}
