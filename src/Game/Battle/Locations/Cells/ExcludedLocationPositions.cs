/*
 * Answers whether a cell can be walked or spawned on, from one set of exclusions that starts with
 * the block objects under two roots and grows through Add. Initialize must run before CanSpawn or
 * either selector is used: it stores the location and builds both selectors on that same set.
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
    ILocation location = null!;

    public IPointSelector EnemyPointSelector { get; private set; } = null!;
    public IPointSelector BossPointSelector { get; private set; } = null!;

    public void Initialize(ILocation location)
    {
        this.location = location;
        // A root that is null contributes no cells.
        Add(new ExcludedPositionsPair(GroundRoot?.GetBlockPositions() ?? [], EnvironmentRoot?.GetBlockPositions() ?? []));
        EnemyPointSelector = EnemyPointSelectorProvider.Create(location, excluded);
        BossPointSelector = BossPointSelectorProvider.Create(location, excluded);
    }

    public void Add(IExcludedPositionElement element) => excluded.Add(element);

    public bool CanMove(Cell cell) => !excluded.HasMoveBlocker(cell);
    /// <summary>
    /// Whatever blocks movement blocks spawning too, but not the other way round.
    /// </summary>
    public bool CanSpawn(Cell cell) => !excluded.HasSpawnBlocker(cell) && CanMove(cell) && location.IsInsideLocation(cell);
}
