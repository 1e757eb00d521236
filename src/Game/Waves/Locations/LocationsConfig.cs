namespace Game;

/// <summary>Every location; those of the lands come first, in the lands' order.</summary>
[Shared]
public sealed class LocationsConfig
{
    public List<Location> Locations = [];

    public Location? GetLocation(string? id) => Locations.Find(location => location.Id == id);
}
