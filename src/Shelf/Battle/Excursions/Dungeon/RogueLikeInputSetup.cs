namespace Game;

public enum RogueLikeRoomType { Entrance = 0, Basic = 1, Boss = 2 }

/// <summary>A room of the dungeon's graph, before it has a shape.</summary>
public sealed class RogueLikeRoom : LevelRoom
{
    public RogueLikeRoomType Type;

    public override string DisplayName => $"{Type}";
    public override bool IsUnique => true;
}

public sealed class RogueLikeConnection : LevelConnection
{
    /// <summary>A corridor lies between the two rooms. Otherwise they share a wall.</summary>
    public bool IsCorridor;
}

/// <summary>The templates from which a dungeon is put together.</summary>
public sealed class RogueLikeRoomTemplates
{
    public List<Template> Corridors = [], Entrances = [], Basics = [], Bosses = [];

    public List<Template> GetRoomTemplates(RogueLikeRoomType roomType) => roomType switch
    {
        RogueLikeRoomType.Entrance => Entrances,
        RogueLikeRoomType.Basic => Basics,
        RogueLikeRoomType.Boss => Bosses,
        _ => throw new ArgumentOutOfRangeException(nameof(roomType), roomType, message: null),
    };
}

/// <summary>Tells the generator what a dungeon consists of.</summary>
public sealed class RogueLikeInputSetup
{
    public LevelGraph? LevelGraph;

    /// <summary>Without them, rooms share a wall wherever the graph asks for a corridor.</summary>
    public bool UseCorridors;

    public RogueLikeRoomTemplates RoomTemplates = new();

    public LevelDescription GetLevelDescription()
    {
        if (LevelGraph is null) throw new ContentException("The LevelGraph field must not be null.");

        var description = new LevelDescription();
        foreach (var room in LevelGraph.Rooms.Cast<RogueLikeRoom>())
        {
            var templates = RoomTemplates.GetRoomTemplates(room.Type);
            if (templates.Count == 0) throw new ContentException($"There are no room templates for the room type \"{room.Type}\".");
            description.AddRoom(room, templates);
        }
        foreach (var connection in LevelGraph.Connections)
        {
            if (UseCorridors && connection is RogueLikeConnection { IsCorridor: true })
                description.AddCorridorConnection(connection, new LevelRoom(), RoomTemplates.Corridors);
            else description.AddConnection(connection);
        }
        description.CheckIsDirected();
        return description;
    }
}
