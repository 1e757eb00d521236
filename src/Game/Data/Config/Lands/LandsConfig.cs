namespace Game;

/// <summary>The lands in the order of the map. A land's place in this list is its index everywhere.</summary>
[Shared]
public sealed class LandsConfig
{
    public List<LandsData> LandsData = [];

    public LandsData? GetLandsData(string? locationId) => LandsData.Find(land => land.LocationId == locationId);

    /// <summary>-1 for a location that is no land.</summary>
    public int GetLocationIndex(string? locationId) => LandsData.FindIndex(land => land.LocationId == locationId);
}
