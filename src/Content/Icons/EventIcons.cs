/*
 * Holds the event signs by name, each a function that adds its layers to a given IconArt;
 * GameIcons registers them under "icons/".
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>What the events are known by.</summary>
static class EventIcons
{
    static readonly Swatch Cream = new(0xFFF6E2, 0xF0D8AC), Teal = new(0x3CCFC4, 0x14777C);

    /// <summary>
    /// The ropes come first, so that balloon and crate cover their ends; the face is painted last.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["cargo"] = art => art
            .Rod("M14 21L18.5 6M34 21L29.5 6", 3, Yellow).Part(Circle(24, 15, 10), Yellow)
            .Patch(Circle(21.5f, 12.5f, 4.5f), Colour.Hex(0xFFFBE0)).Part(Block(16, 3.5f, 16, 5), Teal, 2)
            .Part(Block(4, 30, 11, 13.5f) + Block(33, 30, 11, 13.5f), Slate, 3).Part(Block(8, 21, 32, 18.5f), Cream, 6)
            .Part(Block(5.5f, 20, 37, 5), Teal, 2).Patch(Block(12.5f, 26.5f, 23, 9), Ink, 4)
            .Patch(Circle(18.5f, 31, 2.9f) + Circle(29.5f, 31, 2.9f), Colour.Hex(0xA8F6FF)),
    };
}
