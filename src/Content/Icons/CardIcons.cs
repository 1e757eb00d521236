using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The pictures of the cards, under "card-icons/...". A robot's own card shows its skill.</summary>
static class CardIcons
{
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["nano-frame"] = art => art
            .Part(Spokes(24, 24, 6, 21), Steel, 3).Part(Spokes(24, 24, 6, 15), Night, 2)
            .Part("M24 34C8 24 17 12 24 20c7-8 16 4 0 14z", Red),
        ["magnetic-field"] = art => art.Turned(35)
            .Part("M9 17v10a15 15 0 0 0 30 0V17H29v10a5 5 0 0 1-10 0V17z", Red)
            .Part(Block(9, 12, 10, 7) + Block(29, 12, 10, 7), Paper, 1).Part("M24 0l4 5-4 6-4-6z", Cyan),
        ["motion-accelerator"] = art => art
            .Part("M22 13L6 11l7 7-10 6 10 6-7 7 16-2z", Orange, 1).Part(Circle(29, 24, 15), Slate).Part(Circle(29, 24, 9.5f), Cyan)
            .Patch("M25 17.5h4.5L36 24l-6.5 6.5H25l6-6.5z", Ink),
        ["ancient-technologies"] = art => art
            .Part(Spokes(24, 24, 32, 21, 21, 16, 16), Yellow, 1).Part(Circle(24, 24, 12), Purple)
            .Line("M24 16.5V24l5.5 3.5", 3, Colour.White),
        ["energy-regenerator"] = art => art
            .Part(Block(18, 4, 12, 7), Steel, 1.5f).Part(Block(10, 9, 28, 34), Green, 6)
            .Part("M21 16h6v7h7v6h-7v7h-6v-7h-7v-6h7z", Paper, 1),
        ["combat-turret"] = art => art
            .Part("M8 43l5-13h18l5 13z", Slate, 2).Turned(-18).Rod("M28 17h14M28 25h14", 4.2f, Steel)
            .Part(Block(8, 10, 24, 21), Blue, 7).Part(Circle(19, 20.5f, 4.4f), Yellow),
    };
}
