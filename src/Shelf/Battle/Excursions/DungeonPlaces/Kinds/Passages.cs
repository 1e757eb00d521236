/*
 * Defines the entrance and the six corridor templates, all in one palette and one light. Fields
 * initialise from top to bottom, so Stone, Gloom and Lamp must precede Hall, and Hall must precede
 * Entrance. Corridors calls Bridge, which reads Stone and Gloom as well.
 */
using static Content.GroundMarks;

namespace Content;

/// <summary>The way in, and the bridges between the rooms.</summary>
static class Passages
{
    static readonly Palette Stone = new(Ground: 0x646C8C, Verge: 0x5C668A, Beyond: 0x363E5C, Mark: 0x505878, Accent: 0x7FD8FF);
    static readonly DungeonLight Gloom = DungeonLight.Of(sun: 0xF4F6FF, shade: 0x7A84B8, rim: 0x36405C, fog: 0x10142A);

    static readonly Mesh Lamp = GraveyardProps.Lantern(0xFFE6B0);

    static readonly RoomLook Hall = new()
    {
        Name = "Entrance",
        Plan = new(
            "##N##",
            "W###E",
            "##S##"),
        Furniture = new FieldPlan().Put(Lamp, (-8.6f, 4.6f), (8.6f, 4.6f), (-4.6f, 4.8f), (4.6f, 4.8f)),
        Palette = Stone, Light = Gloom,
        Ground = (floor, room) => floor
            .Stones(0x727A9C, radius: 1.1f, missing: 0.08f, lies: room.Within(1))
            .Circles(0x7C86AC, missing: 0, 0.7f, 2, 3.4f)
            .LitBy(Lamp, 0xD8A040, radius: 6)
            .Strew(room.Within(1), (Crack, 14), (Pebbles, 14)),
    };

    /// <summary>
    /// The same light as the entrance has, so air that starts with it needn't change when the robot
    /// arrives there.
    /// </summary>
    public static DungeonLight FirstLight => Gloom;

    public static readonly Template Entrance = DungeonRoom.Entrance(Hall);

    /// <summary>
    /// Two straight pieces and four bends, one for each pair of sides. Without one of them, two
    /// doorways facing those ways would have no bridge of this length.
    /// </summary>
    public static readonly List<Template> Corridors =
    [
        Bridge("W#E"), Bridge("N", "#", "S"),
        Bridge("N ", "#E"), Bridge(" N", "W#"), Bridge("#E", "S "), Bridge("W#", " S"),
    ];

    /// <summary>
    /// Without walls, the edges get only a kerb.
    /// </summary>
    static Template Bridge(params string[] plan) => DungeonRoom.Corridor(new()
    {
        Name = "Bridge", Plan = new(plan), HasWalls = false, Palette = Stone, Light = Gloom,
        Ground = (floor, room) => floor.Stones(0x727A9C, radius: 0.8f, missing: 0.05f, lies: room.Within(0.8f)),
    });
}
