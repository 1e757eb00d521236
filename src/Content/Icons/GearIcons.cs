/*
 * Maps the names of the equipment signs to functions that layer shapes on an IconArt and return
 * it. GameIcons registers them under "gear/", apart from the items themselves.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The signs of the equipment screen: its slots, its marks, the merge and the forge.</summary>
static class GearIcons
{
    /// <summary>
    /// The hull of "body" has the same outline as "bastion-hull" among the items, but is written
    /// out separately, so a change to one leaves the other as it is. In "merge" the lines go in
    /// first and the blocks cover their ends; its star has 8 corners at 8 and 2.8 in turn, hence
    /// four points.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["all"] = art => art
            .Part(Block(6, 6, 16, 16), Steel, 4).Part(Block(26, 6, 16, 16), Blue, 4)
            .Part(Block(6, 26, 16, 16), Purple, 4).Part(Block(26, 26, 16, 16), Yellow, 4),
        ["body"] = art => art
            .Part("M11 9h8q5 6 10 0h8l1 17-7 17H17l-7-17z", Steel, 3).Part(Block(3, 8, 11, 14) + Block(34, 8, 11, 14), Slate, 4)
            .Part(Circle(24, 26, 5.5f), Cyan),
        ["motion"] = art => art
            .Part(Block(11, 6, 15, 22), Slate, 3).Part("M9 22h18q15 2 15 15H9z", Steel, 2).Part(Block(7, 35, 37, 7), Slate, 2.5f)
            .Part(Circle(18, 24, 4), Cyan),

        // White, to be tinted.
        ["arrow"] = art => art.Part("M24 5l18 20H31v18H17V25H6z", Paper, 2),
        ["unknown"] = art => art.Rod("M15 17a9 9 0 1 1 14 7.5q-5 3-5 6", 6.5f, Paper).Part(Circle(24, 40.5f, 3.8f), Paper),

        ["merge"] = art => art
            .Rod("M9 37l15-15 15 15M24 38V22", 3, Paper)
            .Part(Block(3, 32, 12, 12) + Block(18, 32, 12, 12) + Block(33, 32, 12, 12), Blue, 3)
            .Part(Block(13, 3, 22, 22), Purple, 5).Patch(Spokes(24, 14, 8, 8, 2.8f), Colour.White, 0.4f),
        ["forge"] = art => art
            .Part("M19 27h13l1 8 7 3v6H11v-6l7-3z", Slate, 1.5f).Part("M2 19h43v7l-10 4H17Q6 28 2 19z", Steel, 1.5f)
            .Part(Block(17, 13, 19, 6), Orange, 2).Part(Spokes(11, 9, 8, 6.5f, 2.4f) + Spokes(40, 7, 8, 5, 2), Yellow, 0.4f),
    };
}
