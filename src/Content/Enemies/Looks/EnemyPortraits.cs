/*
 * Adds the shared pieces of enemy icons to an IconArt as vector paths and hands the art back, so
 * that calls chain. The spider and the crown are centred on x = 24, and y grows downwards.
 */
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>The colours and shapes that the portraits of several enemies share.</summary>
static class EnemyPortraits
{
    public static readonly Swatch Wine = new(0xD0485C, 0xA82C48), Bone = new(0xFFF8E8, 0xF2D8B4), Soot = new(0x64507A, 0x40304E),
        Stone = new(0xB09C8C, 0x8A766A), Sand = new(0xD4C0A6, 0xB09C86), Violet = new(0xA468EC, 0x7A3CC0), Rose = new(0xF0508C, 0xC8286E);

    public static readonly Colour Amber = Colour.Hex(0xFFC23A);

    public static IconArt Spider(this IconArt art, Swatch back) => art
        .Rod("M15 22l-8-7-3 9M33 22l8-7 3 9M15 27l-8-1-2.5 10M33 27l8-1 2.5 10M17 31l-5 3-1 9M31 31l5 3 1 9", 2.6f, Soot)
        .Part(Circle(24, 21, 11.5f), back).Part("M19 36h4l-1 6.5zM29 36h-4l1 6.5z", Bone, 0.5f).Part(Block(16, 25, 16, 12.5f), Wine, 6)
        .Line("M20.3 30.2l1.2 .8M27.7 30.2l-1.2 .8", 3.2f, Amber);

    /// <summary>
    /// The middle point rises 15.5 above foot, so a smaller foot puts it above y = 0. Invariant
    /// formatting keeps a decimal comma out of the path.
    /// </summary>
    public static IconArt Crown(this IconArt art, float foot) => art
        .Part(FormattableString.Invariant($"M17 {foot}l-2.5-12 6 4.5 3.5-8 3.5 8 6-4.5-2.5 12z"), Yellow, 0.8f)
        .Patch(Circle(24, foot - 3.6f, 1.9f), Green.Bottom);

    /// <summary>So many, one below the other on the left, where no medal covers them.</summary>
    public static IconArt Shards(this IconArt art, int count)
    {
        // Each shard is 11 high but the step is 9.5, so neighbours overlap by 1.5; three of them
        // end at 4 + 19 + 11 = 34.
        for (int i = 0; i < count; i++) art.Part(FormattableString.Invariant($"M8.5 {4 + 9.5f * i}l4 5.5-4 5.5-4-5.5z"), Violet);
        return art;
    }
}
