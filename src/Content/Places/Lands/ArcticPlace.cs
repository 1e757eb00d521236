using static Content.ArcticProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A frozen pond in a snowfield ringed with ice.</summary>
public static class ArcticPlace
{
    const uint Packed = 0xCDE4F4, Lee = 0xBCD8EE, Fresh = 0xF0F8FE, Cracks = 0xD2ECFA, Ice = 0xACD6F0;

    public static readonly LandLook Snowfall = new()
    {
        Half = new(42, 30),
        Palette = new(Ground: 0xDCEDF8, Verge: 0xFFFFFF, Beyond: 0x9CC4E4, Mark: 0xB2D0E8, Accent: 0x5FB4F0),
        Music = "music/arctic",
        Light = () => new() { Sun = new(0.94f, 0.95f, 0.95f), Shade = new(0.58f, 0.68f, 0.88f), Vignette = 0.2f },
        Ground = floor => floor
            .Patches(Packed, count: 14, radius: 3.2f, stretch: 1.4f)
            .Clearing(Fresh, radius: 6.1f).Clearing(Ice, radius: 5.4f)
            .Clearing(Cracks, radius: 3.2f)
            .Stones(Ice, radius: 1.1f, lies: at => Vector2.Distance(at, Floor.Heart) < 3.9f)
            .Dunes(Lee, Fresh, count: 16)
            .Strew(onBare: false, (Tracks, 14), (Ripples, 26), (Pebbles, 18), (Tuft, 20)),
        Edge = [Drift, Drift, Drift, Shards, Shards, Drift, Shards, CrashedDrone],
        Backdrop = [Spikes, SnowyFir, SnowyFir],
        Weather = () => [Weather.Snow()],
    };
}
