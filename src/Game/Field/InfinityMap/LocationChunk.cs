namespace Game;

/// <summary>A square piece of an endless map, with the cells that its things block.</summary>
public sealed class LocationChunk : Component, IExcludedPositionElement
{
    /// <summary>The block objects under the first stop movement, those under the second stop spawning.</summary>
    public required Transform MoveBlockersTilemap, SpawnBlockersTilemap;

    public HashSet<Cell> MoveBlockers { get; private set; } = [];
    public HashSet<Cell> SpawnBlockers { get; private set; } = [];

    /// <summary>Collects the cells where it stands now.</summary>
    public void Initialize() =>
        (MoveBlockers, SpawnBlockers) = (MoveBlockersTilemap.GetBlockPositions(), SpawnBlockersTilemap.GetBlockPositions());

    public void SetActive(bool active) => Object.Active = active;
}
