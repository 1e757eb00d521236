/*
 * Holds two tables of drawing functions, All for talents and their extras and Sets for the
 * equipment crests. Nearly all entries are lambdas that chain shapes onto the art they are given,
 * from back to front. Crest opens a chain with the shared background, while Aimed closes one with
 * a small target mark.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The talents, their roulette and their booster, and the crests of the equipment sets.</summary>
static class TalentIcons
{
    /// <summary>
    /// "damage" is read from BattleIcons when this table is built, not when it is drawn, so a
    /// missing "swords" there would make this whole class fail to initialise. In "heal", Turned(0)
    /// sets the cross upright again after the wrench. The wheel has sectors of 60 degrees on a
    /// radius of 16, hence the steps of 13.9 and 8 (16 times the sine and cosine of 60). Five are
    /// coloured, and the sixth, at the right, is the Paper disc showing through. The pointer's tip
    /// at y 13 reaches into the disc, whose edge is at 9.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["damage"] = BattleIcons.All["swords"],
        ["health"] = art => art
            .Part("M24 43C10 33 4 26 4 17a10.5 10.5 0 0 1 20-4 10.5 10.5 0 0 1 20 4c0 9-6 16-20 26z", Red)
            .Part(Spokes(24, 24, 6, 9), Steel, 1.5f).Part(Circle(24, 24, 3.5f), Slate).Glint("M9 17q0-5 5-6"),
        ["speed"] = art => art
            .Part("M27 15L4 9q1 7 7 9l-5 1q2 6 8 6l-4 2q5 6 15 4z", Paper, 1)
            .Part(Circle(30, 28, 14), Slate).Part(Circle(30, 28, 8), Yellow).Part(Circle(30, 28, 2.6f), Steel),
        ["heal"] = art => art.Turned(45)
            .Part("M20 20a10 10 0 0 1 0-18v9h8V2a10 10 0 0 1 0 18v26h-8z", Steel, 2)
            .Turned(0).Part("M31 25h7v6h6v7h-6v6h-7v-6h-6v-7h6z", Green, 1),
        ["crit-chance"] = art => art.Turned(-14).Part(Block(8, 8, 32, 32), Paper, 7)
            .Part(Spokes(24, 24, 8, 10, 4), Red).Patch(Circle(15, 15, 2.8f) + Circle(33, 33, 2.8f), Ink)
            .Patch(Circle(33, 15, 2.8f) + Circle(15, 33, 2.8f), Ink),
        ["crit-damage"] = art => art.Part(Spokes(24, 24, 18, 22, 13), Yellow, 1)
            .Part("M20 12h8l-2 15h-4z", Red, 1.5f).Part(Circle(24, 33, 3), Red),
        ["ability-damage"] = art => art.Turned(-18).Part(Block(8, 7, 23, 32), Blue, 4)
            .Turned(12).Part(Block(16, 8, 24, 33), Paper, 4).Part(Spokes(28, 24, 12, 10, 5), Orange, 0.6f),
        ["ability-reload"] = art => art
            .Part("M13 8h22c0 10-7 12-7 16s7 6 7 16H13c0-10 7-12 7-16s-7-6-7-16z", Cyan)
            .Patch("M18 15h12l-6 8zM24 29l8 9H16z", Gold, 1).Rod("M11 7h26M11 41h26", 5, Orange),
        ["pickups"] = art => art.Part("M19 9h10v10l11 17q3 7-5 7H13q-8 0-5-7l11-17z", Paper)
            .Part("M15 28h18l6 9q1 4-4 4H13q-5 0-4-4z", Green).Part(Block(17, 4, 14, 6), Orange, 2)
            .Patch(Circle(21, 35, 2) + Circle(28, 33, 1.4f), Colour.White),
        ["experience"] = art => art.Part("M12 23h24v11q-12 8-24 0z", Slate).Part("M24 8l22 11-22 11L2 19z", Blue, 2)
            .Rod("M24 19l16 4v10", 2, Yellow).Part(Spokes(40, 37, 10, 6.5f, 3), Yellow),
        ["armour"] = art => art.Part("M16 6q8 7 16 0l12 6-3 11-5-1v14l-12 8-12-8V22l-5 1-3-11z", Steel, 2)
            .Part("M16 20l8 4 8-4v7l-8 5-8-5z", Blue, 1).Patch(Circle(11, 15, 1.6f) + Circle(37, 15, 1.6f), Ink),
        ["energy"] = art => art.Turned(14).Part(Block(19, 4, 10, 6), Steel, 2).Part(Block(12, 8, 24, 36), Cyan, 5)
            .Part("M27 13L17 28h6l-2 11 10-16h-6z", Yellow, 0.6f),
        ["burning"] = art => art.Part("M22 3q13 9 10 19l6-5c6 14-3 27-15 27S3 33 10 16l4 6q8-7 8-19z", Orange)
            .Part("M23 22c5 6 8 9 8 13a8 7 0 0 1-16 0c0-4 4-7 8-13z", Yellow).Aimed(),
        ["poisoned"] = art => art.Part("M22 4c9 12 15 18 15 26a15 14 0 0 1-30 0c0-8 6-14 15-26z", Green)
            .Line("M14 25l5 5m0-5l-5 5M24 25l5 5m0-5l-5 5M17 37q4-3 8 0", 2, Ink).Aimed(),
        ["boss"] = art => art.Part("M9 27a14 13 0 0 1 28 0q0 7-6 9v7H15v-7q-6-2-6-9z", Paper, 2)
            .Part("M10 19L7 5l9 6 7-8 7 8 9-6-3 14z", Yellow, 1)
            .Patch("M13 25l8 3-2 4h-5zM33 25l-8 3 2 4h5z", Ink, 1).Aimed(),
        ["wheel"] = art => art.Finer(0.7f).Part(Circle(24, 25, 20), Yellow).Part(Circle(24, 25, 16), Paper)
            .Patch("M24 25V9a16 16 0 0 1 13.9 8zM24 25v16a16 16 0 0 1-13.9-8z", Purple.Bottom)
            .Patch("M24 25l13.9 8A16 16 0 0 1 24 41z", Red.Bottom).Patch("M24 25l-13.9 8a16 16 0 0 1 0-16z", Blue.Bottom)
            .Patch("M24 25l-13.9-8A16 16 0 0 1 24 9z", Green.Bottom)
            .Part(Spokes(24, 25, 10, 8, 4), Yellow, 0.6f).Part("M19 3h10l-5 10z", Red, 1.5f),
        ["booster"] = art => art.Part("M24 22l17 13v9L24 32 7 44v-9z", Green, 2).Part("M24 4l17 14v9L24 15 7 27v-9z", Yellow, 2),
    };

    /// <summary>
    /// Crest must come first in an entry, or it would cover the emblem. The hunter's ticks run from
    /// 12 to 18 while its disc starts at 15, so they lie half outside and half on it.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> Sets = new()
    {
        ["bastion"] = art => art.Crest(Blue).Part("M15 14h4.5v4h2.3v-4h4.4v4h2.3v-4H33v8l-3 2v10H18V24l-3-2z", Paper, 0.6f),
        ["inferno"] = art => art.Crest(Red).Part("M24 11q8 6 6 12l3-2c3 8-2 14-9 14s-12-7-7-16l2 3q5-4 5-11z", Yellow),
        ["storm"] = art => art.Crest(Purple).Part("M27 11L16 26h7l-2 11 11-16h-7z", Yellow, 0.6f),
        ["venom"] = art => art.Crest(Green).Part("M24 12c5 7 8.5 11 8.5 15a8.5 8.5 0 0 1-17 0c0-4 3.5-8 8.5-15z", Purple),
        ["hunter"] = art => art.Crest(Yellow)
            .Part(Circle(24, 24, 9), Paper).Line("M24 12v6M24 30v6M12 24h6M30 24h6", 2.4f, Ink).Part(Circle(24, 24, 2.6f), Red),
    };

    /// <summary>
    /// Six corners at radius 22 make a hexagon; the colour is all that differs between the sets'
    /// backgrounds.
    /// </summary>
    static IconArt Crest(this IconArt art, Swatch swatch) => art.Part(Spokes(24, 24, 6, 22), swatch, 4);

    /// <summary>
    /// Call it last, so the mark lies over the picture. It clears any turn first, which keeps the
    /// mark upright in the lower right corner whatever the chain did before. The ticks stop at 34
    /// and start again at 40, leaving the middle open, and stay inside the disc, which spans 29 to
    /// 45.
    /// </summary>
    static IconArt Aimed(this IconArt art) =>
        art.Turned(0).Part(Circle(37, 37, 8), Red).Line("M37 31v3M37 40v3M31 37h3M40 37h3", 2, Colour.White);
}
