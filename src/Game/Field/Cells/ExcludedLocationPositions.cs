/*
 * Keeps one set of blocked cells and answers from it whether a cell can be walked on or spawned
 * in. Initialize fills it from the two roots and hands the same container to both selectors, so
 * cells passed to Add later count for them at once. It must run before CanSpawn, which asks the
 * ground.
 */
namespace Game;

/// <summary>Every cell can be used unless a <see cref="BlockObject"/> covers it.</summary>
public sealed class ExcludedLocationPositions : ILocationPositions
{
    /// <summary>The block objects under it stop spawning.</summary>
    public Transform? EnvironmentRoot;

    /// <summary>The block objects under it stop movement.</summary>
    public Transform? GroundRoot;

    public required IExcludedPointSelectorProvider EnemyPointSelectorProvider, BossPointSelectorProvider;

    readonly ExcludedPositionsContainer excluded = new();
    IBattleGround ground = null!;

    public IPointSelector EnemyPointSelector { get; private set; } = null!;
    public IPointSelector BossPointSelector { get; private set; } = null!;

    public void Initialize(IBattleGround ground)
    {
        this.ground = ground;
        // A root that is not set gives an empty set and blocks nothing.
        Add(new ExcludedPositionsPair(GroundRoot?.GetBlockPositions() ?? [], EnvironmentRoot?.GetBlockPositions() ?? []));
        EnemyPointSelector = EnemyPointSelectorProvider.Create(ground, excluded);
        BossPointSelector = BossPointSelectorProvider.Create(ground, excluded);
    }

    public void Add(IExcludedPositionElement element) => excluded.Add(element);

    public bool CanMove(Cell cell) => !excluded.HasMoveBlocker(cell);
    public bool CanSpawn(Cell cell) => !excluded.HasSpawnBlocker(cell) && CanMove(cell) && ground.IsInsideLocation(cell);
}
