/*
 * Supplies icons for stats, weapon mounts and lingering effects as functions looked up by name.
 * Bullet, Cannon and Flake draw one upright piece, and the entries repeat, tint or turn it.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>What a robot's numbers stand for, where they come from, and what its shots leave behind.</summary>
static class StatIcons
{
    /// <summary>
    /// In "chip" the pins are six rods from 6 to 42, crossed by a block from 10 to 38, so only 4
    /// units show at each end.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["bullets"] = art => art.Bullet(10, 11).Bullet(38, 11).Bullet(24, 5),
        ["blast"] = art => art.Part(Spokes(24, 24, 16, 21.5f, 11, 17.5f, 11), Red, 1).Part(Spokes(24, 24, 16, 12, 6, 9.5f, 6), Yellow),
        ["pierce"] = art => art.Turned(45)
            .Part(Circle(24, 27, 14) + Circle(24, 27, 7.5f), Red).Part("M24-2l9 14h-6v35h-6V12h-6z", Paper, 1.2f),
        ["revive"] = art => art
            .Part("M18 20L2.5 12q0 16 15.5 18zM30 20l15.5-8q0 16-15.5 18z", Paper, 1.5f)
            .Part("M24 41C15 34 11 29 11 23c0-8 9-10 13-3 4-7 13-5 13 3 0 6-4 11-13 18z", Red)
            .Part("M14 9a10 4 0 0 0 20 0 10 4 0 0 0-20 0zM18 9a6 1.5 0 0 0 12 0 6 1.5 0 0 0-12 0z", Yellow),
        // The colour tells the hands apart where they are too small for their direction to be seen.
        ["cannon"] = art => art.Turned(55).Cannon(Blue, Cyan),
        ["cannon-left"] = art => art.Turned(-55).Cannon(Orange, Yellow),
        ["chip"] = art => art
            .Rod("M17 6v36M24 6v36M31 6v36M6 17h36M6 24h36M6 31h36", 3, Yellow).Part(Block(10, 10, 28, 28), Purple, 4)
            .Patch(Spokes(24, 24.5f, 10, 10, 4.8f), Colour.White, 1),
        ["fire"] = art => art
            .Part("M23 3q14 9 12 19l4-4c8 14-1 26-15 26S4 32 12 17l3 5q8-7 8-19z", Orange)
            .Patch("M24 22c12 11 7 19 0 19s-12-8 0-19z", Gold),
        ["poison"] = art => art
            .Part("M24 3C33 15 39 22 39 29a15 15 0 0 1-30 0c0-7 6-14 15-26z", Green)
            .Line("M16 26l5 5m0-5l-5 5M27 26l5 5m0-5l-5 5M21 37h6", 2.2f, Ink),
        ["frost"] = art => art.Flake().Turned(60).Flake().Turned(120).Flake().Part(Spokes(24, 24, 6, 6), Paper),
    };

    /// <summary>
    /// x is the axis, and the tip is at y - 1: Bullet(24, 5) runs from 4 to 37.
    /// </summary>
    static IconArt Bullet(this IconArt art, float x, float y) => art
        .Part(FormattableString.Invariant($"M{x - 5} {y + 13}q0-9 5-14 5 5 5 14z"), Orange)
        .Part(Block(x - 5.5f, y + 13, 11, 19), Yellow, 1.5f);

    /// <summary>
    /// Drawn upright with the muzzle at the top; the caller must set the turn first.
    /// </summary>
    static IconArt Cannon(this IconArt art, Swatch body, Swatch lamp) => art
        .Part(Block(19, 6, 10, 20), Steel).Part(Block(16.5f, 2, 15, 7), Slate, 2).Part(Block(13, 22, 22, 22), body, 6)
        .Part(Circle(24, 33, 4.2f), lamp);

    /// <summary>
    /// The bar reaches 19 units either side of y 24, so three of them at 0, 60 and 120 degrees make
    /// six equal arms.
    /// </summary>
    static IconArt Flake(this IconArt art) => art.Rod("M24 5v38M19 8l5 5 5-5M19 40l5-5 5 5", 3.2f, Cyan);
}
