/*
 * Derives an escort field from InfernoPlace.Embers, keeping what it does not replace, and paints a
 * slag road over a floor of stone. Obstacles and road share one coordinate system centred on the
 * field.
 */
using static Content.GroundMarks;
using static Content.InfernoObstacles;

namespace Content;

/// <summary>The ore's way out of the mine, between pools of lava.</summary>
static class OreRun
{
    const uint Slag = 0x74707C, Ruts = 0x484858;

    /// <summary>
    /// The points reach x = ±34 and z = 20, inside the half size of (42, 28) given below; a point
    /// moved beyond that would leave the walled field.
    /// </summary>
    static readonly CargoRoute Road = new(
        [new(34, 18), new(24, 20), new(14, 14), new(7, 5)],
        [new(-4, 2), new(-15, 8), new(-26, 14)],
        [new(-34, 6), new(-32, -6), new(-22, -13)],
        [new(-10, -16), new(2, -13), new(13, -17)]);

    /// <summary>
    /// The first Stones covers the whole field with basalt, and the second lays pale stones on
    /// about one in five of the same places. Both need the explicit lies, since without it stones
    /// go only on bare ground, and none is bare before Road.
    /// </summary>
    public static readonly LandLook Embers = InfernoPlace.Embers with
    {
        Half = new(42, 28),
        Road = Road,
        Palette = InfernoPlace.Embers.Palette with { Ground = InfernoPlace.Bed },
        Plan = new FieldPlan()
            .Put(LavaPool, (-19, -2), (23, 8, 70, 1.1f), (2, -5, 150, 0.9f), (-6, 15, 220), (24, -12, 20, 1.2f))
            .Put(Organ, (-12, 22), (12, -4, 40), (-34, -19, 100), (34, 1, 160), (-36, 21, 20, 0.8f), (5, 21, 0, 0.8f))
            .Put(Horns, (-8, -6), (33, -20, 15), (-26, 3, -15))
            .Put(Crucible, (17, 1.5f, 10))
            .Put(Urn, (-1, 9), (-12, -9), (17, -10), (30, 12), (-20, 20))
            .Put(OreBarrel, (9, 11), (29, -4), (5, -20), (-28, -18)),
        Ground = floor => floor
            .Stones(InfernoPlace.Basalt, radius: 1.5f, lies: _ => true)
            .Stones(InfernoPlace.Pale, radius: 1.5f, missing: 0.8f, lies: _ => true)
            .Beds(InfernoPlace.Bed, margin: 0.6f)
            .Road(Slag, Road).Ruts(Ruts, Road)
            .LitBy(LavaPool.Mesh, 0xA8582C, radius: 9)
            .Strew(onBare: false, (Crack, 22), (Pebbles, 28), (Bone, 8)),
    };
}
