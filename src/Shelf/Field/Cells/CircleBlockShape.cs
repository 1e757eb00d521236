namespace Game;

public sealed record CircleBlockShape(int Radius) : IBlockShape
{
    /// <summary>Added to the radius, so that a circle does not end in four single cells.</summary>
    const float Slack = 0.2f;

    public IEnumerable<Cell> BlockPositions => new RectangleBlockShape(2 * Radius + 1, 2 * Radius + 1).BlockPositions
        .Where(cell => new Vector2(cell.X, cell.Y).Length() <= Radius + Slack);
}
