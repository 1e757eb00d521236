using static Content.GraveyardProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A yard among graves, where two cobbled walks cross.</summary>
public static class GraveyardPlace
{
    const uint Moss = 0x61808A, Soil = 0x66718A, Mortar = 0x626C86, Cobble = 0x7E8AA4, Hewn = 0x8792AC;

    static readonly Vector2[][] Walks =
    [
        [new(1, -21), new(-2, -11), new(1, -2), Floor.Heart, new(1, 14), new(-1, 21)],
        [new(-17, 8), new(-9, 6), Floor.Heart, new(9, 8), new(17, 6)],
    ];

    public static readonly LandLook Moonlit = new()
    {
        Half = new(40, 28),
        Palette = new(Ground: 0x6B7D92, Verge: 0x505C78, Beyond: 0x3E506A, Mark: 0x526A7A, Accent: 0xB9A4FF),
        Music = "music/graveyard",
        Light = () => new()
        {
            Sun = new(1.02f, 1.08f, 1.14f), Shade = new(0.5f, 0.54f, 0.78f), Rim = new(0.2f, 0.26f, 0.4f), Vignette = 0.35f,
            Fog = Colour.Hex(0x8FA2CC) with { A = 0.4f }, FogStart = 38, FogEnd = 64,
        },
        Ground = floor => floor
            .Patches(Soil, count: 12, radius: 3)
            .Patches(Moss, count: 20, radius: 2.6f)
            .Paths(Mortar, width: 2.4f, Walks)
            .Stones(Cobble, radius: 0.52f, missing: 0.14f)
            .Clearing(Mortar, radius: 4.4f)
            .Circles(Hewn, missing: 0.05f, 0.5f, 1.5f, 2.6f, 3.7f)
            .Strew(onBare: false, (Grave, 30), (Tuft, 90), (Flowers, 16), (Bone, 12), (Leaves, 12)),
        Edge = [Fence, Fence, Fence, Lantern(0xD9CCFF)],
        Backdrop = [DeadTree, Cypress, Cypress, Cross, Headstone, Headstone],
        Orderly = true,
        Weather = () => [Weather.Mist(0xC0CCF4), Weather.Motes(0xCFC4FF, lift: 0.5f, rate: 10)],
    };

    public static readonly LandLook Haunted = Moonlit with
    {
        Half = new(44, 30),
        Music = "music/graveyard-2",
        Palette = Moonlit.Palette with { Beyond = 0x36504F, Accent = 0xC8F08A },
        Light = () => new()
        {
            Sun = new(0.9f, 1.08f, 0.92f), Shade = new(0.36f, 0.56f, 0.56f), Rim = new(0.14f, 0.36f, 0.2f), Vignette = 0.45f,
            Fog = Colour.Hex(0x6FB88A) with { A = 0.45f }, FogStart = 38, FogEnd = 64,
        },
        Edge = [Fence, Headstone, Lantern(0xC8F08A)],
        Backdrop = [DeadTree, DeadTree, Cypress, Cross],
        Weather = () => [Weather.Mist(0x9CE0A8), Weather.Motes(0xB8D8B0, lift: 0.7f)],
    };
}
