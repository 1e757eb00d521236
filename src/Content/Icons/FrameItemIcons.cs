/*
 * Lists, by item name, functions that add the layers of a picture to an IconArt and return it.
 * GameIcons joins them with the weapons and registers both under "items/", so all these names
 * share one set of addresses. The bodies stand first and the running gear after the blank line,
 * both in the same order of colours.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The bodies and the running gear. The colour of each tells its set.</summary>
static class FrameItemIcons
{
    /// <summary>
    /// The main colours pair up in order: bastion-hull and iron-treads are blue, furnace-core and
    /// jet-boots red, dynamo-shell and hover-disc purple, toxic-tank and crawler-legs green,
    /// scout-vest and racing-wheel yellow. Recolour both of a pair together. Spokes takes its
    /// distances in turn: the dynamo's 24 corners in threes, two far and one near, make eight
    /// teeth, and the wheel's 10 corners in twos make a star of five points.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["bastion-hull"] = art => art
            .Part("M11 9h8q5 6 10 0h8l1 17-7 17H17l-7-17z", Blue, 3).Part(Block(3, 7, 12, 15) + Block(33, 7, 12, 15), Steel, 4)
            .Part("M24 19l7 3v6q0 6-7 9-7-3-7-9v-6z", Paper, 1),
        ["furnace-core"] = art => art
            .Part(Block(29, 5, 7, 12), Steel).Part(Block(27, 3, 11, 5), Slate, 1.5f).Part("M11 38h7l-2 7H8zM30 38h7l3 7h-8z", Slate, 1)
            .Part("M15 12h18q9 6 9 16t-8 13H14q-8-3-8-13t9-16z", Red, 2).Part("M14 37v-9a10 10 0 0 1 20 0v9z", Deep, 1.5f)
            .Patch("M25 20q8 8 5 16H18q-3-5 0-10l2 3q4-4 5-9z", Orange.Top).Patch("M24 28q4 4 2 8h-4q-2-4 2-8z", Colour.White),
        ["dynamo-shell"] = art => art
            .Rod("M14 17L8 8M34 17l6-9", 3.2f, Steel).Part(Circle(8, 8, 4.5f) + Circle(40, 8, 4.5f), Cyan)
            .Part(Spokes(24, 27, 24, 18.5f, 18.5f, 15), Steel, 0.8f).Part(Circle(24, 27, 13), Purple)
            .Part("M27 17l-10 12h6l-2 9 10-13h-6z", Yellow, 0.6f),
        ["toxic-tank"] = art => art
            .Rod("M13 12C2 14 2 34 13 37M35 12c11 2 11 22 0 25", 3, Steel).Part(Block(12, 10, 24, 29), Green, 3)
            .Part(Block(10, 5, 28, 8) + Block(10, 36, 28, 7), Slate, 2.5f)
            .Patch(Circle(20, 28, 3.2f) + Circle(28, 21, 2.4f) + Circle(29, 30, 1.5f), Colour.White),
        ["scout-vest"] = art => art
            .Part("M12 5h7l5 11 5-11h7q0 12 5 14v24H7V19q5-2 5-14z", Yellow, 2.5f).Line("M24 17v25", 2, Ink)
            .Part(Block(11, 27, 9, 10) + Block(28, 27, 9, 10), Slate, 2),

        ["iron-treads"] = art => art
            .Part("M13 9h22l6 14H7z", Blue, 3).Part("M13 20h22a10 10 0 0 1 0 20H13a10 10 0 0 1 0-20z", Slate)
            .Part(Circle(13, 30, 4.2f) + Circle(24, 30, 4.2f) + Circle(35, 30, 4.2f), Steel),
        ["jet-boots"] = art => art
            .Part("M11 32h11q1 7-5.5 13Q10 39 11 32zM27 32h10q1 6-5 11-6-5-5-11z", Yellow).Part("M10 7h16v10q15 1 15 13H10z", Red, 2)
            .Part(Block(8, 4, 20, 6), Steel, 2).Part(Block(7, 27, 36, 6), Slate, 2),
        ["hover-disc"] = art => art
            .Rod("M12 36h24M18 43h12", 3, Cyan).Part("M13 19a11 13 0 0 1 22 0z", Steel)
            .Part("M3 22a21 8 0 0 0 42 0 21 8 0 0 0-42 0z", Purple)
            .Patch(Circle(13, 22, 2.2f) + Circle(24, 24, 2.2f) + Circle(35, 22, 2.2f), Gold),
        ["crawler-legs"] = art => art
            .Rod("M18 18L8 12 5 35M30 18l10-6 3 23M20 23l-6 6 2 13M28 23l6 6-2 13", 3.8f, Steel).Part(Block(14, 8, 20, 18), Green, 7)
            .Part(Circle(24, 17, 3.2f), Purple),
        ["racing-wheel"] = art => art
            .Rod("M4 15h10M3 24h8M4 33h10", 2.6f, Paper).Part(Circle(28, 24, 17), Slate).Part(Circle(28, 24, 10.5f), Yellow)
            .Patch(Spokes(28, 24, 10, 9, 3.2f), Ink, 0.6f),
    };
}
