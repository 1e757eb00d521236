namespace Game;

/// <summary>The blocked cells of a location. They are only ever added to.</summary>
public sealed class ExcludedPositionsContainer
{
    readonly HashSet<Cell> moveBlockers = [], spawnBlockers = [];

    public void Add(IExcludedPositionElement element)
    {
        moveBlockers.UnionWith(element.MoveBlockers);
        spawnBlockers.UnionWith(element.SpawnBlockers);
    }

    public bool HasMoveBlocker(Cell cell) => moveBlockers.Contains(cell);
    public bool HasSpawnBlocker(Cell cell) => spawnBlockers.Contains(cell);
}

/// <summary>A piece of a location that blocks cells.</summary>
public interface IExcludedPositionElement
{
    HashSet<Cell> MoveBlockers { get; }
    HashSet<Cell> SpawnBlockers { get; }
}

public sealed record ExcludedPositionsPair(HashSet<Cell> MoveBlockers, HashSet<Cell> SpawnBlockers) : IExcludedPositionElement;
