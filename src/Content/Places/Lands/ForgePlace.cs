/*
 * Describes a round forge as a LandLook, copied from InfernoPlace.Embers by "with". Whatever
 * Embers sets is set anew here, so a change to one of those values there does not reach this land;
 * only members that neither sets are shared, such as Fence. The plan lays its obstacles in rings
 * round (0, 0), and Ground draws circles round the same centre, so the radii of both must be
 * changed together. LitBy is given the meshes of the obstacles that the plan puts down.
 */
using static Content.GroundMarks;
using static Content.InfernoObstacles;
using static Content.InfernoPlace;
using static Content.InfernoProps;

namespace Content;

/// <summary>
/// The white-hot forge at the bottom of it all: a wheel, with channels of metal for spokes and crucibles on its rim. Its stone is
/// violet, so that neither a warning nor an enemy is lost on it, and furnaces with faces look on.
/// </summary>
public static class ForgePlace
{
    const uint WhiteHeat = 0xFFF0C8, Embering = 0xE87A28;
    /// <summary>
    /// Slate is both the ground and the Mark of the palette, so a mark drawn in that colour does
    /// not stand out from the ground.
    /// </summary>
    const uint Slate = 0x3C2C4C, Tile = 0x4A3A5C, Plate = 0x504066, Worn = 0x58486E;
    /// <summary>
    /// Soot has the same value as the palette's Verge, which is written out as a number there;
    /// change both to keep them alike.
    /// </summary>
    const uint Steel = 0x74628C, Hub = 0x62507C, Soot = 0x2C2038;

    /// <summary>
    /// Six channels and six crucibles are 60 degrees apart in their rings, and first: 30 turns the
    /// channels by half a step, into the gaps between the crucibles. Their yaw gets 90 more than
    /// the ring gives. The lists of circles share their end radii: Hub stops at 6.8, Steel runs to
    /// 7.6, Plate to 18.8, Steel to 19.6 and Worn to 24.4, so moving one border means editing two
    /// lists. The idols stand outside the half size of 42 by 30, for example at z = 36.2, and must
    /// move out if the field grows.
    /// </summary>
    public static readonly LandLook WhiteHot = Embers with
    {
        Half = new(42, 30),
        Plan = new FieldPlan()
            .Put(Channel, [.. Spot.Ring(6, radius: 13, first: 30).Select(spot => spot with { Yaw = spot.Yaw + 90 })])
            .Put(Crucible, Spot.Ring(6, radius: 22))
            .Put(Anvil, (-29, 0, 90), (29, 0, 90), (-19, 23), (19, -23))
            .Put(Organ, (-34, 20), (34, -20, 60), (18, 23, 20), (-18, -23, 100))
            .Put(LavaPool, (33, 18), (-33, -18, 90))
            .Put(OreBarrel, [.. Spot.Ring(6, radius: 18), (-33, 5), (33, -5), (27, 23), (-26, -24)])
            .Put(Idol(0xC89058), (0, 36.2f, 180, 0.9f), (-24, 34.4f, 170, 0.5f), (24, 34.4f, 190, 0.5f),
                (-47.2f, 4, 150, 0.8f), (47.2f, 4, 210, 0.8f),
                (-46, 22, 150, 0.5f), (46, 22, 210, 0.5f), (-46, -18, 150, 0.5f), (46, -18, 210, 0.5f)),
        Arena = BossArena.Field(ArenaOrnaments.Sun),
        IsDark = true,
        Palette = new(Slate, Verge: 0x2C2038, Beyond: 0x3A3262, Mark: Slate, Accent: WhiteHeat),
        Music = "music/inferno-2",
        BossMusic = "music/boss-inferno-2",
        Light = () => new()
        {
            Sun = new(1.2f, 1.2f, 1.15f), Shade = new(0.64f, 0.62f, 0.86f), Rim = new(0.4f, 0.34f, 0.24f), Vignette = 0.2f,
            CrowdDusk = 0.1f,
            Fog = Colour.Hex(0x8C6CE0) with { A = 0.4f }, FogStart = 36, FogEnd = 70,
        },
        Ground = floor => floor
            .Stones(Tile, radius: 1.5f, lies: at => at.Length() > 26)
            .Circles(Plate, missing: 0, 7.6f, 10.4f, 13.2f, 16, 18.8f)
            .Circles(Worn, missing: 0.04f, 19.6f, 22, 24.4f)
            .Circles(Steel, missing: 0, 6.8f, 7.6f).Circles(Steel, missing: 0, 18.8f, 19.6f)
            .Circles(Hub, missing: 0, 0.6f, 2.4f, 4.6f, 6.8f)
            .Beds(Soot, margin: 0.4f)
            .LitBy(Channel.Mesh, 0xC0A060, radius: 7).LitBy(Crucible.Mesh, 0xFFD080, radius: 6.5f)
            .LitBy(LavaPool.Mesh, 0xA8582C, radius: 9)
            .LavaMoat(Paint.Glowing(0xC0662A, 0.3f), Paint.Glowing(0xECA850, 0.35f), crust: 0x40304E, light: 0xC87038)
            .Strew(onBare: false, (Crack, 24), (Pebbles, 20)),
        Edge = [Rubble, Chain, Fissure(Embering)],
        Backdrop = [Columns, Columns, Vent(Embering)],
        Weather = () => [Weather.Motes(WhiteHeat, lift: 3, rate: 50, size: 0.15f)],
    };
}
