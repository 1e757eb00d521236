using static Content.ForestProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A clearing among firs, where three paths meet at an old ring of stones.</summary>
public static class ForestPlace
{
    const uint Lush = 0x82C263, Sunny = 0x9CD673, Trodden = 0xAED27A, Earth = 0xD6CE92, Flagstone = 0xE6E2C0;

    static readonly Vector2[][] Ways =
    [
        [new(-5, -21), new(-7, -13), new(4, -6), new(-2, 1), Floor.Heart, new(3, 13), new(-1, 17), new(0, 21)],
        [Floor.Heart, new(6, 8), new(10, 2), new(17, 3)],
    ];

    public static readonly LandLook Noon = new()
    {
        Half = new(38, 28),
        Palette = new(Ground: 0x8FCE6C, Verge: 0x69B05C, Beyond: 0x4A9456, Mark: 0x69AE54, Accent: 0xFFF6DC),
        Music = "music/forest",
        Light = () => new() { Vignette = 0.25f },
        Ground = floor => floor
            .Patches(Lush, count: 16, radius: 3.4f)
            .Patches(Sunny, count: 22, radius: 1.8f)
            .Paths(Trodden, width: 2.7f, Ways).Clearing(Trodden, radius: 4.5f)
            .Paths(Earth, width: 1.7f, Ways).Clearing(Earth, radius: 3.9f)
            .Circles(Flagstone, missing: 0.2f, 2, 2.9f)
            .Strew(onBare: false, (Tuft, 130), (Flowers, 44), (Clover, 26), (Leaves, 22))
            .Strew(onBare: true, (Gravel, 22)),
        Edge = [Bush, Bush, Bush, Rock, Stump, Mushrooms, Trunk],
        Backdrop = [Fir, Fir, Fir, Oak],
        Weather = () => [Weather.Motes(0xF4FFD0, lift: 0.5f)],
    };

    public static readonly LandLook Dusk = Noon with
    {
        Half = new(42, 30),
        Music = "music/forest-2",
        Palette = Noon.Palette with { Beyond = 0x4C8460, Accent = 0xFFC27A },
        Light = () => new()
        {
            ToSun = new(-0.9f, 0.8f, -0.3f), Sun = new(0.92f, 0.82f, 0.92f), Shade = new(0.42f, 0.42f, 0.72f), Rim = new(0.3f, 0.16f, 0.2f),
            Vignette = 0.45f,
        },
        Edge = [Mushrooms, Mushrooms, Rock, Stump, Bush, Trunk],
        Backdrop = [Fir, AutumnTree, AutumnTree],
        Weather = () => [Weather.Motes(0xFFD9A0, lift: 0.4f, rate: 36)],
    };
}
