/*
 * Describes a snowy land as one LandLook value: obstacles, colours, music, light, ground, border
 * props and weather. The plan is built at once, while the light, ground and weather are functions
 * that run only when called. The ground is painted from the bottom up, so the order of its calls
 * matters: the sled track and the lake each get a wider band first and a narrower one over it.
 * Lake drives several of those layers, through Shrunk and through the test for where thin ice may
 * lie.
 */
using static Content.ArcticObstacles;
using static Content.ArcticProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A frozen lake with open holes in it. A deserted station lies on one shore, a crashed flyer on the other.</summary>
public static class ArcticPlace
{
    const uint Packed = 0xCDE4F4, Lee = 0xBCD8EE, Fresh = 0xF0F8FE, Cracks = 0xD2ECFA, Ice = 0xB4DAF2, ThinIce = 0xA4D0EE;

    /// <summary>Soot and the colours of the dead pile up to dirty clouds on white.</summary>
    static readonly Colour Snowed = new(0.8f, 1.3f, 2.2f, 0.5f);

    /// <summary>
    /// Neighbouring circles overlap, so they join into one sheet: the first two are 13.4 apart with
    /// radii adding up to 18. The three ice holes in the plan stand within these circles by their
    /// own coordinates, so they must be moved along with them.
    /// </summary>
    static readonly (float X, float Z, float Radius)[] Lake = [(0, 0, 9), (12, -6, 9), (24, -12, 9.5f), (-11, 5, 7.5f), (-21, 11, 7)];

    /// <summary>
    /// Both ends lie outside the field, at x 45 against 42 and z 33 against 30, so the track runs
    /// off it and does not stop short.
    /// </summary>
    static readonly Vector2[] SledTrack = [new(45, 9), new(32, 11), new(22, 15), new(10, 14), new(2, 21), new(3, 33)];

    public static readonly LandLook Snowfall = new()
    {
        Half = new(42, 30),
        Plan = new FieldPlan()
            .Put(IceHole, (11, -5), (25, -13, 70, 1.2f), (-20, 11, 160, 0.9f))
            .Put(Hut, (19, 20, -8), (31, 17, 15))
            .Put(Radar, (13, 9))
            .Put(Wreck, (-14, -8))
            .Put(IceSpires, (-7, 13), (-30, -3, 60, 1.2f), (24, 4, 200), (2, -15, 120), (-33, 22, 20), (35, -2, 90, 0.85f))
            .Put(IceRidge, (-22, -18, -25), (12, -22, 15), (-17, 23, 10))
            .Put(SnowyFirs, (-33, -21), (-9, -22, 40), (-34, 9, 80), (35, -23), (7, 23, 20))
            .Put(Crate, (24, 17.5f), (15, 17), (35, 13), (-10, -11), (-19, -5))
            .Put(Snowman, (5, 11), (-26, -11), (29, 7)),
        Palette = new(Ground: 0xDCEDF8, Verge: 0xFFFFFF, Beyond: 0x9CC4E4, Mark: 0xB2D0E8, Accent: 0x5FB4F0),
        Music = "music/arctic",
        BossMusic = "music/boss-arctic",
        Fence = BossFences.Icicles,
        Arena = BossArena.Field(ArenaOrnaments.Flake),
        Light = () => new()
        {
            Sun = new(0.94f, 0.95f, 0.95f), Shade = new(0.58f, 0.68f, 0.88f), Vignette = 0.2f, CrowdDusk = 0.4f, Stains = Snowed,
        },
        Ground = floor => floor
            .Patches(Packed, count: 12, radius: 3.2f, stretch: 1.4f)
            .Beds(Lee, margin: 0.7f)
            .Paths(Lee, width: 1.9f, SledTrack).Paths(Fresh, width: 1.3f, SledTrack)
            .Clearings(Fresh, Shrunk(by: -0.8f)).Clearings(Ice, Lake).Clearings(Cracks, Shrunk(by: 3))
            .Stones(ThinIce, radius: 1.7f, lies: at => Lake.Any(bay => Vector2.Distance(at, new(bay.X, bay.Z)) < bay.Radius - 2.6f))
            .Dunes(Lee, Fresh, count: 11)
            .Strew(onBare: false, (Tracks, 10), (Ripples, 22), (Pebbles, 14), (Grass, 16)),
        Edge = [Drift, Drift, Drift, Shards, Shards, Drift, Shards, CrashedDrone],
        Backdrop = [Spikes, SnowyFir, SnowyFir],
        Weather = () => [Weather.Snow()],
    };

    /// <summary>
    /// A negative amount widens the circles: -0.8 turns radius 9 into 9.8, which leaves a rim of
    /// snow round the ice. With 3 it becomes 6, and the circles no longer meet. Lake itself stays
    /// unchanged.
    /// </summary>
    static (float, float, float)[] Shrunk(float by) => [.. Lake.Select(bay => bay with { Radius = bay.Radius - by })];
}
