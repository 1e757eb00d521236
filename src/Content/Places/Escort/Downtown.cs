/*
 * Lays out a city land at evening for a cargo to cross in four legs. It is data only, a changed
 * copy of CityPlace.Evening, and the one route serves as the land's road, its asphalt and its
 * ruts.
 */
using static Content.CityObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>Through the blocked streets of the lower town.</summary>
static class Downtown
{
    const uint Asphalt = 0x555A78, Line = 0x8E94AC;

    /// <summary>
    /// Initialised before Evening, which would otherwise read null. The last point of each leg is a
    /// stop: (-22, 0), (0, -14), (24, -23) and (38, 1).
    /// </summary>
    static readonly CargoRoute Road = new(
        [new(-38, -20), new(-38, -9), new(-33, -2), new(-22, 0)],
        [new(-10, 0), new(-2, -4), new(0, -14)],
        [new(3, -22), new(12, -24), new(24, -23)],
        [new(34, -20), new(38, -11), new(38, 1)]);

    /// <summary>
    /// The obstacles are placed by hand and not worked out from the road, so whoever moves a point
    /// of the route must look over their positions too.
    /// </summary>
    public static readonly LandLook Evening = CityPlace.Evening with
    {
        Half = new(46, 30),
        Road = Road,
        Plan = new FieldPlan()
            .Put(Bus, (-17, 8, 8), (16, -14, 90))
            .Put(Taxi, (-27, -10, 20), (28, -10, 80), (9, 12, 15))
            .Put(TealCar, (-15, -9, 100), (26, 5, 185))
            .Put(WhiteCar, (-12, -21, 65), (8, -5, 10), (-34, 12, 90))
            .Put(Barricade, (-25, -22, 5), (30, 15, -10))
            .Put(Fountain, (16, 2))
            .Put(Planter, (-3, 8), (10, 21), (-14, 20), (38, 15), (-26, 20), (24, 23))
            .Put(Kiosk, (0, 17), (-39, 22))
            .Put(TrafficCone, (-28, 4), (4, -10), (20, -19), (33, -5))
            .Put(Bin, (-20, -16), (22, -3), (-6, 12), (35, 9))
            .Put(Carton, (-8, -9), (12, 7), (-31, -15)),
        Ground = floor => floor
            .Patches(0x757A98, count: 12, radius: 2.8f)
            .Slabs(0x7D82A2, side: 2, missing: 0.12f, (-15, 18, 26, 8), (24, -8, 9, 7), (-20, -15, 11, 7))
            .Road(Asphalt, Road).Ruts(Line, Road)
            .LitBy(Kiosk.Mesh, 0xF04CB0, radius: 7.5f)
            .Strew(_ => true, (Manhole, 5), (Crack, 24), (Puddle, 10), (Pebbles, 10), (Litter, 22)),
    };
}
