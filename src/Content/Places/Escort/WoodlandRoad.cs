/*
 * Derives an escort field from ForestPlace.Noon, with a road winding from west to east between
 * obstacles set by hand. The ground is painted in the order of its calls: large tones first, then
 * patches and beds, then the road, and small growth last.
 */
using static Content.ForestObstacles;
using static Content.ForestProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A lumber road that winds between firs, past a pond and an old oak.</summary>
static class WoodlandRoad
{
    const uint Deep = 0x7ABC62, Sunny = 0x9CD673, Shaded = 0x72B45E, Earth = 0xCDBE84, Ruts = 0xAE9E6C;

    static readonly CargoRoute Road = new(
        [new(-36, -12), new(-27, -15), new(-17, -9), new(-10, 0)],
        [new(-5, 9), new(5, 13), new(14, 8)],
        [new(20, 0), new(28, -9), new(37, -10)]);

    /// <summary>
    /// A spot is x, z, then yaw in degrees and scale: the first oak stands at (4, 1), unturned and
    /// a quarter larger. Floor's counts are for 1200 square units, so on a half size of (44, 26) 16
    /// patches become 61. The second Strew puts gravel on the bare road, where the first puts
    /// nothing.
    /// </summary>
    public static readonly LandLook Noon = ForestPlace.Noon with
    {
        Half = new(44, 26),
        Road = Road,
        Plan = new FieldPlan()
            .Put(Pond, (-22, 9))
            .Put(OldOak, (4, 1, 0, 1.25f), (31, 12))
            .Put(Firs, (-35, 3), (-2, -12, 30), (21, 19, 10), (14, -15, 60), (-10, 19, 200))
            .Put(Boulders, (-22, -20.5f), (29, 3, 80, 0.85f), (-36, 17, 140), (5, -20, 30, 0.8f))
            .Put(FallenTree, (-29, -5, 20, 0.9f), (13, -5, -40, 0.85f))
            .Put(Toadstools, (37, -20), (-9, -19))
            .Put(Woodpile, (23, -18, 15))
            .Put(Barrel, (-30, 9), (10, 18), (33, -17), (-14, -14))
            .Put(Crate, (-20, 1), (9, 4), (25, 9), (36, 5)),
        Ground = floor => floor
            .Regions(Deep, (-30, 17, 16, 10), (26, 18, 18, 9), (-4, -22, 16, 6))
            .Patches(Sunny, count: 16, radius: 2)
            .Beds(Shaded, margin: 0.7f)
            .Road(Earth, Road).Ruts(Ruts, Road)
            .Strew(onBare: false, (Tuft, 60), (Grass, 55), (Flowers, 26), (Clover, 20), (Leaves, 16))
            .Strew(onBare: true, (Gravel, 10)),
        Backdrop = [Fir, Fir, Fir, Fir, Oak],
    };
}
