/*
 * Derives the look of a second forest from ForestPlace.Noon by a "with" expression, which copies
 * Noon and replaces what is listed. BossMusic, Fence and the Mark of the palette are not listed,
 * so they follow Noon when it changes. Reading Noon here makes ForestPlace initialise first. The
 * floor is layered from soft patches up to paving, and its numbers are tied to those of the plan.
 */
using static Content.ForestObstacles;
using static Content.ForestProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>The ruin of an abbey at dusk: a paved nave between two rows of pillars, with maples and giant toadstools about it.</summary>
public static class DuskForestPlace
{
    /// <summary>
    /// The five regions of Fallen lie under the five plum trees, and those of Damp under the pond
    /// and two groups of toadstools. Their places are written out again in Ground, so a tree that
    /// moves needs its region moved too.
    /// </summary>
    const uint Fallen = 0x72A874, Damp = 0x58A07C, Lush = 0x6CB07A, Shaded = 0x589A70;
    const uint Joints = 0x78AE84, Paving = 0x8CB298, Altar = 0x9CBEA6;

    /// <summary>
    /// Slabs have a side of 2, so 11 by 4 of them round (-15, 0) reach from x = -26 to -4 and from
    /// z = -4 to 4. The four strips thus leave a square of 8 by 8 in the middle, which the circles
    /// of Altar fill up to a radius of 3.8. Plants keep half a unit off the paving, by the limits
    /// 4.5 and 3.5: (10, 5) may have grass, (10, 4) may not. Light is replaced as a whole; nothing
    /// of Noon's light is merged in.
    /// </summary>
    public static readonly LandLook Dusk = ForestPlace.Noon with
    {
        Half = new(42, 30),
        Plan = new FieldPlan()
            .Put(Pillar, (-24, 6), (-16, 6), (-8, 6), (8, 6), (16, 6), (24, 6), (-24, -6), (-8, -6), (8, -6), (16, -6), (24, -6))
            .Put(AbbeyWall, (-20, 13), (-7.5f, 13, 180), (13, 13), (-14, -13, 180), (7.5f, -13), (21, -13, 180), (31, 0, 90), (-31, 0, 90))
            .Put(OldPlum, (-32, 20), (2, 23, 40), (25, 21, 100, 1.15f), (-4, -22, 200), (34, -21))
            .Put(Toadstools, (-15, 22), (35, 11, 60), (-22, -21, 20, 1.2f), (-35, -11, 100), (16, -22, -30))
            .Put(Pond, (-32, -21, 0, 0.8f))
            .Put(Urn, (-12, 9), (4, 11), (20, 9.5f), (-19, -8), (12, -9.5f), (28, 3), (-27.5f, -2), (-4, -11), (12, 20)),
        Arena = BossArena.Field(ArenaOrnaments.Stones),
        Palette = ForestPlace.Noon.Palette with { Ground = 0x64AA74, Verge = 0x509068, Beyond = 0x3A7056, Accent = 0xC8D4FF },
        Music = "music/forest-2",
        Light = () => new()
        {
            ToSun = new(-0.9f, 0.8f, -0.3f), Sun = new(0.95f, 0.83f, 0.92f), Shade = new(0.46f, 0.46f, 0.74f), Rim = new(0.3f, 0.16f, 0.2f),
            Vignette = 0.45f, CrowdDusk = 0.18f,
        },
        Ground = floor => floor
            .Patches(Lush, count: 12, radius: 3)
            .Regions(Damp, (-29, -20, 15, 9), (36, 10, 7, 7), (-15, 22, 6, 5))
            .Regions(Fallen, (-32, 19, 8, 6), (2, 22, 8, 6), (25, 20, 9, 7), (-4, -22, 8, 5), (34, -21, 7, 6))
            .Regions(Joints, (0, 0, 29, 7.5f), (0, 0, 5.5f, 16))
            .Beds(Shaded, margin: 0.6f)
            .Slabs(Paving, side: 2, missing: 0.16f, (-15, 0, 11, 4), (15, 0, 11, 4), (0, 10, 3, 6), (0, -10, 3, 6))
            .Circles(Altar, missing: 0.06f, 0.6f, 1.7f, 2.8f, 3.8f)
            .Strew(at => MathF.Abs(at.Y) > 4.5f && MathF.Abs(at.X) > 3.5f, (Tuft, 40), (Grass, 50), (Flowers, 22))
            .Strew(onBare: false, (Leaves, 70)),
        Edge = [Mushrooms, Mushrooms, Rock, Stump, Bush, Trunk],
        Backdrop = [Fir, PlumTree, PlumTree],
        Weather = () => [Weather.Motes(0xFFD9A0, lift: 0.4f, rate: 36)],
    };
}
