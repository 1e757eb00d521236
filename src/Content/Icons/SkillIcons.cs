/*
 * Gives the drawing functions for skill buttons by name, with "frame" as the ring that goes round
 * them. Entries are lambdas over a shared set of shapes, and Missile is the helper for the one
 * skill that repeats a shape. A call to Turned affects what follows it, so its place in a chain
 * decides which shapes are tilted.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The robots' own skills, and the frame of their button.</summary>
static class SkillIcons
{
    /// <summary>
    /// The swatches below are set after this table, which works because the lambdas read them only
    /// when invoked; an entry evaluated at once would find them unset. In "air-strike" the target
    /// and the blast come before Turned, so only the plane is tilted.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["frame"] = art => art.Part(Circle(24, 23.5f, 20.5f), Yellow).Part(Circle(24, 23.3f, 17), Night),
        ["clone"] = art => art
            .Part(Block(19, 7, 25, 23), Cyan, 6).Line("M30 14v3M38 14v3", 3.4f, Colour.White).Line("M31 23.5h11M31 27h9", 1, Blue.Bottom)
            .Part(Block(4, 19, 25, 23), Blue, 6).Patch(Block(7.5f, 23.5f, 18, 11), Ink, 4).Line("M12.5 28v2M20.5 28v2", 3.6f, Cyan.Top),
        ["beam"] = art => art.Turned(-38, 0.88f)
            .Part(Spokes(24, 39, 9, 10.5f, 5), Yellow, 0.5f).Part("M20 14h8l4 25q-8 5-16 0z", Magenta, 0.5f)
            .Patch("M23 20h2l2.5 19h-7z", Colour.White)
            .Part(Circle(24, 12, 11.5f), Purple).Rod("M8 8q16 14 32 0", 3.6f, Paper),
        ["turret"] = art => art
            .Rod("M19 28L9 41M19 28l10 13", 4.4f, Slate).Rod("M24 18.5h8", 6, Steel).Part(Block(6, 9, 22, 20), Sand, 7)
            .Part(Circle(16, 18.5f, 4.2f), Cyan).Part(Spokes(38, 18.5f, 8, 7, 2.8f), Yellow),
        ["missiles"] = art => art.Turned(20).Missile(11.5f, 12).Missile(35, 6).Missile(24, 18),
        ["air-strike"] = art => art
            .Part("M5 37a19 7 0 0 0 38 0 19 7 0 0 0-38 0z", Cyan).Part(Spokes(24, 34, 12, 10, 5), Yellow).Turned(60)
            .Part("M17 8q3 2 3 9l12 9v4l-12-3v6l4 4v3l-7-2-7 2v-3l4-4v-6l-12 3v-4l12-9q0-7 3-9z", Paper, 0.8f)
            .Line("M17 14v4", 2.4f, Blue.Bottom),
        ["bomb"] = art => art
            .Part(Block(16, 3.5f, 16, 10), Slate, 1.5f).Part(Circle(24, 27, 17), Yellow)
            .Patch("M24 27l-6-10.4a12 12 0 0 0-6 10.4zM24 27h12a12 12 0 0 0-6-10.4zM24 27l-6 10.4a12 12 0 0 0 12 0z", Ink)
            .Part(Circle(24, 27, 2.4f), Yellow),
        ["quake"] = art => art
            .Part("M3.5 33l16-5 3 6-3 4 2 6H6zM44.5 33l-16-5-1 6-3 4 2 6H42z", Earth, 1.2f)
            .Part("M18.5 4h11v10H37L24 27 11 14h7.5z", Paper, 1.5f).Part(Spokes(7, 22, 5, 4) + Spokes(41, 22, 5, 3.5f), Earth),
    };

    /// <summary>The colours that these skills have in the battle.</summary>
    static readonly Swatch Sand = new(0xFFE0B4, 0xE89A48), Magenta = new(0xFFB4FA, 0xE860E8), Earth = new(0xD4A478, 0x8A5E40);

    /// <summary>
    /// It points down: x is its axis and y the top of the fins. Missile(24, 18) has its body from y
    /// 22 to 35 and its tip at 43, before the turn.
    /// </summary>
    static IconArt Missile(this IconArt art, float x, float y) => art
        .Part(FormattableString.Invariant($"M{x - 6} {y}l6 2 6-2-2.5 8h-7z"), Green, 0.5f)
        .Part(Block(x - 3.8f, y + 4, 7.6f, 13), Paper, 1)
        .Part(FormattableString.Invariant($"M{x - 3.8f} {y + 17}h7.6q0 5-3.8 8-3.8-3-3.8-8z"), Green);
}
