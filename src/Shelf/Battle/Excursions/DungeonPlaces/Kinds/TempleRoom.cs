/*
 * Defines a basic room of 32 by 16 units in two halves, and its three waves. Look must stay above
 * Template, which reads it during initialisation.
 */
using static Content.DesertObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>A buried temple in two halves, with a causeway between them.</summary>
static class TempleRoom
{
    /// <summary>
    /// The blanks in the first and last rows cut the floor down to a causeway of 8 by 8 units about
    /// the middle. The third patch of slabs covers it, and the other two cover the halves.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Temple",
        Plan = new(
            "#N#  ###",
            "########",
            "W######E",
            "###  #S#"),
        Furniture = new FieldPlan()
            .Put(Obelisk, (-11, -2.6f), (11, 2.6f))
            .Put(Jar, (-14.4f, 6), (-5.6f, -6.2f), (14, -6.2f), (5.8f, 6)),
        Palette = new(Ground: 0xB2946A, Verge: 0xA8845C, Beyond: 0x5E4434, Mark: 0x9A7C54, Accent: 0x7FD8C0),
        Light = DungeonLight.Of(sun: 0xFFEFD0, shade: 0x9A7C90, rim: 0x54402C, fog: 0x241410),
        Ground = (floor, room) => floor
            .Slabs(0xC0A276, side: 2, missing: 0.08f, (-10, 0, 5, 7), (10, 0, 5, 7), (0, 0, 5, 3))
            .Beds(0xA0825A, margin: 0.5f)
            .Strew(room.Within(1), (Ripples, 24), (Crack, 12), (Gravel, 12)),
    };

    /// <summary>
    /// Waves of 10, 10 and 8. The spots are all at least 6 from the middle in x, so enemies start
    /// in the halves and none on the causeway.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Basic(Look,
        new((CommonCactus.Kind, [(-14, 4), (-14, -4), (-6, 5), (-6, -5), (14, 4), (14, -4), (6, 5), (6, -5), (-14, 0), (14, 0)])),
        new((BigCactus.Kind, [(-13, 0), (13, 0)]),
            (CommonCactus.Kind, [(-7, 5), (7, -5), (-7, -5), (7, 5), (-13, 5), (13, -5), (-13, -5), (13, 5)])),
        new((SandGolem.Kind, [(-13, 0), (13, 0)]), (CommonCactus.Kind, [(-10, 6), (10, -6), (-10, -6), (10, 6), (-6, 0), (6, 0)])));
}
