namespace Game;

/// <summary>A set of cells around an origin.</summary>
public interface IBlockShape
{
    IEnumerable<Cell> BlockPositions { get; }
}

public sealed record PointBlockShape : IBlockShape
{
    public IEnumerable<Cell> BlockPositions => [new(0, 0)];
}

/// <summary>Centred; an even side has its extra cell on the positive side.</summary>
public sealed record RectangleBlockShape(int Width = 1, int Depth = 1) : IBlockShape
{
    public IEnumerable<Cell> BlockPositions => Side(Width).SelectMany(_ => Side(Depth), (x, y) => new Cell(x, y));

    static IEnumerable<int> Side(int length) => Enumerable.Range(-(length - 1) / 2, Math.Max(length, 0));
}

/// <summary>A shape that is moved off the origin.</summary>
public sealed record LocatedShape(Cell Position, IBlockShape? Shape) : IBlockShape
{
    public IEnumerable<Cell> BlockPositions => Shape?.BlockPositions.Select(cell => cell + Position) ?? [];
}

/// <summary>The cells of any of its shapes, worked out once: an endless map asks at each visit of a chunk.</summary>
public sealed record MultiShapeComposite(IReadOnlyList<LocatedShape> Shapes) : IBlockShape
{
    readonly Lazy<Cell[]> cells = new(() => [.. Shapes.SelectMany(shape => shape.BlockPositions).Distinct()]);

    public IEnumerable<Cell> BlockPositions => cells.Value;
}

/// <summary>The cells of the first shapes, with those of the second cut out.</summary>
public sealed record MultiWithExceptShapeComposite(List<LocatedShape> Shapes, List<LocatedShape> ExceptShapes) : IBlockShape
{
    public IEnumerable<Cell> BlockPositions =>
        Shapes.SelectMany(shape => shape.BlockPositions).Except(ExceptShapes.SelectMany(shape => shape.BlockPositions));
}
