/*
 * Defines a basic room of 28 by 20 units that lacks a corner, and its three waves. Template uses
 * Look as soon as the class initialises, hence their order.
 */
using static Content.ArcticObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>Half of this vault has broken off. What is left has frozen over.</summary>
static class VaultRoom
{
    /// <summary>
    /// The blanks in the first two rows take away the floor where x is above 2 and z above 2.
    /// Furniture has to keep out of there, as the crate at (-2, 8.4) does.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Vault",
        Plan = new(
            "#N##   ",
            "####   ",
            "W######",
            "######E",
            "###S###"),
        Furniture = new FieldPlan()
            .Put(IceSpires, (-7, 3.4f), (7, -3.6f, 60))
            .Put(IceRidge, (-5, -4.4f, 12))
            .Put(Crate, (-12, 8), (12.4f, -8.2f), (-2, 8.4f)),
        Palette = new(Ground: 0xA9C4DA, Verge: 0x8FAAC8, Beyond: 0x4A6690, Mark: 0x94B2CC, Accent: 0x5FB4F0),
        Light = DungeonLight.Of(sun: 0xE2EEFA, shade: 0x7C98CC, rim: 0x304A66, fog: 0x142444),
        Ground = (floor, room) => floor
            .Stones(0xB6CFE2, radius: 1.7f, missing: 0.04f, lies: room.Within(1.5f))
            .Beds(0x9CBAD4, margin: 0.6f)
            .Strew(room.Within(1), (Crack, 26), (Ripples, 18)),
    };

    /// <summary>
    /// Waves of 9, 9 and 10. Spots to the right of x 2 stay below z 2, where there is still floor.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Basic(Look,
        new((IcyFiend.Kind, [(-12, 6), (-12, -6), (0, 6), (12, -1), (12, -8), (2, -8), (-2, 0), (-12, 0), (7, 0)])),
        new((SnowLizard.Kind, [(-12, 0), (11, 0)]), (IcyFiend.Kind, [(-2, 7), (0, -8), (-12, -8), (6, 0), (12, -7), (-12, 6), (0, 0)])),
        new((SnowLizard.Kind, [(-11, 8), (12, -7), (0, 0)]),
            (IcyFiend.Kind, [(-12, -6), (-11, 0), (11, 0), (2, -8), (-2, 8), (12, -4), (-4, -8)])));
}
