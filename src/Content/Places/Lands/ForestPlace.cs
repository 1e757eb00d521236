using static Content.ForestProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A clearing among firs.</summary>
public static class ForestPlace
{
    public static readonly LandLook Noon = new()
    {
        Palette = new(Ground: 0x8FCE6C, Chequer: 0x86C463, Beyond: 0x62A857, Mark: 0x74B457, Accent: 0xEAF6D2),
        Music = "music/forest",
        Light = () => new() { Vignette = 0.3f },
        Edge = [Bush, Bush, Rock, Stump, Mushrooms],
        Backdrop = [Fir],
        Marks = [Tuft, Tuft, Tuft, Tuft, Tuft, Tuft, Flowers, Flowers],
    };

    public static readonly LandLook Dusk = Noon with
    {
        Palette = Noon.Palette with { Beyond = 0x4C8460, Accent = 0xFFC27A },
        Light = () => new()
        {
            ToSun = new(-0.9f, 0.8f, -0.3f), Sun = new(0.9f, 0.72f, 0.78f), Shade = new(0.42f, 0.4f, 0.7f), Rim = new(0.3f, 0.16f, 0.2f),
            Vignette = 0.5f,
        },
        Edge = [Mushrooms, Mushrooms, Rock, Stump, Bush],
        Backdrop = [Fir, AutumnTree, AutumnTree],
        Weather = () => Weather.Motes(0xFFD9A0, lift: 0.2f),
    };
}
