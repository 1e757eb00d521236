/*
 * Defines a boss room of 32 by 20 units with a crucible towards each corner. DungeonRoom.Boss
 * reads Look at once, so Look comes first.
 */
using static Content.GroundMarks;
using static Content.InfernoObstacles;

namespace Content;

/// <summary>The fire that heats all the rest, and whoever tends it.</summary>
static class HearthRoom
{
    /// <summary>
    /// The middle stays free of furniture because the boss appears two units behind it. The widest
    /// circle, 9.2, still fits the half depth of 10.
    /// </summary>
    static readonly RoomLook Look = new()
    {
        Name = "Hearth",
        Plan = new(
            "####N###",
            "########",
            "W######E",
            "########",
            "###S####"),
        Furniture = new FieldPlan().Put(Crucible, (-12.4f, 6.4f), (12.4f, 6.4f), (-12.4f, -6.4f), (12.4f, -6.4f)),
        Palette = new(Ground: 0x54383E, Verge: 0x74484A, Beyond: 0x401E24, Mark: 0x42282E, Accent: 0xFFF0C8),
        Light = DungeonLight.Of(sun: 0xFFEAD8, shade: 0xB06C60, rim: 0x70463A, fog: 0x38100C),
        Ground = (floor, room) => floor
            .Stones(FurnaceRoom.Flagstone, radius: 1.4f, lies: room.Within(1.4f))
            .Circles(0x80645C, missing: 0, 8.6f, 9.2f).Circles(0x66464A, missing: 0, 1, 3, 5, 7, 8.6f)
            .LitBy(Crucible.Mesh, 0xFFD080, radius: 8)
            .Strew(room.Within(1), (Crack, 24)),
    };

    /// <summary>
    /// The multipliers apply to a copy of the boss's health and abilities.
    /// </summary>
    public static readonly Template Template = DungeonRoom.Boss(Look, FireGolem.Kind, new(0.55f, 0.7f));
}
