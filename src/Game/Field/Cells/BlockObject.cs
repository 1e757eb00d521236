namespace Game;

/// <summary>Blocks the cells of a shape around its own: under a location's ground for moving, under its environment for spawning.</summary>
public sealed class BlockObject : Component
{
    public IBlockShape? BlockShape;

    public IEnumerable<Cell> GetBlockPositions() => BlockShape?.BlockPositions ?? [];
}

public static class LocationExtensions
{
    /// <summary>The cells that the active block objects under it block.</summary>
    public static HashSet<Cell> GetBlockPositions(this Transform root)
    {
        var cells = new HashSet<Cell>();
        foreach (var block in root.Object.AllInChildren<BlockObject>())
        {
            var (origin, own) = (Cell.At(block.Transform.Position), block.GetBlockPositions());
            if (own.TryGetNonEnumeratedCount(out int count)) cells.EnsureCapacity(cells.Count + count);
            foreach (var cell in own) cells.Add(cell + origin);
        }
        return cells;
    }
}
