/*
 * Defines a basic room of 28 by 16 units with pillars along a carpet, and its three waves of
 * enemies. Template hands Look to DungeonRoom.Basic while the class initialises, so Look has to
 * stay declared above it.
 */
using static Content.ForestObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>A cloister whose pillars still stand; the stones between them have learnt to walk.</summary>
static class CloisterRoom
{
    /// <summary>
    /// The last row of the plan lacks its outer cells, and the second patch of slabs is narrower to
    /// suit. The carpet lies at z 0.3, midway between the pillar rows at 3 and -2.4. Its inner
    /// strip is raised by 0.0004 so that the two quads don't flicker, and leaves a border of 0.3 on
    /// either side.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Cloister",
        Plan = new(
            "###N###",
            "W#####E",
            "#######",
            " ##S## "),
        Furniture = new FieldPlan()
            .Put(Pillar, (-9, 3), (-4.5f, 3), (4.5f, 3), (9, 3), (-4.5f, -2.4f), (4.5f, -2.4f))
            .Put(Urn, (-12.6f, 6.4f), (12.2f, 6.2f)),
        Palette = new(Ground: 0x7E7A6E, Verge: 0x8A8474, Beyond: 0x4A463C, Mark: 0x6A665A, Accent: 0xC8D4FF),
        Light = DungeonLight.Of(sun: 0xFFF4E0, shade: 0x7E7CA4, rim: 0x443C34, fog: 0x1A1620),
        Ground = (floor, room) => floor
            .Slabs(0x8E8A7C, side: 2, missing: 0.1f, (0, 2, 13, 6), (0, -6, 9, 2))
            .Layer(m => m.Quad(0x6E4A5C, new(0, 0, 0.3f), new(25, 2.2f)).Quad(0x805A6C, new(0, 0.0004f, 0.3f), new(25, 1.6f)))
            .Beds(0x6E6A5E, margin: 0.4f)
            .Strew(room.Within(1), (Crack, 16), (Leaves, 14), (Pebbles, 14)),
    };

    /// <summary>
    /// Waves of 10, 12 and 8. Spots at x 12 or -12 stay above z -4, since there is no floor in the
    /// corners below.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Basic(Look,
        new((Imp.Kind, [(-12, 5), (-12, 0), (12, 5), (12, 0), (0, 6), (-6.7f, 5.6f), (6.7f, 5.6f), (0, -5), (-7, -5.6f), (7, -5.6f)])),
        new((FireMage.Kind, [(-12, 6), (12, 6)]),
            (Imp.Kind, [(-6.7f, 0), (6.7f, 0), (0, -5.6f), (-12, -2), (12, -2), (0, 6), (-7, 6), (7, 6), (-7, -5.6f), (7, -5.6f)])),
        new((Golem.Kind, [(-12, 0.3f), (12, 0.3f)]), (FireMage.Kind, [(-7, 6), (7, 6)]),
            (Imp.Kind, [(-7, -5.6f), (7, -5.6f), (0, 6), (0, -5.6f)])));
}
