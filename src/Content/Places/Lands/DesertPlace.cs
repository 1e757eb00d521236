/*
 * Builds one LandLook, the description of a land: the size of its field, its obstacles, colours,
 * music, light, ground and weather. Plan is put together once, when the class is initialised.
 * Ground, Light and Weather are lambdas, which run only when somebody calls them, and the first of
 * them reads Trail and the colours at that time. The ground is a chain of layers in which a later
 * call paints over an earlier one, so the order of the calls is part of the picture.
 */
using static Content.DesertObstacles;
using static Content.DesertProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>
/// A dried-up lake in a red canyon, with a caravan's trail, an oasis and the bones of a giant. It is wide and open, so that
/// there is room to cross the line of whatever rolls by.
/// </summary>
public static class DesertPlace
{
    /// <summary>
    /// Lee serves twice, for the ruts of the trail and for the dunes, where it is paired with
    /// Crest, so a new value changes both.
    /// </summary>
    public const uint Damp = 0xE8BF7E, Lee = 0xDFB174, Crest = 0xFADFA6, RedSand = 0xE8B880, Shaded = 0xDCAE74;
    const uint Shore = 0xF8E0AE, Mud = 0xD6AE7C, Clay = 0xF2E0BC, Scrub = 0xCCCC84;

    /// <summary>
    /// Both ends lie at x = ±49, which is 3 beyond the half width of 46, so that the trail runs off
    /// the field instead of stopping on it.
    /// </summary>
    static readonly Vector2[] Trail =
        [new(-49, -9), new(-34, -14), new(-20, -9), new(-6, -12), new(10, -9), new(24, -2), new(36, 1), new(49, -3)];

    /// <summary>
    /// The trail is painted three times, from wide to narrow: 3.2 of Shore, 1.7 of Lee, 1.2 of
    /// Shore again. What stays visible of Lee is a rut of 0.25 on either side; in another order the
    /// widest strip would hide the rest. The oasis at (29, 13) is named three times, in Plan, in
    /// the Scrub clearing and in the test for the first Succulents, so move all three together.
    /// </summary>
    public static readonly LandLook Noon = new()
    {
        Half = new(46, 28),
        Plan = new FieldPlan()
            .Put(Skull, (-12, 7, -25))
            .Put(Ribcage, (-21, 11, 65))
            .Put(Oasis, (29, 13))
            .Put(Mesa, (13, 10, 0, 0.9f), (-36, 17, 60, 1.2f), (-37, -2, 140), (-4, 20, 200), (19, -18, 90, 1.15f), (37, -14, 20))
            .Put(Rocks, (11, -3.5f), (-27, -20, 70), (-9, -20, 160), (17, 21, 30), (40, 6, 110), (-24, 0, 220, 0.8f), (5, -20, 0, 0.8f))
            .Put(Wagon, (-15, -6, 15))
            .Put(Jar, (-18, -3), (23, 8), (33, 7), (6, 10), (-30, 8), (26, -9))
            .Put(Crate, (-11, -7), (-33, -10), (2, -14), (39, -3)),
        Palette = new(Ground: 0xF0CC8C, Verge: 0xD29A62, Beyond: 0xBC7A58, Mark: 0xD4A668, Accent: 0x7FAE78),
        Music = "music/desert",
        BossMusic = "music/boss-desert",
        Fence = BossFences.Tusks,
        Arena = BossArena.Lane(ArenaOrnaments.Serpent),
        Light = () => new()
        {
            ToSun = new(-0.45f, 1, -0.25f), Sun = new(0.97f, 0.96f, 0.94f), Shade = new(0.68f, 0.56f, 0.66f),
            Vignette = 0.16f, CrowdDusk = 0.35f,
            Fog = Colour.Hex(0xFFE9B0) with { A = 0.3f }, FogStart = 38, FogEnd = 70,
        },
        Ground = floor => floor
            .Patches(Damp, count: 10, radius: 3.2f, stretch: 1.5f)
            .Regions(RedSand, (-38, 10, 11, 18), (29, -19, 19, 8))
            .Beds(Shaded, margin: 0.8f)
            .Clearings(Scrub, (29, 13, 7))
            .Paths(Shore, width: 3.2f, Trail).Clearings(Shore, (0, 0, 7.2f))
            .Paths(Lee, width: 1.7f, Trail).Clearings(Mud, (0, 0, 6.4f))
            .Paths(Shore, width: 1.2f, Trail)
            .Stones(Clay, radius: 0.8f, missing: 0.06f, lies: at => at.Length() < 5.3f)
            .Dunes(Lee, Crest, count: 12)
            .Strew(at => Vector2.Distance(at, new(29, 13)) < 7, (Succulent, 6))
            .Strew(onBare: false, (Ripples, 40), (Pebbles, 22), (Succulent, 14), (Skeleton, 3), (Bone, 7)),
        Edge = [Boulder, Boulder, Boulder, Ribs, Wheel],
        Backdrop = [Stack, Stack, Stack, Cactus, Boulder],
        Weather = () => [Weather.Gusts(0xFFF6DC, rate: 10, speed: 7)],
    };
}
