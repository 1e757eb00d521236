/*
 * Draws the robot of the title picture from simple shapes in a box of 200 by 200, with legs and
 * arms set evenly about x = 100. Draw gathers the parts in one IconArt and then paints it at the
 * size wanted. Later parts cover earlier ones, so the legs come first, then the body over their
 * tops, the head, and the arms over the ends of the shoulder bar.
 */
using SkiaSharp;
using static Content.IconArt;

namespace Screens;

/// <summary>Rocky from the front, flat, in the manner of the icons.</summary>
static class RockyArt
{
    /// <summary>The side of the box that he is drawn in: larger than an icon's, which makes the ink finer.</summary>
    const float Side = 200;

    const float IconSide = 50;

    static readonly Swatch Blue = new(0x4C9CFF, 0x2468D6), Sky = new(0x86C8FF, 0x4C9CF5), Dark = new(0x46527C, 0x2A3252);
    static readonly Colour Lamp = Colour.Hex(0x5CEBFF), Glass = Colour.Hex(0x141A33);

    public static Sprite Portrait { get; } = new(new(Side), Draw);

    static void Draw(SKCanvas canvas, Vector2 size)
    {
        var art = new IconArt();
        foreach (int side in new[] { -1, 1 }) Leg(art, 100 + side * 23);
        Body(art);
        Head(art);
        foreach (int side in new[] { -1, 1 }) Arm(art, 100 + side * 64);
        // The art is sized by a side of 50, so a quarter of the size makes all 200 units fit. At
        // 860, 50 units take 215 and 200 take the full 860.
        art.ToSprite().Draw(canvas, size * (IconSide / Side));
    }

    static void Leg(IconArt art, int x) => art
        .Part(Block(x - 9, 134, 18, 34), Dark, 3)
        .Part(Block(x - 11, 146, 22, 14), Sky, 4)
        .Part($"M{x - 15} 163h30l4 23h-38z", Blue, 6)
        .Part(Block(x - 13, 175, 26, 11), Theme.Paper, 4)
        .Part(Block(x - 20, 185, 40, 7), Dark, 3);

    static void Body(IconArt art) => art
        .Part(Block(46, 76, 108, 14), Dark, 3)
        .Part(Block(72, 124, 56, 18), Dark, 5)
        .Part(Block(90, 128, 20, 17), Theme.Steel, 4)
        .Part("M56 64h88l-8 62h-72z", Blue, 12)
        .Part(Circle(100, 95, 19), Theme.Paper)
        .Patch(Circle(100, 95, 14), Glass).Patch(Circle(100, 95, 10), Lamp).Patch(Circle(97, 92, 4), Colour.White)
        .Line("M66 77h9M125 77h9", 3.5f, Theme.Orange.Top)
        .Line("M69 104h7M70 110h7M124 104h7M123 110h7", 2.2f, Dark.Bottom);

    static void Head(IconArt art) => art
        .Rod("M132 36l4 -22", 2, Dark).Part(Circle(136, 12, 4.5f), Theme.Cyan)
        .Part(Block(64, 34, 72, 18), Theme.Orange, 4)
        .Part("M73 20h54l3 44h-60z", Blue, 11)
        .Part(Block(93, 16, 14, 11), Theme.Paper, 3)
        .Patch(Block(77, 32, 46, 24), Glass, 7)
        .Patch(Block(85, 37, 9, 14), Lamp, 3).Patch(Block(106, 37, 9, 14), Lamp, 3);

    /// <summary>
    /// The arm's middle x is 36 or 164. Only the small highlight is off centre, to the left on both
    /// arms as on the chest, so the light seems to fall from one side.
    /// </summary>
    static void Arm(IconArt art, int x) => art
        .Part(Block(x - 8, 90, 16, 22), Theme.Steel, 2)
        .Part($"M{x - 16} 61h32l3 31h-38z", Blue, 10)
        .Part(Block(x - 20, 88, 40, 9), Theme.Paper, 3)
        .Part(Block(x - 18, 105, 36, 35), Sky, 9)
        .Part(Circle(x, 124, 14), Theme.Steel)
        .Patch(Circle(x, 124, 10), Glass).Patch(Circle(x, 124, 7), Lamp).Patch(Circle(x - 2, 122, 2.6f), Colour.White);
}
