/*
 * Defines a boss room of 32 by 20 units with lanterns in its corners. Lamp, Look and Template each
 * feed the next, so they keep this order.
 */
using static Content.GroundMarks;

namespace Content;

/// <summary>The last room, wide and bare.</summary>
static class ThroneRoom
{
    static readonly Mesh Lamp = GraveyardProps.Lantern(0xFF9A6A);

    /// <summary>
    /// With eight columns no doorway is central: north is at x -2, south at x 2. The circles grow
    /// by 1.8 up to 8, within the half depth of 10.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Throne",
        Plan = new(
            "###N####",
            "########",
            "W######E",
            "########",
            "####S###"),
        Furniture = new FieldPlan().Put(Lamp, (-14.6f, 8.6f), (14.6f, 8.6f), (-14.6f, -8.8f), (14.6f, -8.8f)),
        Palette = new(Ground: 0x5E5070, Verge: 0x6A5680, Beyond: 0x33284A, Mark: 0x4C4060, Accent: 0xFF7A4A),
        Light = DungeonLight.Of(sun: 0xFFF0F0, shade: 0x8070B4, rim: 0x50385C, fog: 0x180C24),
        Ground = (floor, room) => floor
            .Stones(0x6A5C80, radius: 1.4f, lies: room.Within(1.3f))
            .Circles(0x76668E, missing: 0, 0.8f, 2.6f, 4.4f, 6.2f, 8)
            .LitBy(Lamp, 0xE07040, radius: 7)
            .Strew(room.Within(1), (Crack, 20)),
    };

    public static readonly Template Template = DungeonRoom.Boss(Look, Werewolf.Kind, new(0.6f, 1));
}
