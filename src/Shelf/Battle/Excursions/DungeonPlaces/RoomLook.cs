using Game;

namespace Content;

/// <summary>One kind of room: its outline, its colours and light, and what stands in it. Places are x and z from its middle.</summary>
public sealed record RoomLook
{
    static readonly Vector2[] Corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];

    public required string Name { get; init; }
    public required RoomPlan Plan { get; init; }
    public FieldPlan Furniture { get; init; } = new();

    /// <summary>The verge is the masonry; what lies beyond is the rock that carries the room.</summary>
    public required Palette Palette { get; init; }

    /// <summary>Paints the floor. Whatever spreads over it must keep <see cref="Within"/>.</summary>
    public required Func<Floor, RoomLook, Floor> Ground { get; init; }

    /// <summary>Spreads through the whole dungeon while the robot is here.</summary>
    public required DungeonLight Light { get; init; }

    /// <summary>A bridge has only a kerb.</summary>
    public bool HasWalls { get; init; } = true;

    public Vector2 Half => new Vector2(Plan.Size.X, Plan.Size.Y) * RoomPlan.CellSize / 2;

    /// <summary>Whether a place is on the floor and that far from its edges.</summary>
    public Func<Vector2, bool> Within(float margin) =>
        at => Corners.All(corner => Plan.Covers((at + Half + margin * corner).OnGround));

    public Vector2 MiddleOf(Cell cell) => new Vector2(cell.X + 0.5f, cell.Y + 0.5f) * RoomPlan.CellSize - Half;

    /// <summary>The middle of that edge of a cell, whether there is a doorway or not.</summary>
    public Vector3 PlaceOf(Doorway edge) =>
        (MiddleOf(edge.Cell) + new Vector2(edge.Way.X, edge.Way.Y) * RoomPlan.CellSize / 2).OnGround;
}

/// <summary>Enemies that come together, each kind with its places from the room's middle.</summary>
public sealed record RoomWave(params (EnemyKind Kind, Spot[] Spots)[] Groups);
