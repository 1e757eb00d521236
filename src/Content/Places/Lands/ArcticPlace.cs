using static Content.ArcticProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A snowfield ringed with ice.</summary>
public static class ArcticPlace
{
    public static readonly LandLook Snowfall = new()
    {
        Palette = new(Ground: 0xD9ECF7, Chequer: 0xCFE5F3, Beyond: 0x9CC4E4, Mark: 0xB6D6EC, Accent: 0x5FB4F0),
        Music = "music/arctic",
        Light = () => new() { Sun = new(0.88f, 0.9f, 0.92f), Shade = new(0.58f, 0.68f, 0.88f), Vignette = 0.3f },
        Edge = [Drift, Drift, Drift, Shards, Shards, Drift, Shards, CrashedDrone],
        Backdrop = [Spikes, SnowyFir, SnowyFir],
        Marks = [Puddle, Ripples, Ripples, Crack, Pebbles],
        Weather = () => Weather.Motes(0xFFFFFF, lift: -1.6f, rate: 110, size: 0.2f),
    };
}
