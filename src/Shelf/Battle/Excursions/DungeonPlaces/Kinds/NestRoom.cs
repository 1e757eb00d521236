/*
 * Defines a basic room of 28 by 20 units round a pit, and its three waves. Look draws Webs as a
 * layer of the floor, between the stones and the beds. Template reads Look during initialisation,
 * so it stays below it.
 */
using static Content.ForestObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>A cavern round a pit, over which the spiders have spun.</summary>
static class NestRoom
{
    const uint Silk = 0x8FA08C;

    /// <summary>
    /// The blank in the third row is the pit, a hole of 4 by 4 units about the middle. Inside the
    /// bounds of a plan, such a gap gets only a low kerb.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Nest",
        Plan = new(
            "###N###",
            "W######",
            "### ###",
            "######E",
            "###S###"),
        Furniture = new FieldPlan()
            .Put(Toadstools, (-8.4f, -3.6f), (8.2f, 3.4f, 140))
            .Put(Menhir, (-8, 5, 20), (8, -5, 70))
            .Put(Urn, (-12.4f, -8.4f), (12, 8.2f)),
        Palette = new(Ground: 0x5F7866, Verge: 0x5E7264, Beyond: 0x2E4238, Mark: 0x4E6656, Accent: 0xC8D47A),
        Light = DungeonLight.Of(sun: 0xF2FFE8, shade: 0x6C8C94, rim: 0x32503C, fog: 0x0A1C18),
        Ground = (floor, room) => floor
            .Stones(0x6B8470, radius: 1.3f, missing: 0.25f, lies: room.Within(1.3f))
            .Layer(Webs)
            .Beds(0x526A58, margin: 0.6f)
            .Strew(room.Within(1), (Tuft, 40), (Bone, 14), (Pebbles, 20)),
    };

    /// <summary>
    /// Waves of 11, 14 and 8. No spot may come within the pit, which reaches 2 units from the
    /// middle along each axis; the nearest are at x 5 and -5.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Basic(Look,
        new((CommonSpider.Kind, [.. Spot.Ring(9, radius: 5.8f), (-12, 6), (12, -6)])),
        new((CommonSpider.Kind,
        [
            (-12, 8), (-6, 8), (0, 8), (6, 8), (12, 8), (-12, -8), (-6, -8), (0, -8), (6, -8), (12, -8), (-12, 0), (12, 0), (-5, 0), (5, 0),
        ])),
        new((ChampionSpider.Kind, [(0, 7)]), (CommonSpider.Kind, [(-11, -2), (11, 2), (0, -7), (-5, -7), (5, -7), (-12, 8), (12, -8)])));

    /// <summary>Threads from the pit's rim to the walls, and others across them.</summary>
    static void Webs(MeshBuilder m)
    {
        const int Threads = 16;
        for (int i = 0; i < Threads; i++)
        {
            // Threads are 22.5 degrees apart. The half step starts them at 11.25, so none runs
            // straight along an axis.
            float yaw = 360f / Threads * (i + 0.5f);
            m.In(default, new(0, yaw, 0), () =>
            {
                // Reaches from 3.1 to 8.1 units out. The pit's corners are 2.83 from the middle,
                // so no thread hangs over the hole.
                m.Quad(Silk, new(0, 0, 5.6f), new(0.07f, 5));
                // Cross threads lengthen outwards as the long ones spread: 1.3 at a distance of
                // 3.6, where the gap is about 1.4, and 2.68 at 7.2, where it is about 2.8.
                for (int ring = 0; ring < 4; ring++) m.Quad(Silk, new(0.42f + 0.22f * ring, 0, 3.6f + 1.2f * ring),
                    new(1.3f + 0.46f * ring, 0.06f), new(0, 11, 0));
            });
        }
    }
}
