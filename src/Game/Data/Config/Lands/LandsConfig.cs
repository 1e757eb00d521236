namespace Game;

/// <summary>The lands in the order of the map. A land's place in this list is its index everywhere.</summary>
[Shared]
public sealed class LandsConfig
{
    public List<Land> Lands = [];

    public Land? Find(string? locationId) => Lands.Find(land => land.LocationId == locationId);

    /// <summary>-1 for a location that is no land.</summary>
    public int GetLocationIndex(string? locationId) => Lands.FindIndex(land => land.LocationId == locationId);
}
