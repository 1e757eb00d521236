/*
 * Describes a land split in two by a river of lava, as a LandLook from which ForgePlace also makes
 * a copy. River is the shared line: Ground paints the stream along it, and IsBasalt tests on which
 * side of it a point lies, to choose between basalt and ash for stones and marks. The plan does
 * not read River; the dragon's parts are placed along it by hand. No Fence is set, so LandLook's
 * own default holds.
 */
using static Content.GroundMarks;
using static Content.InfernoObstacles;
using static Content.InfernoProps;

namespace Content;

/// <summary>
/// A stone dragon swims through a river of cooled lava, round a causeway of blue basalt; beyond lie the ashes. The ground is cool, so
/// that all that burns on it shows.
/// </summary>
public static class InfernoPlace
{
    /// <summary>
    /// Bed is the dark ground that shows between the basalt stones; it also lies under the
    /// obstacles and the altar.
    /// </summary>
    public const uint Basalt = 0x465268, Pale = 0x50607A, Bed = 0x2C3346;
    /// <summary>
    /// Ash is the palette's Ground, so it is what remains wherever IsBasalt is false and nothing
    /// else is painted.
    /// </summary>
    const uint Ash = 0x665F60, Altar = 0x60708A;
    const uint Lava = 0xF4D088, Glow = 0xD8641C, Bank = 0x2A2C3C, Vein = 0x886630, Crust = 0x343444;

    /// <summary>From the left edge to the bottom. What lies below it is basalt.</summary>
    static readonly Vector2[] River =
    [
        new(-41, -13), new(-33, -15), new(-25, -11), new(-18, -1), new(-11, 9), new(-1, 14), new(10, 12), new(17.5f, 5),
        new(20.5f, -4), new(21, -15), new(26, -23), new(32, -33),
    ];

    /// <summary>
    /// When River changes, the dragon and the pool at (21, -16.4) must be moved by hand: the coil
    /// at (4.2, 13.1), for instance, sits on the leg from (-1, 14) to (10, 12). Bank is painted
    /// before Vein and is wider, 8 against 5.4, which leaves an edge of 1.3 on either side. Pale
    /// comes after Basalt with the same radius and 0.8 of its stones missing, so about a fifth of
    /// the stones look lighter.
    /// </summary>
    public static readonly LandLook Embers = new()
    {
        Half = new(38, 28),
        Plan = new FieldPlan()
            .Put(DragonHead, (20.4f, -4.6f, 182, 1.25f))
            .Put(DragonCoil, (15.2f, 7, 48, 1.1f), (4.2f, 13.1f, 8, 1.1f), (-8.1f, 10.3f, -34), (-16.3f, 1.5f, -55, 0.9f),
                (-22.2f, -6.9f, -52, 0.7f))
            .Put(DragonTail, (-28.5f, -12.7f, -30))
            .Put(LavaPool, (21, -16.4f, 20, 1.4f), (-27, 16, 70, 1.1f), (30, 17, 220))
            .Put(Organ, (-6, -12, 100), (-18, -20, 20), (8, -20, 60), (31, 2, 160), (-31, 3, 70, 0.85f), (-10, 21, 40), (15, 21, 0, 0.8f))
            .Put(Urn, (6, -9), (-9, -17), (-13, -5), (28, -8), (-3, 20), (30, -20), (-20, 19), (24, 11)),
        Arena = BossArena.Court(ArenaOrnaments.Sun),
        IsDark = true,
        Palette = new(Ground: Ash, Verge: 0x30262E, Beyond: 0x44262E, Mark: 0x4A464C, Accent: Lava),
        Music = "music/inferno",
        BossMusic = "music/boss-inferno",
        Light = () => new()
        {
            Sun = new(1.1f, 1.04f, 1), Shade = new(0.66f, 0.56f, 0.62f), Rim = new(0.4f, 0.18f, 0.06f), Vignette = 0.35f, CrowdDusk = 0.1f,
        },
        Ground = floor => floor
            .Plain(Bed, IsBasalt)
            .Stones(Basalt, radius: 1.5f, lies: IsBasalt)
            .Stones(Pale, radius: 1.5f, missing: 0.8f, lies: IsBasalt)
            .Paths(Bank, width: 8, River).Paths(Vein, width: 5.4f, River)
            .Stones(Crust, radius: 1.1f)
            .Beds(Bed, margin: 0.6f)
            .Clearings(Bed, (0, 0, 4))
            .Circles(Altar, missing: 0, 0.6f, 1.9f, 3.3f)
            .LitBy(LavaPool.Mesh, 0xA07030, radius: 9)
            .LavaMoat(Paint.Glowing(0xB85A20, 0.3f), Paint.Glowing(0xE08830, 0.3f), crust: 0x3C2E38, light: 0xC06A30)
            .Strew(at => IsBasalt(at) && floor.IsOpen(at), (Crack, 12), (Pebbles, 14))
            .Strew(at => !IsBasalt(at) && floor.IsOpen(at), (Ripples, 50), (Pebbles, 14), (Bone, 10), (Ember, 9)),
        Edge = [Rubble, Rubble, Chain, Fissure(Glow)],
        Backdrop = [Columns, Columns, Vent(Glow), Fissure(Glow)],
        Weather = () => [Weather.Motes(0xFFB45A, lift: 2, rate: 36, size: 0.15f)],
    };

    /// <summary>
    /// Strew takes a mark as a method of a builder and a palette, which leaves no room for a paint
    /// or a width, so this wraps Crack to fix both. The palette is ignored, and the glow is the
    /// same in any land.
    /// </summary>
    static void Ember(MeshBuilder m, Palette palette) => Crack(m, Paint.Glowing(0xB88844, 0.3f), width: 0.08f);

    /// <summary>
    /// Finds the leg of River whose span of X holds the point and compares the point's Y with the
    /// height of the line there. For (0, 0) that is the leg from (-1, 14) to (10, 12), with a
    /// height of about 13.8, so it is basalt; (0, 20) is not. The points of River must rise in X,
    /// as a leg that runs back or straight up matches nothing. A span includes its start but not
    /// its end, so a joint belongs to one leg. Left of -41 and from 32 on, the answer is false.
    /// </summary>
    static bool IsBasalt(Vector2 at) => River.Zip(River.Skip(1))
        .Any(leg => at.X >= leg.First.X && at.X < leg.Second.X
            && at.Y < float.Lerp(leg.First.Y, leg.Second.Y, Maths.InverseLerp(leg.First.X, leg.Second.X, at.X)));
}
