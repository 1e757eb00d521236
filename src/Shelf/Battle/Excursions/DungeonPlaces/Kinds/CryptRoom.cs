/*
 * Defines a basic room of 28 by 20 units with tombs round a central angel, and its three waves.
 * The static fields initialise from top to bottom: Look places Lamp, and Template reads Look, so
 * their order matters.
 */
using static Content.GraveyardObstacles;
using static Content.GraveyardProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A burial chamber, where the dead rise between the tombs.</summary>
static class CryptRoom
{
    /// <summary>
    /// One mesh for both Put and LitBy, so that the floor is lit by the very lanterns that stand on
    /// it.
    /// </summary>
    static readonly Mesh Lamp = Lantern(0xFFE6B0);

    /// <summary>
    /// The four corner cells are missing, which leaves no floor where both x is beyond 10 and z
    /// beyond 6, on either side. The outer lanterns at z 4.6 keep clear of that.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Crypt",
        Plan = new(
            " ##N## ",
            "#######",
            "W#####E",
            "#######",
            " ##S## "),
        Furniture = new FieldPlan()
            .Put(Tomb, (-6, 3, 90), (6, 3, 90), (-6, -3.5f, 90), (6, -3.5f, 90))
            .Put(Angel, (0, 0))
            .Put(Lamp, (-5.4f, 8.6f), (5.4f, 8.6f), (-12.8f, 4.6f), (12.8f, 4.6f))
            .Put(Urn, (-8, 7), (8.4f, -7)),
        Palette = new(Ground: 0x6B7D92, Verge: 0x66718C, Beyond: 0x3E4862, Mark: 0x526A7A, Accent: 0xB9A4FF),
        Light = DungeonLight.Of(sun: 0xFAFFFF, shade: 0x7C88C4, rim: 0x38445E, fog: 0x141A34),
        Ground = (floor, room) => floor
            .Stones(0x7A879E, radius: 0.95f, missing: 0.06f, lies: room.Within(0.9f))
            .Circles(GraveyardPlace.Hewn, missing: 0.05f, 1.5f, 2.6f, 3.8f)
            .Beds(GraveyardPlace.Shaded, margin: 0.5f)
            .LitBy(Lamp, 0xD8A040, radius: 6)
            .Strew(room.Within(1), (Bone, 20), (Crack, 14)),
    };

    /// <summary>
    /// Waves of 10, 14 and 12. Ten spots on a ring are 36 degrees apart, so a first of 18 turns it
    /// by half a step; for eight spots, 22 is about half of 45.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Basic(Look,
        new((CommonSkeleton.Kind, [.. Spot.Ring(10, radius: 7.4f, first: 18)])),
        new((Ghost.Kind, [(-11.6f, 0), (11.6f, 0), (0, 8), (0, -8)]), (CommonSkeleton.Kind, Spot.Ring(10, radius: 7.4f))),
        new((ChampionSkeleton.Kind, [(0, 8)]), (EyeMage.Kind, [(-11, 4), (11, 4), (0, -8)]),
            (CommonSkeleton.Kind, Spot.Ring(8, radius: 7, first: 22))));
}
