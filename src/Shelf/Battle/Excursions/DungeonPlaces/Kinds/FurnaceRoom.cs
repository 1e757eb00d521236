/*
 * Defines a basic room of 32 by 16 units round two crucibles, and its three waves. Template reads
 * Look as the class initialises and so must follow it.
 */
using static Content.GroundMarks;
using static Content.InfernoObstacles;

namespace Content;

/// <summary>Two crucibles over a floor of hot plates.</summary>
static class FurnaceRoom
{
    /// <summary>
    /// Public because HearthRoom paves its floor with the same colour. As a constant it doesn't
    /// depend on which class initialises first.
    /// </summary>
    public const uint Flagstone = 0x5C4048;
    const uint Scorched = 0x3C2830;

    /// <summary>
    /// The doorways are staggered: west at z 2, east at z -2, north at x -6 and south at x 6. LitBy
    /// takes the mesh of the crucible that Put places, so the glow belongs to those two.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Furnace",
        Plan = new(
            "##N#####",
            "W#######",
            "#######E",
            "#####S##"),
        Furniture = new FieldPlan()
            .Put(Crucible, (-8, 0), (8, 0))
            .Put(Anvil, (0, 3.6f), (0, -3.6f))
            .Put(OreBarrel, (-13, -5.6f), (12.6f, 5.4f)),
        Palette = new(Ground: 0x5A3A3E, Verge: 0x6A4A50, Beyond: 0x3A2430, Mark: 0x46282E, Accent: 0xFFA04A),
        Light = DungeonLight.Of(sun: 0xFFE4D0, shade: 0xA86870, rim: 0x66403A, fog: 0x2C0E12),
        Ground = (floor, room) => floor
            .Stones(Flagstone, radius: 1.5f, lies: room.Within(1.4f))
            .Beds(Scorched, margin: 0.5f)
            .LitBy(Crucible.Mesh, 0xFFD080, radius: 8)
            .Strew(room.Within(1), (Crack, 24), (Pebbles, 14)),
    };

    /// <summary>
    /// Ten enemies in each wave. The spots on the middle line, at x 4 and 13 on either side, leave
    /// room for the crucibles at 8.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Basic(Look,
        new((FireFiend.Kind, [(-13, 4), (-13, -4), (13, 4), (13, -4), (-4, 5.6f), (4, 5.6f), (-4, -5.6f), (4, -5.6f), (-13, 0), (13, 0)])),
        new((DevilShooter.Kind, [(-13, 0), (13, 0)]),
            (FireFiend.Kind, [(-5, 5.6f), (5, 5.6f), (-5, -5.6f), (5, -5.6f), (-4, 0), (4, 0), (-12, 5), (12, -5)])),
        new((DevilShooter.Kind, [(-12, 5), (12, -5), (-12, -5), (12, 5)]),
            (FireFiend.Kind, [(-13, 0), (13, 0), (-4, 0), (4, 0), (-5, 5.6f), (5, -5.6f)])));
}
