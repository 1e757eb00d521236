namespace Game;

/// <summary>Only the cells next to an authored point can be used.</summary>
public sealed class DeterminedLocationPositions : ILocationPositions
{
    /// <summary>A cell's corner must be nearer than this to a point.</summary>
    const float DistanceWithPoint = 0.5f;

    public required SpawnPointsContainer PointsContainer;
    public required IDeterminedPointSelectorProvider EnemyPointSelectorProvider, BossPointSelectorProvider;

    IBattleGround ground = null!;

    public IPointSelector EnemyPointSelector { get; private set; } = null!;
    public IPointSelector BossPointSelector { get; private set; } = null!;

    public void Initialize(IBattleGround ground)
    {
        this.ground = ground;
        EnemyPointSelector = EnemyPointSelectorProvider.Create(ground, PointsContainer);
        BossPointSelector = BossPointSelectorProvider.Create(ground, PointsContainer);
    }

    public bool CanMove(Cell cell) =>
        PointsContainer.SpawnPoints.Any(point => Vector2.Distance(point, new(cell.X, cell.Y)) < DistanceWithPoint);

    public bool CanSpawn(Cell cell) => CanMove(cell) && ground.IsInsideLocation(cell);
}
