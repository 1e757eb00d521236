namespace Game;

/// <summary>The outline of a room in cells, drawn as rows of text from north to south.</summary>
/// <remarks>'#' is floor. N, E, S and W are floor too, with a doorway to that side. All else lies outside.</remarks>
[Shared]
public sealed class RoomPlan
{
    /// <summary>Units along each side of a cell, and so the width of a doorway.</summary>
    public const float CellSize = 4;

    static readonly Dictionary<char, Cell> Ways = new() { ['N'] = new(0, 1), ['E'] = new(1, 0), ['S'] = new(0, -1), ['W'] = new(-1, 0) };

    readonly HashSet<Cell> cells = [];
    readonly List<Doorway> doorways = [];

    public RoomPlan(params string[] rows)
    {
        for (int row = 0; row < rows.Length; row++)
        {
            for (int x = 0; x < rows[row].Length; x++)
            {
                var (mark, cell) = (rows[row][x], new Cell(x, rows.Length - 1 - row));
                if (mark == '#' || Ways.ContainsKey(mark)) cells.Add(cell);
                if (Ways.TryGetValue(mark, out var way)) doorways.Add(new(cell, way));
            }
        }
        Size = new(rows.Max(row => row.Length), rows.Length);
    }

    /// <summary>The steps to the four cells beside one: north, east, south and west.</summary>
    public static Cell[] Sides { get; } = [.. Ways.Values];

    public Cell Size { get; }
    public IReadOnlyCollection<Cell> Cells => cells;

    /// <summary>Row by row, as they are drawn.</summary>
    public IReadOnlyList<Doorway> Doorways => doorways;

    public bool Has(Cell cell) => cells.Contains(cell);

    /// <summary>Whether a point is on its floor; both are measured from the plan's south-west corner.</summary>
    public bool Covers(Vector3 point) => Has(Cell.At(point / CellSize));
}

/// <summary>An opening in a room's outline: the cell in which it lies, and the step that leads out.</summary>
public readonly record struct Doorway(Cell Cell, Cell Way)
{
    /// <summary>The doorway in a room whose corner stands there.</summary>
    public Doorway In(Cell corner) => this with { Cell = Cell + corner };

    /// <summary>From the room to the outside.</summary>
    public float Yaw => new Vector3(Way.X, 0, Way.Y).Yaw;

    /// <summary>The opening that a neighbour needs to meet this one.</summary>
    public Doorway Opposite() => new(Cell + Way, new(-Way.X, -Way.Y));
}
