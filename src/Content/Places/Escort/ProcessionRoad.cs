/*
 * Derives an escort field from GraveyardPlace.Moonlit, with a looping road and a grid of graves
 * that leaves the road free. The graves do more than decorate: when a plan has them, GameLocations
 * takes its spawn points from them instead of searching out of sight.
 */
using static Content.GraveyardObstacles;
using static Content.GroundMarks;
using static Content.GraveyardProps;

namespace Content;

/// <summary>Once round the churchyard, from its lower gate. The dead rise on both sides of the way.</summary>
static class ProcessionRoad
{
    const uint Ruts = 0x5A647E;

    /// <summary>
    /// One mesh is both placed by the plan and named to LitBy. It must be set before Moonlit, which
    /// reads it.
    /// </summary>
    static readonly Mesh Lamp = Lantern(0xFFE6B0);

    static readonly CargoRoute Road = new(
        [new(0, -22), new(-1, -11), new(-9, -3), new(-20, -1)],
        [new(-27, 7), new(-22, 17), new(-10, 19)],
        [new(3, 18), new(13, 11), new(21, 2)],
        [new(28, -7), new(24, -17), new(13, -20)]);

    /// <summary>
    /// Bury tries 15 by 11 spots, 4.7 apart, reaching (±32.9, ±23.5), and drops those within 3.6 of
    /// a point of the way. Stones has no lies, so its cobbles fall on the bare road just painted,
    /// with mortar in the joints. Graves precedes Strew, which then keeps its marks off them.
    /// </summary>
    public static readonly LandLook Moonlit = GraveyardPlace.Moonlit with
    {
        Half = new(38, 28),
        Road = Road,
        Plan = new FieldPlan()
            .Put(Crypt, (-9, 8), (13, -7), (29, 16), (-28, -15))
            .Put(Angel, (4, 6))
            .Put(Tomb, (-17, -11, 10), (33, 4, 90), (-34, 16, 90))
            .Put(GallowsTree, (-13, -21), (20, 21, 120), (32.5f, -21, 40))
            .Put(Lamp, (4.5f, -15), (-14, 3), (-16, 22.5f), (8, 20.5f), (24, 8), (30.5f, -13), (18, -24.5f))
            .Put(Urn, (-4, 3), (8, -12), (-22, -6), (32, 11), (-32, 1), (25, -2.5f))
            .Bury(from x in Enumerable.Range(-7, 15)
                  from z in Enumerable.Range(-5, 11)
                  let spot = new Vector2(x * 4.7f, z * 4.7f)
                  where Road.Way.All(point => Vector2.Distance(point, spot) > 3.6f)
                  select new Spot(spot.X, spot.Y)),
        Ground = floor => floor
            .Patches(GraveyardPlace.Soil, count: 10, radius: 3)
            .Patches(GraveyardPlace.Moss, count: 16, radius: 2.6f)
            .Beds(GraveyardPlace.Shaded, margin: 0.7f)
            .Road(GraveyardPlace.Mortar, Road)
            .Stones(GraveyardPlace.Cobble, radius: 0.58f, missing: 0.3f)
            .Ruts(Ruts, Road)
            .Graves(OpenGrave)
            .LitBy(Lamp, 0xD8A040, radius: 5.5f)
            .Strew(onBare: false, (Tuft, 40), (Grass, 36), (Flowers, 14), (Bone, 8), (Leaves, 10)),
    };
}
