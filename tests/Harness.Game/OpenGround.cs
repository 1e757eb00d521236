using Content;
using Game;

namespace Harness;

/// <summary>Ways for a robot round whatever stands on the ground, in steps of one unit.</summary>
static class OpenGround
{
    /// <summary>Steps of the way that a walker looks ahead, which cuts the corners.</summary>
    const int Foresight = 2;

    /// <summary>No wall and no obstacle is near enough to touch a robot there.</summary>
    public static bool IsClear(Vector3 place) => !Physics.AnyInSphere(place + Vector3.Up, 0.7f, GameLayers.Walls);

    /// <param name="inside">Ends that many steps within the goal.</param>
    public static List<Vector3> FindWay(Vector3 from, Predicate<Vector3> isGoal, Predicate<Vector3> isOpen, int inside = 1)
    {
        var start = Cell.At(from);
        var cameFrom = new Dictionary<Cell, Cell> { [start] = start };
        var open = new Queue<Cell>([start]);
        while (open.TryDequeue(out var cell))
        {
            List<Vector3> way = [];
            for (var step = cell; step != start; step = cameFrom[step]) way.Insert(0, PlaceOf(step));
            if (way.Count(point => isGoal(point)) >= inside) return way;
            foreach (var side in RoomPlan.Sides)
            {
                if (cameFrom.ContainsKey(cell + side) || !isOpen(PlaceOf(cell + side))) continue;
                cameFrom[cell + side] = cell;
                open.Enqueue(cell + side);
            }
        }
        throw new InvalidOperationException("No way leads there.");
    }

    /// <summary>Where to push the stick to follow the way from there.</summary>
    public static Vector2 Follow(IReadOnlyList<Vector3> way, Vector3 from)
    {
        int nearest = Enumerable.Range(0, way.Count).MinBy(i => Vector3.Distance(way[i], from.Flat));
        return (way[Math.Min(nearest + Foresight, way.Count - 1)] - from).Flat.Normalized.XZ;
    }

    static Vector3 PlaceOf(Cell cell) => new Vector3(cell.X, 0, cell.Y) + Cell.Anchor;
}
