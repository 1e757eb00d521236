using static Content.GroundMarks;
using static Content.InfernoProps;

namespace Content;

/// <summary>An island of basalt in a moat of lava. The lava stays outside it: on the field, only danger glows.</summary>
public static class InfernoPlace
{
    const uint Lava = 0xFF7A2E, WhiteHeat = 0xFFF0C8, Cooling = 0x8A3C30, Basalt = 0x5C4048, Ash = 0x644A52, Altar = 0x725660;

    public static readonly LandLook Embers = new()
    {
        Half = new(38, 28),
        Palette = new(Ground: 0x452C34, Verge: Paint.Glowing(0xF0602A, 0.7f), Beyond: 0x44262E, Mark: 0x452C34, Accent: Lava),
        Music = "music/inferno",
        Light = () => new() { Sun = new(1.1f, 1, 1), Shade = new(0.74f, 0.5f, 0.54f), Rim = new(0.4f, 0.14f, 0.06f), Vignette = 0.35f },
        Ground = floor => floor
            .Patches(Cooling, count: 12, radius: 3.6f)
            .Stones(Basalt, radius: 1.35f, lies: _ => true)
            .Stones(Ash, radius: 1.35f, missing: 0.8f, lies: _ => true)
            .Clearing(floor.Palette.Ground, radius: 4)
            .Circles(Altar, missing: 0, 0.6f, 1.9f, 3.3f)
            .Strew(onBare: false, (Crack, 30), (Pebbles, 36), (Bone, 8)),
        Edge = [Rubble, Rubble, Chain, Fissure(Lava)],
        Backdrop = [Columns, Columns, Vent(Lava), Fissure(Lava)],
        Weather = () => [Weather.Motes(0xFF9A4A, lift: 2, rate: 36, size: 0.15f)],
    };

    public static readonly LandLook WhiteHot = Embers with
    {
        Half = new(42, 30),
        Music = "music/inferno-2",
        Palette = Embers.Palette with { Verge = Paint.Glowing(0xFFB866, 0.55f), Beyond = 0x9A4A34, Accent = WhiteHeat },
        Light = () => new()
        {
            Sun = new(1.2f, 1.2f, 1.15f), Shade = new(0.8f, 0.62f, 0.6f), Rim = new(0.4f, 0.34f, 0.24f), Vignette = 0.15f,
            Fog = Colour.Hex(0xFFB878) with { A = 0.35f }, FogStart = 38, FogEnd = 66,
        },
        Edge = [Rubble, Chain, Fissure(WhiteHeat)],
        Backdrop = [Columns, Columns, Vent(WhiteHeat)],
        Weather = () => [Weather.Motes(WhiteHeat, lift: 3, rate: 50, size: 0.15f)],
    };
}
