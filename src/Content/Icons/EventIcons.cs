using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>What the events are known by.</summary>
static class EventIcons
{
    static readonly Swatch Cream = new(0xFFF6E2, 0xF0D8AC), Teal = new(0x3CCFC4, 0x14777C), Rock = new(0x98A4C4, 0x5C688E),
        Planks = new(0xDC9250, 0xA85C30);

    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["cargo"] = art => art
            .Rod("M14 21L18.5 6M34 21L29.5 6", 3, Yellow).Part(Circle(24, 15, 10), Yellow)
            .Patch(Circle(21.5f, 12.5f, 4.5f), Colour.Hex(0xFFFBE0)).Part(Block(16, 3.5f, 16, 5), Teal, 2)
            .Part(Block(4, 30, 11, 13.5f) + Block(33, 30, 11, 13.5f), Slate, 3).Part(Block(8, 21, 32, 18.5f), Cream, 6)
            .Part(Block(5.5f, 20, 37, 5), Teal, 2).Patch(Block(12.5f, 26.5f, 23, 9), Ink, 4)
            .Patch(Circle(18.5f, 31, 2.9f) + Circle(29.5f, 31, 2.9f), Colour.Hex(0xA8F6FF)),
        ["compass"] = art => art
            .Part(Block(20, 2.5f, 8, 7), Yellow, 2).Part(Circle(24, 25.5f, 18), Yellow).Part(Circle(24, 25.2f, 12.8f), Paper)
            .Line("M24 14.5v2M24 34v2M13.3 25.2h2M32.7 25.2h2", 2, Ink)
            .Part("M31.5 17.5L26.6 27.8 16.5 32.9 21.4 22.6z", Paper).Patch("M31.5 17.5L26.6 27.8 21.4 22.6z", Red.Bottom),
        ["gate"] = art => art
            .Part("M5 43.5V21C5 10 13 4 24 4s19 6 19 17v22.5z", Rock, 2).Part("M12 43.5V22c0-7 5-11 12-11s12 4 12 11v21.5z", Deep)
            .Line("M18 12v31M24 11v32M30 12v31M12.5 24h23M12.5 34h23", 2.6f, Steel.Bottom)
            .Part("M20 4.5h8l1.5 8h-11z", Steel, 1).Line("M6 28h5M37 28h5M6 36h5M37 36h5M10 16l4 3M38 16l-4 3", 1.6f, Ink),
        ["mystery"] = art => art
            .Part(Block(6, 15, 36, 28), Planks, 3).Part(Block(3.5f, 9, 41, 9.5f), Planks, 2.5f)
            .Part(Spokes(24, 29.5f, 16, 12.5f, 10), Purple, 1)
            .Line("M20.4 26.8c0-4.7 7.2-4.7 7.2 0 0 2.6-3.6 2.2-3.6 4.8M24 35v.1", 2.6f, Colour.White),
    };
}
