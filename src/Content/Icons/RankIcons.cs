using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>How far something has come. Each thing has a sign of its own: a star is only ever that of a robot.</summary>
static class RankIcons
{
    const string Chevron = "M24 6l20 19v15L24 22 4 40V25z", Ribbon = "M12 3h9l6 14-9 5zM36 3h-9l-6 14 9 5z";

    static readonly Swatch Unlit = new(0x2A3158, 0x343C68), SeasonMetal = new(0x8FF0FF, 0x2E9BD8);
    static readonly Colour SeasonHole = Colour.Hex(0x1B5C94);

    public static readonly Dictionary<string, Func<IconArt, IconArt>> All = new()
    {
        ["star"] = art => art
            .Part(Spokes(24, 25.5f, 10, 23, 11.6f), Yellow, 3)
            .Patch(Spokes(24, 25, 10, 12, 6), Colour.Hex(0xFFF2A6, 0.7f), 2),
        ["star-empty"] = art => art.Part(Spokes(24, 25.5f, 10, 23, 11.6f), Unlit, 3),

        // What is picked in a battle, and how often.
        ["upgrade"] = art => art
            .Part(Block(5.5f, 5, 37, 37.5f), Purple, 8)
            .Patch("M24 11l12 12v8L24 20 12 31v-8z", Gold, 1.5f).Patch("M24 23l12 11v3H30l-6-6-6 6h-6v-3z", Colour.White, 1.5f),
        ["chevron"] = art => art.Part(Chevron, Yellow, 2),
        ["chevron-empty"] = art => art.Part(Chevron, Unlit, 2),

        // For the album and the escort's goals.
        ["medal"] = art => art
            .Part(Ribbon, Red, 1).Part(Circle(24, 30, 14.5f), Yellow)
            .Patch(Circle(24, 30, 9.5f), Colour.Hex(0xD97A16)).Patch(Circle(24.4f, 30.6f, 8.7f), Colour.Hex(0xFFD75E)),
        ["medal-empty"] = art => art.Part(Ribbon, Unlit, 1).Part(Circle(24, 30, 14.5f), Unlit),

        ["heart-empty"] = art => art.Part("M24 42C10 33 4 25 4 17 4 6 18 2 24 13 30 2 44 6 44 17c0 8-6 16-20 25z", Unlit),

        // For tasks: nuts, as a robot would collect. Those of one event are worth nothing in another, and look it.
        ["points"] = Nut(6, new(0xFF9BE8, 0xC945B4), Colour.Hex(0x8A2680)),
        ["rookie-points"] = Nut(8, new(0xFFC46B, 0xE8722A), Colour.Hex(0x9C3A1C)),
        ["season-points"] = Nut(5, SeasonMetal, SeasonHole),

        ["season"] = art => art
            .Part("M14 27l-6 15 7-1 5 4 5-14zM34 27l6 15-7-1-5 4-5-14z", Red, 1)
            .Part(Spokes(24, 21, 5, 19), Yellow, 3).Part(Spokes(24, 21, 5, 12.5f), SeasonMetal, 2)
            .Patch(Circle(24, 21, 5.5f), SeasonHole),

        // Stands behind the number of the pilot's level.
        ["wings"] = art => art
            .Part("M24 17q-8-4-20-3 1.5 4.5 5 5.5-1.5 1-2.5 1 2 3.5 6 4.5-1 1-2 1 4 4.5 13.5 3.5z", Paper, 1)
            .Part("M24 17q8-4 20-3-1.5 4.5-5 5.5 1.5 1 2.5 1-2 3.5-6 4.5 1 1 2 1-4 4.5-13.5 3.5z", Paper, 1),
    };

    static Func<IconArt, IconArt> Nut(int corners, Swatch metal, Colour hole) => art => art
        .Part(Spokes(24, 24, corners, 21), metal, 3).Patch(Circle(24, 24, 9.5f), hole).Glint("M10.5 17.5l6-3.8");
}
