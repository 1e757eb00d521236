/*
 * Describes a churchyard as a LandLook, whose graves are computed and whose other obstacles are
 * placed by hand. Static fields are initialised from top to bottom, and the plan reads Lamp,
 * Columns and Rows at once, so these must stay above Moonlit, or they would still be null. Walks
 * is read only when Ground runs. HauntedGraveyardPlace copies Moonlit and uses several of the
 * colours, so changes here can show there too.
 */
using static Content.GraveyardObstacles;
using static Content.GraveyardProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A churchyard by moonlight: two cobbled walks part four quarters, in whose rows of graves the dead rise.</summary>
public static class GraveyardPlace
{
    /// <summary>
    /// Soil, Mortar, Cobble, Hewn and Shaded also paint the ground of HauntedGraveyardPlace; Moss
    /// is used only here.
    /// </summary>
    public const uint Moss = 0x61808A, Soil = 0x66718A, Mortar = 0x626C86, Cobble = 0x7E8AA4, Hewn = 0x8792AC, Shaded = 0x5A6A82;

    /// <summary>
    /// The walks cross at (0, 0), under the round clearing, and end 3 outside the field on each
    /// side.
    /// </summary>
    static readonly Vector2[][] Walks =
    [
        [new(0, -31), new(-1, -14), new(0, 0), new(1, 14), new(0, 31)],
        [new(-43, 1), new(-20, -1), new(0, 0), new(20, 1), new(43, -1)],
    ];

    /// <summary>
    /// One mesh goes to the plan, to LitBy and to Edge. Use this field rather than a second call of
    /// Lantern, so that the light is tied to the very mesh that was put down.
    /// </summary>
    static readonly Mesh Lamp = Lantern(0xFFE6B0);
    /// <summary>
    /// Distances from the middle, for one quarter only. They start at 6 and 5.5, which keeps the
    /// walks free, and end 4.5 inside the field both ways. The columns stand 3.5 apart in groups,
    /// with gaps of 6 between the groups.
    /// </summary>
    static readonly float[] Columns = [6, 9.5f, 13, 19, 22.5f, 26, 32, 35.5f], Rows = [5.5f, 11.5f, 17.5f, 23.5f];

    /// <summary>
    /// Every column and row is mirrored into the four quarters: 8 × 4 × 4 makes 128 spots. Only the
    /// signs of the small ring's points count, so (6, 5.5) with a quarter of positive X and
    /// negative Z becomes (6, -5.5). The ring has to start at 45 degrees: from 0 its points would
    /// lie on the axes, where a coordinate near zero has no useful sign.
    /// </summary>
    public static readonly LandLook Moonlit = new()
    {
        Half = new(40, 28),
        Plan = new FieldPlan()
            .Put(Crypt, (-14, 13), (27, 18), (22, -17), (-30, -17))
            .Put(Angel, (8.5f, 7.5f), (-8.5f, -7))
            .Put(Railing, (-24, 4), (22, -4), (5, 20, 90), (-5, -19, 90))
            .Put(Tomb, (13, -8, 10), (-21, -10), (18, 10, -8), (-33, 10, 90))
            .Put(GallowsTree, (-26, 20), (33, 7, 120), (11, -20, 200), (33, -10, 40))
            .Put(Lamp, [.. Spot.Ring(4, radius: 5, first: 45), (-16, 2), (16, 2.6f), (-32, -2), (32, -2.2f), (3, 14), (-3, -13)])
            .Put(Urn, (-10.5f, 9), (16, -5), (-17, -3.5f), (24, 14), (-3.5f, 18), (18, -19), (-27, -13), (29, 3))
            .Bury(from x in Columns
                  from z in Rows
                  from quarter in Spot.Ring(4, radius: 1, first: 45)
                  select new Spot(MathF.CopySign(x, quarter.X), MathF.CopySign(z, quarter.Z))),
        Palette = new(Ground: 0x6B7D92, Verge: 0x505C78, Beyond: 0x3E506A, Mark: 0x526A7A, Accent: 0xB9A4FF),
        Music = "music/graveyard",
        BossMusic = "music/boss-graveyard",
        Fence = BossFences.Railing,
        Arena = BossArena.Court(ArenaOrnaments.Clock),
        IsDark = true,
        Light = () => new()
        {
            Sun = new(1.02f, 1.08f, 1.14f), Shade = new(0.5f, 0.54f, 0.78f), Rim = new(0.2f, 0.26f, 0.4f),
            Vignette = 0.35f, CrowdDusk = 0.4f,
            Fog = Colour.Hex(0x8FA2CC) with { A = 0.4f }, FogStart = 38, FogEnd = 70,
        },
        Ground = floor => floor
            .Patches(Soil, count: 10, radius: 3)
            .Patches(Moss, count: 16, radius: 2.6f)
            .Beds(Shaded, margin: 0.7f)
            .Paths(Mortar, width: 3, Walks)
            .Stones(Cobble, radius: 0.58f, missing: 0.14f)
            .Clearings(Mortar, (0, 0, 4.6f))
            .Circles(Hewn, missing: 0.05f, 0.5f, 1.5f, 2.6f, 3.7f)
            .Graves(OpenGrave)
            .LitBy(Lamp, 0xD8A040, radius: 5.5f)
            .Strew(onBare: false, (Tuft, 40), (Grass, 36), (Flowers, 14), (Bone, 8), (Leaves, 10)),
        Edge = [Fence, Fence, Fence, Lamp],
        Backdrop = [DeadTree, Cypress, Cypress, Cross, Headstone, Headstone],
        Orderly = true,
        Weather = () => [Weather.Mist(0xC0CCF4), Weather.Motes(0xCFC4FF, lift: 0.5f, rate: 10)],
    };
}
