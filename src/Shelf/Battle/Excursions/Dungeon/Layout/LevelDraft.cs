namespace Game;

/// <summary>
/// One attempt to lay out a level: it puts room after room to a neighbour's doorway, and takes back those that block the way.
/// </summary>
sealed class LevelDraft
{
    readonly LevelDescription level;
    readonly Random chance;
    readonly List<LevelRoom> order;
    readonly List<LaidRoom> rooms = [];
    readonly Dictionary<Cell, LaidRoom> taken = [];
    int triesLeft;

    /// <param name="mostTries">After so many places for rooms it gives up.</param>
    public LevelDraft(LevelDescription level, Random chance, int mostTries)
    {
        this.level = level;
        this.chance = chance;
        triesLeft = mostTries;
        order = FromFirst(level);
        IsComplete = LayFrom(0);
        if (IsComplete) OpenDoorways();
    }

    public bool IsComplete { get; }
    public IReadOnlyList<LaidRoom> Rooms => rooms;

    /// <summary>Each room after one of its neighbours, and a corridor right before the room to which it leads.</summary>
    static List<LevelRoom> FromFirst(LevelDescription level)
    {
        List<LevelRoom> reached = [];
        Reach(level.Rooms.Keys.First());
        return reached.Count == level.Rooms.Count
            ? reached
            : throw new ContentException($"{nameof(LevelGraph)}: expected every room to be connected to the first.");

        void Reach(LevelRoom room)
        {
            if (reached.Contains(room)) return;
            reached.Add(room);
            foreach (var neighbour in level.NeighboursOf(room)) Reach(neighbour);
        }
    }

    bool LayFrom(int index)
    {
        if (index == order.Count) return true;
        foreach (var candidate in CandidatesFor(order[index]))
        {
            if (triesLeft-- <= 0) return false;
            if (!Fits(candidate)) continue;

            rooms.Add(candidate);
            foreach (var cell in candidate.Cells) taken.Add(cell, candidate);
            if (LayFrom(index + 1)) return true;
            foreach (var cell in candidate.Cells) taken.Remove(cell);
            rooms.Remove(candidate);
        }
        return false;
    }

    /// <summary>In random order.</summary>
    IEnumerable<LaidRoom> CandidatesFor(LevelRoom room)
    {
        var templates = (room.IsUnique ? LeastUsed(level.Rooms[room]) : level.Rooms[room]).OrderBy(_ => chance.Next()).ToList();
        return LaidNeighboursOf(room) is [var neighbour, ..]
            ? templates.SelectMany(template => Beside(neighbour, room, template).OrderBy(_ => chance.Next()))
            : templates.Select(template => new LaidRoom(room, template, default));
    }

    IEnumerable<Template> LeastUsed(IEnumerable<Template> templates) =>
        templates.GroupBy(template => rooms.Count(laid => laid.Template == template)).MinBy(group => group.Key)!;

    static IEnumerable<LaidRoom> Beside(LaidRoom neighbour, LevelRoom room, Template template) =>
        from opening in neighbour.Doorways
        from doorway in new LaidRoom(room, template, default).Doorways
        let goal = opening.Opposite()
        where doorway.Way == goal.Way
        select new LaidRoom(room, template, new(goal.Cell.X - doorway.Cell.X, goal.Cell.Y - doorway.Cell.Y));

    /// <summary>On free ground, door to door with each neighbour laid so far, and a cell away from everybody else.</summary>
    bool Fits(LaidRoom candidate)
    {
        var neighbours = LaidNeighboursOf(candidate.Room);
        return neighbours.TrueForAll(neighbour => MeetingOf(candidate, neighbour) is not null) && candidate.Cells.All(IsFree);

        bool IsFree(Cell cell) => !taken.ContainsKey(cell)
            && Array.TrueForAll(RoomPlan.Sides, side => !taken.TryGetValue(cell + side, out var beside) || neighbours.Contains(beside));
    }

    void OpenDoorways()
    {
        foreach (var (from, to) in level.Connections)
        {
            var (a, b) = (rooms.Find(laid => laid.Room == from)!, rooms.Find(laid => laid.Room == to)!);
            var (own, other) = MeetingOf(a, b)!.Value;
            a.OpenDoorways.Add(own);
            b.OpenDoorways.Add(other);
        }
    }

    /// <summary>The indices of the first doorways by which the two rooms meet.</summary>
    static (int Own, int Other)? MeetingOf(LaidRoom room, LaidRoom neighbour)
    {
        var others = neighbour.Doorways.ToList();
        foreach (var (own, doorway) in room.Doorways.Index())
            if (others.IndexOf(doorway.Opposite()) is >= 0 and var other) return (own, other);
        return null;
    }

    List<LaidRoom> LaidNeighboursOf(LevelRoom room)
    {
        var wanted = level.NeighboursOf(room).ToHashSet();
        return rooms.FindAll(laid => wanted.Contains(laid.Room));
    }
}
