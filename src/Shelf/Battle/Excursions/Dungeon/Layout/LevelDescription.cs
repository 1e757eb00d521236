namespace Game;

/// <summary>A room of a <see cref="LevelGraph"/>.</summary>
public class LevelRoom
{
    /// <summary>Names it in errors.</summary>
    public virtual string DisplayName => "Room";

    /// <summary>No other room gets its template while there are unused ones.</summary>
    public virtual bool IsUnique => false;
}

/// <summary>Two rooms between which one can walk.</summary>
public class LevelConnection
{
    public required LevelRoom From, To;
}

/// <summary>Which rooms a level has, and which of them are neighbours. The first one is laid first.</summary>
public sealed class LevelGraph
{
    public List<LevelRoom> Rooms = [];
    public List<LevelConnection> Connections = [];
}

/// <summary>
/// What a <see cref="LevelGenerator"/> lays out: the rooms, each with the templates that may stand for it, and who meets whom.
/// </summary>
public sealed class LevelDescription
{
    readonly OrderedDictionary<LevelRoom, IReadOnlyList<Template>> rooms = [];
    readonly List<(LevelRoom From, LevelRoom To)> connections = [];

    public IReadOnlyDictionary<LevelRoom, IReadOnlyList<Template>> Rooms => rooms;
    public IReadOnlyList<(LevelRoom From, LevelRoom To)> Connections => connections;

    public void AddRoom(LevelRoom room, IReadOnlyList<Template> templates) => rooms.Add(room, templates);

    /// <summary>The two rooms meet door to door.</summary>
    public void AddConnection(LevelConnection connection) => connections.Add((connection.From, connection.To));

    /// <summary>The two rooms meet through a third.</summary>
    public void AddCorridorConnection(LevelConnection connection, LevelRoom corridor, IReadOnlyList<Template> corridors)
    {
        AddRoom(corridor, corridors);
        connections.Add((connection.From, corridor));
        connections.Add((corridor, connection.To));
    }

    public IEnumerable<LevelRoom> NeighboursOf(LevelRoom room) => connections
        .Where(pair => pair.From == room || pair.To == room)
        .Select(pair => pair.From == room ? pair.To : pair.From);

    /// <summary>Each connection must lead from one known room to another, and no two may join the same pair.</summary>
    public void CheckIsDirected()
    {
        var seen = new HashSet<(LevelRoom, LevelRoom)>();
        foreach (var (from, to) in connections)
        {
            if (from == to || !rooms.ContainsKey(from) || !rooms.ContainsKey(to))
                throw new ContentException($"{nameof(LevelGraph)}: expected each connection to lead from one of its rooms to another.");
            if (seen.Contains((to, from)) || !seen.Add((from, to)))
                throw new ContentException($"{nameof(LevelGraph)}: {from.DisplayName} and {to.DisplayName} are connected twice.");
        }
    }
}
