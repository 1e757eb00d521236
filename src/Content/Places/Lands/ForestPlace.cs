/*
 * Describes a forest clearing as a LandLook, and is also the base from which DuskForestPlace makes
 * its own with "with". What that copy doesn't replace, such as BossMusic and Fence, changes there
 * as well when it is changed here. The obstacles are fixed when the class is initialised, while
 * the ground is painted by a lambda that gets the floor, and reads Ways, when it is called.
 * Regions and patches come first, then the paths over them, and the small plants last.
 */
using static Content.ForestObstacles;
using static Content.ForestProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A clearing among firs. Paths lead from a ring of standing stones to a pond, a camp, a meadow and an old oak.</summary>
public static class ForestPlace
{
    const uint Deep = 0x7ABC62, Lush = 0x85C566, Sunny = 0x9CD673, Meadow = 0xA8DA78, Shaded = 0x72B45E;
    const uint Trodden = 0xAED27A, Earth = 0xD6CE92, Flagstone = 0xE6E2C0;

    /// <summary>
    /// Each way starts in the ring of stones at (0, 0) and ends 3 outside the field, at 31 for a
    /// half depth of 28 and at 41 for a half width of 38, so no path stops short of the rim. The
    /// third passes (-22, -13), the middle of the camp's clearing; keep the two in step.
    /// </summary>
    static readonly Vector2[][] Ways =
    [
        [new(0, 0), new(2, 8), new(-3, 16), new(1, 23), new(0, 31)],
        [new(0, 0), new(8, 0), new(15, 4), new(23, 2), new(31, 6), new(41, 5)],
        [new(0, 0), new(-8, 0), new(-15, -5), new(-22, -13), new(-31, -9), new(-41, -11)],
        [new(0, 0), new(-1, -8), new(4, -15), new(1, -23), new(4, -31)],
    ];

    /// <summary>
    /// Trodden goes down before Earth and is wider, 2.9 against 1.8, which leaves a worn verge of
    /// 0.55 on either side of each path; the clearings have a rim in the same way. The extra
    /// flowers belong to the meadow: their test repeats its centre, (22, -13), and takes its
    /// smaller extent, 11, as the radius, so that they stay inside it. It also asks floor.IsOpen
    /// itself.
    /// </summary>
    public static readonly LandLook Noon = new()
    {
        Half = new(38, 28),
        Plan = new FieldPlan()
            .Put(Menhir, (-9, 4), (-4.5f, 8.5f, 40), (6, 8, 90), (9.5f, -3.5f, 20), (4.5f, -8, 70), (-7, -7, 130))
            .Put(Pond, (20, 12))
            .Put(OldOak, (-24, 13, 0, 1.25f), (29, -18, 60))
            .Put(Firs, (-14, 19), (10, 21, 30), (-31, 2, -20), (31, 20), (-10, -20, 15))
            .Put(Boulders, (-17, 5), (16, -8, 80), (30, -3, 200, 0.85f), (-31, 21, 140), (11, -21, 30, 0.8f))
            .Put(FallenTree, (20, -17, 25), (-5, 22, -15, 0.85f))
            .Put(Tent, (-27, -17, 15))
            .Put(Woodpile, (-18.5f, -17, -20))
            .Put(Barrel, (-23, -19), (-30, -13.5f), (13, 7), (-12, 11))
            .Put(Crate, (-20, -9), (-15, -14), (4, 17), (26, 8), (7, -14)),
        Palette = new(Ground: 0x8FCE6C, Verge: 0x69B05C, Beyond: 0x4A9456, Mark: 0x69AE54, Accent: 0xFFF6DC),
        Music = "music/forest",
        BossMusic = "music/boss-forest",
        Fence = BossFences.Palisade,
        Arena = BossArena.Field(ArenaOrnaments.Web),
        Light = () => new() { Vignette = 0.25f, CrowdDusk = 0.4f },
        Ground = floor => floor
            .Regions(Deep, (-25, 17, 16, 12), (32, 22, 11, 8), (-10, -23, 9, 6))
            .Regions(Meadow, (22, -13, 15, 11))
            .Patches(Lush, count: 9, radius: 3.2f)
            .Patches(Sunny, count: 14, radius: 1.7f)
            .Beds(Shaded, margin: 0.7f)
            .Paths(Trodden, width: 2.9f, Ways).Clearings(Trodden, (0, 0, 4.8f), (-22, -13, 4.6f))
            .Paths(Earth, width: 1.8f, Ways).Clearings(Earth, (0, 0, 4.2f), (-22, -13, 4))
            .Circles(Flagstone, missing: 0.2f, 2, 2.9f)
            .Strew(at => floor.IsOpen(at) && Vector2.Distance(at, new(22, -13)) < 11, (Flowers, 26))
            .Strew(onBare: false, (Tuft, 60), (Grass, 55), (Flowers, 22), (Clover, 20), (Leaves, 16))
            .Strew(onBare: true, (Gravel, 12)),
        Edge = [Bush, Bush, Bush, Rock, Stump, Mushrooms, Trunk],
        Backdrop = [Fir, Fir, Fir, Oak],
        Weather = () => [Weather.Motes(0xF4FFD0, lift: 0.5f)],
    };
}
