namespace Game;

/// <summary>Finds locations by their id, and knows which enemies the player can have met in them.</summary>
public sealed class LocationManager : Script
{
    public LocationsConfig Config = new();

    /// <summary>Switched by the cheat panel.</summary>
    [Dormant] public bool ConstantMadnessCheat { get; set; }

    /// <summary>As of the last <see cref="RefreshAvailableEnemies"/>.</summary>
    internal HashSet<ConcreteEnemyType> AvailableEnemies { get; } = [];

    /// <summary>None for an unknown id. Unless madness is asked for and the mode has it, a copy without modifiers.</summary>
    public Location? GetLocation(string? id, bool isMadness) => Config.GetLocation(id) switch
    {
        null => null,
        { GameModeType: GameModeType.Arcade or GameModeType.InfinityMap } location when isMadness => location,
        var location => location with { GameModeInitializer = new EmptyGameModeInitializer() },
    };

    /// <summary>None for an unknown id, where <see cref="GetTimeline"/> fails.</summary>
    public TimelineConfig? FindTimeline(string? id) => Config.GetLocation(id) is { } location ? TimelineOf(location) : null;

    public TimelineConfig? GetTimeline(string? id) =>
        TimelineOf(Config.GetLocation(id) ?? throw new ContentException($"Location \"{id}\" not found"));

    /// <summary>Collects the enemies of the open lands.</summary>
    public void RefreshAvailableEnemies()
    {
        int openLands = LandsManager.Model.LandsCount;
        AvailableEnemies.Clear();
        AvailableEnemies.UnionWith(Config.Locations.Take(openLands).SelectMany(location => TimelineOf(location)?.GetEnemies() ?? [])
            .Select(enemy => enemy.EnemyType));
    }

    static TimelineConfig? TimelineOf(Location location) =>
        location.Timeline is { } authored && ServiceLocator.TryGetManager(out AnalyticsManager? analytics)
            ? analytics.GetRemoteOrConfigTimeline(location.Id, authored)
            : location.Timeline;
}
