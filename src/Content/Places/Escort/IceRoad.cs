/*
 * Derives the look of an escort field from ArcticPlace.Snowfall, replacing its size, road, plan
 * and ground. One CargoRoute serves both the cargo's path and the painted track, so the two cannot
 * drift apart.
 */
using static Content.ArcticObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>A track of packed snow that keeps clear of the holes in a frozen bay.</summary>
static class IceRoad
{
    const uint Packed = 0xCDE4F4, Lee = 0xBCD8EE, Fresh = 0xF0F8FE, Track = 0xC2D6E6, Ruts = 0x9FBCD4;

    /// <summary>
    /// Declared above Snowfall because static fields are set in textual order; below it, Snowfall
    /// would copy a null road.
    /// </summary>
    static readonly CargoRoute Road = new(
        [new(-38, 16), new(-29, 19), new(-20, 13), new(-14, 3)],
        [new(-11, -9), new(-2, -17), new(9, -15)],
        [new(16, -6), new(17, 6), new(24, 15)],
        [new(33, 18), new(38, 9), new(37, -3)]);

    /// <summary>
    /// Dunes and Strew ask which ground is bare so far, so they must follow Road, which records the
    /// track and its yards as bare. Patches and Beds come before it and lie underneath.
    /// </summary>
    public static readonly LandLook Snowfall = ArcticPlace.Snowfall with
    {
        Half = new(46, 28),
        Road = Road,
        Plan = new FieldPlan()
            .Put(IceHole, (-1, -4), (-28, 4, 70), (27, -1, 160, 1.2f), (3, 14, 30, 0.9f))
            .Put(Hut, (7, 22.5f, -8), (26, -17, 15))
            .Put(Wreck, (-27, -15))
            .Put(Radar, (9, 4))
            .Put(IceSpires, (-8, 16), (-38, 4, 60, 1.2f), (39, -17, 200), (16, -20, 120), (30, 8, 90, 0.8f))
            .Put(IceRidge, (-18, -13, 55, 0.9f), (-36, -8, 15))
            .Put(SnowyFirs, (-38, -20), (-14, -22, 40), (-17, 21.5f, 80))
            .Put(Crate, (12, 18), (21, -12), (33, -12), (-22, -21))
            .Put(Snowman, (4, 5), (-24, 11), (22, -21)),
        Ground = floor => floor
            .Patches(Packed, count: 12, radius: 3.2f, stretch: 1.4f)
            .Beds(Lee, margin: 0.7f)
            .Road(Track, Road).Ruts(Ruts, Road)
            .Dunes(Lee, Fresh, count: 12)
            .Strew(onBare: false, (Tracks, 10), (Ripples, 22), (Pebbles, 14), (Grass, 16)),
    };
}
