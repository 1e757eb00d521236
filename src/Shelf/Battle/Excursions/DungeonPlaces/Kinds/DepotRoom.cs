/*
 * Defines a basic room of 28 by 16 units with barricades and a lane of stripes, and its three
 * waves. Look takes Stripes as a layer of its floor, and Template, declared after Look because it
 * reads it, makes the room.
 */
using static Content.CityObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>A store under the city, barricaded by people who never left.</summary>
static class DepotRoom
{
    /// <summary>
    /// Plan and furniture look much the same after half a turn. The north doorway is centred on x
    /// -4 and the south one on x 4, so a change on one side usually wants its counterpart on the
    /// other.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Depot",
        Plan = new(
            "##N####",
            "#######",
            "W#####E",
            "####S##"),
        Furniture = new FieldPlan()
            .Put(Barricade, (-6.4f, 2.4f), (6.4f, -2.4f))
            .Put(Planter, (6, 3.6f), (-6, -3.8f))
            .Put(Bin, (-12.6f, 6.2f), (12.4f, -6.2f))
            .Put(Carton, (12.2f, 6), (-12.4f, -6)),
        Palette = new(Ground: 0x767C94, Verge: 0x6A7090, Beyond: 0x383C54, Mark: 0x646A82, Accent: 0xFF6AD5),
        Light = DungeonLight.Of(sun: 0xFAF2FF, shade: 0x7A78B8, rim: 0x44304E, fog: 0x140E24),
        Ground = (floor, room) => floor
            .Slabs(0x7F859D, side: 4, missing: 0, (0, 0, 7, 4))
            .Layer(Stripes)
            .Strew(room.Within(1), (Litter, 26), (Puddle, 8), (Manhole, 3), (Crack, 14)),
    };

    /// <summary>
    /// Waves of 10, 11 and 9. The later ones put a zombie in the very middle, so furniture placed
    /// there would stand on its spot.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Basic(Look,
        new((Zombie.Kind, [(-12, 4), (-12, -4), (12, 4), (12, -4), (0, 6), (0, -6), (-4, 6), (4, -6), (-12, 0), (12, 0)])),
        new((ZombieShooter.Kind, [(-12, 0), (12, 0)]),
            (Zombie.Kind, [(-9, 6), (0, 6), (9, 6), (-9, -6), (0, -6), (9, -6), (-12, 4), (12, -4), (0, 0)])),
        new((FatZombie.Kind, [(0, 5.6f)]), (ZombieShooter.Kind, [(-12, -2), (12, 2)]),
            (Zombie.Kind, [(-6, 6), (6, -6), (0, -6), (-12, 2), (12, -2), (0, 0)])));

    /// <summary>Lanes for carts that no longer come.</summary>
    static void Stripes(MeshBuilder m)
    {
        // Thirteen dashes from x -12 to 12, each 1.1 long with a gap of 0.9. The last ends at
        // 12.55, short of the wall at 14.
        for (int i = -6; i <= 6; i++) m.Quad(0x9C9484, new(i * 2, 0, 0), new(1.1f, 0.18f));
    }
}
