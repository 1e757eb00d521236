using static Content.DesertProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A sandy hollow between sandstone stacks.</summary>
public static class DesertPlace
{
    public static readonly LandLook Noon = new()
    {
        Palette = new(Ground: 0xF0C987, Chequer: 0xE9BF7B, Beyond: 0xD69C5C, Mark: 0xD8A864, Accent: 0x4FB89A),
        Music = "music/desert",
        Light = () => new()
        {
            ToSun = new(-0.35f, 1, -0.25f), Sun = new(0.92f, 0.88f, 0.86f), Shade = new(0.68f, 0.56f, 0.64f), Vignette = 0.25f,
            Fog = Colour.Hex(0xFFE9B0) with { A = 0.4f },
        },
        Edge = [Boulder, Boulder, Cactus, Ribs, Wheel],
        Backdrop = [Stack, Stack, Cactus, Boulder],
        Marks = [Ripples, Ripples, Ripples, Ripples, Pebbles, Pebbles, Crack],
    };

    public static readonly LandLook Storm = Noon with
    {
        Palette = Noon.Palette with { Beyond = 0xB97C50, Accent = 0xF2E0B8 },
        Light = () => new()
        {
            Sun = new(0.86f, 0.76f, 0.72f), Shade = new(0.6f, 0.48f, 0.54f), Vignette = 0.5f,
            Fog = Colour.Hex(0xC98E58) with { A = 0.7f }, FogStart = 24, FogEnd = 42,
        },
        Edge = [Ribs, Ribs, Wheel, Boulder],
        Backdrop = [Stack, Stack, Boulder],
        Marks = [Ripples, Ripples, Ripples, Ripples, Ripples, Ripples, Ripples, Bone],
        Weather = () => Weather.Motes(0xF2D8A8, lift: 0.6f, rate: 110),
    };
}
