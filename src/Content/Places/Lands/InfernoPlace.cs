using static Content.GroundMarks;
using static Content.InfernoProps;

namespace Content;

/// <summary>A basalt floor. The lava stays outside it: on the field, only danger glows.</summary>
public static class InfernoPlace
{
    const uint Lava = 0xFF7A2E, WhiteHeat = 0xFFF0C8;

    public static readonly LandLook Embers = new()
    {
        Palette = new(Ground: 0x5A3A3E, Chequer: 0x533539, Beyond: 0x38222C, Mark: 0x41282F, Accent: Lava),
        Music = "music/inferno",
        Light = () => new() { Sun = new(1, 0.94f, 0.9f), Shade = new(0.78f, 0.5f, 0.52f), Rim = new(0.4f, 0.14f, 0.06f), Vignette = 0.4f },
        Edge = [Rubble, Rubble, Chain, Fissure(Lava)],
        Backdrop = [Columns, Columns, Vent(Lava), Fissure(Lava)],
        Marks = [Crack, Crack, Crack, Crack, Pebbles, Pebbles],
        Weather = () => Weather.Motes(0xFF9A4A, lift: 1.4f, size: 0.1f),
    };

    public static readonly LandLook WhiteHot = Embers with
    {
        Palette = Embers.Palette with { Beyond = 0x9A4A34, Mark = 0x7C5450, Accent = WhiteHeat },
        Light = () => new()
        {
            Sun = new(1.15f, 1.15f, 1.1f), Shade = new(0.8f, 0.62f, 0.6f), Rim = new(0.4f, 0.34f, 0.24f), Vignette = 0.15f,
            Fog = Colour.Hex(0xFFD9A8) with { A = 0.45f }, FogStart = 25, FogEnd = 50,
        },
        Edge = [Rubble, Chain, Fissure(WhiteHeat)],
        Backdrop = [Columns, Vent(WhiteHeat), Vent(WhiteHeat)],
        Weather = () => Weather.Motes(WhiteHeat, lift: 2.2f, rate: 70, size: 0.1f),
    };
}
