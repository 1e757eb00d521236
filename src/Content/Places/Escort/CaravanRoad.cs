/*
 * Describes a desert land with a cargo road as data: size, road, obstacles and the steps that
 * paint the ground. It copies DesertPlace.Noon by means of a with expression, so what is not set
 * here comes from there.
 */
using static Content.DesertObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>The caravans' road, round the mesas and by the oasis.</summary>
static class CaravanRoad
{
    const uint Clay = 0xDDB27A, Ruts = 0xC4945E;

    /// <summary>
    /// Must stay above Noon: static fields are set in the order of the text, and Noon reads this
    /// one. A leg begins where the last one ended, so the cargo's stops are (22, 14), (-4, 2) and
    /// (-32, -8).
    /// </summary>
    static readonly CargoRoute Road = new(
        [new(38, -14), new(31, -5), new(30, 6), new(22, 14)],
        [new(11, 18), new(0, 12), new(-4, 2)],
        [new(-10, -9), new(-21, -13), new(-32, -8)]);

    public static readonly LandLook Noon = DesertPlace.Noon with
    {
        Half = new(46, 27),
        Road = Road,
        Plan = new FieldPlan()
            .Put(Oasis, (14, 5))
            .Put(Mesa, (-21, 8, 60, 1.2f), (20, -13, 140), (-38, 17, 20), (40, 17, 200, 0.9f), (-22, -1.5f, 90, 0.7f))
            .Put(Skull, (4, -16, 25))
            .Put(Ribcage, (-9, 19, 65))
            .Put(Rocks, (39, 0), (6, -6, 70), (-38, 3, 160), (-28, 18, 30), (29, -20.5f, 110), (-9, -20, 220))
            .Put(Wagon, (22, -3, 35))
            .Put(Jar, (18, 9), (9, 8), (-34, -18), (33, 13))
            .Put(Crate, (24, -7), (-14, 4), (-16, -19), (12, -20)),
        Ground = floor => floor
            .Patches(DesertPlace.Damp, count: 10, radius: 3.2f, stretch: 1.5f)
            .Regions(DesertPlace.RedSand, (-34, 14, 13, 13), (28, -20, 18, 7))
            .Beds(DesertPlace.Lee, margin: 0.8f)
            .Road(Clay, Road).Ruts(Ruts, Road)
            .Dunes(DesertPlace.Lee, DesertPlace.Crest, count: 11)
            .Strew(onBare: false, (Ripples, 40), (Pebbles, 22), (Succulent, 14), (Skeleton, 3), (Bone, 7)),
    };
}
