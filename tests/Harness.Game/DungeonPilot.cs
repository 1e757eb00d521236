using ActionKit;
using Content;
using Game;
using Xunit;

namespace Harness;

/// <summary>Plays a dungeon at the real input: walks from room to room, and fights in them as any <see cref="Pilot"/> does.</summary>
public sealed class DungeonPilot(Hands hands)
{
    /// <summary>Steps of the way that it looks ahead, which cuts the corners.</summary>
    const int Foresight = 2;

    readonly Pilot pilot = new(hands);

    public Skill Skill { get => pilot.Skill; set => pilot.Skill = value; }

    /// <summary>Seconds spent in each room, in the order in which they were fought for.</summary>
    public List<(string Room, float Seconds)> Fights { get; } = [];

    static Vector3 Robot => DungeonTest.Robot.Transform.Position;

    /// <summary>Goes through the room's door and plays until it is cleared.</summary>
    public void Clear(EnemyRoom room, float mostSeconds = 240)
    {
        WalkTo(room);
        float began = Clock.Now;
        EngineTest.PlayUntil(() =>
        {
            if (room.IsCleared) return true;
            AssertShutIn(room.Require<RoomOutline>());
            pilot.PrepareFrame();
            return false;
        }, mostSeconds);
        Fights.Add((room.Object.Name, Clock.Now - began));
        hands.State.LeftStick = default;
    }

    /// <summary>Plays until the room has shut its doors behind the robot.</summary>
    public void WalkTo(EnemyRoom room)
    {
        var way = FindWay(Robot, room.Require<RoomOutline>().Covers);
        EngineTest.PlayUntil(() =>
        {
            if (room.IsActiveRoom) return true;
            int nearest = Enumerable.Range(0, way.Count).MinBy(i => Vector3.Distance(way[i], Robot.Flat));
            var goal = way[Math.Min(nearest + Foresight, way.Count - 1)];
            hands.State.LeftStick = (goal - Robot).Flat.Normalized.XZ;
            return false;
        }, mostSeconds: 60);
    }

    /// <summary>The robot and all living enemies are inside.</summary>
    static void AssertShutIn(RoomOutline outline)
    {
        Assert.True(outline.Covers(Robot), $"The robot is at {Robot}, outside of the {outline.Object.Name}.");
        foreach (var enemy in Objects.All<EnemyTypeMarker>().Where(enemy => enemy.Get<Health>() is { IsDead: false }))
            Assert.True(outline.Bounds.Contains(enemy.Transform.Position.Flat), $"{enemy} is at {enemy.Transform.Position}, outside of the {outline.Object.Name}.");
    }

    /// <summary>Over open ground, in steps of one unit, and a little way into the goal.</summary>
    static List<Vector3> FindWay(Vector3 from, Predicate<Vector3> isGoal)
    {
        const int Inside = 6;
        var start = Cell.At(from);
        var cameFrom = new Dictionary<Cell, Cell> { [start] = start };
        var open = new Queue<Cell>([start]);
        while (open.TryDequeue(out var cell))
        {
            List<Vector3> way = [];
            for (var step = cell; step != start; step = cameFrom[step]) way.Insert(0, PlaceOf(step));
            if (way.Count(point => isGoal(point)) >= Inside) return way;
            foreach (var side in (Cell[])[new(0, 1), new(1, 0), new(0, -1), new(-1, 0)])
                if (!cameFrom.ContainsKey(cell + side) && IsOpen(PlaceOf(cell + side))) (cameFrom[cell + side], _) = (cell, Add(cell + side));
        }
        throw new InvalidOperationException("No way leads there.");

        bool Add(Cell cell)
        {
            open.Enqueue(cell);
            return true;
        }
    }

    static Vector3 PlaceOf(Cell cell) => new Vector3(cell.X, 0, cell.Y) + Cell.Anchor;

    static bool IsOpen(Vector3 place) => !Physics.AnyInSphere(place + Vector3.Up, 0.7f, GameLayers.Walls)
        && DungeonTest.Rooms.AllInChildren<RoomOutline>().Exists(outline => outline.Covers(place));
}
