/*
 * Builds the setup of a dungeon: a graph of eight rooms and the templates that each type of room
 * may take. Input makes new rooms on each call, and the two helpers join them, either over a
 * corridor or directly.
 */
using Game;
using static Game.RogueLikeRoomType;

namespace Content;

/// <summary>What every dungeon consists of: which rooms there are, and which of them are neighbours.</summary>
public static class DungeonPlan
{
    public static RogueLikeInputSetup Input()
    {
        RogueLikeRoom entrance = new() { Type = Entrance }, hall = new() { Type = Basic }, boss = new() { Type = Boss };
        // Select makes five separate rooms. One object repeated five times would turn a connection
        // such as rooms[0] to rooms[2] into a loop.
        RogueLikeRoom[] rooms = [.. Enumerable.Range(0, 5).Select(_ => new RogueLikeRoom { Type = Basic })];
        // Seven connections join eight rooms into a tree, so a single route links any two. The
        // hall has four neighbours, so a Basic template needs four doorways to serve there.
        return new()
        {
            UseCorridors = true,
            LevelGraph = new()
            {
                Rooms = [entrance, hall, .. rooms, boss],
                Connections =
                [
                    Bridge(entrance, hall), Bridge(hall, rooms[0]), Bridge(hall, rooms[1]),
                    Bridge(rooms[0], rooms[2]), Door(rooms[1], rooms[3]), Bridge(rooms[3], rooms[4]), Bridge(hall, boss),
                ],
            },
            RoomTemplates = new()
            {
                Corridors = Passages.Corridors, Entrances = [Passages.Entrance],
                Basics =
                [
                    CryptRoom.Template, FurnaceRoom.Template, NestRoom.Template, VaultRoom.Template,
                    CloisterRoom.Template, TempleRoom.Template,
                    DepotRoom.Template,
                ],
                Bosses = [ThroneRoom.Template, HearthRoom.Template],
            },
        };
    }

    static RogueLikeConnection Bridge(LevelRoom from, LevelRoom to) => new() { From = from, To = to, IsCorridor = true };
    static RogueLikeConnection Door(LevelRoom from, LevelRoom to) => new() { From = from, To = to };
}
