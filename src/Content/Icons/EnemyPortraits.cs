/*
 * Builds the portraits from layered shapes, listed in All by name for GameIcons or another caller
 * to register. The two plain spiders share Spider, and the champion and the lord share Crown. Both
 * helpers add to the icon they are given, so a caller's further parts lie on top of theirs.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>Each enemy from the front, with the outline and the colours by which it is known in battle.</summary>
static class EnemyPortraits
{
    static readonly Swatch Wine = new(0xD0485C, 0xA82C48), Bone = new(0xFFF8E8, 0xF2D8B4), Soot = new(0x64507A, 0x40304E),
        Stone = new(0xB09C8C, 0x8A766A), Sand = new(0xD4C0A6, 0xB09C86), Violet = new(0xA468EC, 0x7A3CC0), Rose = new(0xF0508C, 0xC8286E);

    /// <summary>
    /// A single colour and not a swatch, since Line and Patch paint flat.
    /// </summary>
    static readonly Colour Amber = Colour.Hex(0xFFC23A);

    /// <summary>
    /// Limbs and other things behind come first in each chain, eyes and crowns late. The spider
    /// lord has a body of its own, so changes to Spider don't reach it.
    /// </summary>
    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["spider"] = art => art.Spider(Red).Patch(Spokes(24, 16, 4, 3), Bone.Top),
        ["champion-spider"] = art => art.Spider(Rose).Crown(19),
        ["golem"] = art => art
            .Part(Block(15, 35, 7.5f, 8.5f) + Block(25.5f, 35, 7.5f, 8.5f), Soot, 1.5f).Part("M28 13l5-9 3 10z", Soot, 0.5f)
            .Part("M10 12h28l-5 25H15z", Stone, 3).Part("M11 13l2-4h8l1 4z", Green, 1)
            .Part(Spokes(8.5f, 19, 5, 6) + Spokes(39.5f, 19, 5, 6), Soot, 1)
            .Part(Spokes(9, 32, 6, 7.5f) + Spokes(39, 32, 6, 7.5f), Sand, 1.5f)
            .Part(Block(17, 11, 14, 12), Sand, 2.5f).Patch("M18.5 15l11 0v5h-11z", Ink, 1).Line("M20.3 17.2l2 .6M27.7 17.2l-2 .6", 2, Amber)
            .Part(Spokes(24, 29.5f, 4, 3.8f), Orange),
        ["fire-mage"] = art => art
            .Part("M15 25h14l7 18H8z", Orange, 2).Patch("M9.8 39h24.4l1.3 3.4h-27z", Wine.Bottom)
            .Part("M26 3q0 6 5 10 5 8-1 14-8 4-16 0-6-7 0-15 4-5 12-9z", Orange).Patch(Circle(22, 20, 6.8f), Ink)
            .Line("M19.2 19v2M24.8 19v2", 2.4f, Amber)
            .Part("M39 19q0 5 4 9 3 8-5 9-8-1-5-8 1 2 2 1 0-7 4-11z", Red).Patch(Circle(38.3f, 32.5f, 2.5f), Amber),
        ["spider-lord"] = art => art
            .Rod("M14 22L7.5 9 5 21M34 22l6.5-13L43 21M13 28l-6-2-2 10M35 28l6-2 2 10M14 33l-3 1-1 8.5M34 33l3 1 1 8.5", 3, Soot)
            .Part(Circle(24, 20, 13.5f), Soot).Part(Block(12, 18, 24, 19), Violet, 9)
            .Part("M17 35h5l-1 9.5zM31 35h-5l1 9.5z", Bone, 0.6f).Part(Circle(19.5f, 35, 2.8f) + Circle(28.5f, 35, 2.8f), Red)
            .Part("M15.5 24l7 3-1 3.5h-5zM32.5 24l-7 3 1 3.5h5z", Yellow, 1).Crown(20),
    };

    /// <summary>
    /// Legs go in first, so that the body covers where they join. The fangs come before the head
    /// for the same reason, and the eyes last, on top of it.
    /// </summary>
    static IconArt Spider(this IconArt art, Swatch back) => art
        .Rod("M15 22l-8-7-3 9M33 22l8-7 3 9M15 27l-8-1-2.5 10M33 27l8-1 2.5 10M17 31l-5 3-1 9M31 31l5 3 1 9", 2.6f, Soot)
        .Part(Circle(24, 21, 11.5f), back).Part("M19 36h4l-1 6.5zM29 36h-4l1 6.5z", Bone, 0.5f).Part(Block(16, 25, 16, 12.5f), Wine, 6)
        .Line("M20.3 30.2l1.2 .8M27.7 30.2l-1.2 .8", 3.2f, Amber);

    /// <summary>
    /// Foot is the y of the lower edge. The rest of the outline is relative, so the whole crown
    /// moves with it; the middle point rises 15.5 above, to 3.5 for a foot of 19. Invariant
    /// formatting keeps a decimal comma out of the SVG data.
    /// </summary>
    static IconArt Crown(this IconArt art, float foot) => art
        .Part(FormattableString.Invariant($"M17 {foot}l-2.5-12 6 4.5 3.5-8 3.5 8 6-4.5-2.5 12z"), Yellow, 0.8f)
        .Patch(Circle(24, foot - 3.6f, 1.9f), Green.Bottom);
}
