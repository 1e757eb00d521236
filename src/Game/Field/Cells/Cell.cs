namespace Game;

/// <summary>A square of the ground, one unit wide, named by its lowest corner. Its y is the world's z.</summary>
public readonly record struct Cell(int X, int Y)
{
    /// <summary>From a cell's corner to its centre.</summary>
    public static readonly Vector3 Anchor = new(0.5f, 0, 0.5f);

    public static Cell At(Vector3 point) => new(Maths.FloorToInt(point.X), Maths.FloorToInt(point.Z));

    public static Cell operator +(Cell a, Cell b) => new(a.X + b.X, a.Y + b.Y);
}
