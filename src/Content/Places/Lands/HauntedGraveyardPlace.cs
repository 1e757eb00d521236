/*
 * Derives a marshy burial ground from GraveyardPlace.Moonlit by "with", keeping its BossMusic, its
 * Fence and most of its palette. Graves, tombs, lamps and the walk all lie on rings round (0, 0),
 * whose radii are chosen to fit between each other. The graves are computed from Rings and cut off
 * near the rim. Rings and Lamp are read while the plan is built, so they must be declared above
 * Haunted.
 */
using static Content.GraveyardObstacles;
using static Content.GraveyardProps;
using static Content.GroundMarks;
using static Content.GraveyardPlace;

namespace Content;

/// <summary>A burial ground that the marsh has taken: rings of graves round an old altar, between bogs and dead trees.</summary>
public static class HauntedGraveyardPlace
{
    const uint Marsh = 0x5E8480;
    /// <summary>
    /// Used for Half and for the limit on the graves, so that both follow when the field is
    /// resized.
    /// </summary>
    const int HalfWidth = 44, HalfDepth = 30;

    /// <summary>Between two graves of a ring.</summary>
    const float GraveGap = 5.5f;

    /// <summary>
    /// The lamp of GraveyardPlace is private, so this land has its own. Plan, LitBy and Edge must
    /// all be given this one.
    /// </summary>
    static readonly Mesh Lamp = Lantern(0xC8F08A);
    /// <summary>
    /// The step from 12.5 to 21.5 is wider than the others, to make room for the lamps at 15 and
    /// the walk at 17. The tombs at 9.8 fit between the first two rings.
    /// </summary>
    static readonly float[] Rings = [7, 12.5f, 21.5f, 27, 33, 39, 45];

    /// <summary>
    /// A path is an open line, so the last point repeats the first, at yaw 0, to close the circle.
    /// If the radius changes, both numbers must.
    /// </summary>
    static readonly Vector2[] RoundWalk = [.. Spot.Ring(48, radius: 17).Select(spot => spot.Point), new(0, 17)];

    /// <summary>
    /// The number of graves is the length of the ring divided by GraveGap, rounded down, so the
    /// real gap is never below 5.5. At radius 7 that is 43.98 / 5.5 = 7.99, so 7 graves, about 6.3
    /// apart. Starting at 3 * radius degrees turns each ring differently, by 21 for the first and
    /// 37.5 for the second, which keeps the graves from lining up. The filter then drops whatever
    /// is not within 41 by 27; of the ring of 45 only the pieces in the corners remain.
    /// </summary>
    public static readonly LandLook Haunted = Moonlit with
    {
        Half = new(HalfWidth, HalfDepth),
        Plan = new FieldPlan()
            .Put(Tomb, Spot.Ring(5, radius: 9.8f))
            .Put(Bog, (-24, 6), (24, -8, 90, 1.15f), (15, 21, 200, 0.85f), (-33, -18, 40, 1.2f), (-10, -22, 0, 0.8f), (35, 19, 140))
            .Put(GallowsTree, (-14, 20), (23, 7, 120), (-22, -11, 200), (9, -21, 40), (-36, 9, 80, 1.2f), (36, -20, 0, 1.2f))
            .Put(Crypt, (-30, 21, 20), (36, 2, -25))
            .Put(Angel, (0, 23), (21, -21, 20))
            .Put(Lamp, Spot.Ring(10, radius: 15, first: 18))
            .Put(Pumpkin, (-11, 9), (13, -4), (-19, 14), (28, 12), (3, -20), (-28, -5), (30, -14), (6, 20), (-20, -20))
            .Bury(Rings.SelectMany(radius => Spot.Ring((int)(MathF.Tau * radius / GraveGap), radius, first: 3 * radius))
                .Where(grave => MathF.Abs(grave.X) < HalfWidth - 3 && MathF.Abs(grave.Z) < HalfDepth - 3)),
        Arena = BossArena.Field(ArenaOrnaments.Moon),
        IsDark = true,
        Palette = Moonlit.Palette with { Beyond = 0x36504F, Accent = 0xC8F08A },
        Music = "music/graveyard-2",
        Light = () => new()
        {
            Sun = new(0.9f, 1.08f, 0.92f), Shade = new(0.4f, 0.58f, 0.58f), Rim = new(0.14f, 0.36f, 0.2f),
            Vignette = 0.45f, CrowdDusk = 0.4f,
            Fog = Colour.Hex(0x6FB88A) with { A = 0.45f }, FogStart = 38, FogEnd = 70,
        },
        Ground = floor => floor
            .Patches(Soil, count: 12, radius: 3)
            .Regions(Marsh, (-27, 4, 10, 8), (26, -9, 10, 8), (24, 21, 17, 6), (-24, -21, 19, 7))
            .Beds(Shaded, margin: 0.9f)
            .Paths(Mortar, width: 2.4f, RoundWalk)
            .Stones(Cobble, radius: 0.58f, missing: 0.35f)
            .Clearings(Mortar, (0, 0, 5))
            .Circles(Hewn, missing: 0.25f, 0.8f, 2, 3.1f, 4.2f)
            .Graves(OpenGrave)
            .LitBy(Lamp, 0xB0A030, radius: 6)
            .Strew(onBare: false, (Grass, 70), (Puddle, 10), (Bone, 14), (Clover, 14)),
        Edge = [Fence, Headstone, Lamp],
        Backdrop = [DeadTree, DeadTree, Cypress, Cross],
        Orderly = false,
        Weather = () => [Weather.Mist(0x9CE0A8), Weather.Motes(0xB8D8B0, lift: 0.7f)],
    };
}
