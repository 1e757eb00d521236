using static Content.GroundMarks;
using static Content.InfernoObstacles;
using static Content.InfernoProps;

namespace Content;

/// <summary>An island of basalt in a moat of lava. A cooled stream crosses it, and has left a chain of pools to run between.</summary>
public static class InfernoPlace
{
    public const uint Flagstone = 0x5C4048, Ash = 0x644A52, Altar = 0x725660, Scorched = 0x3C2830;
    const uint Lava = 0xF4C484, Cooling = 0x6E2E34, Bank = 0x6A3C38, Crust = 0x4A3038;

    static readonly Vector2[] Stream =
        [new(-41, -14), new(-28, -9), new(-22, 3), new(-12, 10), new(2, 13), new(14, 7), new(24, 11), new(41, 21)];

    public static readonly LandLook Embers = new()
    {
        Half = new(38, 28),
        Plan = new FieldPlan()
            .Put(LavaPool, (-28, -8), (-13, 8.5f, 70), (13, 8, 150, 0.9f), (29, 14, 220, 1.1f), (19, -16, 20, 1.2f))
            .Put(Organ, (-22, 18), (0, 20, 40), (-13, -8, 100), (27, -3, 160), (-24, -20, 20), (16, 21, 0, 0.8f), (-31, 8, 70, 0.85f))
            .Put(Horns, (9, -6), (-4, -18, 15), (30, -20, -15))
            .Put(Urn, (6, -9), (-8, -15), (-18, -2), (20, 2), (-8, 17), (26, -18), (-30, 16), (8, -20)),
        Arena = BossArena.Court(ArenaOrnaments.Sun),
        IsDark = true,
        Palette = new(Ground: 0x452C34, Verge: Paint.Glowing(0xD8AC70, 0.4f), Beyond: 0x44262E, Mark: 0x452C34, Accent: Lava),
        Music = "music/inferno",
        Light = () => new()
        {
            Sun = new(1.1f, 1, 1), Shade = new(0.74f, 0.5f, 0.54f), Rim = new(0.4f, 0.14f, 0.06f), Vignette = 0.35f, CrowdDusk = 0.1f,
        },
        Ground = floor => floor
            .Patches(Cooling, count: 9, radius: 3.6f)
            .Stones(Flagstone, radius: 1.5f, lies: _ => true)
            .Stones(Ash, radius: 1.5f, missing: 0.8f, lies: _ => true)
            .Paths(Bank, width: 5.2f, Stream).Paths(Cooling, width: 3.6f, Stream)
            .Stones(Crust, radius: 0.75f)
            .Beds(Scorched, margin: 0.6f)
            .Clearings(floor.Palette.Ground, (0, 0, 4))
            .Circles(Altar, missing: 0, 0.6f, 1.9f, 3.3f)
            .LitBy(LavaPool.Mesh, 0xA8582C, radius: 9)
            .Strew(onBare: false, (Crack, 22), (Pebbles, 28), (Bone, 8)),
        Edge = [Rubble, Rubble, Chain, Fissure(Lava)],
        Backdrop = [Columns, Columns, Vent(Lava), Fissure(Lava)],
        Weather = () => [Weather.Motes(0xFF9A4A, lift: 2, rate: 36, size: 0.15f)],
    };
}
