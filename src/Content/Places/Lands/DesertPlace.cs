using static Content.DesertProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A dried-up lake among dunes, at the bottom of a red canyon.</summary>
public static class DesertPlace
{
    const uint Damp = 0xE8BF7E, Lee = 0xDFB174, Crest = 0xFADFA6, Shore = 0xF8E0AE, Mud = 0xD6AE7C, Clay = 0xF2E0BC;

    public static readonly LandLook Noon = new()
    {
        Half = new(46, 28),
        Palette = new(Ground: 0xF0CC8C, Verge: 0xD29A62, Beyond: 0xBC7A58, Mark: 0xD4A668, Accent: 0x7FAE78),
        Music = "music/desert",
        Light = () => new()
        {
            ToSun = new(-0.45f, 1, -0.25f), Sun = new(0.97f, 0.96f, 0.94f), Shade = new(0.68f, 0.56f, 0.66f), Vignette = 0.16f,
            Fog = Colour.Hex(0xFFE9B0) with { A = 0.3f }, FogStart = 38, FogEnd = 70,
        },
        Ground = floor => floor
            .Patches(Damp, count: 14, radius: 3.2f, stretch: 1.5f)
            .Clearing(Shore, radius: 5.8f).Clearing(Mud, radius: 5.1f)
            .Stones(Clay, radius: 0.72f, missing: 0.06f, lies: at => Vector2.Distance(at, Floor.Heart) < 4.1f)
            .Dunes(Lee, Crest, count: 20)
            .Strew(onBare: false, (Ripples, 44), (Pebbles, 26), (Succulent, 22), (Skeleton, 5), (Bone, 8)),
        Edge = [Boulder, Boulder, Cactus, BarrelCactus, BarrelCactus, Ribs, Wheel],
        Backdrop = [Stack, Stack, Stack, Cactus, Boulder],
        Weather = () => [Weather.Gusts(0xFFF6DC, rate: 10, speed: 7)],
    };

    public static readonly LandLook Storm = Noon with
    {
        Half = new(48, 32),
        Music = "music/desert-2",
        Palette = Noon.Palette with { Beyond = 0x8E5A4C, Accent = 0xA89A6C },
        Light = () => new()
        {
            Sun = new(0.88f, 0.82f, 0.84f), Shade = new(0.56f, 0.46f, 0.56f), Vignette = 0.4f,
            Fog = Colour.Hex(0xC9A078) with { A = 0.6f }, FogStart = 35, FogEnd = 58,
        },
        Edge = [Ribs, Ribs, Wheel, Boulder, Boulder],
        Backdrop = [Stack, Stack, Boulder],
        Weather = () => [Weather.Gusts(0xFFE8C0, rate: 50, speed: 13), Weather.Mist(0xE8C490, speed: 7)],
    };
}
