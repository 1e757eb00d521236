using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>What the events are known by.</summary>
static class EventIcons
{
    static readonly Swatch Cream = new(0xFFF6E2, 0xF0D8AC), Teal = new(0x3CCFC4, 0x14777C);

    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["cargo"] = art => Cargo(art, Yellow, Colour.Hex(0xFFFBE0))
            .Patch(Circle(18.5f, 31, 2.9f) + Circle(29.5f, 31, 2.9f), Colour.Hex(0xA8F6FF)),
        ["cargo-wrecked"] = art => Cargo(art.Turned(-9, 0.94f), Slate, Colour.Hex(0x8C96C8))
            .Line("M27 9.5L23.5 13.5L27.5 16L24.5 20", 1.8f, Ink).Line("M35.5 39.5L32.5 36.8L34.5 35.5", 1.6f, Ink)
            .Line("M16.3 28.8L20.7 33.2M20.7 28.8L16.3 33.2M27.3 28.8L31.7 33.2M31.7 28.8L27.3 33.2", 1.7f, Colour.Hex(0xFF8A7A)),
    };

    /// <summary>Without its eyes.</summary>
    static IconArt Cargo(IconArt art, Swatch core, Colour shine) => art
        .Rod("M14 21L18.5 6M34 21L29.5 6", 3, Yellow).Part(Circle(24, 15, 10), core)
        .Patch(Circle(21.5f, 12.5f, 4.5f), shine).Part(Block(16, 3.5f, 16, 5), Teal, 2)
        .Part(Block(4, 30, 11, 13.5f) + Block(33, 30, 11, 13.5f), Slate, 3).Part(Block(8, 21, 32, 18.5f), Cream, 6)
        .Part(Block(5.5f, 20, 37, 5), Teal, 2).Patch(Block(12.5f, 26.5f, 23, 9), Ink, 4);
}
